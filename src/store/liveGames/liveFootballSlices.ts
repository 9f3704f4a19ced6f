import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type {
  LiveFootballCommentaryRecord,
  LiveFootballGameRecord,
  LiveFootballMomentumRecord,
} from '@/records/liveGames';
import { setLocale } from '@/store/user/userSlice';
import { getFootballGame, getFootballGameMomentum } from './operationTypes';

const selectId = ({ gameId }: { gameId: string }) => gameId;
export const liveFootballGamesAdapter = createEntityAdapter<LiveFootballGameRecord, string>({ selectId });
export const liveFootballCommentaryAdapter = createEntityAdapter<LiveFootballCommentaryRecord, string>({ selectId });
export const liveFootballMomentumAdapter = createEntityAdapter<LiveFootballMomentumRecord, string>({ selectId });

/**
 * Games fetched with `getFootballGame`. Updates are merged, so that a late response without lineups doesn't remove
 * them.
 */
export const liveFootballGamesSlice = createSlice({
  name: 'liveFootballGames',
  initialState: liveFootballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getFootballGame.fulfilled, (state, { payload }) => {
        liveFootballGamesAdapter.upsertOne(state, 'gameData' in payload ? payload.gameData : payload.preGameData);
      })
      // Forces a new fetch because the commentary is still in the previous language.
      .addCase(setLocale, (state) => {
        for (const game of Object.values(state.entities)) game.lastFetchTime = '';
      }),
});

export const liveFootballCommentarySlice = createSlice({
  name: 'liveFootballCommentary',
  initialState: liveFootballCommentaryAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder.addCase(getFootballGame.fulfilled, (state, { payload }) => {
      if (!('gameData' in payload) || !payload.commentary) return;
      liveFootballCommentaryAdapter.upsertOne(state, { gameId: payload.gameId, commentary: payload.commentary });
    }),
});

export const liveFootballMomentumSlice = createSlice({
  name: 'liveFootballGamesMomentum',
  initialState: liveFootballMomentumAdapter.getInitialState({ failed: {} as Partial<Record<string, boolean>> }),
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getFootballGameMomentum.pending, (state, { meta }) => {
        state.failed[meta.arg] = false;
      })
      .addCase(getFootballGameMomentum.rejected, (state, { meta }) => {
        state.failed[meta.arg] = true;
      })
      .addCase(getFootballGameMomentum.fulfilled, (state, { payload: { timeMin, teams }, meta }) => {
        if (teams) liveFootballMomentumAdapter.upsertOne(state, { gameId: meta.arg, timeMin, teams });
      }),
});
