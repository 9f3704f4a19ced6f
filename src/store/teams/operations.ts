import { GET_TEAM_PAST_GAMES_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, recordOf } from '@/api/QBApi';
import { withValues } from '@/api/withValues';
import { TEAM_PREVIOUS_GAMES_LIMIT } from '@/constants/teamPage';
import type { PastGamesFiltersRecord, TeamGameRecord } from '@/records/teamPage';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import * as types from './operationTypes';
import { selectPastGamesFilters, selectTeamPageById, selectTeamPastGamesOffset } from './selectors';
import { setPastGamesFilters } from './teamPageSlice';

/** One page at a time, and none before the team is known: its answer would have no place. */
export const getTeamPastGames = operation(
  types.getTeamPastGames,
  async ({ teamId, quietly }, { getState, rejectWithValue }) => {
    const { homeAway, league, opponentId } = selectPastGamesFilters(getState(), teamId);
    const query = new URLSearchParams({ homeAway, leagueSlug: league, opponentId }).toString();
    const result = await QBApi<{ games?: TeamGameRecord[] }>({
      endpoint: `${withValues(GET_TEAM_PAST_GAMES_ENDPOINT, { teamId })}?${query}`,
      offset: quietly ? 0 : selectTeamPastGamesOffset(getState(), teamId),
      limit: TEAM_PREVIOUS_GAMES_LIMIT,
    });
    const answer = recordOf(result);
    if (hasError(result) || !answer) return rejectWithValue('No games');
    return { games: answer.games ?? [], hasNext: result.paginationHasNext };
  },
  {
    dependsOn: ({ teamId }, state) => [selectPastGamesFilters(state, teamId)],
    condition: ({ teamId, quietly }, { getState }) => {
      const page = selectTeamPageById(getState(), teamId);
      return !!page && (!!quietly || !page.requestId);
    },
  },
);

/** What was asked under the earlier filters is not heard any more. */
export const updatePastGamesFilters =
  (teamId: string, changes: Partial<PastGamesFiltersRecord>): PlainOperation<void> =>
  (dispatch, getState) => {
    dispatch(setPastGamesFilters({ teamId, filters: { ...selectPastGamesFilters(getState(), teamId), ...changes } }));
    void dispatch(getTeamPastGames({ teamId }));
  };
