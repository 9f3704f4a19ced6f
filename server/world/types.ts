import type { GameStatus } from '@/constants/games';
import type { Sport } from './gameweeks';

export interface Player {
  id: string;
  sport: Sport;
  slug: string;
  /** "Milo Dervane", "M. Dervane", "Dervane" */
  name: string;
  matchName: string;
  shortName: string;
  born: number;
  country: string;
  /** In centimetres. */
  height: number;
  shirtNumber: number;
  position: string;
  /** What else filters call his position: "Shortstop" and "MI" for "SS". */
  otherPositions?: readonly string[];
  /** Where he stands on the field, the usual place first. */
  places: string[];
  /** From 1 to 100. */
  talent: number;
  /** The latest last. Nothing after `to` means that he is without a club. */
  clubs: { team: string; from: number; to?: number }[];
  contractEnd: number;
  hasCards: boolean;
}

export interface Game {
  id: string;
  sport: Sport;
  gameweek: number;
  /** The slug of a league. */
  competition: string;
  home: string;
  away: string;
  kickOff: number;
  /** It does not keep to the clock. */
  stage?: 'running' | 'resting';
}

export interface GameState {
  status: GameStatus;
  /** 0 before the start. */
  period: number;
  /** How much has happened: minutes in football, plays in basketball, pitches in baseball. -1 before the start. */
  moment: number;
  hasLineups: boolean;
}

/** Goals, points or runs. */
export interface Points {
  home: number;
  away: number;
}
