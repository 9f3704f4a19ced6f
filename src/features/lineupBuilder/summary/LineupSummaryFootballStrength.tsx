import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { LineupStrengthComponent } from '@/features/lineupBuilder/drafts/LineupStrength';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { navigationRef } from '@/platform/navigation';
import {
  selectCurrentDivisionMaxScore,
  selectFootballSelectedCompetition,
  selectLineupCaptainTokenId,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryCandidates } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { calculateStrengthOfCandidates } from '@/utils/lineupStrength';
import type { SummaryPageProps } from './SummaryPage';

/** Returns the selected lineup's strength from 0 to 100, or `undefined` if its division has no maximum score. */
export const useLineupSummaryStrength = () => {
  const candidates = useAppSelector(selectLineupSummaryCandidates);
  const captainTokenId = useAppSelector(selectLineupCaptainTokenId);
  const maxScore = useAppSelector(selectCurrentDivisionMaxScore);
  const { captainPower = 0, withCardPower = false } = useAppSelector(selectFootballSelectedCompetition)?.rules ?? {};
  return maxScore
    ? calculateStrengthOfCandidates(captainPower, captainTokenId, candidates, maxScore, withCardPower)
    : undefined;
};

/** Button that shows a lineup's strength and opens an explanation. */
export const FootballStrengthButton = ({ indicators, strength }: SummaryPageProps & { strength: number }) => {
  const push = useNavigationPush();
  // Passes the odds to the modal if they arrive after it has opened. Finds the modal by its route name, because another
  // screen may cover it by then.
  useEffect(() => {
    const modalRoute = navigationRef.getRootState()?.routes.find(({ name }) => name === 'LineupStrengthDetailModal');
    if (modalRoute) navigationRef.dispatch({ ...CommonActions.setParams({ indicators }), source: modalRoute.key });
  }, [indicators]);
  return (
    <ThemedTouchableOpacity
      role="button"
      backgroundColorRef="transparent"
      onPress={() => push('LineupStrengthDetailModal', { indicators, strength })}
    >
      <LineupStrengthComponent score={strength} />
    </ThemedTouchableOpacity>
  );
};

export const LineupSummaryFootballStrength = ({ indicators }: SummaryPageProps) => {
  const strength = useLineupSummaryStrength();
  return strength === undefined ? null : <FootballStrengthButton indicators={indicators} strength={strength} />;
};
