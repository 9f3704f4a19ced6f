import type { TeamRosterEntryRecord } from '@/records/players';
import { queryType } from '@/store/queryType';

/** `roster` holds the squad in groups. */
export const getTeamRoster = queryType<{ roster?: Record<string, TeamRosterEntryRecord[]> }, { teamId: string }>(
  'getTeamRoster',
);
