import type { Results } from './results';
import type { Game, GameState, Player, Points } from './types';

/** A place in a lineup, and the players' positions that may fill it. */
export interface Slot {
  name: string;
  positions: readonly string[];
}

/** What each sport has of its own. Everything else in the world is the same for all of them. */
export interface SportWorld {
  /** The places of a lineup, in the order in which they are filled. */
  slots: readonly Slot[];
  /** The ordinary games of a gameweek: only they count in tables and averages. */
  schedule: (gameweek: number) => Game[];
  /** The games as they stand at an instant. */
  games: (gameweek: number, now: number) => Game[];
  /** Also games that have left the list: whoever watched one still has it on his screen. */
  findGame: (gameweek: number, index: number, now: number) => Game | undefined;
  state: (game: Game, now: number) => GameState;
  /** The score after so much has happened; see `GameState`. */
  points: (game: Game, moment?: number) => Points;
  /** Of everyone who took part, at the end. */
  results: (game: Game) => Results;
  /** When the running game that anyone can watch begins anew. */
  nextRun: (now: number) => number;
  /** A player's score at an instant. */
  score: (game: Game, player: Player, now: number) => number;
}
