import type { LeagueStatus } from '@/constants/games';
import type { Division } from './gameweeks';
import type { ManagerSummary } from './results';

/** A player in a ranked lineup. */
export interface LeaderboardLineupPlayerRecord {
  /** URL of the player's picture in football, or of the card's picture in basketball. */
  avatar?: string;
  score?: number;
  /** Multiplier for the player's score, including any captain bonus. */
  power?: number;
  /** `false` if the player's games are over and they didn't play. */
  has_played?: boolean;
  /** Whether the player is on the bench of a live game. */
  sub?: boolean;
  /** Whether the player isn't in the squad for a live game. */
  out?: boolean;
  // Football only
  captain?: boolean;
  scarcity?: string;
  live?: boolean;
  position?: string;
}

export interface RankedFootballLineup {
  DivisionId?: string;
  /** Starts at 1. */
  Rank?: number;
  Score?: number | string;
  /** Number of cards whose players have yet to play, and number of cards whose players are playing. */
  CardsLeft?: number;
  CardsLive?: number;
}
export interface RankedBasketballLineup {
  rank?: number;
  score?: number;
  projScore?: number;
}
/** A lineup in a tournament's ranking. A manager can have several. */
export interface LeaderboardEntryRecord {
  manager: ManagerSummary;
  lineup?: RankedFootballLineup | RankedBasketballLineup;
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
  vexaloUser?: ManagerSummary;
  /** The manager's lineup in the current gameweek. */
  currentGwLineup?: { Score?: number | string; CardsLeft?: number; CardsLive?: number };
  /** One score for each gameweek, or `null` if there is none. Only scores marked as `best` count. */
  scores?: ({ score: number; best?: boolean } | null)[];
  /** Time of the response in milliseconds, added by the app. */
  receivedAt?: number;
}
export interface LongTermLeaderboardResponse {
  /** The user's own entry. */
  authenticatedUserLeaderboard?: LeagueLeaderboardEntryRecord;
  /** Entry of the manager specified in the request. */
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

/** Progress of a month-long league. `totalProgress` and `gwProgress` are percentages. */
export interface LeagueProgressRecord {
  totalProgress: number;
  gwProgress: number;
  pastOrOngoingGw: number;
  totalGw: number;
}
