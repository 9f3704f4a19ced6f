import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { LeaderboardEntryRecord } from '@/records/leaderboards';
import { SUPERSEDED } from '@/store/createOperation';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { profileLoaded } from '@/store/user/operationTypes';
import { replacePage } from '@/utils/replacePage';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import { addNextLeaderboardBatch, fetchLeaderboard } from './operationTypes';

/** Number of entries in the first batch. */
export const LEADERBOARDS_BATCH_SIZE = 50;

const initialState = {
  /**
   * The selected tournament, even if the selected gameweek doesn't include it. `selectLeaderboardsSelectedTournament`
   * returns the one that is shown.
   */
  selectedTournamentShortId: '',
  // These filters only apply to football.
  canBeatMe: false,
  unfinishedLineupsOnly: false,
  /** Whether each entry shows its players. */
  showLineups: false,
  /** Text that filters the loaded entries. It isn't sent to the server. */
  searchByNameInput: '',
  leaderboardData: [] as LeaderboardEntryRecord[],
  /** The month-long leagues that the tournament counts toward. */
  longTermLeagues: [] as { id: string }[],
  isMultiScarcity: false,
  /** Index of the next batch. */
  batchIndex: 0,
  endReached: true,
  /** Whether the last batch was full. If it wasn't, no more entries follow. */
  isLastBatchFull: false,
  /** Whether the first entries are being fetched or soon will be. */
  loading: true,
  hasFailed: false,
  isLoadingMore: false,
  hasMoreFailed: false,
  refreshing: false,
  /**
   * The gameweek and tournament of the loaded entries, and when they were fetched. `null` until a ranking has loaded.
   */
  lastFetchData: null as { gameweekId: string; tournamentShortId: string; time: string } | null,
};
type LeaderboardsState = typeof initialState;

/** Hides the pull-to-refresh indicator, because the refresh belongs to the previous selection. */
const endRefreshing = (state: LeaderboardsState) => {
  state.refreshing = false;
};
/** Removes the entries and leagues of the previous ranking. */
const clearRanking = (state: LeaderboardsState) => {
  state.leaderboardData = [];
  state.longTermLeagues = [];
  state.hasMoreFailed = false;
};

/**
 * Identifies a lineup by its manager and players, because entries have no ids and a manager may enter several lineups.
 */
const getLineupKey = ({ manager, details = [] }: LeaderboardEntryRecord) =>
  [manager.Slug, ...details.map(({ avatar }) => avatar)].join(' ');

/**
 * Returns the original entries instead of Immer's drafts, for reading only. Creating drafts of thousands of entries
 * would block the app.
 */
const getOriginalEntries = (state: LeaderboardsState) => original(state)?.leaderboardData ?? [];

