import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { LineupBaseballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { LINEUP_CARD_PADDING_TOP } from '@/features/lineupBuilder/lineupCardsLayout';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlacedBaseballCandidateRecord } from '@/records/lineupBuilder';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { AvailabilityAndBonus, BaseballChip } from './BaseballCardStats';
import { LineupCardFace, type LineupCardProps } from './LineupCardFace';

/** Slots whose name is also shown on the card, because it can't be inferred from the player's position. */
const POSITIONS_NOTIFIED: LineupBaseballPositions[] = [
  LineupBaseballPositions.Flex,
  LineupBaseballPositions.ExtraHitter,
];

/** Short name of the slot, shown in the corner of the card's picture. */
const BaseballPositionOverCard = ({ position }: { position: LineupBaseballPositions }) => (
  <ThemedView backgroundColorRef="inverseSurface" borderColorRef="surfaceContainer" style={styles.position}>
    <Label size="small" colorRef="inverseOnSurface">
      {useTranslate()(`playerPositionsShort.${position.toLowerCase() as Lowercase<LineupBaseballPositions>}`)}
    </Label>
  </ThemedView>
);

/** The front of a baseball card. */
export const LineupSummaryCardBaseball = ({
  player: candidate,
  playerPictureWidth,
  ...faceProps
}: LineupCardProps & { player: PlacedBaseballCandidateRecord }) => {
  const { card, player, playerStatus, position, projections, totalProjected } = candidate;
  const translate = useTranslate();
  return (
    <LineupCardFace {...faceProps} style={styles.face}>
      <View>
        <CardImage noMemo uri={card.PictureUrl} width={playerPictureWidth} label={player.DisplayName} />
        {POSITIONS_NOTIFIED.includes(position) && <BaseballPositionOverCard position={position} />}
      </View>
      <View accessible style={styles.footer}>
        <View style={styles.bonus}>
          <AvailabilityAndBonus playerAvailability={getAvailabilityFromStatus(playerStatus)} power={card.Power} />
        </View>
        <View style={styles.stats}>
          <BaseballChip text={player.Position} />
          <BaseballChip text={`${projections?.length ?? 0} ${translate('games.gamesShort').toUpperCase()}`} />
          <ProjectedScore small score={totalProjected} power={card.Power} sport={Sports.VexaloBaseball} />
        </View>
      </View>
    </LineupCardFace>
  );
};

const BONUS_HEIGHT = 18;

const styles = StyleSheet.create({
  face: { alignItems: 'center', paddingTop: LINEUP_CARD_PADDING_TOP },
  position: {
    alignItems: 'center',
    borderBottomRightRadius: BORDER_RADIUS['extra-small'],
    borderBottomWidth: SPACING.xxs,
    borderRightWidth: SPACING.xxs,
    borderTopLeftRadius: BORDER_RADIUS['extra-small'],
    height: 16 + SPACING.xxs,
    justifyContent: 'center',
    left: 0,
    paddingHorizontal: SPACING.xxs,
    position: 'absolute',
    top: 0,
  },
  footer: { alignItems: 'center', flex: 1, justifyContent: 'flex-end', width: '100%' },
  // Overlaps the bottom of the picture.
  bonus: { height: BONUS_HEIGHT, position: 'absolute', top: -SPACING.m },
  stats: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, height: 24, justifyContent: 'center' },
});
