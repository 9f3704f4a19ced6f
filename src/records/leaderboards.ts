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
}

export interface RankingsAnswer {
  rankings?: LeaderboardEntryRecord[];
  /** The tournament that is ranked. */
  division?: Division;
  isMultiScarcity?: boolean;
  /** The month-long leagues that it counts for. */
  longTermLeagues?: { id: string }[];
}