export const leaderboardsSlice = createSlice({
  name: 'leaderboards',
  initialState,
  reducers: {
    setLeaderboardsSelectedTournament: (state, { payload }: PayloadAction<string>) => {
      state.selectedTournamentShortId = payload;
      endRefreshing(state);
    },
    setLeaderboardsShowDetails: (state, { payload }: PayloadAction<boolean>) => {
      state.showLineups = payload;
    },
    toggleShowDetails: (state) => {
      state.showLineups = !state.showLineups;
    },
    toggleCanBeatMe: (state) => {
      state.canBeatMe = !state.canBeatMe;
      endRefreshing(state);
    },
    toggleUnfinishedLineupsOnly: (state) => {
      state.unfinishedLineupsOnly = !state.unfinishedLineupsOnly;
      endRefreshing(state);
    },
    setRefreshingLeaderboards: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshing = payload;
    },
    setSearchByNameInput: (state, { payload }: PayloadAction<string>) => {
      state.searchByNameInput = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(selectedGameweekChanged, (state) => {
        clearRanking(state);
        state.loading = true;
        state.hasFailed = false;
        state.isLoadingMore = false;
        state.endReached = false;
        state.lastFetchData = null;
      })
      .addCase(fetchGameweekTournaments.pending, (state) => {
        if (state.lastFetchData) return;
        state.loading = true;
        state.hasFailed = false;
      })
      .addCase(fetchGameweekTournaments.fulfilled, (state, { payload: { tournaments, scarcity }, meta }) => {
        // Other sports have other tournaments, so viewing them doesn't change the selection.
        const isFootball = meta.arg.sport === Sports.VexaloFootball;
        if (isFootball && scarcity && !tournaments.some(({ shortId }) => shortId === state.selectedTournamentShortId))
          state.selectedTournamentShortId = getDefaultTournamentFromScarcity(scarcity);
        // Without a tournament, there is nothing to fetch.
        if (!tournaments.length) state.loading = false;
      })
      .addCase(fetchGameweekTournaments.rejected, (state, { payload }) => {
        if (payload === SUPERSEDED) return;
        state.loading = false;
        state.hasFailed = !state.leaderboardData.length;
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      })
      .addCase(fetchLeaderboard.pending, (state, { meta }) => {
        state.isLoadingMore = false;
        if (meta.arg) return;
        clearRanking(state);
        state.loading = true;
        state.endReached = false;
        state.hasFailed = false;
      })
      .addCase(fetchLeaderboard.fulfilled, (state, { payload, meta }) => {
        const { gameweekId, tournamentShortId, time, leaderboardData, longTermLeagues, isMultiScarcity } = payload;
        const start = meta.arg?.start;
        if (start !== undefined) {
          const refreshedBatch = { start, size: LEADERBOARDS_BATCH_SIZE, newer: leaderboardData };
          state.leaderboardData = replacePage(getOriginalEntries(state), refreshedBatch, getLineupKey);
          return;
        }
        // If a short ranking is refreshed after its end was reached, `endReached` stays set, so that the app doesn't
        // request another batch after every refresh.
        state.endReached &&= Math.max(state.leaderboardData.length, leaderboardData.length) < LEADERBOARDS_BATCH_SIZE;
        Object.assign(state, { leaderboardData, longTermLeagues, isMultiScarcity });
        state.isLastBatchFull = leaderboardData.length >= LEADERBOARDS_BATCH_SIZE;
        state.lastFetchData = { gameweekId, tournamentShortId, time };
        state.loading = false;
        state.hasFailed = false;
        state.batchIndex = 1;
      })
      .addCase(fetchLeaderboard.rejected, (state, { payload }) => {
        // The response was dropped, for example because another gameweek was selected. That gameweek's entries may
        // still be loading.
        if (payload === SUPERSEDED) return;
        state.loading = false;
        // If entries are still listed, only their refresh has failed, so they stay visible.
        state.hasFailed = !state.leaderboardData.length;
      })
      .addCase(addNextLeaderboardBatch.pending, (state) => {
        state.isLoadingMore = true;
        state.hasMoreFailed = false;
      })
      .addCase(addNextLeaderboardBatch.fulfilled, (state, { payload: { leaderboardData } }) => {
        const entries = getOriginalEntries(state);
        const listedKeys = new Set(entries.map(getLineupKey));
        state.leaderboardData = [
          ...entries,
          ...leaderboardData.filter((entry) => !listedKeys.has(getLineupKey(entry))),
        ];
        state.batchIndex += 1;
        state.endReached = !leaderboardData.length;
        // batches after the first have one more entry
        state.isLastBatchFull = leaderboardData.length > LEADERBOARDS_BATCH_SIZE;
        state.isLoadingMore = false;
      })
      .addCase(addNextLeaderboardBatch.rejected, (state, { payload }) => {
        if (payload === SUPERSEDED) return;
        state.isLoadingMore = false;
        state.hasMoreFailed = true;
      });
  },
});

export const {
  setLeaderboardsSelectedTournament,
  setLeaderboardsShowDetails,
  toggleShowDetails,
  toggleCanBeatMe,
  toggleUnfinishedLineupsOnly,
  setRefreshingLeaderboards,
  setSearchByNameInput,
} = leaderboardsSlice.actions;
