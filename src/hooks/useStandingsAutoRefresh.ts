import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import type { GameweekRecord } from '@/records/gameweeks';
import { updateManagerLineups } from '@/store/results/managersApi';
import { useAppDispatch } from '@/store/store';
import { useAutoRefresh } from './useAutoRefresh';

/**
 * Refreshes data that changes during a gameweek, such as lineups and rankings, on a page or in a bottom sheet.
 * `update` runs after each interval and whenever the user returns. It has to check whether the data can have changed,
 * for example with `areStandingsOld`.
 * `dataKey` identifies the data. Nothing is refreshed while it is empty.
 */
export const useStandingsAutoRefresh = (
  update: () => unknown,
  dataKey: string,
  interval = GW_SCREEN_AUTO_REFRESH_INTERVAL,
) => useAutoRefresh(update, interval, { enabled: !!dataKey, reason: dataKey });

/** Refreshes a manager's lineups in a bottom sheet, because the list underneath doesn't refresh while it is covered. */
export const useLineupsAutoRefresh = (managerSlug: string, gameweek: GameweekRecord | null | undefined) => {
  const dispatch = useAppDispatch();
  const update = () => gameweek && dispatch(updateManagerLineups(managerSlug, gameweek));
  useStandingsAutoRefresh(update, gameweek && managerSlug ? `${managerSlug} ${gameweek.id}` : '');
};
