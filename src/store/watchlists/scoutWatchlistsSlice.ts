import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy, WatchlistsTabs, WatchlistTypes } from '@/constants/watchlists';
import type { CommunityWatchlistsFiltersRecord, WatchlistCreationRights, WatchlistRecord } from '@/records/watchlists';
import { createFieldSetter } from '@/store/createFieldSetter';
import { setLatestRequest, isLatestRequest } from '@/store/requestStatus';
import {
  getCommunityWatchlists,
  getOwnedAndFollowedWatchlists,
  getOwnedWatchlists,
  getWatchlists,
} from './operationTypes';

/** Initial filters of the community tab, which only shows football watchlists. */
export const DEFAULT_COMMUNITY_WATCHLISTS_FILTERS: CommunityWatchlistsFiltersRecord = {
  limit: 100,
  order: WatchlistsSortOrders.CreatedDesc,
  searchQuery: '',
  sports: [Sports.VexaloFootball],
  types: [WatchlistTypes.Player],
};

const EMPTY_NEW_WATCHLIST_FORM = {
  newWatchlistName: '',
  newWatchlistPrivacy: WatchlistPrivacy.Private as WatchlistPrivacy,
};
const EMPTY_EDIT_WATCHLIST_FORM = {
  editWatchlistName: '',
  editWatchlistPrivacy: WatchlistPrivacy.Private as WatchlistPrivacy,
};

const initialState = {
  watchlistTabSelected: WatchlistsTabs.Owned as WatchlistsTabs,
  // Ids of the user's watchlists, in the order of the server's response.
  ownedWatchlistsIds: [] as string[],
  followedWatchlistsIds: [] as string[],
  /** Whether the owned and the followed watchlists have been fetched. */
  areFetched: false,
  searchUserWatchlist: '',
  searchFollowedWatchlist: '',
  /** The results of the last successful community search. */
  communityWatchlists: [] as WatchlistRecord[],
  communityWatchlistsFilters: DEFAULT_COMMUNITY_WATCHLISTS_FILTERS,
  /**
   * Filters of the latest community search (`latest`), and of the search that returned the current results (`shown`,
   * `null` until a search has succeeded).
   */
  communitySearches: {
    latest: DEFAULT_COMMUNITY_WATCHLISTS_FILTERS,
    shown: null as CommunityWatchlistsFiltersRecord | null,
  },
  /** Whether watchlists are loading. All three tabs share this flag. */
  isLoading: true,
  requestId: '',
  /** Whether loading failed, separately for the user's watchlists and for the community's. */
  haveFailed: { ofUser: false, ofCommunity: false },
  /** Whether a pull to refresh is in progress. */
  refreshing: false,
  /** ISO time of the last response to `getWatchlists`. Empty until the first one arrives. */
  lastRefresh: '',
  headerSectionHeight: 0,
  ...EMPTY_NEW_WATCHLIST_FORM,
  ...EMPTY_EDIT_WATCHLIST_FORM,
  canCreateNewWatchlist: null as WatchlistCreationRights | null,
};

const getWatchlistIds = (watchlists: readonly WatchlistRecord[]) => watchlists.map(({ id }) => id);
const setField = createFieldSetter<typeof initialState>();

