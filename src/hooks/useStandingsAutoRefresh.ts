import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import type { GameweekRecord } from '@/records/gameweeks';
import { updateManagerLineups } from '@/store/results/managersApi';
import { useAppDispatch } from '@/store/store';
import { useAutoRefresh } from './useAutoRefresh';

/**
 * Refreshes data that changes during a gameweek, such as lineups and rankings, on a page or in a bottom sheet. `update`
 * runs when the page opens, after each interval, and whenever the user returns or `dataKey` changes. It must check
 * whether the data may have changed, for example with `shouldRefetchStandings`.
 * `dataKey` identifies the data. Nothing is refreshed while it is empty.
 */
export const useStandingsAutoRefresh = (
  update: () => unknown,
  dataKey: string,
  intervalMs = GW_SCREEN_AUTO_REFRESH_INTERVAL,
) => useAutoRefresh(update, intervalMs, { enabled: !!dataKey, reason: dataKey });

/** Keeps a manager's lineups up to date on a page or in a bottom sheet. */
export const useLineupsAutoRefresh = (managerSlug: string, gameweek: GameweekRecord | null | undefined) => {
  const dispatch = useAppDispatch();
  const update = () => gameweek && dispatch(updateManagerLineups(managerSlug, gameweek));
  useStandingsAutoRefresh(update, gameweek && managerSlug ? `${managerSlug} ${gameweek.id}` : '');
};
