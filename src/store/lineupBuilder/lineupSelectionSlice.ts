import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DetailedScores, OpponentScores } from '@/records/lineupBuilder';
import { filterPlayers } from './operationTypes';

const initialState = {
  /** The list scrolls down: there is more of it to see. */
  isHeaderReduced: false,
  /** How much the next opponents of the football candidates give away. */
  oppScoresDetailed: null as OpponentScores | null,
  /** The form of the football candidates. */
  vx5ScoresDetailed: null as DetailedScores | null,
};

export const lineupSelectionSlice = createSlice({
  name: 'lineupSelection',
  initialState,
  reducers: {
    setIsSelectionHeaderReduced: (state, { payload }: PayloadAction<boolean>) => {
      state.isHeaderReduced = payload;
    },
    resetLineupSelectionState: () => initialState,
  },
  extraReducers: (listen) => {
    listen
      // The next list begins at its top, and may be too short to scroll.
      .addCase(filterPlayers.pending, (state, { meta }) => {
        if (!meta.arg.quietly) state.isHeaderReduced = false;
      })
      .addCase(filterPlayers.fulfilled, (state, { payload: { footballPlayers } }) => {
        if (!footballPlayers) return;
        state.oppScoresDetailed = footballPlayers.opp_scores_detailed ?? null;
        state.vx5ScoresDetailed = footballPlayers.vx5_scores_detailed ?? null;
      });
  },
});

export const { resetLineupSelectionState, setIsSelectionHeaderReduced } = lineupSelectionSlice.actions;
