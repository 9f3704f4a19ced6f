import { GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, getData } from '@/api/QBApi';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import type { LongTermLeaderboardResponse } from '@/records/leaderboards';
import { createOperation } from '@/store/createOperation';
import type { AppThunk } from '@/store/store';
import { getPageStartAround } from '@/utils/replacePage';
import { longTermLeaderboardsApi } from './longTermLeaderboardsApi';
import {
  selectAllLeagueLeaderboardsIds,
  selectLeagueLeaderboardById,
  selectLongTermLeaderboardLeaguePeriodBySlug,
} from './longTermLeaderboardsSelectors';
import {
  LONG_TERM_LEADERBOARDS_BATCH_SIZE,
  setLongTermLeaderboardsSelectedLeagueId,
  setLongTermLeaderboardsSelectedPeriodSlug,
  updateLongTermLeaderboardsFilters,
} from './longTermLeaderboardsSlice';
import * as types from './operationTypes';

export const fetchLongTermLeaderboard = createOperation(
  types.fetchLongTermLeaderboard,
  async ({ addBatch, refreshing, start }, { dispatch, getState, rejectWithValue }) => {
    const { selectedLeagueId, filters, managerSlug, offset } = getState().longTermLeaderboards;
    const query = new URLSearchParams({
      userVexaloSlug: managerSlug,
      unfinishedOnly: String(filters.unfinishedLineupsOnly),
      canBeatMe: String(filters.canBeatMe),
    }).toString();
    const getOffset = () => {
      if (start !== undefined) return start;
      return addBatch ? offset + LONG_TERM_LEADERBOARDS_BATCH_SIZE : refreshing ? 0 : offset;
    };
    const result = await QBApi<LongTermLeaderboardResponse>({
      endpoint: `${GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT}${encodeURIComponent(selectedLeagueId)}/leaderboard?${query}`,
      limit: LONG_TERM_LEADERBOARDS_BATCH_SIZE,
      offset: getOffset(),
    });
    const response = getData(result);
    if (!response || hasError(result)) return rejectWithValue('No leaderboard');
    // The league's progress is shown above the entries and becomes outdated with them, so it is refetched too.
    const { getLongTermLeaderboardProgress } = longTermLeaderboardsApi.endpoints;
    const forceRefetch = GW_CENTER_PULL_TO_REFRESH_COOLDOWN / 1000;
    void dispatch(
      getLongTermLeaderboardProgress.initiate({ id: selectedLeagueId }, { subscribe: false, forceRefetch }),
    );
    return { longTermLeagueLeaderboard: response, paginationHasNext: result.paginationHasNext };
  },
  {
    takeLatest: 'longTermLeaderboard',
    // Drops a response that arrives after the user has left the ranking or selected another league.
    dependsOn: (_, { longTermLeaderboards: { selectedLeagueId, managerSlug } }) => [selectedLeagueId, managerSlug],
    // While the screen closes, its list may still be scrolling and request another batch. By then, no league is
    // selected.
    condition: ({ addBatch }, { getState }) => !addBatch || !!getState().longTermLeaderboards.selectedLeagueId,
  },
);

/**
 * Refetches the page around the entry at `index`, unless that entry has just been fetched. `index` also counts the
 * entries pinned at the top.
 */
export const updateLongTermLeaderboard =
  (index: number): AppThunk<unknown> =>
  (dispatch, getState) => {
    const { loading, leagueLeaderboardsIds } = getState().longTermLeaderboards;
    const allIds = selectAllLeagueLeaderboardsIds(getState());
    const { receivedAt = 0 } = selectLeagueLeaderboardById(getState(), allIds[index] ?? '') ?? {};
    if (loading || Math.abs(Date.now() - receivedAt) <= GW_CENTER_PULL_TO_REFRESH_COOLDOWN) return undefined;
    const pinnedCount = allIds.length - leagueLeaderboardsIds.length;
    return dispatch(
      fetchLongTermLeaderboard({ start: getPageStartAround(index - pinnedCount, LONG_TERM_LEADERBOARDS_BATCH_SIZE) }),
    );
  };

export const updateLongTermLeaderboardsSelectedLeague =
  (leagueId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(setLongTermLeaderboardsSelectedLeagueId(leagueId));
    void dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  };

/** Selects a month and its first league, and fetches the league's ranking. */
export const updateLongTermLeaderboardsSelectedPeriod =
  (periodSlug: string): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(setLongTermLeaderboardsSelectedPeriodSlug(periodSlug));
    const [firstLeagueId] = selectLongTermLeaderboardLeaguePeriodBySlug(getState(), periodSlug)?.leagueIds ?? [];
    if (firstLeagueId) dispatch(setLongTermLeaderboardsSelectedLeagueId(firstLeagueId));
    void dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  };

/** Toggles a filter that the server applies, and refetches the ranking. */
export const toggleLongTermLeaderboardsFilter =
  (filter: 'canBeatMe' | 'unfinishedLineupsOnly'): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(updateLongTermLeaderboardsFilters({ [filter]: !getState().longTermLeaderboards.filters[filter] }));
    void dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  };
