import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from './operationTypes';

const initialState = {
  /** False asks whoever shows the lineups to refresh them. */
  areLineupsUpToDate: false,
  /** When the last request ended. */
  lastFetchTime: '',
  loading: true,
  refreshing: false,
  /** The newest request, unless another gameweek was chosen since it began. */
  requestId: '',
  /** Of the football lineups wherever they are listed, and of the manager's long-term leagues. */
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};
export type FootballLineupsResultsScreenState = typeof initialState;

const settle = (state: FootballLineupsResultsScreenState, requestId: string, time?: string) => {
  // One for a gameweek that the manager has left says nothing about the lineups now shown.
  if (requestId && state.requestId !== requestId) return;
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
      .addCase(getFootballLineupsResults.pending, (state, { meta }) => {
        state.loading = true;
        state.requestId = meta.requestId;
      })
      .addCase(getFootballLineupsResults.fulfilled, (state, { meta, payload }) =>
        settle(state, meta.requestId, payload.lastFetchTime),
      )
      .addCase(getFootballLineupsResults.rejected, (state, { meta, payload }) => settle(state, meta.requestId, payload))
      .addCase(selectedGameweekChanged, (state) => {
        state.loading = true;
        state.requestId = '';
      });
  },
});

export const { setAreFootballLineupsRefreshing, setAreFootballLineupsUpToDate, setFootballLineupsSortOrder } =
  footballLineupsResultsScreenSlice.actions;
