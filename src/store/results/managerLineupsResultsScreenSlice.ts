import { createSlice } from '@reduxjs/toolkit';

const initialState = {
  isSummaryExpanded: false,
};

/** The lineups of another manager. Leaving the screen resets it. */
export const managerLineupsResultsScreenSlice = createSlice({
  name: 'managerLineupsResultsScreen',
  initialState,
  reducers: {
    toggleIsManagerSummaryExpanded: (state) => {
      state.isSummaryExpanded = !state.isSummaryExpanded;
    },
    resetManagerLineupsResult: () => initialState,
  },
});

export const { toggleIsManagerSummaryExpanded, resetManagerLineupsResult } = managerLineupsResultsScreenSlice.actions;
