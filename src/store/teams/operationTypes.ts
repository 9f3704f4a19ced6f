import type { TeamRosterEntryRecord } from '@/records/players';
import type { TeamGameRecord, TeamInfoRecord, TeamOpponentRecord } from '@/records/teamPage';
import { operationType, type Quiet } from '@/store/operation';
import { queryType } from '@/store/queryType';

export interface TeamRosterAnswer {
  /** The squad in groups. */
  roster?: Record<string, TeamRosterEntryRecord[]>;
}
export interface TeamOpponentsAnswer {
  pastOpponents?: TeamOpponentRecord[];
}

export const getTeamInfo = queryType<TeamInfoRecord, { teamId: string; period: number }>('getTeamInfo');
export const getTeamRoster = queryType<TeamRosterAnswer, { teamId: string }>('getTeamRoster');
export const getTeamOpponents = queryType<TeamOpponentsAnswer, { teamId: string }>('getTeamOpponents');
/** Asks for the next page under the filters of the team's page, or quietly for what has been played since the first. */
export const getTeamPastGames = operationType<
  { games: TeamGameRecord[]; hasNext: boolean },
  { teamId: string } & Quiet
>('teamPage/getTeamPastGames');
