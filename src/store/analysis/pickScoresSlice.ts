import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PickScoreAnswer, PickScoreRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { clearPickScore, fetchPickScores } from './operationTypes';

export const pickScoresAdapter = createEntityAdapter<PickScoreRecord>();

const idOf = ({ player, pickScore }: PickScoreAnswer, gameweekId: string) =>
  player.PlayerId + gameweekId + pickScore.position;

const initialState = pickScoresAdapter.getInitialState({
  /** To the question for the whole list. The landing page asks for a few rows of its own. */
  answer: 'none' as Answer,
  /** More is held than those few. */
  isWhole: false,
  /** Those few, unless the whole list has come since. */
  tileIds: null as string[] | null,
});

/** Of the selected gameweek. */
export const pickScoresSlice = createSlice({
  name: 'pickScores',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(clearPickScore, () => initialState)
      .addCase(fetchPickScores.fulfilled, (state, { payload: { data, gameweekId }, meta }) => {
        const rows = (data ?? []).map((row) => ({ ...row, id: idOf(row, gameweekId) }));
        state.tileIds = meta.arg.maxPlayers ? rows.map(({ id }) => id) : null;
        if (!meta.arg.maxPlayers) {
          // Whoever is missing in a whole answer is no choice any more.
          pickScoresAdapter.removeAll(state);
          state.isWhole = true;
        }
        pickScoresAdapter.setMany(state, rows);
      })
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        const others = Object.values(state.entities).filter((row) => row.id !== idOf(row, payload.Id));
        pickScoresAdapter.removeMany(
          state,
          others.map(({ id }) => id),
        );
        if (!state.ids.length) Object.assign(state, { answer: 'none', isWhole: false, tileIds: null });
      });
    followAnswer(listen, fetchPickScores, ({ maxPlayers }) => !maxPlayers);
  },
});
