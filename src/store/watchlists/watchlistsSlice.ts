import { createEntityAdapter, createSlice, isAnyOf } from '@reduxjs/toolkit';
import type { WatchlistRecord } from '@/records/watchlists';
import { createManagersWatchList, editManagersWatchList, getManagersWatchlists } from '@/store/results/operationTypes';
import { switches } from '@/store/switches';
import {
  getCommunityWatchlists,
  getOwnedAndFollowedWatchlists,
  getOwnedWatchlists,
  getWatchlist,
  getWatchlistPlayers,
  getWatchlists,
  togglePinWatchlist,
} from './operationTypes';

export const watchlistsAdapter = createEntityAdapter<WatchlistRecord>();
const { upsertMany, updateOne } = watchlistsAdapter;

/** Every list that an answer has named. Screens keep ids alone, so that a change shows wherever a list is shown. */
export const watchlistsSlice = createSlice({
  name: 'watchlistPage',
  initialState: watchlistsAdapter.getInitialState(),
  reducers: {
    /** What a record leaves out stays as it is. */
    upsertWatchlists: upsertMany,
    setWatchlist: watchlistsAdapter.setOne,
    /** What the manager has made of it. */
    updateWatchlist: updateOne,
    removeWatchlist: watchlistsAdapter.removeOne,
  },
  extraReducers: (listen) => {
    listen
      .addCase(getManagersWatchlists.fulfilled, (state, { payload }) => upsertMany(state, payload.watchlists))
      .addCase(getOwnedWatchlists.fulfilled, (state, { payload }) => upsertMany(state, payload.ownedWatchlists))
      .addCase(getCommunityWatchlists.fulfilled, (state, { payload }) => upsertMany(state, payload))
      .addCase(getWatchlist.fulfilled, (state, { payload }) => {
        if (payload.watchlist) watchlistsAdapter.upsertOne(state, payload.watchlist);
      })
      .addCase(getWatchlistPlayers.fulfilled, (state, { payload: { watchlistId, players } }) => {
        const watchlist = state.entities[watchlistId];
        if (!watchlist) return;
        const found = players.map(({ player }) => player.PlayerId);
        watchlist.playersIds = [...new Set([...(watchlist.playersIds ?? []), ...found])];
      })
      .addCase(togglePinWatchlist.fulfilled, (state, { payload: { watchlistId, isPinned } }) =>
        updateOne(state, { id: watchlistId, changes: { isPinned } }),
      )
      .addCase(createManagersWatchList.fulfilled, (state, { payload: { watchlist, nbrManagersIds } }) => {
        // The answer is about the list alone.
        const own = { isDefault: false, isFollowed: false, isOwned: true, isPinned: false };
        const owner = { ownerDisplayName: '', pictureUrl: '' };
        watchlistsAdapter.addOne(state, { ...watchlist, ...own, ...owner, nbItems: nbrManagersIds, nbFollowers: 0 });
      })
      .addCase(editManagersWatchList.fulfilled, (state, { payload: { watchlist, nbrManagersIds } }) => {
        const { id, name, privacy } = watchlist;
        updateOne(state, { id, changes: { name, privacy, nbItems: nbrManagersIds } });
      })
      .addMatcher(isAnyOf(getWatchlists.fulfilled, getOwnedAndFollowedWatchlists.fulfilled), (state, { payload }) =>
        upsertMany(state, [...payload.ownedWatchlists, ...payload.followedWatchlists]),
      );
  },
});

export const { upsertWatchlists, setWatchlist, updateWatchlist, removeWatchlist } = watchlistsSlice.actions;
switches(updateWatchlist);
