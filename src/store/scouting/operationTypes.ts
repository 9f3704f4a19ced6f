import { operationType } from '@/store/operation';
import type { PlayerFinderResultRecord } from './records';

export const getPlayersForPlayerFinder = operationType<PlayerFinderResultRecord[]>(
  'playerFinder/getPlayersForPlayerFinder',
);
