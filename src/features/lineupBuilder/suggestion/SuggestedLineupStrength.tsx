import { FootballStrength } from '@/features/lineupBuilder/summary/LineupSummaryFootballStrength';
import { useCap240Indicators } from '@/features/lineupBuilder/useCap240Indicators';
import {
  selectCurrentDivisionMaxScore,
  selectLineupBuilderSelectedCompetitionId,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupFootball, selectSuggestedCaptainCardId } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { calculateLineupStrengthFromPositionBreakdown, getRawStrengthFromSuggestions } from '@/utils/lineupStrength';

/** How strong the football lineup on show would be. */
export const SuggestedLineupStrength = () => {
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
      strength={calculateLineupStrengthFromPositionBreakdown(captainPower, captain, lineup, maxScore, withCardPower)}
    />
  );
};
