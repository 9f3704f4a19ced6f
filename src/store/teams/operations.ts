import { GET_TEAM_PAST_GAMES_ENDPOINT } from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import { hasError, QBApi, getData } from '@/api/QBApi';
import { TEAM_PREVIOUS_GAMES_LIMIT } from '@/constants/teamPage';
import type { PastGamesFiltersRecord, TeamGameRecord } from '@/records/teamPage';
import { createOperation } from '@/store/createOperation';
import type { AppThunk } from '@/store/store';
import * as types from './operationTypes';
import { selectPastGamesFilters, selectTeamPageById, selectTeamPastGamesOffset } from './selectors';
import { setPastGamesFilters } from './teamPageSlice';

/**
 * Fetches a team's past games, one batch at a time. Skipped until the team's info has loaded, because the games are
 * stored with it.
 */
export const getTeamPastGames = createOperation(
  types.getTeamPastGames,
  async ({ teamId, silent }, { getState, rejectWithValue }) => {
    const { homeAway, league, opponentId } = selectPastGamesFilters(getState(), teamId);
    const query = new URLSearchParams({ homeAway, leagueSlug: league, opponentId }).toString();
    const result = await QBApi<{ games?: TeamGameRecord[] }>({
      endpoint: `${fillPathPlaceholders(GET_TEAM_PAST_GAMES_ENDPOINT, { teamId })}?${query}`,
      offset: silent ? 0 : selectTeamPastGamesOffset(getState(), teamId),
      limit: TEAM_PREVIOUS_GAMES_LIMIT,
    });
    const response = getData(result);
    if (hasError(result) || !response) return rejectWithValue('No games');
    return { games: response.games ?? [], hasNext: result.paginationHasNext };
  },
  {
    dependsOn: ({ teamId }, state) => [selectPastGamesFilters(state, teamId)],
    condition: ({ teamId, silent }, { getState }) => {
      const page = selectTeamPageById(getState(), teamId);
      return !!page && (!!silent || !page.requestId);
    },
  },
);

/** Changes the filters and fetches the matching games. Responses for the old filters are ignored. */
export const updatePastGamesFilters =
  (teamId: string, changes: Partial<PastGamesFiltersRecord>): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(setPastGamesFilters({ teamId, filters: { ...selectPastGamesFilters(getState(), teamId), ...changes } }));
    void dispatch(getTeamPastGames({ teamId }));
  };
