import type { GameStatus } from '@/constants/games';
import type { Sport } from './gameweeks';

export interface Player {
  id: string;
  sport: Sport;
  slug: string;
  /** The player's names, for example "Milo Dervane", "M. Dervane" and "Dervane". */
  name: string;
  matchName: string;
  shortName: string;
  born: number;
  country: string;
  /** In centimeters. */
  height: number;
  shirtNumber: number;
  position: string;
  /** Other names that filters use for the position, such as "Shortstop" and "MI" for "SS". */
  otherPositions?: readonly string[];
  /** Exact positions, such as "leftDef", most common first. In basketball and baseball, only `position`. */
  places: string[];
  /** From 20 to 99. */
  talent: number;
  /** The player's clubs, oldest first. If the last one has a `to`, the player has no club after that date. */
  clubs: { team: string; from: number; to?: number }[];
  contractEnd: number;
  hasCards: boolean;
}

export interface Game {
  id: string;
  sport: Sport;
  gameweek: number;
  /** Slug of the game's league. */
  competition: string;
  home: string;
  away: string;
  kickOff: number;
  /**
   * Only set for two of the staged games: the `running` one is shorter than regular games, the `resting` one stays at
   * its break.
   */
  stage?: 'running' | 'resting';
}

export interface GameState {
  status: GameStatus;
  /** Number of the half, quarter or inning, or 0 before the start. In football, it is 10 at half time. */
  period: number;
  /**
   * Minutes played in football, plays in basketball, pitches in baseball. -1 before the start, and `Infinity` after the
   * end of basketball and baseball games.
   */
  moment: number;
  hasLineups: boolean;
}

/** A score in goals, points or runs. */
export interface Points {
  home: number;
  away: number;
}
