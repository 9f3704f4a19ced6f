import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListHandle } from '@/store/lists/listHandle';
import { useAppSelector } from '@/store/store';
import { selectWatchlistUpdateTimes } from '@/store/watchlists/selectors';

/**
 * Reloads a list when its effective filters change without the user editing them, for example because a selected
 * watchlist was deleted or the selected gameweek has begun.
 */
export const useReloadOnFilterChange = (
  { selectFilters, selectEffectiveFilters }: Pick<ListHandle<object>, 'selectFilters' | 'selectEffectiveFilters'>,
  reloadList: () => unknown,
  /**
   * Called when a selected watchlist has changed. For lists that would only show the change after their next automatic
   * refresh.
   */
  refresh: () => unknown = () => {},
) => {
  const selectedFilters = useAppSelector(selectFilters);
  const effectiveFilters: { watchlists?: readonly string[] } = useAppSelector(selectEffectiveFilters);
  const serializedFilters = JSON.stringify(effectiveFilters);
  const watchlistUpdateTimes = useAppSelector((state) =>
    selectWatchlistUpdateTimes(state, effectiveFilters.watchlists),
  );
  const lastValues = useRef({ selected: selectedFilters, effective: serializedFilters, updated: watchlistUpdateTimes });
  const reloadNow = useEffectEvent(reloadList);
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    const previous = lastValues.current;
    lastValues.current = { selected: selectedFilters, effective: serializedFilters, updated: watchlistUpdateTimes };
    if (previous.selected !== selectedFilters) return; // the list reloads itself after changes by the user
    if (previous.effective !== serializedFilters) reloadNow();
    else if (previous.updated !== watchlistUpdateTimes) refreshNow();
  }, [selectedFilters, serializedFilters, watchlistUpdateTimes]);
};
