import type { GameStatus } from '@/constants/games';

/** A game as the API sends it in lists. */
export interface GameRow {
  /** Empty where a team has no game. */
  GameId: string;
  /** The kick-off. */
  GameTime: string;
  Status: GameStatus;
  Period?: number;
  /** Minutes played. */
  TimeMin?: number;
  HomeCode?: string;
  AwayCode?: string;
  HomeGoals?: number;
  AwayGoals?: number;
  /** The starting line-ups are known. */
  HasLineups?: boolean;
}
