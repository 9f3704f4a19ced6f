import { operationType } from '@/store/operation';
import type { GameweekPerformerRecord } from './records';

export const fetchGameweekPerformers = operationType<{ performers: GameweekPerformerRecord[] }>(
  'gameweekPerformers/fetchedGameweekPerformers',
);
export const fetchMoreGameweekPerformers = operationType<{ performers: GameweekPerformerRecord[] }>(
  'gameweekPerformers/fetchedMoreGameweekPerformers',
);
