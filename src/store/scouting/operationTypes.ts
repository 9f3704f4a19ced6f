import type { PlayerFinderResultRecord } from '@/records/scouting';
import { operationType } from '@/store/operation';

export const getPlayersForPlayerFinder = operationType<PlayerFinderResultRecord[]>(
  'playerFinder/getPlayersForPlayerFinder',
);
