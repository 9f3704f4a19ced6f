import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlayerRecord } from '@/records/players';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import { getGalleryCards, getGalleryRoasterPrice } from '@/store/gallery/operationTypes';
import { getSimilarPlayers } from '@/store/playerPage/operationTypes';
import { getPlayerInfo } from '@/store/players/operationTypes';
import { recordCache, type RecordCache } from '@/store/recordCache';
import { getPlayersForPlayerFinder } from '@/store/scouting/operationTypes';
import { getTeamRoster } from '@/store/teams/operationTypes';
import { getWatchlistPlayers } from './operationTypes';

export const favoritePlayersAdapter = recordCache<FavoritePlayerRecord>(({ id }) => id);
const { upsertMany } = favoritePlayersAdapter;

/** The flag has another name in some lists. */
const keep = <Flag extends string>(
  state: RecordCache<FavoritePlayerRecord>,
  rows: readonly ({ player?: PlayerRecord } & { [name in Flag]?: boolean })[] | null | undefined,
  flag: Flag,
) =>
  upsertMany(
    state,
    rows?.map((row) => row.player && { id: row.player.PlayerId, isFavorite: row[flag] }),
  );

/** Whether a player is in one of the manager's watchlists, as the last answer told that named him. */
export const favoritePlayersSlice = createSlice({
  name: 'favoritePlayers',
  initialState: favoritePlayersAdapter.getInitialState(),
  reducers: {
    setFavoritePlayer: (state, { payload }: PayloadAction<FavoritePlayerRecord>) => upsertMany(state, [payload]),
    setFavoritePlayers: (state, { payload }: PayloadAction<FavoritePlayerRecord[]>) => upsertMany(state, payload),
  },
  extraReducers: (listen) => {
    listen
      .addCase(getSimilarPlayers.fulfilled, (state, { payload }) => keep(state, payload.players, 'favorite'))
      .addCase(getWatchlistPlayers.fulfilled, (state, { payload }) => keep(state, payload.players, 'favorite'))
      .addCase(getPlayersForPlayerFinder.fulfilled, (state, { payload }) => keep(state, payload, 'favorite'))
      .addCase(getGalleryCards.fulfilled, (state, { payload }) => keep(state, payload.cards, 'favorited'))
      .addCase(getGalleryRoasterPrice.fulfilled, (state, { payload }) => {
        const rows = payload.cards?.map(({ card, favorited }) => ({ player: card, favorited }));
        keep(state, rows, 'favorited');
      })
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload }) => keep(state, [payload], 'is_favorite'))
      .addMatcher(getTeamRoster.fulfilled, (state, { payload }) =>
        keep(state, Object.values(payload.roster ?? {}).flat(), 'favorite'),
      );
  },
});

export const { setFavoritePlayer, setFavoritePlayers } = favoritePlayersSlice.actions;
