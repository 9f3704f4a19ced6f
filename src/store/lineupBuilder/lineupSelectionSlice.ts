import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DetailedScores, OpponentScores } from '@/records/lineupBuilder';
import { filterPlayers } from './operationTypes';

const initialState = {
  /** Whether the header is reduced, which leaves more room for the list while the user scrolls down. */
  isHeaderReduced: false,
  /** Average scores against the next opponents of the football candidates. */
  oppScoresDetailed: null as OpponentScores | null,
  /** The detailed scores of the football candidates. */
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
  extraReducers: (builder) => {
    builder
      // Expands the header, because the next list starts at the top and may be too short to scroll.
      .addCase(filterPlayers.pending, (state, { meta }) => {
        if (!meta.arg.silent) state.isHeaderReduced = false;
      })
      .addCase(filterPlayers.fulfilled, (state, { payload: { footballPlayers } }) => {
        if (!footballPlayers) return;
        state.oppScoresDetailed = footballPlayers.opp_scores_detailed ?? null;
        state.vx5ScoresDetailed = footballPlayers.vx5_scores_detailed ?? null;
      });
  },
});

export const { resetLineupSelectionState, setIsSelectionHeaderReduced } = lineupSelectionSlice.actions;
