import { GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, recordOf } from '@/api/QBApi';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import type { LongTermLeaderboardAnswer } from '@/records/leaderboards';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { getPageAround } from '@/utils/withNewerRows';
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

export const fetchLongTermLeaderboard = operation(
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
    const result = await QBApi<LongTermLeaderboardAnswer>({
      endpoint: `${GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT}${encodeURIComponent(selectedLeagueId)}/leaderboard?${query}`,
      limit: LONG_TERM_LEADERBOARDS_BATCH_SIZE,
      offset: getOffset(),
    });
    const answer = recordOf(result);
    if (!answer || hasError(result)) return rejectWithValue('No leaderboard');
    // How far the league has come stands above the lines, and grows old with them.
    const { getLongTermLeaderboardProgress } = longTermLeaderboardsApi.endpoints;
    const forceRefetch = GW_CENTER_PULL_TO_REFRESH_COOLDOWN / 1000;
    void dispatch(
      getLongTermLeaderboardProgress.initiate({ id: selectedLeagueId }, { subscribe: false, forceRefetch }),
    );
    return { longTermLeagueLeaderboard: answer, paginationHasNext: result.paginationHasNext };
  },
  {
    question: 'longTermLeaderboard',
    // An answer that comes after the manager has left the ranking is nobody's.
    dependsOn: (_, { longTermLeaderboards: { selectedLeagueId, managerSlug } }) => [selectedLeagueId, managerSlug],
    // A list that still rolls while its page slides away may come to its end there.
    condition: ({ addBatch }, { getState }) => !addBatch || !!getState().longTermLeaderboards.selectedLeagueId,
  },
);

/** While the league is played: the lines anew around the one at this index of all, unless that has just come. */
export const updateLongTermLeaderboard =
  (index: number): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const { loading, leagueLeaderboardsIds } = getState().longTermLeaderboards;
    const all = selectAllLeagueLeaderboardsIds(getState());
    const { answeredAt = 0 } = selectLeagueLeaderboardById(getState(), all[index] ?? '') ?? {};
    if (loading || Math.abs(Date.now() - answeredAt) <= GW_CENTER_PULL_TO_REFRESH_COOLDOWN) return undefined;
    const onTop = all.length - leagueLeaderboardsIds.length;
    return dispatch(
      fetchLongTermLeaderboard({ start: getPageAround(index - onTop, LONG_TERM_LEADERBOARDS_BATCH_SIZE) }),
    );
  };

export const updateLongTermLeaderboardsSelectedLeague =
  (id: string): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setLongTermLeaderboardsSelectedLeagueId(id));
    void dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  };

/** Another month begins with its first league. */
export const updateLongTermLeaderboardsSelectedPeriod =
  (slug: string): PlainOperation<void> =>
  (dispatch, getState) => {
    dispatch(setLongTermLeaderboardsSelectedPeriodSlug(slug));
    const [first] = selectLongTermLeaderboardLeaguePeriodBySlug(getState(), slug)?.leagueIds ?? [];
    if (first) dispatch(setLongTermLeaderboardsSelectedLeagueId(first));
    void dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  };

/** For the filters that say which managers are listed. */
export const toggleLongTermLeaderboardsFilter =
  (filter: 'canBeatMe' | 'unfinishedLineupsOnly'): PlainOperation<void> =>
  (dispatch, getState) => {
    dispatch(updateLongTermLeaderboardsFilters({ [filter]: !getState().longTermLeaderboards.filters[filter] }));
    void dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  };
