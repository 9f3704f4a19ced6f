import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PickScoreRow, PickScoreRecord } from '@/records/analysis';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { clearPickScore, fetchPickScores } from './operationTypes';

export const pickScoresAdapter = createEntityAdapter<PickScoreRecord>();

const getPickScoreId = ({ player, pickScore }: PickScoreRow, gameweekId: string) =>
  player.PlayerId + gameweekId + pickScore.position;

const initialState = pickScoresAdapter.getInitialState({
  /** Status of the request for the full list, not of the landing page's request for a few rows. */
  status: 'idle' as RequestStatus,
  /** Whether the full list is loaded, not only the rows of the landing page. */
  isComplete: false,
  /** Ids of the landing page's rows, or `null` if the full list was loaded later. */
  tileIds: null as string[] | null,
});

/** Pick scores of the selected gameweek. */
export const pickScoresSlice = createSlice({
  name: 'pickScores',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(clearPickScore, () => initialState)
      .addCase(fetchPickScores.fulfilled, (state, { payload: { data, gameweekId }, meta }) => {
        const rows = (data ?? []).map((row) => ({ ...row, id: getPickScoreId(row, gameweekId) }));
        state.tileIds = meta.arg.maxPlayers ? rows.map(({ id }) => id) : null;
        if (!meta.arg.maxPlayers) {
          // Remove all old rows first, because those that are missing from the full list are outdated.
          pickScoresAdapter.removeAll(state);
          state.isComplete = true;
        }
        pickScoresAdapter.setMany(state, rows);
      })
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        const outdatedRows = Object.values(state.entities).filter((row) => row.id !== getPickScoreId(row, payload.Id));
        pickScoresAdapter.removeMany(
          state,
          outdatedRows.map(({ id }) => id),
        );
        if (!state.ids.length) Object.assign(state, { status: 'idle', isComplete: false, tileIds: null });
      });
    trackStatus(builder, fetchPickScores, ({ maxPlayers }) => !maxPlayers);
  },
});
