import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { FootballPlayerAvatarForModalHeader } from '@/components/players/FootballPlayerAvatarForModalHeader';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { useT } from '@/hooks/useT';
import { getPositionName } from '@/i18n/positionNames';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { FULL_MEDIUM_GRAPHIC_HEADER_HEIGHT, layout, BLUR_INTENSITY, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import type { MoreStatsRecord } from './formatMoreStats';
import { CARD_DETAILS_HEIGHT, MoreStatsHeader, PlayerNameWithTeams } from './MoreStatsHeader';

const CardDetails = ({ model }: { model: MoreStatsRecord }) => {
  const t = useT();
  return (
    <BlurView intensity={BLUR_INTENSITY.veryLight} style={styles.details}>
      <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={StyleSheet.absoluteFill} />
      <View style={styles.column}>
        <PlayerScoreAverages
          displayPercentage
          include40={false}
          averages={{
            average5: model.l5Score,
            average20: model.l15Score,
            gamesPlayedLast5: model.l5Played,
            gamesPlayedLast20: model.l15Played,
          }}
        />
      </View>
      <Divider height="70%" />
      <View style={styles.column}>
        <PlayerAvailabilityContainer row={false} playerAvailability={model.playerStatus} />
      </View>
      <Divider height="70%" />
      <View style={styles.column}>
        <Label size="small" colorRef="onSurfaceVariant">
          {t('playerPositions.position')}
        </Label>
        <DefaultTag neutral label={upperFirst(getPositionName(model.card?.Position || model.player.Position))} />
      </View>
    </BlurView>
  );
};

/** Header with the player's picture, for players from the pick scores. */
export const MoreStatsHeaderPickScore = ({ model }: { model: MoreStatsRecord }) => (
  <MoreStatsHeader height={FULL_MEDIUM_GRAPHIC_HEADER_HEIGHT} teamLogo={model.playerTeamLogo}>
    <View style={styles.pictures}>
      {model.player.SquaredPictureUrl ? (
        <Image
          source={model.player.SquaredPictureUrl}
          contentFit="contain"
          contentPosition="right"
          style={styles.picture}
        />
      ) : (
        <FootballPlayerAvatarForModalHeader />
      )}
    </View>
    <View style={styles.name}>
      <PlayerNameWithTeams {...model} />
    </View>
    <CardDetails model={model} />
  </MoreStatsHeader>
);

const styles = StyleSheet.create({
  pictures: {
    alignItems: 'flex-end',
    bottom: 0,
    justifyContent: 'flex-end',
    left: 70,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  picture: { height: FULL_MEDIUM_GRAPHIC_HEADER_HEIGHT, width: layout.width },
  name: { flex: 1, width: layout.width / 2 },
  details: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    height: CARD_DETAILS_HEIGHT,
    marginBottom: SPACING.l,
    overflow: 'hidden',
  },
  column: { alignItems: 'center', flex: 1, gap: SPACING.s },
});
