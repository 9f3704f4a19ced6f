import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { lineupId: '', userSlug: '' };

/** The lineup that was chosen in the sheet of a player's statistics, and whose it is. */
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
