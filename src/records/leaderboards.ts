import type { LeagueStatus } from '@/constants/games';
import type { Division } from './gameweeks';
import type { ListedManager } from './results';

/** A player in a ranked lineup. */
export interface LeaderboardLineupPlayerRecord {
  /** URL of a picture, which shows the player in football and the card in basketball. */
  avatar?: string;
  score?: number;
  /** The card's multiplier for the player's score. */
  power?: number;
  /** `false` if the player's games are over and they didn't play. */
  has_played?: boolean;
  /** Whether the player is on the bench. */
  sub?: boolean;
  /** Whether the player isn't in the squad for the game. */
  out?: boolean;
  // Football only
  captain?: boolean;
  scarcity?: string;
  live?: boolean;
  position?: string;
}

export interface FootballTournamentRanking {
  DivisionId?: string;
  /** Starts at 1. */
  Rank?: number;
  Score?: number | string;
  /** Number of cards whose players have yet to play, and number of cards whose players are playing. */
  CardsLeft?: number;
  CardsLive?: number;
}
export interface BasketballTournamentRanking {
  rank?: number;
  score?: number;
  projScore?: number;
}
/** A lineup in a tournament's ranking. A manager can have several. */
export interface LeaderboardEntryRecord {
  manager: ListedManager;
  lineup?: FootballTournamentRanking | BasketballTournamentRanking;
  details?: LeaderboardLineupPlayerRecord[];
  /** ISO date of the response, added by the app. */
  receivedAt?: string;
}

export interface RankingsResponse {
  rankings?: LeaderboardEntryRecord[];
  /** The tournament to which the ranking belongs. */
  division?: Division;
  isMultiScarcity?: boolean;
  /** Month-long leagues that the tournament counts toward. */
  longTermLeagues?: { id: string }[];
}

/** A manager's place in a month-long league. `id` is the id of the league. */
export interface LeagueLeaderboardEntryRecord {
  id: string;
  /** The manager's slug. */
  user: string;
  /** Starts at 1. */
  rank: number;
  totalScore: number;
  vexaloUser?: ListedManager;
  /** The manager's lineup in the current gameweek. */
  currentGwLineup?: { Score?: number | string; CardsLeft?: number; CardsLive?: number };
  /** One score for each gameweek, or `null` if the manager had no lineup. Only scores marked as `best` count. */
  scores?: ({ score: number; best?: boolean } | null)[];
  /** Time of the response in milliseconds, added by the app. */
  receivedAt?: number;
}
export interface LongTermLeaderboardResponse {
  /** The user's own entry. */
  authenticatedUserLeaderboard?: LeagueLeaderboardEntryRecord;
  /** Entry of the manager whom the request asked for. */
  userLeaderboard?: LeagueLeaderboardEntryRecord;
  leaderboard?: LeagueLeaderboardEntryRecord[];
}

/** A month-long league. There is one for each scarcity and month. */
export interface LongTermLeagueSummaryRecord {
  id: string;
  /** Contains the scarcity. */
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
export interface LongTermLeaguesResponse {
  /** By id. */
  leagues?: Record<string, LongTermLeagueSummaryRecord>;
  periods?: { monthLong?: LeaguePeriodRecord[] };
}

/** Progress of a league and of its current gameweek, in percent. */
export interface LeagueProgressRecord {
  totalProgress: number;
  gwProgress: number;
  pastOrOngoingGw: number;
  totalGw: number;
}
