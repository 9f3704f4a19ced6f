import { StyleSheet, View } from 'react-native';
import { FootballPlayerAvatarForModalHeader } from '@/components/players/FootballPlayerAvatarForModalHeader';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PlayerTeamsLogos } from '@/components/players/PlayerTeamsLogos';
import { getFullPosition } from '@/i18n/positionNames';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { Display } from '@/kit/text/Display';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { GraphicBackground } from '@/kit/themed/GraphicBackground';
import { Image } from '@/platform/image';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { selectPlayerById, selectPlayerStatusById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { selectTeamPictureUrl } from '@/store/teams/selectors';
import {
  FULL_GRAPHIC_HEADER_HEIGHT,
  GRAPHIC_HEADER_TOP_BAR_HEIGHT,
  layout,
  SPACING,
  TEXT_ELEVATIONS,
} from '@/theme/sizes';

const WATERMARK_SIZE = FULL_GRAPHIC_HEADER_HEIGHT - 2 * SPACING.l;

/**
 * Header with the player and their club. It extends behind the top bar, which is transparent until the user scrolls.
 */
export const FootballPlayerStatsHeader = ({ playerStats }: { playerStats?: FootballPlayerStatsByGameRecord }) => {
  const { playerId = '', displayName, jerseyNumber, stats } = playerStats ?? {};
  const player = useAppSelector((state) => selectPlayerById(state, playerId));
  const status = useAppSelector((state) => selectPlayerStatusById(state, playerId));
  const teamLogo = useAppSelector((state) => selectTeamPictureUrl(state, player?.TeamId ?? ''));
  if (!playerStats) return null;
  return (
    <GraphicBackground style={styles.header} contentStyle={styles.layer}>
      <View style={styles.pictures}>
        <View style={styles.watermark}>
          {teamLogo ? (
            <TeamImage source={teamLogo} length={WATERMARK_SIZE} />
          ) : (
            <Icon name="Shield" width={WATERMARK_SIZE} colorRef="white" />
          )}
        </View>
        {player?.SquaredPictureUrl ? (
          <Image source={player.SquaredPictureUrl} contentFit="contain" style={styles.picture} />
        ) : (
          <View style={styles.silhouette}>
            <FootballPlayerAvatarForModalHeader />
          </View>
        )}
      </View>
      <View style={styles.name}>
        <PlayerTeamsLogos clubPictureUrl={teamLogo} country={player?.Country} />
        <Title role="heading" colorRef="onSurfaceVariant" numberOfLines={2}>
          {displayName}
        </Title>
      </View>
      <View style={styles.details}>
        <Label colorRef="onSurfaceVariant">
          {getFullPosition(player?.Position, player?.MainPosition, stats?.FullPosition)}
        </Label>
        <PlayerAvailabilityContainer withLegend playerAvailability={status} />
      </View>
      {!!jerseyNumber && (
        <View style={styles.jersey}>
          <Title colorRef="white" style={TEXT_ELEVATIONS.small}>
            #
          </Title>
          <Display size="small" colorRef="white" style={TEXT_ELEVATIONS.small}>
            {jerseyNumber}
          </Display>
        </View>
      )}
    </GraphicBackground>
  );
};

const styles = StyleSheet.create({
  header: { height: FULL_GRAPHIC_HEADER_HEIGHT, marginTop: -GRAPHIC_HEADER_TOP_BAR_HEIGHT },
  layer: {
    flex: 1,
    gap: SPACING.m,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    paddingBottom: SPACING.l,
    paddingHorizontal: SPACING.l,
  },
  pictures: { bottom: 0, left: 60, overflow: 'hidden', position: 'absolute', right: 0, top: 0 },
  watermark: { bottom: 0, opacity: 0.1, position: 'absolute', right: 60 },
  picture: { height: FULL_GRAPHIC_HEADER_HEIGHT, top: 50, width: layout.width },
  silhouette: { alignItems: 'flex-end', marginLeft: 60, top: 50 },
  name: { gap: SPACING.s, width: layout.width / 2 },
  details: { alignItems: 'flex-start', gap: SPACING.m },
  jersey: { alignItems: 'baseline', bottom: SPACING.xs, flexDirection: 'row', position: 'absolute', right: SPACING.l },
});