/** State of the watchlists tab and of the bottom sheets that create and edit a watchlist. */
export const scoutWatchlistsSlice = createSlice({
  name: 'watchlistPage',
  initialState,
  reducers: {
    setWatchlistsTabSelected: setField('watchlistTabSelected'),
    setOwnedWatchlistsIds: setField('ownedWatchlistsIds'),
    setFollowedWatchlistsIds: setField('followedWatchlistsIds'),
    /** Lists a watchlist that the user has created or followed. The next response puts it in its place. */
    addWatchlistId: (
      state,
      { payload }: PayloadAction<{ list: 'ownedWatchlistsIds' | 'followedWatchlistsIds'; id: string }>,
    ) => {
      const ids = state[payload.list];
      if (state.areFetched && !ids.includes(payload.id)) ids.unshift(payload.id);
    },
    setSearchUserWatchlist: setField('searchUserWatchlist'),
    setSearchFollowedWatchlist: setField('searchFollowedWatchlist'),
    setCommunityWatchlists: setField('communityWatchlists'),
    updateCommunityWatchlistsFilters: (
      state,
      { payload }: PayloadAction<Partial<CommunityWatchlistsFiltersRecord>>,
    ) => {
      state.communityWatchlistsFilters = { ...state.communityWatchlistsFilters, ...payload };
    },
    setWatchlistsAreLoading: setField('isLoading'),
    setWatchlistsAreRefreshing: setField('refreshing'),
    setWatchlistsLastRefresh: setField('lastRefresh'),
    setWatchlistsHeaderSectionHeight: setField('headerSectionHeight'),
    setNewWatchlistName: setField('newWatchlistName'),
    setNewWatchlistPrivacy: setField('newWatchlistPrivacy'),
    resetNewWatchlistModal: (state) => void Object.assign(state, EMPTY_NEW_WATCHLIST_FORM),
    setEditWatchlistName: setField('editWatchlistName'),
    setEditWatchlistPrivacy: setField('editWatchlistPrivacy'),
    resetEditWatchlistModal: (state) => void Object.assign(state, EMPTY_EDIT_WATCHLIST_FORM),
    setCanCreateNewWatchlist: setField('canCreateNewWatchlist'),
  },
  extraReducers: (builder) => {
    builder
      .addCase(getOwnedWatchlists.fulfilled, (state, { payload }) => {
        state.ownedWatchlistsIds = getWatchlistIds(payload.ownedWatchlists);
      })
      .addCase(getWatchlists.fulfilled, (state, { payload }) => {
        state.ownedWatchlistsIds = getWatchlistIds(payload.ownedWatchlists);
        state.followedWatchlistsIds = getWatchlistIds(payload.followedWatchlists);
        state.lastRefresh = payload.timestamp;
      })
      .addCase(getCommunityWatchlists.pending, (state) => {
        state.communitySearches.latest = state.communityWatchlistsFilters;
      })
      .addCase(getCommunityWatchlists.fulfilled, (state, { payload }) => {
        state.communityWatchlists = payload;
        state.communitySearches.shown = state.communitySearches.latest;
      })
      .addCase(getOwnedAndFollowedWatchlists.fulfilled, (state, { payload }) => {
        // The watchlists tab has already fetched all of the user's watchlists, including disabled ones.
        if (state.lastRefresh) return;
        state.ownedWatchlistsIds = getWatchlistIds(payload.ownedWatchlists);
        state.followedWatchlistsIds = getWatchlistIds(payload.followedWatchlists);
      })
      .addMatcher(isAnyOf(getWatchlists.fulfilled, getOwnedAndFollowedWatchlists.fulfilled), (state) => {
        state.areFetched = true;
      })
      .addMatcher(isAnyOf(getWatchlists.pending, getCommunityWatchlists.pending), (state, action) => {
        if (action.meta.arg?.silent) return;
        state.isLoading = true;
        setLatestRequest(state, action);
      })
      .addMatcher(
        isAnyOf(getOwnedAndFollowedWatchlists.fulfilled, getOwnedAndFollowedWatchlists.rejected),
        (state, action) => {
          state.haveFailed.ofUser = getOwnedAndFollowedWatchlists.rejected.match(action) && !state.areFetched;
        },
      )
      .addMatcher(isAnyOf(getWatchlists.fulfilled, getWatchlists.rejected), (state, action) => {
        state.haveFailed.ofUser = getWatchlists.rejected.match(action);
        state.refreshing = false;
        if (isLatestRequest(state, action)) state.isLoading = false;
      })
      .addMatcher(isAnyOf(getCommunityWatchlists.fulfilled, getCommunityWatchlists.rejected), (state, action) => {
        if (action.meta.arg?.silent && getCommunityWatchlists.rejected.match(action)) return;
        state.haveFailed.ofCommunity = getCommunityWatchlists.rejected.match(action);
        if (isLatestRequest(state, action)) state.isLoading = false;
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
  addWatchlistId,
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
