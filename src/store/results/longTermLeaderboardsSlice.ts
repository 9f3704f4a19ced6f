import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  LeagueLeaderboardEntryRecord,
  LeaguePeriodRecord,
  LongTermLeagueSummaryRecord,
} from '@/records/leaderboards';
import { ASKED_AGAIN } from '@/store/operation';
import { entriesWith } from '@/utils/entriesWith';
import { withNewerRows } from '@/utils/withNewerRows';
import { fetchLongTermLeaderboard, getAllLongTermLeagues } from './operationTypes';

export const LONG_TERM_LEADERBOARDS_BATCH_SIZE = 30;
const DEFAULT_LONG_TERM_LEADERBOARDS_FILTERS = {
  canBeatMe: false,
  /** Changes how the lines look, not which ones there are. */
  showTopScores: false,
  unfinishedLineupsOnly: false,
};
type LongTermLeaderboardsFilters = typeof DEFAULT_LONG_TERM_LEADERBOARDS_FILTERS;

/** A manager has a line in each league. */
export const getLeagueLeaderboardId = (entry?: LeagueLeaderboardEntryRecord | null) =>
  entry ? `${entry.id}${entry.user}` : '';

export const leagueLeaderboardsAdapter = createEntityAdapter<LeagueLeaderboardEntryRecord, string>({
  selectId: getLeagueLeaderboardId,
});
export const leagueLeaderboardsSlice = createSlice({
  name: 'leagueLeaderboards',
  initialState: leagueLeaderboardsAdapter.getInitialState(),
  reducers: { resetLeagueLeaderboards: () => leagueLeaderboardsAdapter.getInitialState() },
  extraReducers: (listen) => {
    listen.addCase(fetchLongTermLeaderboard.fulfilled, (state, { payload: { longTermLeagueLeaderboard: answer } }) => {
      const pinned = [answer.authenticatedUserLeaderboard, answer.userLeaderboard];
      const entries = [...pinned, ...(answer.leaderboard ?? [])].filter((entry) => !!entry);
      const answeredAt = Date.now();
      leagueLeaderboardsAdapter.upsertMany(
        state,
        entries.map((entry) => ({ ...entry, answeredAt })),
      );
    });
  },
});
export const { resetLeagueLeaderboards } = leagueLeaderboardsSlice.actions;

const initialState = {
  selectedLeagueId: '',
  /** Empty until a month is chosen: then it is the league's. */
  selectedPeriodSlug: '',
  /** Whose place is asked for and marked. */
  managerSlug: '',
  filters: DEFAULT_LONG_TERM_LEADERBOARDS_FILTERS,
  // Ids of lines: those of the pages, the signed-in manager's and the viewed manager's.
  leagueLeaderboardsIds: [] as string[],
  managerLeagueLeaderboardId: '',
  userLeagueLeaderboardId: '',
  /** Where the last page began. */
  offset: 0,
  endReached: false,
  loading: true,
  hasFailed: false,
  isLoadingMore: false,
  /** The next page. What is there stays. */
  hasMoreFailed: false,
  longTermLeagues: [] as LongTermLeagueSummaryRecord[],
  leaguePeriods: [] as LeaguePeriodRecord[],
};

export const longTermLeaderboardsSlice = createSlice({
  name: 'longTermLeaderboards',
  initialState,
  reducers: {
    setLongTermLeaderboardsManagerSlug: (state, { payload }: PayloadAction<string>) => {
      state.managerSlug = payload;
    },
    setLongTermLeaderboardsSelectedLeagueId: (state, { payload }: PayloadAction<string>) => {
      state.selectedLeagueId = payload;
    },
    setLongTermLeaderboardsSelectedPeriodSlug: (state, { payload }: PayloadAction<string>) => {
      state.selectedPeriodSlug = payload;
    },
    updateLongTermLeaderboardsFilters: (state, { payload }: PayloadAction<Partial<LongTermLeaderboardsFilters>>) => {
      Object.assign(state.filters, payload);
    },
    /** The next visit begins anew, with the same filters. */
    resetLongTermLeaderboards: ({ filters }) => ({ ...initialState, filters }),
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchLongTermLeaderboard.pending, (state, { meta: { arg } }) => {
        if (arg.start !== undefined) return;
        state.loading = true;
        state.hasFailed = false;
        state.isLoadingMore = !!arg.addBatch;
        state.hasMoreFailed = false;
        if (!arg.changeQuery) return;
        state.leagueLeaderboardsIds = [];
        state.managerLeagueLeaderboardId = '';
        state.userLeagueLeaderboardId = '';
        state.endReached = false;
        state.offset = 0;
      })
      .addCase(fetchLongTermLeaderboard.fulfilled, (state, { payload, meta: { arg } }) => {
        const { leaderboard, userLeaderboard, authenticatedUserLeaderboard } = payload.longTermLeagueLeaderboard;
        const ids = (leaderboard ?? []).map(getLeagueLeaderboardId).filter(Boolean);
        state.managerLeagueLeaderboardId = getLeagueLeaderboardId(authenticatedUserLeaderboard);
        state.userLeagueLeaderboardId = getLeagueLeaderboardId(userLeaderboard);
        if (arg.start !== undefined) {
          const page = { start: arg.start, size: LONG_TERM_LEADERBOARDS_BATCH_SIZE, newer: ids };
          state.leagueLeaderboardsIds = withNewerRows(state.leagueLeaderboardsIds, page, String);
          return;
        }
        state.leagueLeaderboardsIds = arg.addBatch ? [...new Set([...state.leagueLeaderboardsIds, ...ids])] : ids;
        if (arg.addBatch) state.offset += LONG_TERM_LEADERBOARDS_BATCH_SIZE;
        if (arg.refreshing) state.offset = 0;
        state.endReached = !payload.paginationHasNext;
        state.loading = false;
        state.isLoadingMore = false;
      })
      .addCase(fetchLongTermLeaderboard.rejected, (state, { payload, meta: { arg } }) => {
        if (payload === ASKED_AGAIN || arg.start !== undefined) return;
        state.loading = false;
        state.isLoadingMore = false;
        state.hasFailed = true;
        state.hasMoreFailed = !!arg.addBatch;
      })
      .addMatcher(getAllLongTermLeagues.fulfilled, (state, { payload: { leagues, periods } }) => {
        if (leagues) state.longTermLeagues = entriesWith(Object.values(leagues), 'id');
        state.leaguePeriods = entriesWith(periods?.monthLong, 'slug', 'leagueIds');
      });
  },
});
export const {
  setLongTermLeaderboardsManagerSlug,
  setLongTermLeaderboardsSelectedLeagueId,
  setLongTermLeaderboardsSelectedPeriodSlug,
  updateLongTermLeaderboardsFilters,
  resetLongTermLeaderboards,
} = longTermLeaderboardsSlice.actions;
