import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { WatchlistsTabs, WatchlistTypes } from '@/constants/watchlists';
import { getCommunityWatchlistsSortOrders } from '@/i18n/watchlistOptions';
import type { WatchlistRecord } from '@/records/watchlists';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isNamed } from '@/utils/foldAccents';

export const selectWatchlistsSelectedTab = (state: RootState) => state.scoutWatchlists.watchlistTabSelected;
export const selectOwnedWatchlistsIds = (state: RootState) => state.scoutWatchlists.ownedWatchlistsIds;
export const selectFollowedWatchlistsIds = (state: RootState) => state.scoutWatchlists.followedWatchlistsIds;
export const selectHasFetchedWatchlists = (state: RootState) => state.scoutWatchlists.areKnown;

export const selectUserWatchlistsSearchQuery = (state: RootState) => state.scoutWatchlists.searchUserWatchlist;
export const selectFollowedWatchlistsSearchQuery = (state: RootState) => state.scoutWatchlists.searchFollowedWatchlist;
export const selectCommunityWatchlists = (state: RootState) => state.scoutWatchlists.communityWatchlists;
export const selectCommunityWatchlistsSearchQuery = (state: RootState) =>
  state.scoutWatchlists.communityWatchlistsFilters.searchQuery;
export const selectCommunityWatchlistsSortOrder = (state: RootState) =>
  state.scoutWatchlists.communityWatchlistsFilters.order;
export const selectCommunityWatchlistsSortOrderLabel = createSelector(
  [selectCommunityWatchlistsSortOrder, selectLocale], // names follow the language
  (order) => getCommunityWatchlistsSortOrders().find(({ value }) => value === order)?.name,
);

const selectRecords = (state: RootState) => state.watchlists.entities;
/** In the order of the ids; a list that is gone is left out. */
const recordsOf = (ids: readonly string[], records: Partial<Record<string, WatchlistRecord>>) =>
  ids.flatMap((id) => records[id] ?? []);
export const selectSortedOwnedWatchlists = createSelector([selectOwnedWatchlistsIds, selectRecords], recordsOf);
export const selectSortedFollowedWatchlists = createSelector([selectFollowedWatchlistsIds, selectRecords], recordsOf);
/** Those that filters offer, each for its sport: the manager's own and those that he follows. Nothing until they are known. */
export const selectOfferedWatchlists = createSelector(
  [selectSortedOwnedWatchlists, selectSortedFollowedWatchlists, selectHasFetchedWatchlists],
  (owned, followed, areKnown) =>
    areKnown ? [...owned, ...followed].filter(({ type }) => type === WatchlistTypes.Player) : undefined,
);

const NONE: WatchlistRecord[] = [];
/** What the chosen view lists of the manager's lists: none of the community's. */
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
    const text = isOwn ? ownedSearch : followedSearch;
    return (isOwn ? owned : followed).filter(
      ({ type, isOwned, isFollowed, name, owner, ownerDisplayName }) =>
        type === WatchlistTypes.Player &&
        (isOwn ? isOwned : isFollowed) &&
        isNamed(text, name, ownerDisplayName, owner),
    );
  },
);

export const selectWatchlistIsLoading = (state: RootState) => state.scoutWatchlists.isLoading;
/** Filters have none to offer: those that came once stay when they are asked for anew in vain. */
export const selectHaveUserWatchlistsFailed = ({ scoutWatchlists }: RootState) =>
  scoutWatchlists.haveFailed.ofUser && !scoutWatchlists.areKnown;
/** What the chosen view shows could not be asked for. */
export const selectWatchlistsHaveFailed = ({ scoutWatchlists }: RootState) => {
  const { ofUser, ofCommunity } = scoutWatchlists.haveFailed;
  return scoutWatchlists.watchlistTabSelected === WatchlistsTabs.Community ? ofCommunity : ofUser;
};
/** For the chosen view. The one flag above can be settled by the community's answer while the manager's own is awaited. */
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

// Nothing until the server has told.
const selectRights = (state: RootState) => state.scoutWatchlists.canCreateNewWatchlist;
export const selectCanCreateNewPlayersWatchlist = (state: RootState) => selectRights(state)?.player.authorized;
export const selectPlayersWatchlistsCount = (state: RootState) => selectRights(state)?.player.current;
export const selectPlayersWatchlistsRemaining = (state: RootState) => {
  const { max, current } = selectRights(state)?.player ?? {};
  return max === undefined || current === undefined ? 0 : max - current;
};

/** What another search has found is no answer to one that has failed. */
const selectAnsweringCommunityWatchlists = ({ scoutWatchlists }: RootState) => {
  const { communityWatchlists, communitySearches, haveFailed } = scoutWatchlists;
  const isOfOther = !shallowEqual(communitySearches.asked, communitySearches.answered);
  return haveFailed.ofCommunity && isOfOther ? NONE : communityWatchlists;
};
/** The ids of what the chosen view lists. They stay the same while only the lists themselves change. */
export const selectShownWatchlistsIds = createSelector(
  [selectWatchlistsSelectedTab, selectUserWatchlists, selectAnsweringCommunityWatchlists],
  (tab, ofUser, ofCommunity) => (tab === WatchlistsTabs.Community ? ofCommunity : ofUser).map(({ id }) => id),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
/** The search text of the chosen view. */
export const selectShownWatchlistsSearchQuery = (state: RootState) =>
  ({
    [WatchlistsTabs.Owned]: selectUserWatchlistsSearchQuery,
    [WatchlistsTabs.Followed]: selectFollowedWatchlistsSearchQuery,
    [WatchlistsTabs.Community]: selectCommunityWatchlistsSearchQuery,
  })[selectWatchlistsSelectedTab(state)](state);
