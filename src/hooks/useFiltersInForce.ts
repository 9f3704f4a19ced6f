import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListHandle } from '@/store/lists/listHandle';
import { useAppSelector } from '@/store/store';
import { selectWhenWatchlistsChanged } from '@/store/watchlists/selectors';

/**
 * Asks a list anew when its filters no longer hold as they were chosen: one of its watchlists was deleted, say, or its
 * gameweek has begun.
 */
export const useFiltersInForce = (
  { selectFilters, selectInForce }: Pick<ListHandle<object>, 'selectFilters' | 'selectInForce'>,
  ask: () => unknown,
  /** For a list that keeps fresh by itself: it needn't wait for that once a watchlist of its filters has changed. */
  refresh: () => unknown = () => {},
) => {
  const chosen = useAppSelector(selectFilters);
  const filters: { watchlists?: readonly string[] } = useAppSelector(selectInForce);
  const inForce = JSON.stringify(filters);
  const updated = useAppSelector((state) => selectWhenWatchlistsChanged(state, filters.watchlists));
  const last = useRef({ chosen, inForce, updated });
  const reload = useEffectEvent(ask);
  const renew = useEffectEvent(refresh);
  useEffect(() => {
    const before = last.current;
    last.current = { chosen, inForce, updated };
    if (before.chosen !== chosen) return; // what is chosen anew loads by itself
    if (before.inForce !== inForce) reload();
    else if (before.updated !== updated) renew();
  }, [chosen, inForce, updated]);
};
