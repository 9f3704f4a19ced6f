import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PickScoreAnswer, PickScoreRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { fetchPickScores } from './operationTypes';

export const pickScoresAdapter = createEntityAdapter<PickScoreRecord>();

const idOf = ({ player, pickScore }: PickScoreAnswer, gameweekId: string) =>
  player.PlayerId + gameweekId + pickScore.position;

const initialState = pickScoresAdapter.getInitialState({ answer: 'none' as Answer });

/** Of the selected gameweek. */
export const pickScoresSlice = createSlice({
  name: 'pickScores',
  initialState,
  reducers: { clearPickScore: () => initialState },
  extraReducers: (listen) => {
    listen
      .addCase(fetchPickScores.fulfilled, (state, { payload: { data, gameweekId }, meta }) => {
        const rows = data?.map((row) => ({ ...row, id: idOf(row, gameweekId) }));
        // Whoever is missing in a whole answer is no choice any more.
        if (!meta.arg.maxPlayers) pickScoresAdapter.removeAll(state);
        pickScoresAdapter.setMany(state, rows ?? []);
      })
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        const others = Object.values(state.entities).filter((row) => row.id !== idOf(row, payload.Id));
        pickScoresAdapter.removeMany(
          state,
          others.map(({ id }) => id),
        );
        if (!state.ids.length) state.answer = 'none';
      });
    followAnswer(listen, fetchPickScores);
  },
});

export const { clearPickScore } = pickScoresSlice.actions;
