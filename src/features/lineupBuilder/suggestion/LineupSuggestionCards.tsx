import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { LINEUP_CARD_SEPARATOR_WIDTH } from '@/features/lineupBuilder/lineupCardsLayout';
import { FootballStrength } from '@/features/lineupBuilder/summary/LineupSummaryFootballStrength';
import { useCap240Indicators } from '@/features/lineupBuilder/useCap240Indicators';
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

const NO_GRID = { rows: [], containerHeight: 0 };

export const LineupSuggestionCards = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isWaiting = useAppSelector(selectLineupSuggestionDisplayLoading);
  const { rows, containerHeight } = SUGGESTION_GRIDS[sport] ?? NO_GRID;
  const { lineupCardsContainerHeight: height, ...sizes } = useGetLineupSummaryLayout()({
    baseball: sport === Sports.VexaloBaseball,
    containerHeight,
    isSuggestions: true,
  });
  return (
    <View style={[styles.grid, { height }]}>
      {rows.map((slots, row) => (
        <View key={row} style={styles.row}>
          {slots.map((slot) =>
            isWaiting ? (
              <LoadingLineupCard key={slot} {...sizes} />
            ) : (
              <SuggestedCardsForPosition key={slot} {...sizes} position={slot} />
            ),
          )}
          {sport === Sports.VexaloFootball && row === 0 && !isWaiting && (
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

/** How strong the football lineup on show would be. */
const SuggestedLineupStrength = () => {
  const lineup = useAppSelector(selectLineupFootball);
  const captain = useAppSelector(selectSuggestedCaptainCardId);
  const maxScore = useAppSelector((state) => selectCurrentDivisionMaxScore(state, !!captain));
  const divisionId = useAppSelector(selectLineupBuilderSelectedCompetitionId);
  const { captainPower = 0, withCardPower = false } = useAppSelector(selectLineupBuilderSelectedCompetitionRules) ?? {};
  const rawStrength = getRawStrengthFromSuggestions(Object.values(lineup), captainPower, captain);
  const indicators = useCap240Indicators(divisionId, rawStrength);
  if (!maxScore) return null;
  return (
    <FootballStrength
      indicators={indicators}
      strength={calculateStrengthOfCandidates(captainPower, captain, lineup, maxScore, withCardPower)}
    />
  );
};

const styles = StyleSheet.create({
  grid: { justifyContent: 'space-evenly' },
  row: { alignItems: 'center', flexDirection: 'row', gap: LINEUP_CARD_SEPARATOR_WIDTH, justifyContent: 'center' },
  strength: { position: 'absolute', right: SPACING.m },
});
