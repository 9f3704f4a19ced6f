import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const favoritePlayersAdapter = recordCache<FavoritePlayerRecord>(({ id }) => id);
const { upsertMany } = favoritePlayersAdapter;

/** Whether a player is in one of the manager's watchlists, as the last answer told that named him. */
export const favoritePlayersSlice = createSlice({
  name: 'favoritePlayers',
  initialState: favoritePlayersAdapter.getInitialState(),
  reducers: {
    setFavoritePlayer: (state, { payload }: PayloadAction<FavoritePlayerRecord>) => upsertMany(state, [payload]),
    setFavoritePlayers: (state, { payload }: PayloadAction<FavoritePlayerRecord[]>) => upsertMany(state, payload),
  },
  extraReducers: (listen) => keepBrought(listen, 'favourites', upsertMany),
});

export const { setFavoritePlayer, setFavoritePlayers } = favoritePlayersSlice.actions;
