import type { LeagueStatus } from '@/constants/games';
import type { Division } from './gameweeks';
import type { ListedManager } from './results';

/** A player of a ranked lineup. */
export interface LeaderboardLineupPlayerRecord {
  /** The address of his picture; in basketball, of his card's. */
  avatar?: string;
  score?: number;
  /** What his card multiplies it by. */
  power?: number;
  /** False for who did not play. */
  has_played?: boolean;
  /** He began on the bench. */
  sub?: boolean;
  /** He was not on the game sheet. */
  out?: boolean;
  // Football alone:
  captain?: boolean;
  scarcity?: string;
  live?: boolean;
  position?: string;
}

export interface FootballTournamentRanking {
  DivisionId?: string;
  /** From 1. */
  Rank?: number;
  /** A number or a text. */
  Score?: number | string;
  /** The cards that have still to play, and those that play now. */
  CardsLeft?: number;
  CardsLive?: number;
}
export interface BasketballTournamentRanking {
  rank?: number;
  score?: number;
  projScore?: number;
}
/** A line of a tournament's ranking: a manager may have several lineups in it. */
export interface LeaderboardEntryRecord {
  manager: ListedManager;
  lineup?: FootballTournamentRanking | BasketballTournamentRanking;
  details?: LeaderboardLineupPlayerRecord[];
  /** When it came, an ISO text. The app notes that itself. */
  answeredAt?: string;
}

export interface RankingsAnswer {
  rankings?: LeaderboardEntryRecord[];
  /** The tournament that is ranked. */
  division?: Division;
  isMultiScarcity?: boolean;
  /** The month-long leagues that it counts for. */
  longTermLeagues?: { id: string }[];
}

/** How a manager stands in a month-long league. */
export interface LeagueLeaderboardEntryRecord {
  id: string;
  /** The manager's slug. */
  user: string;
  /** From 1. */
  rank: number;
  totalScore: number;
  vexaloUser?: ListedManager;
  /** What he plays in the gameweek that is on; its score is a number or a text. */
  currentGwLineup?: { Score?: number | string; CardsLeft?: number; CardsLive?: number };
  /** One for each gameweek; null where he had no lineup. Only the `best` count. */
  scores?: ({ score: number; best?: boolean } | null)[];
  /** When it came. The app notes that itself. */
  answeredAt?: number;
}
export interface LongTermLeaderboardAnswer {
  /** The signed-in manager's line. */
  authenticatedUserLeaderboard?: LeagueLeaderboardEntryRecord;
  /** That of the manager whose place is asked for. */
  userLeaderboard?: LeagueLeaderboardEntryRecord;
  leaderboard?: LeagueLeaderboardEntryRecord[];
}

/** A month-long league, of which each month has one for each scarcity. */
export interface LongTermLeagueSummaryRecord {
  id: string;
  /** It names the scarcity. */
  name: string;
  shortName: string;
  status: LeagueStatus;
}
export interface LeaguePeriodRecord {
  slug: string;
  leagueIds: string[];
  /** From 1 to 12. */
  month: number;
  year: number;
}
export interface LongTermLeaguesAnswer {
  /** By id. */
  leagues?: Record<string, LongTermLeagueSummaryRecord>;
  periods?: { monthLong?: LeaguePeriodRecord[] };
}

/** How far a league has come, in per cent of its whole and of the gameweek that is on. */
export interface LeagueProgressRecord {
  totalProgress: number;
  gwProgress: number;
  pastOrOngoingGw: number;
  totalGw: number;
}
