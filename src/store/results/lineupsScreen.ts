import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_LINEUP_SORT_ORDER, type LineupsSortOrders } from '@/constants/sortOrders';
import type { GameweekRecord } from '@/records/gameweeks';
import type { OperationType } from '@/store/createOperation';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { ignorePendingRequest, setLatestRequest, isLatestRequest } from '@/store/requestStatus';

const initialState = {
  /** Time at which the last request finished. */
  lastFetchTime: '',
  /** When a gameweek's lineups were last received, by gameweek id. `undefined` if the last response omitted them. */
  receivedAt: {} as Partial<Record<string, string>>,
  /** When the server last responded, by gameweek id, even if the response omitted the lineups. */
  lastResponseTimes: {} as Partial<Record<string, string>>,
  loading: true,
  refreshing: false,
  /** Whether the last request for the selected gameweek failed. */
  hasFailed: false,
  requestId: '',
  sortOrder: DEFAULT_LINEUP_SORT_ORDER,
};
type LineupsScreenState = typeof initialState;

const endLoading = (state: LineupsScreenState) => {
  state.loading = false;
  state.refreshing = false;
};

/** Creates the slice for a list of the user's own lineups in one sport. */
export const createLineupsScreenSlice = <
  Result extends { gameweek: GameweekRecord; lineups: object; lastFetchTime?: string },
>(
  name: string,
  fetchOwnLineups: OperationType<Result, void>,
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
      /** Ends the loading state without a request, because the stored lineups are recent enough. */
      settled: endLoading,
    },
    extraReducers: (builder) => {
      builder
        .addCase(fetchOwnLineups.pending, (state, action) => {
          state.loading = true;
          setLatestRequest(state, action);
        })
        .addCase(fetchOwnLineups.fulfilled, (state, action) => {
          const { gameweek, lineups, lastFetchTime } = action.payload;
          state.lastResponseTimes[gameweek.id] = lastFetchTime;
          // If the response omits the lineups, the next visit fetches them again, even if the gameweek is over.
          state.receivedAt[gameweek.id] = 'lineups' in lineups ? lastFetchTime : undefined;
          if (!isLatestRequest(state, action)) return;
          endLoading(state);
          state.hasFailed = false;
          state.lastFetchTime = lastFetchTime ?? state.lastFetchTime;
        })
        .addCase(fetchOwnLineups.rejected, (state, action) => {
          if (!isLatestRequest(state, action)) return;
          endLoading(state);
          state.hasFailed = true;
          state.lastFetchTime = action.payload || state.lastFetchTime;
        })
        .addCase(selectedGameweekChanged, (state) => {
          state.loading = true;
          state.hasFailed = false;
          ignorePendingRequest(state);
        });
    },
  });
