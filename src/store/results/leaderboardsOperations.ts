import { GET_BASKETBALL_RANKINGS_ENDPOINT, POST_VX5_RANKINGS_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf, RestMethods, type ApiRequest } from '@/api/QBApi';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { LeaderboardEntryRecord, RankingsAnswer } from '@/records/leaderboards';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { operation, type Refresh } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';
import { areStandingsOld, getSafeGameweekId } from '@/utils/gameweeks';
import { getCompleteTournamentId, getFullTournaments } from '@/utils/tournaments';
import { getPageAround } from '@/utils/withNewerRows';
import { selectLeaderboardsSelectedTournamentFullObject } from './leaderboardsSelectors';
import {
  LEADERBOARDS_BATCH_SIZE,
  setLeaderboardsSelectedTournament,
  setRefreshingLeaderboards,
  toggleCanBeatMe,
  toggleShowDetails,
  toggleUnfinishedLineupsOnly,
} from './leaderboardsSlice';
import * as types from './operationTypes';

/** The ranks from `from` to `to`, both included, of the selected tournament; nothing where there is none. */
const getRequest = (state: RootState, from: number, to: number): ApiRequest | undefined => {
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  const tournament = selectLeaderboardsSelectedTournamentFullObject(state);
  if (!gameweek || !tournament) return undefined;
  const id = getCompleteTournamentId(tournament.shortId, gameweek);
  const { canBeatMe, unfinishedLineupsOnly } = state.leaderboards;
  switch (selectGameweekCenterSport(state)) {
    case Sports.VexaloFootball:
      return {
        endpoint: POST_VX5_RANKINGS_ENDPOINT,
        method: RestMethods.Post,
        body: {
          can_beat_me: canBeatMe,
          division_full_id: id,
          from,
          gw_number: gameweek.GwNumber,
          to,
          unfinished: unfinishedLineupsOnly,
        },
      };
    case Sports.VexaloBasketball: {
      const query = `divisionId=${encodeURIComponent(id)}&to=${to}&from=${from}&unfinished=false`;
      return { endpoint: GET_BASKETBALL_RANKINGS_ENDPOINT + query };
    }
    default:
      return undefined;
  }
};
const ask = async (state: RootState, from: number, to: number) => {
  const request = getRequest(state, from, to);
  const answer = request && recordOf(await QBApi<RankingsAnswer>(request));
  if (!answer) return undefined;
  const answeredAt = new Date().toISOString();
  // A line that names nobody costs only itself.
  return { ...answer, rankings: entriesWith(answer.rankings, 'manager').map((entry) => ({ ...entry, answeredAt })) };
};

const QUESTION = 'leaderboard';
/** An answer for another gameweek or sport has no place in the list any more. */
const dependsOn = (refresh: Refresh, state: RootState) => [
  getSafeGameweekId(selectGameweekCenterSelectedGameWeek(state)),
  selectGameweekCenterSport(state),
  refresh?.mayReplace(),
];

export const fetchLeaderboard = operation(
  types.fetchLeaderboard,
  async (refresh, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const start = refresh?.start ?? 0;
    const answer = await ask(state, start + 1, start + LEADERBOARDS_BATCH_SIZE);
    if (!gameweek || !answer) return rejectWithValue('No rankings');
    const { rankings, division, longTermLeagues, isMultiScarcity } = answer;
    return {
      leaderboardData: rankings,
      tournament: division && getFullTournaments([division], gameweek, selectGameweekCenterSport(state))[0],
      longTermLeagues: longTermLeagues ?? [],
      isMultiScarcity: isMultiScarcity ?? false,
      gameweekId: getSafeGameweekId(gameweek),
      time: new Date().toISOString(),
    };
  },
  { question: QUESTION, dependsOn },
);

