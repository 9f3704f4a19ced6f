import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER,
  DEFAULT_MANAGERS_TOURNAMENT,
  DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER,
  MANAGERS_PERFORMANCES_BATCH_SIZE,
} from '@/constants/managers';
import type { ManagerPerformanceRecord, ManagerTournamentResultsRecord } from '@/records/results';
import { awaitNothing, begin, isAwaited } from '@/store/awaited';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { setterOf } from '@/store/setterOf';
import {
  createManagersWatchList,
  deleteManagersWatchList,
  getManagersGameweekPerformance,
  getManagersTournamentPerformance,
  getManagersWatchlists,
} from './operationTypes';

const initialState = {
  isLoading: true,
  refreshing: false,
  /** The list could not be had. One that is there stays, though it could not be had anew. */
  hasFailed: false,
  managersDisplayed: MANAGERS_PERFORMANCES_BATCH_SIZE,
  /** When the last request ended. */
  lastFetchTime: '',
  requestId: '',
  managersGameweekPerformance: [] as ManagerPerformanceRecord[],
  /** The selected gameweek, and what the list has shown of others that were left: coming back shows it at once. */
  gameweekId: '',
  ofGameweeks: {} as Partial<Record<string, ManagerPerformanceRecord[]>>,
  managersTournamentResults: null as ManagerTournamentResultsRecord | null,
  /** "all", or a tournament's short id. */
  selectedTournament: DEFAULT_MANAGERS_TOURNAMENT,
  gameweekPerformanceSortOrder: DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER,
  tournamentPerformanceSortOrder: DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER,
  /** False asks whoever shows the list to load it. */
  tournamentsResultsFetched: false,
  /** Empty when none is chosen. */
  selectedWatchlistId: '',
  /** In the server's order, disabled ones included. */
  managersWatchlistsIds: [] as string[],
  areManagersWatchlistsFetched: false,
  haveManagersWatchlistsFailed: false,
};
type ManagersState = typeof initialState;

/** Another list is wanted. */
const empty = (state: ManagersState) => {
  state.isLoading = true;
  state.hasFailed = false;
  state.ofGameweeks = {};
  state.managersGameweekPerformance = [];
  state.managersTournamentResults = null;
  state.managersDisplayed = MANAGERS_PERFORMANCES_BATCH_SIZE;
  awaitNothing(state);
};
/** An action that sets the field, and with it what the list shows. */
const choose =
  <Field extends keyof ManagersState>(field: Field) =>
  (state: ManagersState, { payload }: PayloadAction<ManagersState[Field]>) => {
    empty(state);
    state[field] = payload;
  };
const set = setterOf<ManagersState>();

const settle = (state: ManagersState, time?: string) => {
  Object.assign(state, { isLoading: false, refreshing: false, tournamentsResultsFetched: true });
  if (time) state.lastFetchTime = time;
};
/** How the managers of a watchlist do in the selected gameweek. */
export const managersSlice = createSlice({
  name: 'managers',
  initialState,
  reducers: {
    addManagersNextBatch: (state) => {
      state.managersDisplayed += MANAGERS_PERFORMANCES_BATCH_SIZE;
    },
    setManagersGameweekPerformanceSortOrder: choose('gameweekPerformanceSortOrder'),
    setManagersTournamentPerformanceSortOrder: choose('tournamentPerformanceSortOrder'),
    setManagersSelectedTournament: choose('selectedTournament'),
    setManagersPerformanceIsRefreshing: set('refreshing'),
    /** Without a watchlist there is nothing to wait for. */
    managersNotAskedFor: (state) => settle(state),
    setSelectedManagerWatchlistId: choose('selectedWatchlistId'),
  },
  extraReducers: (listen) => {
    listen
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        const ofGameweeks = { ...state.ofGameweeks, [state.gameweekId]: state.managersGameweekPerformance };
        empty(state);
        state.gameweekId = payload.id;
        state.ofGameweeks = ofGameweeks;
        state.managersGameweekPerformance = ofGameweeks[payload.id] ?? [];
        state.tournamentsResultsFetched = false;
      })
      .addCase(getManagersGameweekPerformance.fulfilled, (state, action) => {
        if (!isAwaited(state, action)) return;
        const { payload } = action;
        settle(state, payload.timestamp);
        state.managersGameweekPerformance = payload.managersPerformance;
        state.hasFailed = false;
      })
      .addCase(getManagersGameweekPerformance.rejected, (state, action) => {
        if (!isAwaited(state, action)) return;
        settle(state, action.payload);
        state.hasFailed = !state.managersGameweekPerformance.length;
      })
      .addCase(getManagersTournamentPerformance.fulfilled, (state, action) => {
        if (!isAwaited(state, action)) return;
        const { payload } = action;
        settle(state, payload.timestamp);
        state.managersTournamentResults = payload.tournamentResults;
        state.hasFailed = false;
      })
      .addCase(getManagersTournamentPerformance.rejected, (state, action) => {
        if (!isAwaited(state, action)) return;
        settle(state, action.payload);
        state.hasFailed = !state.managersTournamentResults;
      })
      .addCase(getManagersWatchlists.fulfilled, (state, { payload }) => {
        state.managersWatchlistsIds = payload.watchlists.map(({ id }) => id);
        state.areManagersWatchlistsFetched = true;
        const first = payload.watchlists.find(({ enabled }) => enabled)?.id ?? '';
        const isListed = state.managersWatchlistsIds.includes(state.selectedWatchlistId);
        if (isListed || state.selectedWatchlistId === first) return;
        empty(state);
        state.selectedWatchlistId = first;
        state.tournamentsResultsFetched = false;
        if (!first) settle(state);
      })
      .addCase(getManagersWatchlists.pending, (state) => {
        state.haveManagersWatchlistsFailed = false;
      })
      .addCase(getManagersWatchlists.rejected, (state) => {
        state.haveManagersWatchlistsFailed = true;
      })
      .addCase(createManagersWatchList.fulfilled, (state, { payload: { watchlist } }) => {
        empty(state);
        state.selectedWatchlistId = watchlist.id;
        state.managersWatchlistsIds.push(watchlist.id);
      })
      .addCase(deleteManagersWatchList.fulfilled, (state, { payload }) => {
        empty(state);
        state.selectedWatchlistId = payload.newSelectedWatchlistId;
        state.managersWatchlistsIds = state.managersWatchlistsIds.filter((id) => id !== payload.watchlistId);
        if (!payload.newSelectedWatchlistId) settle(state);
      })
      .addMatcher(
        isAnyOf(getManagersGameweekPerformance.pending, getManagersTournamentPerformance.pending),
        (state, action) => {
          state.isLoading = true;
          begin(state, action);
        },
      );
  },
});

export const {
  addManagersNextBatch,
  setManagersGameweekPerformanceSortOrder,
  setManagersTournamentPerformanceSortOrder,
  setManagersSelectedTournament,
  setManagersPerformanceIsRefreshing,
  managersNotAskedFor,
  setSelectedManagerWatchlistId,
} = managersSlice.actions;
