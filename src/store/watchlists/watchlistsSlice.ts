import { createEntityAdapter, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { WatchlistRecord } from '@/records/watchlists';
import { createManagersWatchList, editManagersWatchList, getManagersWatchlists } from '@/store/results/operationTypes';
import { registerUserChanges } from '@/store/userChanges';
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

/** The watchlists received so far. Screens read them by id, so that a change appears wherever a watchlist is shown. */
export const watchlistsSlice = createSlice({
  name: 'watchlistPage',
  initialState: watchlistsAdapter.getInitialState(),
  reducers: {
    /** Merges records. Fields that a new record omits keep their values. */
    upsertWatchlists: upsertMany,
    setWatchlist: watchlistsAdapter.setOne,
    /** Applies a change that the user made. */
    updateWatchlist: updateOne,
    removeWatchlist: watchlistsAdapter.removeOne,
    /** Updates the ids of a watchlist's players, unless they haven't been loaded yet. */
    setPlayerInWatchlist: (
      { entities },
      { payload }: PayloadAction<{ playerId: string; watchlistId: string; isIncluded: boolean }>,
    ) => {
      const { playerId, watchlistId, isIncluded } = payload;
      const watchlist = entities[watchlistId];
      if (!watchlist?.playersIds) return;
      const others = watchlist.playersIds.filter((id) => id !== playerId);
      watchlist.playersIds = isIncluded ? [...others, playerId] : others;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getManagersWatchlists.fulfilled, (state, { payload }) => upsertMany(state, payload.watchlists))
      .addCase(getOwnedWatchlists.fulfilled, (state, { payload }) => upsertMany(state, payload.ownedWatchlists))
      .addCase(getCommunityWatchlists.fulfilled, (state, { payload }) => upsertMany(state, payload))
      .addCase(getWatchlist.fulfilled, (state, { payload }) => {
        if (payload.watchlist) watchlistsAdapter.upsertOne(state, payload.watchlist);
      })
      .addCase(getWatchlistPlayers.fulfilled, (state, { payload: { watchlistId, players } }) => {
        const watchlist = state.entities[watchlistId];
        if (!watchlist) return;
        const playerIds = players.map(({ player }) => player.PlayerId);
        watchlist.playersIds = [...new Set([...(watchlist.playersIds ?? []), ...playerIds])];
      })
      .addCase(togglePinWatchlist.fulfilled, (state, { payload: { watchlistId, isPinned } }) =>
        updateOne(state, { id: watchlistId, changes: { isPinned } }),
      )
      .addCase(createManagersWatchList.fulfilled, (state, { payload: { watchlist, nbrManagersIds } }) => {
        // The user owns the new watchlist, and nobody follows it yet.
        const flags = { isDefault: false, isFollowed: false, isOwned: true, isPinned: false };
        const owner = { ownerDisplayName: '', pictureUrl: '' };
        watchlistsAdapter.addOne(state, { ...watchlist, ...flags, ...owner, nbItems: nbrManagersIds, nbFollowers: 0 });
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

export const { upsertWatchlists, setWatchlist, updateWatchlist, removeWatchlist, setPlayerInWatchlist } =
  watchlistsSlice.actions;
registerUserChanges(updateWatchlist, removeWatchlist, setPlayerInWatchlist);
