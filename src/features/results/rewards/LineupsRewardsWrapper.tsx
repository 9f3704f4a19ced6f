import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLineupResults, selectLineupsResultsCount } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { LineupsRewards } from './LineupsRewards';
import { LineupsRewardSkeleton } from './LineupsRewardSkeleton';

export interface LineupsRewardsWrapperProps {
  /** Whether lineups are loading and none are listed yet. */
  loading: boolean;
  managerSlug: string;
}

/** Header of a manager's list of lineups, which shows their rewards. */
export const LineupsRewardsWrapper = ({ loading, managerSlug }: LineupsRewardsWrapperProps) => {
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const results = useAppSelector((state) => selectLineupResults(state, managerSlug));
  const nbrLineups = useAppSelector((state) => selectLineupsResultsCount(state, managerSlug));
  return loading ? (
    <LineupsRewardSkeleton />
  ) : (
    <LineupsRewards gameweek={gameweek} lineupsRewards={results} nbrLineups={nbrLineups} />
  );
};
