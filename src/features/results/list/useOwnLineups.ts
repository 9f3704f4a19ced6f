import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { useFreshStandings } from '@/hooks/useFreshStandings';
import { useMinute } from '@/hooks/useMinute';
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
  const { refreshing, heardAt } = screen;
  // Whoever has none reads so also while they are asked for anew, and when that fails. But until the gameweek is on he may
  // have entered some since the last answer, unless that is the one of a minute ago.
  const recently = useMinute() - 2 * GW_SCREEN_AUTO_REFRESH_INTERVAL;
  const isKnown = Date.parse(heardAt[gameweekId] ?? '') >= Math.min(Date.parse(StartDate), recently);
  const [loading, failed] = [screen.loading && !isKnown, screen.hasFailed && !isKnown];
  useFreshStandings(() => dispatch(updateLineupsResults(sport)), gameweekId);
  const onRefresh = () => void dispatch(pullLineupsResults(sport, failed));
  return { isUserLineups: true, managerSlug, managerNickname, loading, failed, refreshing, onRefresh };
};
