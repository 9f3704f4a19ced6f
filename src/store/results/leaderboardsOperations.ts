import { GET_BASKETBALL_RANKINGS_ENDPOINT, POST_VX5_RANKINGS_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData, RestMethods, type ApiRequest } from '@/api/QBApi';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { LeaderboardEntryRecord, RankingsResponse } from '@/records/leaderboards';
import { createOperation, type RefreshOptions } from '@/store/createOperation';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import type { AppThunk, RootState } from '@/store/store';
import { shouldRefetchStandings, getSafeGameweekId } from '@/utils/gameweeks';
import { getPageStartAround } from '@/utils/replacePage';
import { getCompleteTournamentId, getFullTournaments } from '@/utils/tournaments';
import { withFields } from '@/utils/withFields';
import {
  selectIsRankingMissing,
  selectLeaderboardsSelectedTournament,
  selectLeaderboardsSelectedTournamentFullObject,
} from './leaderboardsSelectors';
import {
  LEADERBOARDS_BATCH_SIZE,
  setLeaderboardsSelectedTournament,
  setRefreshingLeaderboards,
  toggleCanBeatMe,
  toggleShowDetails,
  toggleUnfinishedLineupsOnly,
} from './leaderboardsSlice';
import * as types from './operationTypes';

/**
 * Returns the request for ranks `from` to `to` (inclusive) of the selected tournament. `undefined` if there is no
 * tournament, and in baseball, which has no leaderboards.
 */
const getRankingRequest = (state: RootState, from: number, to: number): ApiRequest | undefined => {
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  const tournament = selectLeaderboardsSelectedTournamentFullObject(state);
  if (!gameweek || !tournament) return undefined;
  const tournamentId = getCompleteTournamentId(tournament.shortId, gameweek);
  const { canBeatMe, unfinishedLineupsOnly } = state.leaderboards;
  switch (selectGameweekCenterSport(state)) {
    case Sports.VexaloFootball:
      return {
        endpoint: POST_VX5_RANKINGS_ENDPOINT,
        method: RestMethods.Post,
        body: {
          can_beat_me: canBeatMe,
          division_full_id: tournamentId,
          from,
          gw_number: gameweek.GwNumber,
          to,
          unfinished: unfinishedLineupsOnly,
        },
      };
    case Sports.VexaloBasketball: {
      const query = `divisionId=${encodeURIComponent(tournamentId)}&to=${to}&from=${from}&unfinished=false`;
      return { endpoint: GET_BASKETBALL_RANKINGS_ENDPOINT + query };
    }
    default:
      return undefined;
  }
};
const fetchRankings = async (state: RootState, from: number, to: number) => {
  const request = getRankingRequest(state, from, to);
  const response = request && getData(await QBApi<RankingsResponse>(request));
  if (!response) return undefined;
  const receivedAt = new Date().toISOString();
  // Skips entries without a manager.
  return { ...response, rankings: withFields(response.rankings, 'manager').map((entry) => ({ ...entry, receivedAt })) };
};

const LEADERBOARD_REQUEST_KEY = 'leaderboard';
/**
 * Returns the state that a response depends on. The response is dropped if the gameweek or sport has changed, or if the
 * user has scrolled away from the entries that it would replace.
 */
const getDependencies = (refresh: RefreshOptions, state: RootState) => [
  getSafeGameweekId(selectGameweekCenterSelectedGameWeek(state)),
  selectGameweekCenterSport(state),
  refresh?.canReplaceList(),
];

export const fetchLeaderboard = createOperation(
  types.fetchLeaderboard,
  async (refresh, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const start = refresh?.start ?? 0;
    const response = await fetchRankings(state, start + 1, start + LEADERBOARDS_BATCH_SIZE);
    if (!gameweek || !response) return rejectWithValue('No rankings');
    const { rankings, division, longTermLeagues, isMultiScarcity } = response;
    return {
      leaderboardData: rankings,
      tournament: division && getFullTournaments([division], gameweek, selectGameweekCenterSport(state))[0],
      longTermLeagues: longTermLeagues ?? [],
      isMultiScarcity: isMultiScarcity ?? false,
      gameweekId: getSafeGameweekId(gameweek),
      tournamentShortId: selectLeaderboardsSelectedTournament(state),
      time: new Date().toISOString(),
    };
  },
  { takeLatest: LEADERBOARD_REQUEST_KEY, dependsOn: getDependencies },
);

