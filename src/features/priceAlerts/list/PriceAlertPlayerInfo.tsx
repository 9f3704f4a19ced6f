import { StyleSheet, View } from 'react-native';
import { PlayerAvailability } from '@/components/players/PlayerAvailability';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionNameShort } from '@/i18n/positionNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { selectTeamById } from '@/store/teams/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface PriceAlertPlayerInfoProps {
  playerId: string;
  scarcity: TradableUppercaseScarcities;
}

/** Describes the player whose cards a price alert applies to. */
export const PriceAlertPlayerInfo = ({ playerId, scarcity }: PriceAlertPlayerInfoProps) => {
  const player = useAppSelector((state) => selectPlayerById(state, playerId));
  const team = useAppSelector((state) => selectTeamById(state, player?.TeamId ?? ''));
  if (!player) return null;
  const { Avatar, DisplayName, ShortName, Position = '', PlayingStatus, availabilityStatus } = player;
  const detailLabels = [
    getPositionNameShort(Position).toUpperCase(),
    upperFirst(getDisplayablePlayingStatus(PlayingStatus)),
  ];
  return (
    <View style={styles.row}>
      <PlayerAvatar avatar={Avatar} sport={Sports.VexaloFootball} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Title size="small" aria-label={DisplayName} style={styles.name} {...singleLineCropped}>
            {ShortName ?? DisplayName ?? ''}
          </Title>
          {team && <TeamImage source={team.PictureUrl} length={16} />}
          {availabilityStatus && <PlayerAvailability playerAvailability={availabilityStatus} />}
        </View>
        <View style={styles.line}>
          <VexaloCardIcon small scarcity={scarcity} />
          {detailLabels.filter(Boolean).map((label, index) => (
            <View key={label} style={[styles.line, !index && styles.whole]}>
              <Divider height={12} />
              <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
                {label}
              </Body>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s },
  texts: { flex: 1, gap: SPACING.xxs },
  line: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.xs },
  whole: { flexShrink: 0 },
  name: { flexShrink: 1 },
});
