import { operationType } from '@/store/operation';
import type { LeaderboardPage } from './records';

export const fetchLeaderboard = operationType<LeaderboardPage>('gameweekLeaderboards/leaderboardFetched');
