import type { TeamRosterEntryRecord } from '@/records/players';
import type { TeamGameRecord, TeamInfoRecord, TeamOpponentRecord } from '@/records/teamPage';
import { createOperationType, type SilentOption } from '@/store/createOperation';
import { createQueryType } from '@/store/createQueryType';

export interface TeamRosterResponse {
  /** The players of the squad, by position. */
  roster?: Record<string, TeamRosterEntryRecord[]>;
}
export interface TeamOpponentsResponse {
  pastOpponents?: TeamOpponentRecord[];
}

export const getTeamInfo = createQueryType<TeamInfoRecord, { teamId: string; period: number }>('getTeamInfo');
export const getTeamRoster = createQueryType<TeamRosterResponse, { teamId: string }>('getTeamRoster');
export const getTeamOpponents = createQueryType<TeamOpponentsResponse, { teamId: string }>('getTeamOpponents');
/**
 * Fetches the next batch of past games that match the team page's filters. With `silent`, fetches the latest games
 * instead, to add those played since the first batch.
 */
export const getTeamPastGames = createOperationType<
  { games: TeamGameRecord[]; hasNext: boolean },
  { teamId: string } & SilentOption
>('teamPage/getTeamPastGames');
