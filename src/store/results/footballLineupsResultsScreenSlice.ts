import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';

const initialState = {
  /** Of the football lineups wherever they are listed, and of the manager's long-term leagues. */
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};

export const footballLineupsResultsScreenSlice = createSlice({
  name: 'footballLineupsResultsScreen',
  initialState,
  reducers: {
    setFootballLineupsSortOrder: (state, { payload }: PayloadAction<LineupsSortOrders>) => {
      state.sortOrder = payload;
    },
  },
});

export const { setFootballLineupsSortOrder } = footballLineupsResultsScreenSlice.actions;