export const addNextLeaderboardBatch = operation(
  types.addNextLeaderboardBatch,
  async (_, { getState, rejectWithValue }) => {
    // Each batch asks for one rank more than the one before it ended with: 51 to 101, then 102 to 152.
    const from = (LEADERBOARDS_BATCH_SIZE + 1) * getState().leaderboards.batchIndex;
    const answer = await ask(getState(), from, from + LEADERBOARDS_BATCH_SIZE);
    return answer ? { leaderboardData: answer.rankings } : rejectWithValue('No rankings');
  },
  {
    follows: QUESTION,
    dependsOn,
    condition: (_, { getState }) => {
      const { leaderboardData, endReached, isLoadingMore, loading } = getState().leaderboards;
      const { searchByNameInput, hasMoreFailed } = getState().leaderboards;
      // A search looks at the lines that are there. What it finds ends soon, and would ask for batch after batch: only
      // "Retry" asks for one.
      const mayAsk = !searchByNameInput || hasMoreFailed;
      return leaderboardData.length > 0 && !endReached && !isLoadingMore && !loading && mayAsk;
    },
  },
);

/** The choice also holds at the next start. */
export const updateRankingsTournament =
  (shortId: string): PlainOperation<void> =>
  (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.LeaderboardDefaultTournament, shortId);
    dispatch(setLeaderboardsSelectedTournament(shortId));
    void dispatch(fetchLeaderboard());
  };

const areOld = ({ leaderboards: { lastFetchData } }: RootState) =>
  !lastFetchData || Date.now() - Date.parse(lastFetchData.time) > GW_CENTER_PULL_TO_REFRESH_COOLDOWN;

/** Whoever has scrolled for more lines keeps them, and his place; so does whoever searches among them. */
const mayReplace = ({ leaderboards }: RootState, isAtTop: boolean) => {
  const { leaderboardData, isLoadingMore, searchByNameInput } = leaderboards;
  const isFirstBatch = leaderboardData.length <= LEADERBOARDS_BATCH_SIZE;
  return !isLoadingMore && (isFirstBatch || (isAtTop && !searchByNameInput));
};

/** When the manager pulls the list: the lines stay until newer ones come, and all among which he searches. */
export const refreshRankings =
  (isAtTop: () => boolean, getShown?: () => LeaderboardEntryRecord | undefined): PlainOperation =>
  async (dispatch, getState) => {
    dispatch(setRefreshingLeaderboards(true));
    if (getState().leaderboards.searchByNameInput) await dispatch(updateRankings(isAtTop, getShown));
    else if (areOld(getState()))
      await dispatch(fetchLeaderboard({ mayReplace: () => mayReplace(getState(), isAtTop()) }));
    dispatch(setRefreshingLeaderboards(false));
  };

/**
 * Asks unless the lines of the selected gameweek are there, and nothing can have changed since. Whoever keeps his place gets
 * the lines around the one on show anew.
 */
export const updateRankings =
  (isAtTop: () => boolean, getShown?: () => LeaderboardEntryRecord | undefined): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const { lastFetchData, hasFailed, loading, isLoadingMore, leaderboardData } = getState().leaderboards;
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    if (!gameweek) return console.error('[updateRankings] No gameweek selected');
    if (hasFailed || lastFetchData?.gameweekId !== getSafeGameweekId(gameweek)) return dispatch(fetchLeaderboard());
    const refresh = { mayReplace: () => mayReplace(getState(), isAtTop()) };
    const isWhole = refresh.mayReplace();
    const shown = isWhole ? undefined : getShown?.();
    if (loading || isLoadingMore || (!isWhole && !shown)) return undefined;
    if (!areStandingsOld(gameweek, shown ? shown.answeredAt : lastFetchData.time)) return undefined;
    const start = shown && getPageAround(leaderboardData.indexOf(shown), LEADERBOARDS_BATCH_SIZE);
    return dispatch(fetchLeaderboard({ ...refresh, start }));
  };

export const changeCanBeatMe = (): PlainOperation<void> => (dispatch) => {
  dispatch(toggleCanBeatMe());
  void dispatch(fetchLeaderboard());
};
export const changeUnfinishedLineupsOnly = (): PlainOperation<void> => (dispatch) => {
  dispatch(toggleUnfinishedLineupsOnly());
  void dispatch(fetchLeaderboard());
};
/** Also the next start shows the players, or leaves them out. */
export const changeShowDetails =
  (areShown: boolean): PlainOperation<void> =>
  (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.LeaderboardsShowDetails, areShown);
    dispatch(toggleShowDetails());
  };
