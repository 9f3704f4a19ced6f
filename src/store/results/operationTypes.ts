import type { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  FootballLineupsAnswer,
  LeaderboardPage,
  ManagerPerformanceRecord,
  ManagerTournamentResultsRecord,
  USSportsLineupRecord,
} from '@/records/results';
import type { WatchlistRecord } from '@/records/watchlists';
import { operationType } from '@/store/operation';
import { queryType } from '@/store/queryType';

export const fetchLeaderboard = operationType<LeaderboardPage>('gameweekLeaderboards/leaderboardFetched');

/** The manager's own football lineups in the selected gameweek. Rejected with the time at which it failed. */
export const getFootballLineupsResults = operationType<{
  lineups: FootballLineupsAnswer;
  gameweek: GameweekRecord;
  managerSlug: string;
  lastFetchTime?: string;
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

/** How the managers of the chosen watchlist do: in the whole gameweek, or in one tournament. */
export const getManagersGameweekPerformance = operationType<{
  managersPerformance: ManagerPerformanceRecord[];
  timestamp: string;
}>('managers/gameweekPerformanceFetched');
export const getManagersTournamentPerformance = operationType<{
  sport: Sports;
  tournamentResults: ManagerTournamentResultsRecord;
  timestamp?: string;
}>('managers/tournamentPerformanceFetched');

/** The watchlists of managers: the signed-in manager's own and those that he follows. */
export const getManagersWatchlists = operationType<{ watchlists: WatchlistRecord[]; timestamp: string }>(
  'managers/managersWatchlistsFetched',
);
/** `nbrManagersIds` is how many managers were chosen for the new list. */
export const createManagersWatchList = operationType<{ watchlist: WatchlistRecord; nbrManagersIds: number }>(
  'managers/managersWatchlistCreated',
);
export const editManagersWatchList = operationType<{ watchlist: WatchlistRecord }, { watchlistId: string }>(
  'managers/managersWatchlistEdited',
);
