import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import {
  LINEUP_CARD_SEPARATOR_WIDTH,
  LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT,
} from '@/features/lineupBuilder/lineupCardsLayout';
import { FootballStrengthButton } from '@/features/lineupBuilder/summary/LineupSummaryFootballStrength';
import { useCap240Odds } from '@/features/lineupBuilder/useCap240Odds';
import { useGetLineupSummaryLayout } from '@/features/lineupBuilder/useGetLineupSummaryLayout';
import {
  selectCurrentDivisionMaxScore,
  selectLineupBuilderSelectedCompetitionId,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import {
  selectLineupSuggestionDisplayLoading,
  selectLineupFootball,
  selectSuggestedCaptainCardId,
} from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { calculateStrengthOfCandidates, getRawStrengthFromSuggestions } from '@/utils/lineupStrength';
import { LoadingLineupCard } from './LoadingLineupCard';
import { SuggestedCardsForPosition } from './SuggestedCardsForPosition';
import { SUGGESTION_GRIDS } from './suggestionSizes';
import { SwitchLineup } from './SwitchLineup';

const EMPTY_GRID = { rows: [], containerHeight: 0 };

export const LineupSuggestionCards = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isLoading = useAppSelector(selectLineupSuggestionDisplayLoading);
  const { rows, containerHeight } = SUGGESTION_GRIDS[sport] ?? EMPTY_GRID;
  const { lineupCardsContainerHeight: height, ...cardSizes } = useGetLineupSummaryLayout()({
    baseball: sport === Sports.VexaloBaseball,
    containerHeight,
    isSuggestions: true,
  });
  return (
    <View style={[styles.grid, { height }]}>
      {rows.map((slots, rowIndex) => (
        <View key={rowIndex} style={styles.row}>
          {slots.map((slot) =>
            isLoading ? (
              <LoadingLineupCard key={slot} {...cardSizes} />
            ) : (
              <SuggestedCardsForPosition key={slot} {...cardSizes} position={slot} />
            ),
          )}
          {sport === Sports.VexaloFootball && rowIndex === 0 && !isLoading && (
            <View style={styles.strength}>
              <SuggestedLineupStrength />
            </View>
          )}
        </View>
      ))}
      {sport !== Sports.VexaloBaseball && <SwitchLineup />}
    </View>
  );
};

const SuggestedLineupStrength = () => {
  const lineup = useAppSelector(selectLineupFootball);
  const captainCardId = useAppSelector(selectSuggestedCaptainCardId);
  const maxScore = useAppSelector((state) => selectCurrentDivisionMaxScore(state, !!captainCardId));
  const divisionId = useAppSelector(selectLineupBuilderSelectedCompetitionId);
  const { captainPower = 0, withCardPower = false } = useAppSelector(selectLineupBuilderSelectedCompetitionRules) ?? {};
  const rawStrength = getRawStrengthFromSuggestions(Object.values(lineup), captainPower, captainCardId);
  const indicators = useCap240Odds(divisionId, rawStrength);
  if (!maxScore) return null;
  return (
    <FootballStrengthButton
      indicators={indicators}
      strength={calculateStrengthOfCandidates(captainPower, captainCardId, lineup, maxScore, withCardPower)}
    />
  );
};

const styles = StyleSheet.create({
  grid: { gap: LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT, justifyContent: 'center' },
  row: { alignItems: 'center', flexDirection: 'row', gap: LINEUP_CARD_SEPARATOR_WIDTH, justifyContent: 'center' },
  strength: { position: 'absolute', right: SPACING.m },
});
