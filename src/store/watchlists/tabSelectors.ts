import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { WatchlistsTabs, WatchlistTypes } from '@/constants/watchlists';
import { getCommunityWatchlistsSortOrders } from '@/i18n/watchlistOptions';
import type { WatchlistRecord } from '@/records/watchlists';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { matchesSearch } from '@/utils/foldAccents';

export const selectWatchlistsSelectedTab = (state: RootState) => state.scoutWatchlists.watchlistTabSelected;
export const selectOwnedWatchlistsIds = (state: RootState) => state.scoutWatchlists.ownedWatchlistsIds;
export const selectFollowedWatchlistsIds = (state: RootState) => state.scoutWatchlists.followedWatchlistsIds;
export const selectHasFetchedWatchlists = (state: RootState) => state.scoutWatchlists.areFetched;

export const selectUserWatchlistsSearchQuery = (state: RootState) => state.scoutWatchlists.searchUserWatchlist;
export const selectFollowedWatchlistsSearchQuery = (state: RootState) => state.scoutWatchlists.searchFollowedWatchlist;
export const selectCommunityWatchlists = (state: RootState) => state.scoutWatchlists.communityWatchlists;
export const selectCommunityWatchlistsSearchQuery = (state: RootState) =>
  state.scoutWatchlists.communityWatchlistsFilters.searchQuery;
export const selectCommunityWatchlistsSortOrder = (state: RootState) =>
  state.scoutWatchlists.communityWatchlistsFilters.order;
export const selectCommunityWatchlistsSortOrderLabel = createSelector(
  [selectCommunityWatchlistsSortOrder, selectLocale], // the labels depend on the language
  (order) => getCommunityWatchlistsSortOrders().find(({ value }) => value === order)?.name,
);

const selectWatchlistRecords = (state: RootState) => state.watchlists.entities;
/** Returns the watchlists in the order of the ids, without deleted ones. */
const getByIds = (ids: readonly string[], watchlistsById: Partial<Record<string, WatchlistRecord>>) =>
  ids.flatMap((id) => watchlistsById[id] ?? []);
export const selectSortedOwnedWatchlists = createSelector([selectOwnedWatchlistsIds, selectWatchlistRecords], getByIds);
export const selectSortedFollowedWatchlists = createSelector(
  [selectFollowedWatchlistsIds, selectWatchlistRecords],
  getByIds,
);
/**
 * The watchlists that filters offer: all player watchlists that the user owns or follows, in all sports. `undefined`
 * until they have been fetched.
 */
export const selectWatchlistsForFilters = createSelector(
  [selectSortedOwnedWatchlists, selectSortedFollowedWatchlists, selectHasFetchedWatchlists],
  (owned, followed, hasFetched) =>
    hasFetched ? [...owned, ...followed].filter(({ type }) => type === WatchlistTypes.Player) : undefined,
);

const NONE: WatchlistRecord[] = [];
/** The user's watchlists in the selected tab that match its search text. Empty in the community tab. */
export const selectUserWatchlists = createSelector(
  [
    selectWatchlistsSelectedTab,
    selectSortedOwnedWatchlists,
    selectSortedFollowedWatchlists,
    selectUserWatchlistsSearchQuery,
    selectFollowedWatchlistsSearchQuery,
  ],
  (tab, owned, followed, ownedSearch, followedSearch) => {
    if (tab === WatchlistsTabs.Community) return NONE;
    const isOwn = tab === WatchlistsTabs.Owned;
    const searchText = isOwn ? ownedSearch : followedSearch;
    return (isOwn ? owned : followed).filter(
      ({ type, isOwned, isFollowed, name, owner, ownerDisplayName }) =>
        type === WatchlistTypes.Player &&
        (isOwn ? isOwned : isFollowed) &&
        matchesSearch(searchText, name, ownerDisplayName, owner),
    );
  },
);

export const selectWatchlistIsLoading = (state: RootState) => state.scoutWatchlists.isLoading;
/**
 * Whether filters can't offer any of the user's watchlists because the request failed. `false` if only a refetch fails,
 * because the cached watchlists are still available.
 */
export const selectHaveUserWatchlistsFailed = ({ scoutWatchlists }: RootState) =>
  scoutWatchlists.haveFailed.ofUser && !scoutWatchlists.areFetched;
/** Whether the watchlists of the selected tab failed to load. */
export const selectWatchlistsHaveFailed = ({ scoutWatchlists }: RootState) => {
  const { ofUser, ofCommunity } = scoutWatchlists.haveFailed;
  return scoutWatchlists.watchlistTabSelected === WatchlistsTabs.Community ? ofCommunity : ofUser;
};
/**
 * Whether the selected tab is loading. `isLoading` isn't enough, because a response for the community tab can reset it
 * while the user's own watchlists are still loading.
 */
export const selectShownWatchlistsAreLoading = (state: RootState) =>
  selectWatchlistIsLoading(state) ||
  !(
    selectWatchlistsSelectedTab(state) === WatchlistsTabs.Community ||
    selectHasFetchedWatchlists(state) ||
    selectWatchlistsHaveFailed(state)
  );
export const selectWatchlistsAreRefreshing = (state: RootState) => state.scoutWatchlists.refreshing;
export const selectWatchlistsHeaderHeight = (state: RootState) => state.scoutWatchlists.headerSectionHeight;

export const selectNewWatchlistName = (state: RootState) => state.scoutWatchlists.newWatchlistName;
export const selectNewWatchlistPrivacy = (state: RootState) => state.scoutWatchlists.newWatchlistPrivacy;
export const selectEditWatchlistName = (state: RootState) => state.scoutWatchlists.editWatchlistName;
export const selectEditWatchlistPrivacy = (state: RootState) => state.scoutWatchlists.editWatchlistPrivacy;

// How many watchlists the user has and may have. `null` until the response arrives.
const selectCreationRights = (state: RootState) => state.scoutWatchlists.canCreateNewWatchlist;
export const selectCanCreateNewPlayersWatchlist = (state: RootState) => selectCreationRights(state)?.player.authorized;
export const selectPlayersWatchlistsCount = (state: RootState) => selectCreationRights(state)?.player.current;
export const selectPlayersWatchlistsRemaining = (state: RootState) => {
  const { max, current } = selectCreationRights(state)?.player ?? {};
  return max === undefined || current === undefined ? 0 : max - current;
};

/**
 * The results of the latest community search. Empty if it failed and the stored results belong to an earlier search.
 */
const selectCommunitySearchResults = ({ scoutWatchlists }: RootState) => {
  const { communityWatchlists, communitySearches, haveFailed } = scoutWatchlists;
  const isOutdated = !shallowEqual(communitySearches.latest, communitySearches.shown);
  return haveFailed.ofCommunity && isOutdated ? NONE : communityWatchlists;
};
/** Ids of the watchlists shown in the selected tab. The array only changes if the ids do. */
export const selectShownWatchlistsIds = createSelector(
  [selectWatchlistsSelectedTab, selectUserWatchlists, selectCommunitySearchResults],
  (tab, userWatchlists, communityWatchlists) =>
    (tab === WatchlistsTabs.Community ? communityWatchlists : userWatchlists).map(({ id }) => id),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
export const selectShownWatchlistsSearchQuery = (state: RootState) =>
  ({
    [WatchlistsTabs.Owned]: selectUserWatchlistsSearchQuery,
    [WatchlistsTabs.Followed]: selectFollowedWatchlistsSearchQuery,
    [WatchlistsTabs.Community]: selectCommunityWatchlistsSearchQuery,
  })[selectWatchlistsSelectedTab(state)](state);
