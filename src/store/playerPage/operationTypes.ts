import { operationType } from '@/store/operation';
import type { PlayerFinderResultRecord } from '@/store/scouting/records';

/** What a player page asks for itself, by its route key. */
interface AskedByPage {
  routeId: string;
}

export const getSimilarPlayers = operationType<AskedByPage & { players?: PlayerFinderResultRecord[] }, AskedByPage>(
  'playerStatsOverallView/similarPlayersFetched',
);
