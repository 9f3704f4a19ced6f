import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { WatchlistsTabs, WatchlistTypes } from '@/constants/watchlists';
import { getCommunityWatchlistsSortOrders } from '@/i18n/watchlistOptions';
import type { WatchlistRecord } from '@/records/watchlists';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { matchesSearch } from '@/utils/foldAccents';
import { selectWatchlistEntities } from './selectors';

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

/** Returns the watchlists with the given ids, in the order of the ids. Leaves out deleted ones. */
const getWatchlistsByIds = (ids: readonly string[], watchlistsById: Partial<Record<string, WatchlistRecord>>) =>
  ids.flatMap((id) => watchlistsById[id] ?? []);
export const selectSortedOwnedWatchlists = createSelector(
  [selectOwnedWatchlistsIds, selectWatchlistEntities],
  getWatchlistsByIds,
);
export const selectSortedFollowedWatchlists = createSelector(
  [selectFollowedWatchlistsIds, selectWatchlistEntities],
  getWatchlistsByIds,
);
/**
 * The player watchlists that the user owns or follows, in all sports, for use in filters. `undefined` until they have
 * been fetched.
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
    const isOwnedTab = tab === WatchlistsTabs.Owned;
    const searchText = isOwnedTab ? ownedSearch : followedSearch;
    return (isOwnedTab ? owned : followed).filter(
      ({ type, isOwned, isFollowed, name, owner, ownerDisplayName }) =>
        type === WatchlistTypes.Player &&
        (isOwnedTab ? isOwned : isFollowed) &&
        matchesSearch(searchText, name, ownerDisplayName, owner),
    );
  },
);

export const selectWatchlistIsLoading = (state: RootState) => state.scoutWatchlists.isLoading;
/**
 * Whether filters can't offer any of the user's watchlists because the request failed. `false` if only a refetch fails,
 * because the cached watchlists are still available.
 */
export const selectHasFilterWatchlistsRequestFailed = ({ scoutWatchlists }: RootState) =>
  scoutWatchlists.haveFailed.ofUser && !scoutWatchlists.areFetched;
/** Whether the watchlists of the selected tab failed to load. */
export const selectHasWatchlistsRequestFailed = ({ scoutWatchlists }: RootState) => {
  const { ofUser, ofCommunity } = scoutWatchlists.haveFailed;
  return scoutWatchlists.watchlistTabSelected === WatchlistsTabs.Community ? ofCommunity : ofUser;
};
/** Whether the stored community watchlists are the results of the latest search. */
const selectHasLatestCommunityResults = ({ scoutWatchlists: { communitySearches } }: RootState) =>
  shallowEqual(communitySearches.latest, communitySearches.shown);
/**
 * Whether the selected tab is loading. `isLoading` isn't enough, because a response for another tab can reset it while
 * the selected one is still loading.
 */
export const selectShownWatchlistsAreLoading = (state: RootState) => {
  const isCommunityTab = selectWatchlistsSelectedTab(state) === WatchlistsTabs.Community;
  const haveArrived = isCommunityTab ? selectHasLatestCommunityResults(state) : selectHasFetchedWatchlists(state);
  return selectWatchlistIsLoading(state) || (!haveArrived && !selectHasWatchlistsRequestFailed(state));
};
export const selectWatchlistsAreRefreshing = (state: RootState) => state.scoutWatchlists.refreshing;
export const selectWatchlistsHeaderHeight = (state: RootState) => state.scoutWatchlists.headerSectionHeight;

export const selectNewWatchlistName = (state: RootState) => state.scoutWatchlists.newWatchlistName;
export const selectNewWatchlistPrivacy = (state: RootState) => state.scoutWatchlists.newWatchlistPrivacy;
export const selectEditWatchlistName = (state: RootState) => state.scoutWatchlists.editWatchlistName;
export const selectEditWatchlistPrivacy = (state: RootState) => state.scoutWatchlists.editWatchlistPrivacy;

// The number of watchlists that the user has, and how many they may have. `null` until the response arrives.
const selectWatchlistCreationRights = (state: RootState) => state.scoutWatchlists.canCreateNewWatchlist;
export const selectCanCreateNewPlayersWatchlist = (state: RootState) =>
  selectWatchlistCreationRights(state)?.player.authorized;
export const selectPlayersWatchlistsCount = (state: RootState) => selectWatchlistCreationRights(state)?.player.current;
export const selectPlayersWatchlistsRemaining = (state: RootState) => {
  const { max, current } = selectWatchlistCreationRights(state)?.player ?? {};
  return max === undefined || current === undefined ? 0 : max - current;
};

/**
 * The results of the latest community search. Empty if it failed and the stored results belong to an earlier search.
 */
const selectCommunitySearchResults = (state: RootState) => {
  const { communityWatchlists, haveFailed } = state.scoutWatchlists;
  return haveFailed.ofCommunity && !selectHasLatestCommunityResults(state) ? NONE : communityWatchlists;
};
/** Ids of the watchlists shown in the selected tab. The array only changes if the ids do. */
export const selectShownWatchlistIds = createSelector(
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
