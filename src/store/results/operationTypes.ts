import type { Sports } from '@/constants/sports';
import type { GameweekRecord, GameweekTournamentRecord } from '@/records/gameweeks';
import type { LeaderboardEntryRecord, LongTermLeaderboardAnswer, LongTermLeaguesAnswer } from '@/records/leaderboards';
import type {
  FootballLineupsAnswer,
  ManagerPerformanceRecord,
  ManagerTournamentResultsRecord,
  AmericanLineupsAnswer,
} from '@/records/results';
import type { WatchlistRecord } from '@/records/watchlists';
import { operationType, type Refresh } from '@/store/operation';
import { queryType } from '@/store/queryType';

/** The best of the selected tournament. */
export const fetchLeaderboard = operationType<
  {
    leaderboardData: LeaderboardEntryRecord[];
    /** The tournament with its newest figures. */
    tournament?: GameweekTournamentRecord;
    longTermLeagues: { id: string }[];
    isMultiScarcity: boolean;
    gameweekId: string;
    /** When the answer came. */
    time: string;
  },
  Refresh
>('gameweekLeaderboards/leaderboardFetched');
export const addNextLeaderboardBatch = operationType<{ leaderboardData: LeaderboardEntryRecord[] }>(
  'gameweekLeaderboards/leaderboardBatchAdded',
);

/** Which part of a month-long league's ranking is asked for; without any, where the list stands. */
export interface LongTermLeaderboardQuestion {
  /** The next page. */
  addBatch?: boolean;
  /** The first page again, when the manager pulls the list. */
  refreshing?: boolean;
  /** The first page of another league or with other filters. */
  changeQuery?: boolean;
  /** The page again that begins at this index, in the place of its old lines. */
  start?: number;
}
export const fetchLongTermLeaderboard = operationType<
  { longTermLeagueLeaderboard: LongTermLeaderboardAnswer; paginationHasNext: boolean },
  LongTermLeaderboardQuestion
>('leaderboards/fetchLongTermLeaderboard');
export const getAllLongTermLeagues = queryType<LongTermLeaguesAnswer, { vexaloSlug: string }>('getAllLongTermLeagues');

/** The lineups of a manager in a gameweek, and all that came with them. */
export interface LineupsOfManager<Answer> {
  lineups: Answer;
  gameweek: GameweekRecord;
  managerSlug: string;
  /** When the answer came. */
  lastFetchTime?: string;
}
export interface ManagerInGameweek {
  managerSlug: string;
  /** He is the signed-in manager. */
  isOwn: boolean;
  gameweek: GameweekRecord;
}

// The manager's own lineups in the selected gameweek. Rejected with the time at which it failed.
export const getFootballLineupsResults = operationType<LineupsOfManager<FootballLineupsAnswer>>(
  'footballLineups/footballLineupsResultsUpdated',
);
export const getBasketballLineupsResults = operationType<LineupsOfManager<AmericanLineupsAnswer>>(
  'basketballLineups/lineupsResultsUpdated',
);
export const fetchBaseballLineupsResults = operationType<LineupsOfManager<AmericanLineupsAnswer>>(
  'baseballLineups/lineupsResultsUpdated',
);
// Those of any manager.
export const getManagerFootballLineupsResults = queryType<FootballLineupsAnswer, ManagerInGameweek>(
  'getManagerFootballLineupsResults',
);
export const getManagerBasketballLineupsResults = queryType<AmericanLineupsAnswer, ManagerInGameweek>(
  'getManagerBasketballLineupsResults',
);

// The manager takes a lineup, of any sport, out of his results or brings it back. They give what has changed.
export const hideLineup = operationType<{ lineupId: string }, { lineupId: string }>('Lineups/hideLineup');
export const unHideLineup = operationType<{ lineupId: string }, { lineupId: string }>('Lineups/unhideLineup');
/** `lineupId` is that of the standing, `leagueId` the league's own. */
interface HiddenLeague {
  leagueId: string;
  lineupId: string;
}
export const hideLongTermLeague = operationType<HiddenLeague, HiddenLeague>('longTermLeagues/hideLongTermLeague');
export const unhideLongTermLeague = operationType<HiddenLeague, HiddenLeague>('longTermLeagues/unhideLongTermLeague');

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
export const editManagersWatchList = operationType<
  { watchlist: WatchlistRecord; nbrManagersIds: number },
  { watchlistId: string }
>('managers/managersWatchlistEdited');
/** What is shown from then on is empty when no list is left. */
export const deleteManagersWatchList = operationType<
  { newSelectedWatchlistId: string; watchlistId: string },
  { watchlistId: string }
>('managers/managersWatchlistDeleted');
