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
import { ACTIVE_OPACITIES } from '@/theme/sizes';
import { calculateStrengthOfCandidates } from '@/utils/lineupStrength';
import type { SummaryPageProps } from './SummaryPage';

/** How strong the selected lineup is, from 0 to 100; nothing where its division has no measure. */
export const useLineupSummaryStrength = () => {
  const candidates = useAppSelector(selectLineupSummaryCandidates);
  const captainTokenId = useAppSelector(selectLineupCaptainTokenId);
  const maxScore = useAppSelector(selectCurrentDivisionMaxScore);
  const { captainPower = 0, withCardPower = false } = useAppSelector(selectFootballSelectedCompetition)?.rules ?? {};
  return maxScore
    ? calculateStrengthOfCandidates(captainPower, captainTokenId, candidates, maxScore, withCardPower)
    : undefined;
};

/** A press tells what that means. */
export const FootballStrength = ({ indicators, strength }: SummaryPageProps & { strength: number }) => {
  const push = useNavigationPush();
  // The odds may come once the sheet is open, and below another one.
  useEffect(() => {
    const sheet = navigationRef.getRootState()?.routes.find(({ name }) => name === 'LineupStrengthDetailModal');
    if (sheet) navigationRef.dispatch({ ...CommonActions.setParams({ indicators }), source: sheet.key });
  }, [indicators]);
  return (
    <ThemedTouchableOpacity
      role="button"
      activeOpacity={ACTIVE_OPACITIES.middle}
      backgroundColorRef="transparent"
      onPress={() => push('LineupStrengthDetailModal', { indicators, strength })}
    >
      <LineupStrengthComponent score={strength} />
    </ThemedTouchableOpacity>
  );
};

export const LineupSummaryFootballStrength = ({ indicators }: SummaryPageProps) => {
  const strength = useLineupSummaryStrength();
  return strength === undefined ? null : <FootballStrength indicators={indicators} strength={strength} />;
};
