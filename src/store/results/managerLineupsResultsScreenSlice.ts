import { createSlice } from '@reduxjs/toolkit';

const initialState = {
  isSummaryExpanded: false,
};

/** State of the screen that shows any manager's lineups. Reset when the screen closes. */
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
