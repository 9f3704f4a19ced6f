import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListHandle } from '@/store/lists/listHandle';
import { useAppSelector } from '@/store/store';
import { selectWatchlistUpdateTimes } from '@/store/watchlists/selectors';

/**
 * Reloads a list when its effective filters change without an action by the user, for example because a selected
 * watchlist was deleted or the selected gameweek has begun.
 */
export const useReloadOnFilterChange = (
  { selectFilters, selectEffectiveFilters }: Pick<ListHandle<object>, 'selectFilters' | 'selectEffectiveFilters'>,
  reloadList: () => unknown,
  /**
   * For lists that refresh automatically. Called when a selected watchlist has changed, so that the list doesn't wait
   * for its next refresh.
   */
  refresh: () => unknown = () => {},
) => {
  const selectedFilters = useAppSelector(selectFilters);
  const effectiveFilters: { watchlists?: readonly string[] } = useAppSelector(selectEffectiveFilters);
  const serializedFilters = JSON.stringify(effectiveFilters);
  const updateTimes = useAppSelector((state) => selectWatchlistUpdateTimes(state, effectiveFilters.watchlists));
  const lastValues = useRef({ selected: selectedFilters, effective: serializedFilters, updated: updateTimes });
  const reload = useEffectEvent(reloadList);
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    const previous = lastValues.current;
    lastValues.current = { selected: selectedFilters, effective: serializedFilters, updated: updateTimes };
    if (previous.selected !== selectedFilters) return; // the list reloads itself after changes by the user
    if (previous.effective !== serializedFilters) reload();
    else if (previous.updated !== updateTimes) refreshNow();
  }, [selectedFilters, serializedFilters, updateTimes]);
};
