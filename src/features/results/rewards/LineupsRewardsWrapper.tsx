import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLineupResults, selectLineupsResultsCount } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { LineupsRewards } from './LineupsRewards';
import { LineupsRewardSkeleton } from './LineupsRewardSkeleton';

export interface LineupsRewardsWrapperProps {
  /** Nothing is known of the manager's lineups yet. */
  loading: boolean;
  managerSlug: string;
}

/** What stands above every list of a manager's lineups. */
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
