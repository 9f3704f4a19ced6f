import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';
import { awaitNothing, begin, isAwaited } from '@/store/awaited';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from './operationTypes';

const initialState = {
  /** False asks whoever shows the lineups to refresh them. */
  areLineupsUpToDate: false,
  /** When the last request ended. */
  lastFetchTime: '',
  loading: true,
  refreshing: false,
  requestId: '',
  /** Of the football lineups wherever they are listed, and of the manager's long-term leagues. */
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};
export type FootballLineupsResultsScreenState = typeof initialState;

const settle = (state: FootballLineupsResultsScreenState, time?: string) => {
  state.areLineupsUpToDate = true;
  state.loading = false;
  state.refreshing = false;
  if (time) state.lastFetchTime = time;
};

export const footballLineupsResultsScreenSlice = createSlice({
  name: 'footballLineupsResultsScreen',
  initialState,
  reducers: {
    setAreFootballLineupsRefreshing: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshing = payload;
    },
    setAreFootballLineupsUpToDate: (state, { payload }: PayloadAction<boolean>) => {
      state.areLineupsUpToDate = payload;
      if (payload) state.loading = false;
    },
    setFootballLineupsSortOrder: (state, { payload }: PayloadAction<LineupsSortOrders>) => {
      state.sortOrder = payload;
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.pending, (state, action) => {
        state.loading = true;
        begin(state, action);
      })
      .addCase(getFootballLineupsResults.fulfilled, (state, action) => {
        if (isAwaited(state, action)) settle(state, action.payload.lastFetchTime);
      })
      .addCase(getFootballLineupsResults.rejected, (state, action) => {
        if (isAwaited(state, action)) settle(state, action.payload);
      })
      .addCase(selectedGameweekChanged, (state) => {
        state.loading = true;
        awaitNothing(state);
      });
  },
});

export const { setAreFootballLineupsRefreshing, setAreFootballLineupsUpToDate, setFootballLineupsSortOrder } =
  footballLineupsResultsScreenSlice.actions;
