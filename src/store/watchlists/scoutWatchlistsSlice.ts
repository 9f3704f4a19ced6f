import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy, WatchlistsTabs, WatchlistTypes } from '@/constants/watchlists';
import type { CommunityWatchlistsFiltersRecord, WatchlistCreationRights, WatchlistRecord } from '@/records/watchlists';
import { begin, isAwaited } from '@/store/awaited';
import { setterOf } from '@/store/setterOf';
import {
  getCommunityWatchlists,
  getOwnedAndFollowedWatchlists,
  getOwnedWatchlists,
  getWatchlists,
} from './operationTypes';

/** Of the community only football's lists are shown. */
export const DEFAULT_COMMUNITY_WATCHLISTS_FILTERS: CommunityWatchlistsFiltersRecord = {
  limit: 100,
  order: WatchlistsSortOrders.CreatedDesc,
  searchQuery: '',
  sports: [Sports.VexaloFootball],
  types: [WatchlistTypes.Player],
};

const NEW_WATCHLIST = {
  newWatchlistName: '',
  newWatchlistPrivacy: WatchlistPrivacy.Private as WatchlistPrivacy,
};
const EDITED_WATCHLIST = {
  editWatchlistName: '',
  editWatchlistPrivacy: WatchlistPrivacy.Private as WatchlistPrivacy,
};

const initialState = {
  watchlistTabSelected: WatchlistsTabs.Owned as WatchlistsTabs,
  // In the server's order.
  ownedWatchlistsIds: [] as string[],
  followedWatchlistsIds: [] as string[],
  /** An answer has named both. */
  areKnown: false,
  searchUserWatchlist: '',
  searchFollowedWatchlist: '',
  /** As the last search of the community has found them. */
  communityWatchlists: [] as WatchlistRecord[],
  communityWatchlistsFilters: DEFAULT_COMMUNITY_WATCHLISTS_FILTERS,
  /** The filters of that last search, and of the one that has found them. */
  communitySearches: { asked: DEFAULT_COMMUNITY_WATCHLISTS_FILTERS, answered: DEFAULT_COMMUNITY_WATCHLISTS_FILTERS },
  /** Serves all three views: the last question settles it. */
  isLoading: true,
  requestId: '',
  /** Whether the last question after the manager's lists, and after the community's, had no answer. */
  haveFailed: { ofUser: false, ofCommunity: false },
  /** The manager has pulled his lists down. */
  refreshing: false,
  /** When the manager's lists came last, as ISO text; empty before that. */
  lastRefresh: '',
  headerSectionHeight: 0,
  ...NEW_WATCHLIST,
  ...EDITED_WATCHLIST,
  canCreateNewWatchlist: null as WatchlistCreationRights | null,
};

const idsOf = (watchlists: readonly WatchlistRecord[]) => watchlists.map(({ id }) => id);
const set = setterOf<typeof initialState>();

