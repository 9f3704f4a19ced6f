import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import { createRecordCache } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';

export const favoritePlayersAdapter = createRecordCache<FavoritePlayerRecord>(({ id }) => id);
const { upsertMany } = favoritePlayersAdapter;

/** Whether players are in one of the user's watchlists, according to the latest response about each player. */
export const favoritePlayersSlice = createSlice({
  name: 'favoritePlayers',
  initialState: favoritePlayersAdapter.getInitialState(),
  reducers: {
    /** Sets whether a player is a favorite after the user has changed it. */
    setFavoritePlayer: (state, action: PayloadAction<FavoritePlayerRecord>) =>
      upsertMany(state, [action.payload], getSequenceNumber(action)),
    /**
     * Called after a watchlist is deleted. Its players may also be in other watchlists, so all favorites are removed
     * and fetched again.
     */
    clearFavorites: ({ records }) => {
      for (const group of Object.values(records))
        for (const { id, isFavorite } of Object.values(group)) if (isFavorite) delete group[id];
    },
  },
  extraReducers: (builder) => collectRecords(builder, 'favourites', upsertMany),
});

export const { clearFavorites, setFavoritePlayer } = favoritePlayersSlice.actions;
