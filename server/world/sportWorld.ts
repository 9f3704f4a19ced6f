import type { Results } from './results';
import type { Game, GameState, Player, Points } from './types';

/** A slot in a lineup, with the player positions that can fill it. */
export interface Slot {
  name: string;
  positions: readonly string[];
}

/** Data and functions of the local API that differ between the sports. */
export interface SportWorld {
  /** The slots of a lineup, in the order in which they are filled. */
  slots: readonly Slot[];
  /** Returns the games of a gameweek, without staged ones. Only these games count for standings and averages. */
  schedule: (gameweek: number) => Game[];
  /** Returns the games of a gameweek at the given time, including staged ones. */
  games: (gameweek: number, now: number) => Game[];
  /** Finds a game, even if it is no longer listed, because users may still have it open. */
  findGame: (gameweek: number, index: number, now: number) => Game | undefined;
  state: (game: Game, now: number) => GameState;
  /**
   * Returns the score at a moment of the game, as defined in `GameState`, or the final score if `moment` is omitted.
   */
  points: (game: Game, moment?: number) => Points;
  /** Returns the final results of everyone who played. */
  results: (game: Game) => Results;
  /** Returns when the game that is always live will restart. */
  nextRun: (now: number) => number;
  score: (game: Game, player: Player, now: number) => number;
}