/** The watchlists tab, and the sheets that make and change a list. */
export const scoutWatchlistsSlice = createSlice({
  name: 'watchlistPage',
  initialState,
  reducers: {
    setWatchlistsTabSelected: set('watchlistTabSelected'),
    setOwnedWatchlistsIds: set('ownedWatchlistsIds'),
    setFollowedWatchlistsIds: set('followedWatchlistsIds'),
    setSearchUserWatchlist: set('searchUserWatchlist'),
    setSearchFollowedWatchlist: set('searchFollowedWatchlist'),
    setCommunityWatchlists: set('communityWatchlists'),
    updateCommunityWatchlistsFilters: (
      state,
      { payload }: PayloadAction<Partial<CommunityWatchlistsFiltersRecord>>,
    ) => {
      state.communityWatchlistsFilters = { ...state.communityWatchlistsFilters, ...payload };
    },
    setWatchlistsAreLoading: set('isLoading'),
    setWatchlistsAreRefreshing: set('refreshing'),
    setWatchlistsLastRefresh: set('lastRefresh'),
    setWatchlistsHeaderSectionHeight: set('headerSectionHeight'),
    setNewWatchlistName: set('newWatchlistName'),
    setNewWatchlistPrivacy: set('newWatchlistPrivacy'),
    resetNewWatchlistModal: (state) => void Object.assign(state, NEW_WATCHLIST),
    setEditWatchlistName: set('editWatchlistName'),
    setEditWatchlistPrivacy: set('editWatchlistPrivacy'),
    resetEditWatchlistModal: (state) => void Object.assign(state, EDITED_WATCHLIST),
    setCanCreateNewWatchlist: set('canCreateNewWatchlist'),
  },
  extraReducers: (listen) => {
    listen
      .addCase(getOwnedWatchlists.fulfilled, (state, { payload }) => {
        state.ownedWatchlistsIds = idsOf(payload.ownedWatchlists);
      })
      .addCase(getWatchlists.fulfilled, (state, { payload }) => {
        state.ownedWatchlistsIds = idsOf(payload.ownedWatchlists);
        state.followedWatchlistsIds = idsOf(payload.followedWatchlists);
        state.lastRefresh = payload.timestamp;
      })
      .addCase(getCommunityWatchlists.pending, (state) => {
        state.communitySearches.asked = state.communityWatchlistsFilters;
      })
      .addCase(getCommunityWatchlists.fulfilled, (state, { payload }) => {
        state.communityWatchlists = payload;
        state.communitySearches.answered = state.communitySearches.asked;
      })
      .addCase(getOwnedAndFollowedWatchlists.fulfilled, (state, { payload }) => {
        if (state.lastRefresh) return; // the tab's own answer came meanwhile, with the disabled lists too
        state.ownedWatchlistsIds = idsOf(payload.ownedWatchlists);
        state.followedWatchlistsIds = idsOf(payload.followedWatchlists);
      })
      .addMatcher(isAnyOf(getWatchlists.fulfilled, getOwnedAndFollowedWatchlists.fulfilled), (state) => {
        state.areKnown = true;
      })
      .addMatcher(isAnyOf(getWatchlists.pending, getCommunityWatchlists.pending), (state, action) => {
        if (action.meta.arg?.quietly) return;
        state.isLoading = true;
        begin(state, action);
      })
      .addMatcher(
        isAnyOf(getOwnedAndFollowedWatchlists.fulfilled, getOwnedAndFollowedWatchlists.rejected),
        (state, action) => {
          state.haveFailed.ofUser = getOwnedAndFollowedWatchlists.rejected.match(action) && !state.areKnown;
        },
      )
      .addMatcher(isAnyOf(getWatchlists.fulfilled, getWatchlists.rejected), (state, action) => {
        state.haveFailed.ofUser = getWatchlists.rejected.match(action);
        state.refreshing = false;
        if (isAwaited(state, action)) state.isLoading = false;
      })
      .addMatcher(isAnyOf(getCommunityWatchlists.fulfilled, getCommunityWatchlists.rejected), (state, action) => {
        if (action.meta.arg?.quietly && getCommunityWatchlists.rejected.match(action)) return;
        state.haveFailed.ofCommunity = getCommunityWatchlists.rejected.match(action);
        if (isAwaited(state, action)) state.isLoading = false;
      })
      .addMatcher(isAnyOf(getOwnedWatchlists.pending, getOwnedAndFollowedWatchlists.pending), (state) => {
        state.isLoading = true;
      })
      .addMatcher(
        isAnyOf(
          getOwnedWatchlists.fulfilled,
          getOwnedWatchlists.rejected,
          getOwnedAndFollowedWatchlists.fulfilled,
          getOwnedAndFollowedWatchlists.rejected,
        ),
        (state) => {
          state.isLoading = false;
          state.refreshing = false;
        },
      );
  },
});

export const {
  setWatchlistsTabSelected,
  setOwnedWatchlistsIds,
  setFollowedWatchlistsIds,
  setSearchUserWatchlist,
  setSearchFollowedWatchlist,
  setCommunityWatchlists,
  updateCommunityWatchlistsFilters,
  setWatchlistsAreLoading,
  setWatchlistsAreRefreshing,
  setWatchlistsLastRefresh,
  setWatchlistsHeaderSectionHeight,
  setNewWatchlistName,
  setNewWatchlistPrivacy,
  resetNewWatchlistModal,
  setEditWatchlistName,
  setEditWatchlistPrivacy,
  resetEditWatchlistModal,
  setCanCreateNewWatchlist,
} = scoutWatchlistsSlice.actions;
