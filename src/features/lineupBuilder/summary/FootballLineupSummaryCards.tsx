import { StyleSheet, View } from 'react-native';
import { LineupBuilderPlayerPositions as Positions } from '@/constants/positions';
import { FootballLineupCard } from '@/features/lineupBuilder/cards/FootballLineupCard';
import type { LineupCardSizes } from '@/features/lineupBuilder/cards/LineupCardFace';
import {
  FOOTBALL_POSITION_ROWS,
  LINEUP_CARD_SEPARATOR_WIDTH,
  LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT,
} from '@/features/lineupBuilder/lineupCardsLayout';
import { LINEUP_SUMMARY_VERTICAL_PADDING } from '@/features/lineupBuilder/lineupSummarySizes';
import { selectLineupCaptainTokenId, selectPickCaptain } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryCandidates, selectLineupSummaryShowCardBack } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { layout, SPACING } from '@/theme/sizes';
import { LineupSummaryFootballStrength } from './LineupSummaryFootballStrength';
import { type SummaryPageProps, useCarouselLayout } from './SummaryPage';

const LineupCardForPosition = ({ position, ...cardSizes }: LineupCardSizes & { position: Positions }) => {
  const candidate = useAppSelector(selectLineupSummaryCandidates)[position];
  const captainTokenId = useAppSelector(selectLineupCaptainTokenId);
  return (
    <FootballLineupCard
      {...cardSizes}
      candidate={candidate}
      position={position}
      isCaptain={!!candidate && candidate.card.TokenId === captainTokenId}
      pickCaptain={useAppSelector(selectPickCaptain)}
      selectShowCardBack={selectLineupSummaryShowCardBack}
    />
  );
};

/** Shows the lineup's five cards on the field, and the lineup's strength. */
export const FootballLineupSummaryCards = ({ indicators }: SummaryPageProps) => {
  const { lineupCardsContainerHeight, ...cardSizes } = useCarouselLayout();
  return (
    <View collapsable={false} style={[styles.page, { height: lineupCardsContainerHeight }]}>
      {FOOTBALL_POSITION_ROWS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((position) => (
            <LineupCardForPosition key={position} {...cardSizes} position={position} />
          ))}
        </View>
      ))}
      <View style={[styles.strength, { height: cardSizes.lineupCardHeight }]}>
        <LineupSummaryFootballStrength indicators={indicators} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    gap: LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT,
    paddingVertical: LINEUP_SUMMARY_VERTICAL_PADDING,
    width: layout.width,
  },
  row: { flexDirection: 'row', gap: LINEUP_CARD_SEPARATOR_WIDTH, justifyContent: 'center' },
  // Places the strength to the right of the first row.
  strength: {
    justifyContent: 'center',
    position: 'absolute',
    right: SPACING.m,
    top: LINEUP_SUMMARY_VERTICAL_PADDING,
  },
});
