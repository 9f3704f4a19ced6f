import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { LeaderboardEntryRecord } from '@/records/leaderboards';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { ASKED_AGAIN } from '@/store/operation';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import { withNewerRows } from '@/utils/withNewerRows';
import { addNextLeaderboardBatch, fetchLeaderboard } from './operationTypes';

/** How many lines the first batch has. */
export const LEADERBOARDS_BATCH_SIZE = 50;

const initialState = {
  /** The tournament whose ranking is shown: its short id. */
  selectedTournamentShortId: '',
  // Which lineups are listed, in football alone.
  canBeatMe: false,
  unfinishedLineupsOnly: false,
  /** Each line shows its players. */
  showLineups: false,
  /** Looked for among the lines that are loaded. */
  searchByNameInput: '',
  leaderboardData: [] as LeaderboardEntryRecord[],
  /** The month-long leagues that the tournament counts for. */
  longTermLeagues: [] as { id: string }[],
  isMultiScarcity: false,
  /** Of the next batch. */
  batchIndex: 0,
  endReached: true,
  /** The last lines that came filled their batch: only then can more follow. */
  isLastBatchFull: false,
  /** The first lines are on their way, or are about to be asked for. */
  loading: true,
  hasFailed: false,
  isLoadingMore: false,
  hasMoreFailed: false,
  refreshing: false,
  /** Which gameweek the lines are of, and when they came; nothing while there are none. */
  lastFetchData: null as { gameweekId: string; time: string } | null,
};
type State = typeof initialState;

/** A list that is pulled down keeps its lines until the answer is there; where another one is wanted, none may stay. */
const wantAnother = (state: State) => {
  state.refreshing = false;
};
/** What is shown belongs to another gameweek: nothing of it is left. */
const empty = (state: State) => {
  state.leaderboardData = [];
  state.longTermLeagues = [];
  state.hasMoreFailed = false;
};

/** Lines have no ids, and a manager may have several lineups in a tournament: their players tell them apart. */
const lineupOf = ({ manager, details = [] }: LeaderboardEntryRecord) =>
  [manager.Slug, ...details.map(({ avatar }) => avatar)].join(' ');

/** For reading alone. Through `state` each line becomes a copy that can be changed: thousands of them hold up a phone. */
const linesOf = (state: State) => original(state)?.leaderboardData ?? [];

export const leaderboardsSlice = createSlice({
  name: 'leaderboards',
  initialState,
  reducers: {
    setLeaderboardsSelectedTournament: (state, { payload }: PayloadAction<string>) => {
      state.selectedTournamentShortId = payload;
      wantAnother(state);
    },
    setLeaderboardsShowDetails: (state, { payload }: PayloadAction<boolean>) => {
      state.showLineups = payload;
    },
    toggleShowDetails: (state) => {
      state.showLineups = !state.showLineups;
    },
    toggleCanBeatMe: (state) => {
      state.canBeatMe = !state.canBeatMe;
      wantAnother(state);
    },
    toggleUnfinishedLineupsOnly: (state) => {
      state.unfinishedLineupsOnly = !state.unfinishedLineupsOnly;
      wantAnother(state);
    },
    setRefreshingLeaderboards: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshing = payload;
    },
    setSearchByNameInput: (state, { payload }: PayloadAction<string>) => {
      state.searchByNameInput = payload;
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(selectedGameweekChanged, (state) => {
        empty(state);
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
        // Other sports have other tournaments: a look at them doesn't undo what was chosen.
        const isFootball = meta.arg.sport === Sports.VexaloFootball;
        if (isFootball && !tournaments.some(({ shortId }) => shortId === state.selectedTournamentShortId))
          state.selectedTournamentShortId = getDefaultTournamentFromScarcity(scarcity);
        // Without a tournament there is nothing to ask for.
        if (!tournaments.length) state.loading = false;
      })
      .addCase(fetchGameweekTournaments.rejected, (state) => {
        state.loading = false;
        state.hasFailed = !state.leaderboardData.length;
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      })
      .addCase(fetchLeaderboard.pending, (state, { meta }) => {
        state.isLoadingMore = false;
        if (meta.arg) return;
        empty(state);
        state.loading = true;
        state.endReached = false;
        state.hasFailed = false;
      })
      .addCase(fetchLeaderboard.fulfilled, (state, { payload, meta }) => {
        const { gameweekId, time, leaderboardData, longTermLeagues, isMultiScarcity } = payload;
        const start = meta.arg?.start;
        if (start !== undefined) {
          const page = { start, size: LEADERBOARDS_BATCH_SIZE, newer: leaderboardData };
          state.leaderboardData = withNewerRows(linesOf(state), page, lineupOf);
          return;
        }
        // Of a short ranking that has ended there is no more to ask for each time that it comes anew.
        state.endReached &&= Math.max(state.leaderboardData.length, leaderboardData.length) < LEADERBOARDS_BATCH_SIZE;
        Object.assign(state, { leaderboardData, longTermLeagues, isMultiScarcity });
        state.isLastBatchFull = leaderboardData.length >= LEADERBOARDS_BATCH_SIZE;
        state.lastFetchData = { gameweekId, time };
        state.loading = false;
        state.hasFailed = false;
        state.batchIndex = 1;
      })
      .addCase(fetchLeaderboard.rejected, (state, { payload }) => {
        // Another gameweek was chosen since: its own lines are still to come.
        if (payload === ASKED_AGAIN) return;
        state.loading = false;
        // Only a pull leaves lines: they stay, though it brought nothing.
        state.hasFailed = !state.leaderboardData.length;
      })
      .addCase(addNextLeaderboardBatch.pending, (state) => {
        state.isLoadingMore = true;
        state.hasMoreFailed = false;
      })
      .addCase(addNextLeaderboardBatch.fulfilled, (state, { payload: { leaderboardData } }) => {
        const lines = linesOf(state);
        const listed = new Set(lines.map(lineupOf));
        state.leaderboardData = [...lines, ...leaderboardData.filter((entry) => !listed.has(lineupOf(entry)))];
        state.batchIndex += 1;
        state.endReached = !leaderboardData.length;
        state.isLastBatchFull = leaderboardData.length > LEADERBOARDS_BATCH_SIZE; // it asks for one line more than the first
        state.isLoadingMore = false;
      })
      .addCase(addNextLeaderboardBatch.rejected, (state, { payload }) => {
        if (payload === ASKED_AGAIN) return;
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
