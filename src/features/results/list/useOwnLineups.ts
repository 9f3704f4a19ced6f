import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import { useStandingsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { refreshLineupsResults, updateLineupsResults } from '@/store/results/lineupsOperations';
import { selectLineupsScreen, type SportWithLineups } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectVexaloSlug } from '@/store/user/selectors';

/** Keeps the user's own lineups of the selected gameweek up to date. Returns the props for their list. */
export const useOwnLineups = (sport: SportWithLineups) => {
  const dispatch = useAppDispatch();
  const { id: gameweekId = '', StartDate = '' } = useAppSelector(selectGameweekCenterSelectedGameWeek) ?? {};
  const managerSlug = useAppSelector(selectVexaloSlug) ?? '';
  const managerNickname = useAppSelector(selectUserNickname);
  const screenState = useAppSelector((state) => selectLineupsScreen(state, sport));
  const { refreshing, lastResponseTimes } = screenState;
  // While the last response is up to date, an empty list shows neither a loading state nor an error. Before the
  // gameweek starts, a response only stays up to date for two minutes, because the user may still enter lineups.
  const twoMinutesAgo = useCurrentMinute() - 2 * GW_SCREEN_AUTO_REFRESH_INTERVAL;
  const isUpToDate = Date.parse(lastResponseTimes[gameweekId] ?? '') >= Math.min(Date.parse(StartDate), twoMinutesAgo);
  const [loading, failed] = [screenState.loading && !isUpToDate, screenState.hasFailed && !isUpToDate];
  useStandingsAutoRefresh(() => dispatch(updateLineupsResults(sport)), gameweekId);
  const onRefresh = () => void dispatch(refreshLineupsResults(sport, failed));
  return { isUserLineups: true, managerSlug, managerNickname, loading, failed, refreshing, onRefresh };
};
