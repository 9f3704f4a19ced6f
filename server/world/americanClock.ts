import { GameStatus } from '@/constants/games';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { getCurrentGameweek } from './gameweeks';
import type { Game, GameState } from './types';

/** Timing of basketball or baseball games. Plays or pitches are evenly spaced. */
interface GameTiming {
  /**
   * Durations in milliseconds:
   * - `run`: the game that is always live
   * - `length`: a regular game
   * - `rest`: the break within a regular game
   */
  run: number;
  length: number;
  rest: number;
  getPlayCount: (game: Game) => number;
  /** Number of plays or pitches before the break. */
  getPlaysBeforeBreak: (game: Game) => number;
  breakStatus: GameStatus;
  /** Returns the quarter or inning after the given number of plays or pitches. */
  getPeriod: (game: Game, moment: number) => number;
}

export const createGameClock =
  ({ run, length, rest, getPlayCount, getPlaysBeforeBreak, breakStatus, getPeriod }: GameTiming) =>
  (game: Game, now: number): GameState => {
    const toState = (moment: number, status: GameStatus = GameStatus.inProgress): GameState => {
      return { status, period: getPeriod(game, moment), moment, hasLineups: true };
    };
    if (game.stage === 'resting' && getCurrentGameweek(game.sport, now).number === game.gameweek)
      return toState(getPlaysBeforeBreak(game), breakStatus);
    const elapsed = now - game.kickOff;
    const [duration, breakDuration] = game.stage === 'running' ? [run, 0] : [length, rest];
    if (elapsed < 0)
      return { status: GameStatus.scheduled, period: 0, moment: -1, hasLineups: elapsed > -ONE_HOUR_AS_MS };
    if (elapsed >= duration)
      return { status: GameStatus.closed, period: getPeriod(game, Infinity), moment: Infinity, hasLineups: true };
    const getMomentAfter = (playingTime: number) =>
      Math.floor((playingTime / (duration - breakDuration)) * getPlayCount(game));
    const timeBeforeBreak = ((duration - breakDuration) * getPlaysBeforeBreak(game)) / getPlayCount(game);
    if (elapsed < timeBeforeBreak) return toState(getMomentAfter(elapsed));
    return elapsed < timeBeforeBreak + breakDuration
      ? toState(getPlaysBeforeBreak(game), breakStatus)
      : toState(getMomentAfter(elapsed - breakDuration));
  };
