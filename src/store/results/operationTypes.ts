import type { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { operationType } from '@/store/operation';
import { queryType } from '@/store/queryType';
import type {
  FootballLineupsAnswer,
  LeaderboardPage,
  ManagerTournamentResultsRecord,
  USSportsLineupRecord,
} from './records';

export const fetchLeaderboard = operationType<LeaderboardPage>('gameweekLeaderboards/leaderboardFetched');

/** The manager's own football lineups in the selected gameweek. */
export const getFootballLineupsResults = operationType<{
  lineups: FootballLineupsAnswer;
  gameweek: GameweekRecord;
  managerSlug: string;
}>('footballLineups/footballLineupsResultsUpdated');
/** Those of another manager. */
export const getManagerFootballLineupsResults = queryType<
  { data?: FootballLineupsAnswer },
  { managerSlug: string; gameweek: GameweekRecord }
>('getManagerFootballLineupsResults');

export const getBasketballLineupsResults = operationType<{ lineups: USSportsLineupRecord[] }>(
  'basketballLineups/lineupsResultsUpdated',
);
export const fetchBaseballLineupsResults = operationType<{ lineups: USSportsLineupRecord[] }>(
  'baseballLineups/lineupsResultsUpdated',
);

export const getManagersTournamentPerformance = operationType<{
  sport: Sports;
  tournamentResults: ManagerTournamentResultsRecord;
}>('managers/tournamentPerformanceFetched');
