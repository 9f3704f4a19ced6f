import { GET_TEAM_INFO_ENDPOINT, GET_TEAM_PAST_OPPONENTS_ENDPOINT, GET_TEAM_ROSTER_ENDPOINT } from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import type { TeamInfoRecord } from '@/records/teamPage';
import { apiSlice } from '@/store/apiSlice';
import { withFields } from '@/utils/withFields';
import type { TeamOpponentsResponse, TeamRosterResponse } from './operationTypes';

const CACHE_OPTIONS = { keepUnusedDataFor: 600 };

/** Drops incomplete rows, so that one of them doesn't break the page. */
const dropIncompleteRows = (info: TeamInfoRecord): TeamInfoRecord => ({
  ...info,
  standings: withFields(info.standings, 'team', 'standing'),
  nextGames: withFields(info.nextGames, 'game'),
  lastGames: withFields(info.lastGames, 'game'),
  usual_lineup: info.usual_lineup?.map((line) => withFields(line, 'player')),
  top_used_players: withFields(info.top_used_players, 'player'),
  top_penalty_takers: withFields(info.top_penalty_takers, 'player', 'total'),
  top_deadball_assists: withFields(info.top_deadball_assists, 'player', 'total'),
});

/** Requests that a team page sends once. The page reads the responses from its own slice. */
export const teamsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getTeamInfo: build.query<TeamInfoRecord, { teamId: string; period: number }>({
      query: (pathParams) => ({
        endpoint: fillPathPlaceholders(GET_TEAM_INFO_ENDPOINT, pathParams),
        requiredField: 'team',
      }),
      transformResponse: dropIncompleteRows,
      ...CACHE_OPTIONS,
    }),
    getTeamRoster: build.query<TeamRosterResponse, { teamId: string }>({
      query: (pathParams) => ({ endpoint: fillPathPlaceholders(GET_TEAM_ROSTER_ENDPOINT, pathParams) }),
      ...CACHE_OPTIONS,
    }),
    getTeamOpponents: build.query<TeamOpponentsResponse, { teamId: string }>({
      query: (pathParams) => ({ endpoint: fillPathPlaceholders(GET_TEAM_PAST_OPPONENTS_ENDPOINT, pathParams) }),
      ...CACHE_OPTIONS,
    }),
  }),
});

export const { useGetTeamInfoQuery, useGetTeamRosterQuery, useGetTeamOpponentsQuery } = teamsApi;
