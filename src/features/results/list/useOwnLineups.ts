import { useFreshStandings } from '@/hooks/useFreshStandings';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { pullLineupsResults, updateLineupsResults } from '@/store/results/lineupsOperations';
import { selectLineupsScreen, type SportWithLineups } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectVexaloSlug } from '@/store/user/selectors';

/** Keeps the manager's own lineups of the selected gameweek fresh. Gives what their list has to know. */
export const useOwnLineups = (sport: SportWithLineups) => {
  const dispatch = useAppDispatch();
  const { id: gameweekId = '', StartDate = '' } = useAppSelector(selectGameweekCenterSelectedGameWeek) ?? {};
  const managerSlug = useAppSelector(selectVexaloSlug) ?? '';
  const managerNickname = useAppSelector(selectUserNickname);
  const screen = useAppSelector((state) => selectLineupsScreen(state, sport));
  const { hasFailed: failed, refreshing, answeredAt } = screen;
  // Whoever had none once the gameweek was on reads so also while they are asked for anew.
  const loading = screen.loading && !(Date.parse(answeredAt[gameweekId] ?? '') >= Date.parse(StartDate));
  useFreshStandings(() => dispatch(updateLineupsResults(sport)), gameweekId);
  const onRefresh = () => void dispatch(pullLineupsResults(sport));
  return { isUserLineups: true, managerSlug, managerNickname, loading, failed, refreshing, onRefresh };
};
