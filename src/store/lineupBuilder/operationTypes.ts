import { operationType } from '@/store/operation';

/** The odds and statistics of a gameweek's teams, and when they came. */
export const fetchTeamsStats = operationType<{ gameweekId: string; timestamp: string }, unknown>(
  'lineupBuilder/gamesOddsFetched',
);
