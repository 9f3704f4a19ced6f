import { GameStatus } from '@/constants/games';
import { ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { currentGameweek } from '../gameweeks';
import type { Game, GameState } from '../types';
import { GAME_LENGTH } from './script';

const HALF = GAME_LENGTH / 2;
const HALF_TIME = 10;
/** How long a minute of play and the break last, in milliseconds. */
const ORDINARY = { minute: ONE_MINUTE_AS_MS, rest: 15 * ONE_MINUTE_AS_MS };
const RUNNING = { minute: 13_000, rest: 30_000 };

const playing = (period: number, minute: number): GameState => {
  return { status: GameStatus.playing, period, moment: minute, hasLineups: true };
};

/** Where a football game stands. At half time it is "playing" as well, in period 10. */
export const footballState = (game: Game, now: number): GameState => {
  const isCurrent = currentGameweek(game.sport, now).number === game.gameweek;
  if (game.stage === 'resting' && isCurrent) return playing(HALF_TIME, HALF);
  const { minute, rest } = game.stage === 'running' ? RUNNING : ORDINARY;
  const since = now - game.kickOff;
  if (since < 0) return { status: GameStatus.scheduled, period: 0, moment: -1, hasLineups: since > -ONE_HOUR_AS_MS };
  if (since < HALF * minute) return playing(1, Math.floor(since / minute));
  if (since < HALF * minute + rest) return playing(HALF_TIME, HALF);
  const second = HALF + Math.floor((since - HALF * minute - rest) / minute);
  if (second < GAME_LENGTH) return playing(2, second);
  return { status: GameStatus.played, period: 2, moment: GAME_LENGTH, hasLineups: true };
};
