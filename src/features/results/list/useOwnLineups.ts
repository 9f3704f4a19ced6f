import { useFreshStandings } from '@/hooks/useFreshStandings';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { pullLineupsResults, updateLineupsResults } from '@/store/results/lineupsOperations';
import { selectLineupsScreen, type SportWithLineups } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectVexaloSlug } from '@/store/user/selectors';

/** Keeps the manager's own lineups of the selected gameweek fresh. Gives what their list has to know. */
export const useOwnLineups = (sport: SportWithLineups) => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const managerSlug = useAppSelector(selectVexaloSlug) ?? '';
  const managerNickname = useAppSelector(selectUserNickname);
  const { loading, hasFailed: failed, refreshing } = useAppSelector((state) => selectLineupsScreen(state, sport));
  useFreshStandings(() => dispatch(updateLineupsResults(sport)), gameweekId);
  const onRefresh = () => void dispatch(pullLineupsResults(sport));
  return { isUserLineups: true, managerSlug, managerNickname, loading, failed, refreshing, onRefresh };
};
