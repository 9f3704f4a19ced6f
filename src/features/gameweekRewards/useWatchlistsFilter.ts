import { useEffect } from 'react';
import { useFilterLists } from '@/components/filters/useFilterLists';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';

/** The manager's watchlists, to choose from. */
export const useWatchlistsFilter = (filters: GameFilters) => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty()), [dispatch]);
  return useFilterLists(filters).watchlists;
};
