import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { GameweekRecord } from '@/records/gameweeks';
import type { GameOddsRecord } from '@/records/lineupBuilder';
import type { RequestStatus } from '@/store/requestStatus';
import { fetchTeamsStats } from './operationTypes';

export const gamesOddsAdapter = createEntityAdapter<GameOddsRecord>();

const initialState = gamesOddsAdapter.getInitialState({
  /**
   * Status of the latest request for a gameweek's odds and standings, by gameweek id. Stays `succeeded` after the first
   * success.
   */
  statuses: {} as Partial<Record<string, RequestStatus>>,
});
const createStatusReducer =
  (status: RequestStatus) =>
  ({ statuses }: typeof initialState, { meta }: { meta: { arg: { gameweek?: GameweekRecord | null } } }) => {
    const id = meta.arg.gameweek?.id ?? '';
    if (statuses[id] !== 'succeeded') statuses[id] = status;
  };

export const gamesOddsSlice = createSlice({
  name: 'gamesOdds',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchTeamsStats.pending, createStatusReducer('pending'))
      .addCase(fetchTeamsStats.rejected, createStatusReducer('failed'))
      .addCase(fetchTeamsStats.fulfilled, (state, { payload: { gameweekId, gamesStats } }) => {
        state.statuses[gameweekId] = 'succeeded';
        const oddsEntries = Object.entries(gamesStats?.odds ?? {});
        gamesOddsAdapter.setMany(
          state,
          oddsEntries.map(([id, odds]) => ({ ...odds, id, gameweekId })),
        );
      });
  },
});
