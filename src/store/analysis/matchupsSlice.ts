import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { MatchupRecord } from '@/records/analysis';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { clearMatchups, fetchMatchupsForLeague } from './operationTypes';

export const matchupsAdapter = createEntityAdapter<MatchupRecord>();

const initialState = matchupsAdapter.getInitialState({
  /** Status of the request for the full list, not of the landing page's request for a few rows. */
  status: 'idle' as RequestStatus,
  /** Numbers of the gameweeks whose full list is loaded. */
  completeGameweekNumbers: [] as number[],
  /** Ids of the landing page's rows for each gameweek, removed when the full list arrives. */
  tileIds: {} as Partial<Record<number, string[]>>,
});

/** Loaded match-ups of all gameweeks. Each id begins with the gameweek number. */
export const matchupsSlice = createSlice({
  name: 'matchups',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(clearMatchups, () => initialState)
      .addCase(fetchMatchupsForLeague.fulfilled, (state, { payload: { data, gameweekNumber }, meta }) => {
        const rows = data.map((row) => ({
          ...row,
          id: `${gameweekNumber}_${row.game.game.GameId}_${row.team.TeamId}`,
        }));
        state.tileIds[gameweekNumber] = meta.arg.isLandingPage ? rows.map(({ id }) => id) : undefined;
        // Remove the gameweek's old rows first, because they may contain games that have been postponed since.
        if (!meta.arg.isLandingPage)
          matchupsAdapter.removeMany(
            state,
            state.ids.filter((id) => id.startsWith(`${gameweekNumber}_`)),
          );
        matchupsAdapter.setMany(state, rows);
        if (!meta.arg.isLandingPage && !state.completeGameweekNumbers.includes(gameweekNumber))
          state.completeGameweekNumbers.push(gameweekNumber);
      });
    trackStatus(builder, fetchMatchupsForLeague, ({ isLandingPage }) => !isLandingPage);
  },
});
