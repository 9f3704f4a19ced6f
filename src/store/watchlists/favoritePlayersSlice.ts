import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { removeWatchlist } from './watchlistsSlice';

export const favoritePlayersAdapter = recordCache<FavoritePlayerRecord>(({ id }) => id);
const { upsertMany } = favoritePlayersAdapter;

/** Whether a player is in one of the manager's watchlists, as the last answer told that named him. */
export const favoritePlayersSlice = createSlice({
  name: 'favoritePlayers',
  initialState: favoritePlayersAdapter.getInitialState(),
  reducers: {
    /** What the manager has made of it. */
    setFavoritePlayer: (state, action: PayloadAction<FavoritePlayerRecord>) =>
      upsertMany(state, [action.payload], momentOf(action)),
  },
  extraReducers: (listen) => {
    // Whoever was in it may be in another list too: the hearts ask anew.
    listen.addCase(removeWatchlist, ({ records }) => {
      for (const players of Object.values(records))
        for (const { id, isFavorite } of Object.values(players)) if (isFavorite) delete players[id];
    });
    keepBrought(listen, 'favourites', upsertMany);
  },
});

export const { setFavoritePlayer } = favoritePlayersSlice.actions;
