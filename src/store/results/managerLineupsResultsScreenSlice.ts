import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';
import type { ManagerDetails } from '@/records/results';

const initialState = {
  /** The manager whose lineups are shown. */
  managerDetails: null as ManagerDetails | null,
  isSummaryExpanded: false,
  /** Of his long-term leagues. */
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};

/** The lineups of another manager. Leaving the screen resets it. */
export const managerLineupsResultsScreenSlice = createSlice({
  name: 'managerLineupsResultsScreen',
  initialState,
  reducers: {
    setManagerDetails: (state, { payload }: PayloadAction<ManagerDetails | null>) => {
      state.managerDetails = payload;
    },
    toggleIsManagerSummaryExpanded: (state) => {
      state.isSummaryExpanded = !state.isSummaryExpanded;
    },
    setManagerLineupsSortOrder: (state, { payload }: PayloadAction<LineupsSortOrders>) => {
      state.sortOrder = payload;
    },
    resetManagerLineupsResult: () => initialState,
  },
});

export const {
  setManagerDetails,
  toggleIsManagerSummaryExpanded,
  setManagerLineupsSortOrder,
  resetManagerLineupsResult,
} = managerLineupsResultsScreenSlice.actions;
