import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { useDisplayableBonus } from '@/hooks/useDisplayableBonus';
import { getPositionName } from '@/i18n/positionNames';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import {
  FULL_LARGE_GRAPHIC_HEADER_HEIGHT,
  LARGE_GRAPHIC_HEADER_CONTAINER_HEIGHT,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import type { MoreStatsRecord } from './formatMoreStats';
import { CARD_DETAILS_HEIGHT, MoreStatsHeader, PlayerNameWithTeams } from './MoreStatsHeader';

const CARD_WIDTH = (LARGE_GRAPHIC_HEADER_CONTAINER_HEIGHT - SPACING.l) / CARD_WIDTH_TO_HEIGHT_RATIO;

const CardDetails = ({ model }: { model: MoreStatsRecord }) => (
  <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={styles.details}>
    <PlayerScoreAverages
      displayPercentage
      averages={{
        average5: model.l5Score,
        average20: model.l15Score,
        average40: model.l40Score,
        gamesPlayedLast5: model.l5Played,
        gamesPlayedLast20: model.l15Played,
        gamesPlayedLast40: model.l40Played,
      }}
    />
    <Divider height="70%" />
    <PlayerAvailabilityContainer row={false} playerAvailability={model.playerStatus} />
  </ThemedView>
);

const Position = ({ card, player }: Pick<MoreStatsRecord, 'card' | 'player'>) => {
  const bonus = useDisplayableBonus(String(card?.Power ?? 0));
  if (!card) return null;
  return (
    <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={styles.position}>
      <VexaloCardIcon small scarcity={card.Scarcity ?? ''} />
      <Label style={styles.name}>{upperFirst(getPositionName(card.Position || player.Position))}</Label>
      <Label>{bonus}</Label>
    </ThemedView>
  );
};

/** Header with the player's card, for players in the lineup builder. */
export const MoreStatsHeaderLineupBuilder = ({ model }: { model: MoreStatsRecord }) => (
  <MoreStatsHeader height={FULL_LARGE_GRAPHIC_HEADER_HEIGHT} teamLogo={model.playerTeamLogo} overhang={60}>
    <View style={styles.columns}>
      <CardImage uri={model.card?.PictureUrl} width={CARD_WIDTH} />
      <View style={styles.texts}>
        <PlayerNameWithTeams {...model} />
        <View style={styles.figures}>
          <CardDetails model={model} />
          <Position card={model.card} player={model.player} />
        </View>
      </View>
    </View>
  </MoreStatsHeader>
);

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', gap: SPACING.m },
  texts: { flex: 1, justifyContent: 'space-between', paddingBottom: SPACING.l },
  figures: { gap: SPACING.s },
  details: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    height: CARD_DETAILS_HEIGHT,
    justifyContent: 'space-evenly',
  },
  position: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: 32,
    paddingHorizontal: SPACING.s,
  },
  name: { flex: 1 },
});
