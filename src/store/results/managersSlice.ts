import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER,
  DEFAULT_MANAGERS_TOURNAMENT,
  DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER,
  MANAGERS_PERFORMANCES_BATCH_SIZE,
} from '@/constants/managers';
import type {
  ManagerInTournamentRecord,
  ManagerPerformanceRecord,
  ManagerTournamentResultsRecord,
} from '@/records/results';
import { createFieldSetter } from '@/store/createFieldSetter';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { ignorePendingRequest, setLatestRequest, isLatestRequest } from '@/store/requestStatus';
import {
  createManagersWatchList,
  deleteManagersWatchList,
  editManagersWatchList,
  getManagersGameweekPerformance,
  getManagersTournamentPerformance,
  getManagersWatchlists,
} from './operationTypes';

const initialState = {
  isLoading: true,
  refreshing: false,
  /** Whether the request failed while no managers were listed. If a refetch fails, the listed managers stay visible. */
  hasFailed: false,
  managersDisplayed: MANAGERS_PERFORMANCES_BATCH_SIZE,
  /** ISO time at which the last request succeeded or failed. */
  lastFetchTime: '',
  requestId: '',
  managersGameweekPerformance: [] as ManagerPerformanceRecord[],
  /**
   * Id of the selected gameweek. When another one is selected, `managersGameweekPerformance` is cached under this id in
   * `listsByGameweek`, so that it reappears immediately.
   */
  gameweekId: '',
  listsByGameweek: {} as Partial<Record<string, ManagerPerformanceRecord[]>>,
  managersTournamentResults: null as ManagerTournamentResultsRecord | null,
  /** A tournament's short id, or "all". */
  selectedTournament: DEFAULT_MANAGERS_TOURNAMENT,
  gameweekPerformanceSortOrder: DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER,
  tournamentPerformanceSortOrder: DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER,
  /** Whether a request for the selected gameweek has finished or was skipped. */
  tournamentsResultsFetched: false,
  /** Empty if no watchlist is selected. */
  selectedWatchlistId: '',
  /** Ids of all manager watchlists, including disabled ones. */
  managersWatchlistsIds: [] as string[],
  areManagersWatchlistsFetched: false,
  haveManagersWatchlistsFailed: false,
};
type ManagersState = typeof initialState;

/** Clears the managers before those of another selection are fetched. */
const clearManagers = (state: ManagersState) => {
  state.isLoading = true;
  state.hasFailed = false;
  state.listsByGameweek = {};
  state.managersGameweekPerformance = [];
  state.managersTournamentResults = null;
  state.managersDisplayed = MANAGERS_PERFORMANCES_BATCH_SIZE;
  ignorePendingRequest(state);
};
/** Returns a reducer that sets a field and clears the managers, because they depend on that field. */
const setFieldAndClearManagers =
  <Field extends keyof ManagersState>(field: Field) =>
  (state: ManagersState, { payload }: PayloadAction<ManagersState[Field]>) => {
    clearManagers(state);
    state[field] = payload;
  };
const setField = createFieldSetter<ManagersState>();

