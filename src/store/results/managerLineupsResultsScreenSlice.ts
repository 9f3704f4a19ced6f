import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';

const initialState = {
  isSummaryExpanded: false,
  /** Of his long-term leagues. */
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};

/** The lineups of another manager. Leaving the screen resets it. */
export const managerLineupsResultsScreenSlice = createSlice({
  name: 'managerLineupsResultsScreen',
  initialState,
  reducers: {
    toggleIsManagerSummaryExpanded: (state) => {
      state.isSummaryExpanded = !state.isSummaryExpanded;
    },
    setManagerLineupsSortOrder: (state, { payload }: PayloadAction<LineupsSortOrders>) => {
      state.sortOrder = payload;
    },
    resetManagerLineupsResult: () => initialState,
  },
});

export const { toggleIsManagerSummaryExpanded, setManagerLineupsSortOrder, resetManagerLineupsResult } =
  managerLineupsResultsScreenSlice.actions;
