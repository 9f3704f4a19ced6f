import { GET_TEAM_INFO_ENDPOINT, GET_TEAM_PAST_OPPONENTS_ENDPOINT, GET_TEAM_ROSTER_ENDPOINT } from '@/api/endpoints';
import { withValues } from '@/api/withValues';
import type { TeamInfoRecord } from '@/records/teamPage';
import { apiSlice } from '@/store/apiSlice';
import { entriesWith } from '@/utils/entriesWith';
import type { TeamOpponentsAnswer, TeamRosterAnswer } from './operationTypes';

const KEPT = { keepUnusedDataFor: 600 };

/** A row that lacks what it is about costs only itself. */
const withWholeRows = (info: TeamInfoRecord): TeamInfoRecord => ({
  ...info,
  standings: entriesWith(info.standings, 'team', 'standing'),
  nextGames: entriesWith(info.nextGames, 'game'),
  lastGames: entriesWith(info.lastGames, 'game'),
  usual_lineup: info.usual_lineup?.map((line) => entriesWith(line, 'player')),
  top_used_players: entriesWith(info.top_used_players, 'player'),
  top_penalty_takers: entriesWith(info.top_penalty_takers, 'player', 'total'),
  top_deadball_assists: entriesWith(info.top_deadball_assists, 'player', 'total'),
});

/** What a team's page asks once. The answers fill the state of the page, where they are read. */
export const teamsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getTeamInfo: build.query<TeamInfoRecord, { teamId: string; period: number }>({
      query: (values) => ({ endpoint: withValues(GET_TEAM_INFO_ENDPOINT, values), needs: 'team' }),
      transformResponse: withWholeRows,
      ...KEPT,
    }),
    getTeamRoster: build.query<TeamRosterAnswer, { teamId: string }>({
      query: (values) => ({ endpoint: withValues(GET_TEAM_ROSTER_ENDPOINT, values) }),
      ...KEPT,
    }),
    getTeamOpponents: build.query<TeamOpponentsAnswer, { teamId: string }>({
      query: (values) => ({ endpoint: withValues(GET_TEAM_PAST_OPPONENTS_ENDPOINT, values) }),
      ...KEPT,
    }),
  }),
});

export const { useGetTeamInfoQuery, useGetTeamRosterQuery, useGetTeamOpponentsQuery } = teamsApi;