export const addNextLeaderboardBatch = createOperation(
  types.addNextLeaderboardBatch,
  async (_, { getState, rejectWithValue }) => {
    // Every batch after the first has 51 ranks: 51 to 101, then 102 to 152.
    const from = (LEADERBOARDS_BATCH_SIZE + 1) * getState().leaderboards.batchIndex;
    const response = await fetchRankings(getState(), from, from + LEADERBOARDS_BATCH_SIZE);
    return response ? { leaderboardData: response.rankings } : rejectWithValue('No rankings');
  },
  {
    cancelledBy: LEADERBOARD_REQUEST_KEY,
    dependsOn: getDependencies,
    condition: (_, { getState }) => {
      const { leaderboardData, endReached, isLoadingMore, loading } = getState().leaderboards;
      const { searchByNameInput, hasMoreFailed } = getState().leaderboards;
      // A search can leave so few rows that the end of the list is always visible, which would load batch after batch.
      // During a search, therefore, only "Retry" loads a batch.
      const canLoadMore = !searchByNameInput || hasMoreFailed;
      return leaderboardData.length > 0 && !endReached && !isLoadingMore && !loading && canLoadMore;
    },
  },
);

/** Selects a tournament, persists the selection, and fetches the ranking. */
export const updateRankingsTournament =
  (shortId: string): AppThunk<void> =>
  (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.LeaderboardDefaultTournament, shortId);
    dispatch(setLeaderboardsSelectedTournament(shortId));
    void dispatch(fetchLeaderboard());
  };

const isRankingStale = ({ leaderboards: { lastFetchData } }: RootState) =>
  !lastFetchData || Date.now() - Date.parse(lastFetchData.time) > GW_CENTER_PULL_TO_REFRESH_COOLDOWN;

/**
 * Whether a refresh can replace the list with the first batch. Once more batches are loaded, the list is kept if the
 * user has scrolled down or is searching.
 */
const canReplaceList = ({ leaderboards }: RootState, isAtTop: boolean) => {
  const { leaderboardData, isLoadingMore, searchByNameInput } = leaderboards;
  const hasOnlyFirstBatch = leaderboardData.length <= LEADERBOARDS_BATCH_SIZE;
  return !isLoadingMore && (hasOnlyFirstBatch || (isAtTop && !searchByNameInput));
};

/**
 * Handles pull to refresh. The entries stay visible until newer ones arrive. A refresh during a search keeps all loaded
 * batches.
 */
export const refreshRankings =
  (isAtTop: () => boolean, getVisibleEntry?: () => LeaderboardEntryRecord | undefined): AppThunk =>
  async (dispatch, getState) => {
    dispatch(setRefreshingLeaderboards(true));
    if (getState().leaderboards.searchByNameInput) await dispatch(updateRankings(isAtTop, getVisibleEntry));
    else if (isRankingStale(getState()))
      await dispatch(fetchLeaderboard({ canReplaceList: () => canReplaceList(getState(), isAtTop()) }));
    dispatch(setRefreshingLeaderboards(false));
  };

/**
 * Fetches the ranking if it hasn't loaded yet or may have changed. If the list can't be replaced, only the entries
 * around the visible one are refetched.
 */
export const updateRankings =
  (isAtTop: () => boolean, getVisibleEntry?: () => LeaderboardEntryRecord | undefined): AppThunk<unknown> =>
  (dispatch, getState) => {
    const { lastFetchData, hasFailed, loading, isLoadingMore, leaderboardData } = getState().leaderboards;
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    if (!gameweek) return console.error('[updateRankings] No gameweek selected');
    if (hasFailed || lastFetchData?.gameweekId !== getSafeGameweekId(gameweek)) return dispatch(fetchLeaderboard());
    if (!loading && selectIsRankingMissing(getState())) return dispatch(fetchLeaderboard());
    const refresh = { canReplaceList: () => canReplaceList(getState(), isAtTop()) };
    const canReplace = refresh.canReplaceList();
    const visibleEntry = canReplace ? undefined : getVisibleEntry?.();
    if (loading || isLoadingMore || (!canReplace && !visibleEntry)) return undefined;
    if (!shouldRefetchStandings(gameweek, visibleEntry ? visibleEntry.receivedAt : lastFetchData.time))
      return undefined;
    const start = visibleEntry && getPageStartAround(leaderboardData.indexOf(visibleEntry), LEADERBOARDS_BATCH_SIZE);
    return dispatch(fetchLeaderboard({ ...refresh, start }));
  };

export const toggleCanBeatMeFilter = (): AppThunk<void> => (dispatch) => {
  dispatch(toggleCanBeatMe());
  void dispatch(fetchLeaderboard());
};
export const toggleUnfinishedLineupsFilter = (): AppThunk<void> => (dispatch) => {
  dispatch(toggleUnfinishedLineupsOnly());
  void dispatch(fetchLeaderboard());
};
/** Shows or hides the players of each entry, and persists the choice. */
export const toggleLeaderboardDetails =
  (areShown: boolean): AppThunk<void> =>
  (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.LeaderboardsShowDetails, areShown);
    dispatch(toggleShowDetails());
  };
