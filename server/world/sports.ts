import { Sports } from '@/constants/sports';
import { football } from './football/football';
import type { Game, GameState, Points } from './games';
import type { Sport } from './gameweeks';
import type { Player } from './players';

/** How a player ended a game. */
export interface Result {
  total: number;
  decisive: number;
  allAround: number;
  started: boolean;
  minutes: number;
}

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
  /** Games that have left the list, and are still on the screen of whoever watched. */
  justLeft: (gameweek: number, now: number) => Game[];
  findGame: (gameweek: number, index: number, now: number) => Game | undefined;
  state: (game: Game, now: number) => GameState;
  /** The score at an instant, or the last one. */
  points: (game: Game, now?: number) => Points;
  participants: (game: Game) => Player[];
  /** How a player ended a game; nothing when he didn't take part. */
  result: (game: Game, player: Player) => Result | undefined;
  /** When the running game that anyone can watch begins anew. */
  nextRun: (now: number) => number;
  /** A player's score at an instant. */
  score: (game: Game, player: Player, now: number) => number;
}

const NO_GAMES: SportWorld = {
  slots: [],
  schedule: () => [],
  games: () => [],
  justLeft: () => [],
  findGame: () => undefined,
  state: () => {
    throw new Error('This sport has no games');
  },
  points: () => ({ home: 0, away: 0 }),
  participants: () => [],
  result: () => undefined,
  nextRun: (now) => now,
  score: () => 0,
};

const WORLDS: Record<Sport, SportWorld> = {
  [Sports.VexaloFootball]: football,
  [Sports.VexaloBasketball]: NO_GAMES,
  [Sports.VexaloBaseball]: NO_GAMES,
};
export const worldOf = (sport: Sport) => WORLDS[sport];
