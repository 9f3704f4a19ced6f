import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  LeagueLeaderboardEntryRecord,
  LeaguePeriodRecord,
  LongTermLeagueSummaryRecord,
} from '@/records/leaderboards';
import { SUPERSEDED } from '@/store/createOperation';
import { replacePage } from '@/utils/replacePage';
import { withFields } from '@/utils/withFields';
import { fetchLongTermLeaderboard, getAllLongTermLeagues } from './operationTypes';

export const LONG_TERM_LEADERBOARDS_BATCH_SIZE = 30;
const DEFAULT_LONG_TERM_LEADERBOARDS_FILTERS = {
  canBeatMe: false,
  /** Changes how entries are displayed, not which ones are fetched. */
  showTopScores: false,
  unfinishedLineupsOnly: false,
};
type LongTermLeaderboardsFilters = typeof DEFAULT_LONG_TERM_LEADERBOARDS_FILTERS;

/** Combines league and manager, because a manager has one entry per league. */
export const getLeagueLeaderboardId = (entry?: LeagueLeaderboardEntryRecord | null) =>
  entry ? `${entry.id}${entry.user}` : '';

export const leagueLeaderboardsAdapter = createEntityAdapter<LeagueLeaderboardEntryRecord, string>({
  selectId: getLeagueLeaderboardId,
});
export const leagueLeaderboardsSlice = createSlice({
  name: 'leagueLeaderboards',
  initialState: leagueLeaderboardsAdapter.getInitialState(),
  reducers: { resetLeagueLeaderboards: () => leagueLeaderboardsAdapter.getInitialState() },
  extraReducers: (builder) => {
    builder.addCase(
      fetchLongTermLeaderboard.fulfilled,
      (state, { payload: { longTermLeagueLeaderboard: response } }) => {
        const pinnedEntries = [response.authenticatedUserLeaderboard, response.userLeaderboard];
        const entries = [...pinnedEntries, ...(response.leaderboard ?? [])].filter((entry) => !!entry);
        const receivedAt = Date.now();
        leagueLeaderboardsAdapter.upsertMany(
          state,
          entries.map((entry) => ({ ...entry, receivedAt })),
        );
      },
    );
  },
});
export const { resetLeagueLeaderboards } = leagueLeaderboardsSlice.actions;

const initialState = {
  selectedLeagueId: '',
  /** Empty until the user chooses a month. Until then, the month of the selected league applies. */
  selectedPeriodSlug: '',
  /** The manager whose rank is requested and highlighted. */
  managerSlug: '',
  filters: DEFAULT_LONG_TERM_LEADERBOARDS_FILTERS,
  // Ids of the entries on the fetched pages. The other two ids are the pinned entries: `managerLeagueLeaderboardId`
  // belongs to the signed-in user, `userLeagueLeaderboardId` to the viewed manager.
  leagueLeaderboardsIds: [] as string[],
  managerLeagueLeaderboardId: '',
  userLeagueLeaderboardId: '',
  /** Offset of the furthest page loaded. */
  offset: 0,
  endReached: false,
  loading: true,
  hasFailed: false,
  isLoadingMore: false,
  /** Whether the next page failed to load. Loaded entries stay visible. */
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
    /** Resets everything except the filters, which also apply to the next visit. */
    resetLongTermLeaderboards: ({ filters }) => ({ ...initialState, filters }),
  },
  extraReducers: (builder) => {
    builder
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
          const refreshedPage = { start: arg.start, size: LONG_TERM_LEADERBOARDS_BATCH_SIZE, newer: ids };
          state.leagueLeaderboardsIds = replacePage(state.leagueLeaderboardsIds, refreshedPage, String);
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
        if (payload === SUPERSEDED || arg.start !== undefined) return;
        state.loading = false;
        state.isLoadingMore = false;
        state.hasFailed = true;
        state.hasMoreFailed = !!arg.addBatch;
      })
      .addMatcher(getAllLongTermLeagues.fulfilled, (state, { payload: { leagues, periods } }) => {
        if (leagues) state.longTermLeagues = withFields(Object.values(leagues), 'id');
        state.leaguePeriods = withFields(periods?.monthLong, 'slug', 'leagueIds');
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
