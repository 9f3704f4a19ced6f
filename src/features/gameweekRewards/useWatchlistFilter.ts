import { useEffect } from 'react';
import { useFilterLists } from '@/components/filters/useFilterLists';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';

/** Returns the watchlists filter, and loads the user's watchlists for it. */
export const useWatchlistFilter = (filters: ListFilters) => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty()), [dispatch]);
  return useFilterLists(filters).watchlists;
};