const endLoading = (state: ManagersState, fetchTime?: string) => {
  Object.assign(state, { isLoading: false, refreshing: false, tournamentsResultsFetched: true });
  if (fetchTime) state.lastFetchTime = fetchTime;
};
/** Performance of a watchlist's managers in the selected gameweek. */
export const managersSlice = createSlice({
  name: 'managers',
  initialState,
  reducers: {
    addManagersNextBatch: (state) => {
      state.managersDisplayed += MANAGERS_PERFORMANCES_BATCH_SIZE;
    },
    setManagersGameweekPerformanceSortOrder: setFieldAndClearManagers('gameweekPerformanceSortOrder'),
    setManagersTournamentPerformanceSortOrder: setFieldAndClearManagers('tournamentPerformanceSortOrder'),
    setManagersSelectedTournament: setFieldAndClearManagers('selectedTournament'),
    setManagersPerformanceIsRefreshing: setField('refreshing'),
    /** Ends the loading state if there is no watchlist whose managers could be fetched. */
    managersRequestSkipped: (state) => endLoading(state),
    setSelectedManagerWatchlistId: setFieldAndClearManagers('selectedWatchlistId'),
  },
  extraReducers: (builder) => {
    builder
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        const listsByGameweek = { ...state.listsByGameweek, [state.gameweekId]: state.managersGameweekPerformance };
        clearManagers(state);
        state.gameweekId = payload.id;
        state.listsByGameweek = listsByGameweek;
        state.managersGameweekPerformance = listsByGameweek[payload.id] ?? [];
        state.tournamentsResultsFetched = false;
      })
      .addCase(getManagersGameweekPerformance.fulfilled, (state, action) => {
        if (!isLatestRequest(state, action)) return;
        const { payload } = action;
        endLoading(state, payload.timestamp);
        state.managersGameweekPerformance = payload.managersPerformance;
        state.hasFailed = false;
      })
      .addCase(getManagersGameweekPerformance.rejected, (state, action) => {
        if (!isLatestRequest(state, action)) return;
        endLoading(state, action.payload);
        state.hasFailed = !state.managersGameweekPerformance.length;
      })
      .addCase(getManagersTournamentPerformance.fulfilled, (state, action) => {
        if (!isLatestRequest(state, action)) return;
        const { payload } = action;
        endLoading(state, payload.timestamp);
        state.managersTournamentResults = payload.tournamentResults;
        state.hasFailed = false;
      })
      .addCase(getManagersTournamentPerformance.rejected, (state, action) => {
        if (!isLatestRequest(state, action)) return;
        endLoading(state, action.payload);
        state.hasFailed = !state.managersTournamentResults;
      })
      .addCase(getManagersWatchlists.fulfilled, (state, { payload }) => {
        state.managersWatchlistsIds = payload.watchlists.map(({ id }) => id);
        state.areManagersWatchlistsFetched = true;
        const firstEnabledId = payload.watchlists.find(({ enabled }) => enabled)?.id ?? '';
        const isListed = state.managersWatchlistsIds.includes(state.selectedWatchlistId);
        if (isListed || state.selectedWatchlistId === firstEnabledId) return;
        clearManagers(state);
        state.selectedWatchlistId = firstEnabledId;
        state.tournamentsResultsFetched = false;
        if (!firstEnabledId) endLoading(state);
      })
      .addCase(getManagersWatchlists.pending, (state) => {
        state.haveManagersWatchlistsFailed = false;
      })
      .addCase(getManagersWatchlists.rejected, (state) => {
        state.haveManagersWatchlistsFailed = true;
      })
      .addCase(createManagersWatchList.fulfilled, (state, { payload: { watchlist } }) => {
        clearManagers(state);
        state.selectedWatchlistId = watchlist.id;
        // The watchlists may have been refetched before the managers were added.
        if (!state.managersWatchlistsIds.includes(watchlist.id)) state.managersWatchlistsIds.push(watchlist.id);
      })
      .addCase(editManagersWatchList.fulfilled, (state, { payload: { removedSlugs }, meta }) => {
        if (meta.arg.watchlistId !== state.selectedWatchlistId) return;
        // The next addition also sends the managers listed here, maybe before they have been refetched.
        const isMember = ({ manager }: ManagerInTournamentRecord) => !removedSlugs.includes(manager?.Slug ?? '');
        state.managersGameweekPerformance = state.managersGameweekPerformance.filter(isMember);
        state.listsByGameweek = {};
        const { managersTournamentResults } = state;
        if (managersTournamentResults?.managers)
          managersTournamentResults.managers = managersTournamentResults.managers.filter(isMember);
      })
      .addCase(deleteManagersWatchList.fulfilled, (state, { payload }) => {
        clearManagers(state);
        state.selectedWatchlistId = payload.newSelectedWatchlistId;
        state.managersWatchlistsIds = state.managersWatchlistsIds.filter((id) => id !== payload.watchlistId);
        if (!payload.newSelectedWatchlistId) endLoading(state);
      })
      .addMatcher(
        isAnyOf(getManagersGameweekPerformance.pending, getManagersTournamentPerformance.pending),
        (state, action) => {
          state.isLoading = true;
          setLatestRequest(state, action);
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
  managersRequestSkipped,
  setSelectedManagerWatchlistId,
} = managersSlice.actions;
