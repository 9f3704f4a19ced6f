import { queryType } from '@/store/queryType';
import type { TeamRosterEntryRecord } from './records';

/** `roster` holds the squad in groups. */
export const getTeamRoster = queryType<{ roster?: Record<string, TeamRosterEntryRecord[]> }, { teamId: string }>(
  'getTeamRoster',
);
