import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { lineupId: '', userSlug: '' };

/** Whose lineup the player statistics stand in, set by whoever opens them. */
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
