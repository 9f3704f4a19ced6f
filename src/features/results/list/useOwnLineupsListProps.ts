import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import { useStandingsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { refreshLineupsResults, updateLineupsResults } from '@/store/results/lineupsOperations';
import { selectLineupsScreenState, type SportWithLineups } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectVexaloSlug } from '@/store/user/selectors';

/**
 * Returns the props for the list of the user's own lineups in the selected gameweek, and keeps these lineups up to
 * date.
 */
export const useOwnLineupsListProps = (sport: SportWithLineups) => {
  const dispatch = useAppDispatch();
  const { id: gameweekId = '', StartDate = '' } = useAppSelector(selectGameweekCenterSelectedGameWeek) ?? {};
  const managerSlug = useAppSelector(selectVexaloSlug) ?? '';
  const managerNickname = useAppSelector(selectUserNickname);
  const screenState = useAppSelector((state) => selectLineupsScreenState(state, sport));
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
