import { GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, recordWith } from '@/api/QBApi';
import type { LongTermLeaderboardAnswer } from '@/records/leaderboards';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import {
  selectAllLeagueLeaderboardsIds,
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
  async ({ addBatch, refreshing, batch }, { getState, rejectWithValue }) => {
    const { selectedLeagueId, filters, managerSlug, offset } = getState().longTermLeaderboards;
    const query = new URLSearchParams({
      userVexaloSlug: managerSlug,
      unfinishedOnly: String(filters.unfinishedLineupsOnly),
      canBeatMe: String(filters.canBeatMe),
    }).toString();
    const getOffset = () => {
      if (batch !== undefined) return batch * LONG_TERM_LEADERBOARDS_BATCH_SIZE;
      return addBatch ? offset + LONG_TERM_LEADERBOARDS_BATCH_SIZE : refreshing ? 0 : offset;
    };
    const result = await QBApi<LongTermLeaderboardAnswer>({
      endpoint: `${GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT}${encodeURIComponent(selectedLeagueId)}/leaderboard?${query}`,
      limit: LONG_TERM_LEADERBOARDS_BATCH_SIZE,
      offset: getOffset(),
    });
    const answer = recordWith('leaderboard', result);
    if (!answer || hasError(result)) return rejectWithValue('No leaderboard');
    return { longTermLeagueLeaderboard: answer, paginationHasNext: result.paginationHasNext };
  },
  {
    question: 'longTermLeaderboard',
    // An answer that comes after the manager has left the ranking is nobody's.
    dependsOn: (_, { longTermLeaderboards: { selectedLeagueId, managerSlug } }) => [selectedLeagueId, managerSlug],
  },
);

/** While the league is played: the page anew to which the line at this index belongs, also below those that stand on top. */
export const updateLongTermLeaderboard =
  (index: number): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const { loading, leagueLeaderboardsIds } = getState().longTermLeaderboards;
    const onTop = selectAllLeagueLeaderboardsIds(getState()).length - leagueLeaderboardsIds.length;
    const batch = Math.max(0, Math.floor((index - onTop) / LONG_TERM_LEADERBOARDS_BATCH_SIZE));
    return loading ? undefined : dispatch(fetchLongTermLeaderboard({ batch }));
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
