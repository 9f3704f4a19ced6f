import { useWrite } from '@/hooks/useWrite';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { useAppDispatch } from '@/store/store';
import { getCommunityWatchlists } from '@/store/watchlists/listOperations';
import { updateCommunityWatchlistsFilters } from '@/store/watchlists/scoutWatchlistsSlice';
import { selectCommunityWatchlistsSearchQuery } from '@/store/watchlists/tabSelectors';

/** Searches when it is told to, not while the manager types. */
export const SearchCommunityWatchlist = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const search = () => void dispatch(getCommunityWatchlists());
  return (
    <SearchBar
      placeholder={write('watchlists.searchCommunity')}
      searchInputSelector={selectCommunityWatchlistsSearchQuery}
      setSearchInput={(searchQuery) => dispatch(updateCommunityWatchlistsFilters({ searchQuery }))}
      returnKeyType="search"
      onSubmitEditing={search}
      triggerSearch={search}
      onClearInput={search}
    />
  );
};
