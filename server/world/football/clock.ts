import { GameStatus } from '@/constants/games';
import { ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { getCurrentGameweek } from '../gameweeks';
import type { Game, GameState } from '../types';
import { GAME_MINUTES } from './script';

const MINUTES_PER_HALF = GAME_MINUTES / 2;
const HALF_TIME_PERIOD = 10;
/** How long a minute of play and the half-time break take, in milliseconds. */
const REGULAR_GAME_DURATIONS = { minute: ONE_MINUTE_AS_MS, rest: 15 * ONE_MINUTE_AS_MS };
const LIVE_GAME_DURATIONS = { minute: 13_000, rest: 30_000 };

const toPlayingState = (period: number, minute: number): GameState => {
  return { status: GameStatus.playing, period, moment: minute, hasLineups: true };
};

/** Returns the state of a football game. At half time, its status is still "playing", and its period is 10. */
export const getFootballGameState = (game: Game, now: number): GameState => {
  const isCurrent = getCurrentGameweek(game.sport, now).number === game.gameweek;
  if (game.stage === 'resting' && isCurrent) return toPlayingState(HALF_TIME_PERIOD, MINUTES_PER_HALF);
  const { minute, rest } = game.stage === 'running' ? LIVE_GAME_DURATIONS : REGULAR_GAME_DURATIONS;
  const elapsed = now - game.kickOff;
  if (elapsed < 0)
    return { status: GameStatus.scheduled, period: 0, moment: -1, hasLineups: elapsed > -ONE_HOUR_AS_MS };
  if (elapsed < MINUTES_PER_HALF * minute) return toPlayingState(1, Math.floor(elapsed / minute));
  if (elapsed < MINUTES_PER_HALF * minute + rest) return toPlayingState(HALF_TIME_PERIOD, MINUTES_PER_HALF);
  const currentMinute = MINUTES_PER_HALF + Math.floor((elapsed - MINUTES_PER_HALF * minute - rest) / minute);
  if (currentMinute < GAME_MINUTES) return toPlayingState(2, currentMinute);
  return { status: GameStatus.played, period: 2, moment: GAME_MINUTES, hasLineups: true };
};
