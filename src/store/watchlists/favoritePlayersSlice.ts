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
    /** For when a list is gone. Its players may be in another one too: the hearts that were on ask anew. */
    forgetFavorites: ({ records }) => {
      for (const players of Object.values(records))
        for (const { id, isFavorite } of Object.values(players)) if (isFavorite) delete players[id];
    },
  },
  extraReducers: (listen) => keepBrought(listen, 'favourites', upsertMany),
});

export const { forgetFavorites, setFavoritePlayer } = favoritePlayersSlice.actions;
