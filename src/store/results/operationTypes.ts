import type { Sports } from '@/constants/sports';
import type { GameweekRecord, GameweekTournamentRecord } from '@/records/gameweeks';
import type {
  LeaderboardEntryRecord,
  LongTermLeaderboardResponse,
  LongTermLeaguesResponse,
} from '@/records/leaderboards';
import type {
  FootballLineupsResponse,
  ManagerPerformanceRecord,
  ManagerTournamentResultsRecord,
  AmericanLineupsResponse,
} from '@/records/results';
import type { WatchlistRecord } from '@/records/watchlists';
import { createOperationType, type RefreshOptions } from '@/store/createOperation';
import { createQueryType } from '@/store/createQueryType';
import { registerUserChanges } from '@/store/userChanges';

/** Fetches a page of the selected tournament's leaderboard, the first one by default. */
export const fetchLeaderboard = createOperationType<
  {
    leaderboardData: LeaderboardEntryRecord[];
    /** The tournament with its latest data. */
    tournament?: GameweekTournamentRecord;
    longTermLeagues: { id: string }[];
    isMultiScarcity: boolean;
    gameweekId: string;
    tournamentShortId: string;
    /** ISO time of the response. */
    time: string;
  },
  RefreshOptions
>('gameweekLeaderboards/leaderboardFetched');
export const addNextLeaderboardBatch = createOperationType<{ leaderboardData: LeaderboardEntryRecord[] }>(
  'gameweekLeaderboards/leaderboardBatchAdded',
);

/** Which page of a month-long league's leaderboard to fetch. By default, the page that was fetched last. */
export interface LongTermLeaderboardRequest {
  /** Fetches the next page. */
  addBatch?: boolean;
  /** Fetches the first page again. The loaded entries stay visible until it arrives. */
  refreshing?: boolean;
  /** Fetches the first page after the league or a filter has changed. */
  changeQuery?: boolean;
  /** Refetches the page that begins at this index and replaces its entries. */
  start?: number;
}
export const fetchLongTermLeaderboard = createOperationType<
  { longTermLeagueLeaderboard: LongTermLeaderboardResponse; paginationHasNext: boolean },
  LongTermLeaderboardRequest
>('leaderboards/fetchLongTermLeaderboard');
export const getAllLongTermLeagues = createQueryType<LongTermLeaguesResponse, { vexaloSlug: string }>(
  'getAllLongTermLeagues',
);

/** A response with a manager's lineups, and the manager and gameweek that it belongs to. */
export interface ManagerLineupsResult<Data> {
  lineups: Data;
  gameweek: GameweekRecord;
  managerSlug: string;
  /** ISO time of the response. */
  lastFetchTime?: string;
}
export interface ManagerLineupsRequest {
  managerSlug: string;
  /** Whether the manager is the signed-in user. */
  isOwn: boolean;
  gameweek: GameweekRecord;
}

// Operations that fetch the user's own lineups in the selected gameweek. If one fails, its payload is the time of the
// failure.
export const getFootballLineupsResults = createOperationType<ManagerLineupsResult<FootballLineupsResponse>>(
  'footballLineups/footballLineupsResultsUpdated',
);
export const getBasketballLineupsResults = createOperationType<ManagerLineupsResult<AmericanLineupsResponse>>(
  'basketballLineups/lineupsResultsUpdated',
);
export const fetchBaseballLineupsResults = createOperationType<ManagerLineupsResult<AmericanLineupsResponse>>(
  'baseballLineups/lineupsResultsUpdated',
);
// Queries for any manager's lineups in a gameweek.
export const getManagerFootballLineupsResults = createQueryType<FootballLineupsResponse, ManagerLineupsRequest>(
  'getManagerFootballLineupsResults',
);
export const getManagerBasketballLineupsResults = createQueryType<AmericanLineupsResponse, ManagerLineupsRequest>(
  'getManagerBasketballLineupsResults',
);

// Operations that hide or unhide one of the user's lineups in their results, in any sport.
export const hideLineup = createOperationType<{ lineupId: string }, { lineupId: string }>('Lineups/hideLineup');
export const unHideLineup = createOperationType<{ lineupId: string }, { lineupId: string }>('Lineups/unhideLineup');
/** `lineupId` identifies the user's entry in the league, `leagueId` the league itself. */
interface LeagueEntryIds {
  leagueId: string;
  lineupId: string;
}
export const hideLongTermLeague = createOperationType<LeagueEntryIds, LeagueEntryIds>(
  'longTermLeagues/hideLongTermLeague',
);
export const unhideLongTermLeague = createOperationType<LeagueEntryIds, LeagueEntryIds>(
  'longTermLeagues/unhideLongTermLeague',
);
registerUserChanges(
  hideLineup.fulfilled,
  unHideLineup.fulfilled,
  hideLongTermLeague.fulfilled,
  unhideLongTermLeague.fulfilled,
);

/** Fetches the performance of the selected watchlist's managers in the whole gameweek. */
export const getManagersGameweekPerformance = createOperationType<{
  managersPerformance: ManagerPerformanceRecord[];
  timestamp: string;
}>('managers/gameweekPerformanceFetched');
export const getManagersTournamentPerformance = createOperationType<{
  sport: Sports;
  tournamentResults: ManagerTournamentResultsRecord;
  timestamp?: string;
}>('managers/tournamentPerformanceFetched');

/** Fetches the manager watchlists that the user owns or follows. */
export const getManagersWatchlists = createOperationType<{ watchlists: WatchlistRecord[]; timestamp: string }>(
  'managers/managersWatchlistsFetched',
);
/** `nbrManagersIds` is the number of managers added to the new watchlist. */
export const createManagersWatchList = createOperationType<{ watchlist: WatchlistRecord; nbrManagersIds: number }>(
  'managers/managersWatchlistCreated',
);
export const editManagersWatchList = createOperationType<
  { watchlist: WatchlistRecord; nbrManagersIds: number; removedSlugs: string[] },
  { watchlistId: string }
>('managers/managersWatchlistEdited');
/** `newSelectedWatchlistId` is empty if no enabled watchlist is left. */
export const deleteManagersWatchList = createOperationType<
  { newSelectedWatchlistId: string; watchlistId: string },
  { watchlistId: string }
>('managers/managersWatchlistDeleted');
