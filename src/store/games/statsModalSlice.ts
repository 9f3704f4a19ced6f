import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { lineupId: '', userSlug: '' };

/** Lineup selected in the bottom sheet with a player's stats, and the slug of its manager. */
export const statsModalSlice = createSlice({
  name: 'statsModal',
  initialState,
  reducers: {
    setStatsModalLineupId: (state, { payload }: PayloadAction<string>) => {
      state.lineupId = payload;
    },
    setStatsModalUserSlug: (state, { payload }: PayloadAction<string>) => {
      state.userSlug = payload;
    },
    resetStatsModal: () => initialState,
  },
});

export const { setStatsModalLineupId, setStatsModalUserSlug, resetStatsModal } = statsModalSlice.actions;
