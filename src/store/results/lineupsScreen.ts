import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';
import type { GameweekRecord } from '@/records/gameweeks';
import { awaitNothing, begin, isAwaited } from '@/store/awaited';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import type { OperationType } from '@/store/operation';

const initialState = {
  /** When the last request ended. */
  lastFetchTime: '',
  /** When the lineups of a gameweek last came, by its id. */
  answeredAt: {} as Partial<Record<string, string>>,
  /** The same, also where the answer has left out their list: there were none. */
  heardAt: {} as Partial<Record<string, string>>,
  loading: true,
  refreshing: false,
  /** The last request for this gameweek has brought nothing. */
  hasFailed: false,
  requestId: '',
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};
type LineupsScreenState = typeof initialState;

const settle = (state: LineupsScreenState) => {
  state.loading = false;
  state.refreshing = false;
};

/** How the list of the manager's own lineups stands in one sport. `own` is what asks for them. */
export const lineupsScreen = <Answer extends { gameweek: GameweekRecord; lineups: object; lastFetchTime?: string }>(
  name: string,
  own: OperationType<Answer, void>,
) =>
  createSlice({
    name,
    initialState,
    reducers: {
      setRefreshing: (state, { payload }: PayloadAction<boolean>) => {
        state.refreshing = payload;
      },
      setSortOrder: (state, { payload }: PayloadAction<LineupsSortOrders>) => {
        state.sortOrder = payload;
      },
      /** What is held is fresh enough. */
      settled: settle,
    },
    extraReducers: (listen) => {
      listen
        .addCase(own.pending, (state, action) => {
          state.loading = true;
          begin(state, action);
        })
        .addCase(own.fulfilled, (state, action) => {
          const { gameweek, lineups, lastFetchTime } = action.payload;
          state.heardAt[gameweek.id] = lastFetchTime;
          // Where it names no list, the next look asks again, even for a gameweek that is over.
          state.answeredAt[gameweek.id] = 'lineups' in lineups ? lastFetchTime : undefined;
          if (!isAwaited(state, action)) return;
          settle(state);
          state.hasFailed = false;
          state.lastFetchTime = lastFetchTime ?? state.lastFetchTime;
        })
        .addCase(own.rejected, (state, action) => {
          if (!isAwaited(state, action)) return;
          settle(state);
          state.hasFailed = true;
          state.lastFetchTime = action.payload || state.lastFetchTime;
        })
        .addCase(selectedGameweekChanged, (state) => {
          state.loading = true;
          state.hasFailed = false;
          awaitNothing(state);
        });
    },
  });
