import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { GameweekRecord } from '@/records/gameweeks';
import type { GameOddsRecord } from '@/records/lineupBuilder';
import type { Answer } from '@/store/answer';
import { fetchTeamsStats } from './operationTypes';

export const gamesOddsAdapter = createEntityAdapter<GameOddsRecord>();

const initialState = gamesOddsAdapter.getInitialState({
  /** What became of the question for a gameweek's odds and standings, by its id. What was given once stays so. */
  answers: {} as Partial<Record<string, Answer>>,
});
const tell =
  (answer: Answer) =>
  ({ answers }: typeof initialState, { meta }: { meta: { arg: { gameweek?: GameweekRecord | null } } }) => {
    const id = meta.arg.gameweek?.id ?? '';
    if (answers[id] !== 'given') answers[id] = answer;
  };

export const gamesOddsSlice = createSlice({
  name: 'gamesOdds',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchTeamsStats.pending, tell('awaited'))
      .addCase(fetchTeamsStats.rejected, tell('failed'))
      .addCase(fetchTeamsStats.fulfilled, (state, { payload: { gameweekId, gamesStats } }) => {
        state.answers[gameweekId] = 'given';
        const games = Object.entries(gamesStats?.odds ?? {});
        gamesOddsAdapter.setMany(
          state,
          games.map(([id, odds]) => ({ ...odds, id, gameweekId })),
        );
      });
  },
});
