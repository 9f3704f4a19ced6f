import { useTranslate } from '@/hooks/useTranslate';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { useAppDispatch } from '@/store/store';
import { getCommunityWatchlists } from '@/store/watchlists/listOperations';
import { updateCommunityWatchlistsFilters } from '@/store/watchlists/scoutWatchlistsSlice';
import { selectCommunityWatchlistsSearchQuery } from '@/store/watchlists/tabSelectors';
import { upperFirst } from '@/utils/upperFirst';

/** Searches when it is told to, not while the manager types. */
export const SearchCommunityWatchlist = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const search = () => void dispatch(getCommunityWatchlists());
  return (
    <SearchBar
      placeholder={upperFirst(translate('watchlists.searchCommunity'))}
      searchInputSelector={selectCommunityWatchlistsSearchQuery}
      setSearchInput={(searchQuery) => dispatch(updateCommunityWatchlistsFilters({ searchQuery }))}
      returnKeyType="search"
      onSubmitEditing={search}
      triggerSearch={search}
      onClearInput={search}
    />
  );
};
