import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';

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
  extraReducers: (listen) => keepBrought(listen, 'favourites', upsertMany),
});

export const { setFavoritePlayer } = favoritePlayersSlice.actions;
