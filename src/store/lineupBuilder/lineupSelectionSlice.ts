import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FormByPlayer, OpponentScoresByTeam } from '@/records/lineupBuilder';
import { filterPlayers } from './operationTypes';

const initialState = {
  /** Whether the header is hidden and the footer reduced, to make room for the list while the user scrolls down. */
  isHeaderReduced: false,
  /** Average scores against the next opponents of the football candidates. */
  oppScoresDetailed: null as OpponentScoresByTeam | null,
  /** Stats of the football candidates over their last games. */
  vx5ScoresDetailed: null as FormByPlayer | null,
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
      // Shows the header, because the next list starts at the top and may be too short to scroll.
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
