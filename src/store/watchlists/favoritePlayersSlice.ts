import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getArrivalNumber, getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';

export const favoritePlayersAdapter = createRecordCacheAdapter<FavoritePlayerRecord>(({ id }) => id);
const { upsertMany } = favoritePlayersAdapter;

/** Whether players are in one of the user's watchlists, according to the latest response about each player. */
export const favoritePlayersSlice = createSlice({
  name: 'favoritePlayers',
  initialState: {
    ...favoritePlayersAdapter.getInitialState(),
    /** Arrival number of the latest `clearFavorites`. Favorites in older responses are ignored. */
    clearedAt: 0,
  },
  reducers: {
    /** Sets whether a player is a favorite after the user has changed it. */
    setFavoritePlayer: (state, action: PayloadAction<FavoritePlayerRecord>) =>
      upsertMany(state, [action.payload], getSequenceNumber(action)),
    /**
     * Removes all favorites, so that they are fetched again. Called after a watchlist is deleted, because its players
     * may also be in other watchlists.
     */
    clearFavorites: (state, action: UnknownAction) => {
      state.clearedAt = getArrivalNumber(action) ?? 0;
      for (const group of Object.values(state.records))
        for (const { id, isFavorite } of Object.values(group)) if (isFavorite) delete group[id];
    },
  },
  extraReducers: (builder) =>
    collectRecords(builder, 'favourites', (state, records, sequence = Infinity) => {
      const isCurrent = ({ isFavorite }: FavoritePlayerRecord) => !isFavorite || sequence > state.clearedAt;
      upsertMany(state, records.filter(isCurrent), sequence);
    }),
});

export const { clearFavorites, setFavoritePlayer } = favoritePlayersSlice.actions;
