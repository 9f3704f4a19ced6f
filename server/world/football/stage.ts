import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { padded } from '../../core/ids';
import { remembered } from '../../core/memory';
import type { Game } from '../games';
import { currentGameweek, gameweekOf } from '../gameweeks';
import { scheduleOf } from './schedule';

/**
 * Four games stand in for the first four of the current gameweek, with the same clubs, so that one can always be
 * watched: one runs, one rests at half time, one is about to start and one has ended. When the gameweek ends, the
 * ordinary games and their results take over.
 */
const RESTING = 8001;
const STARTING = 8002;
const ENDED = 8003;
/** The running game begins anew, as another game: the app keeps what it has seen of each. */
const FIRST_RUN = 9000;

export const RUN_LENGTH = 20 * ONE_MINUTE_AS_MS;
const OFFSET = 15 * ONE_MINUTE_AS_MS;
const FIVE = 5 * ONE_MINUTE_AS_MS;
const HOUR = 60 * ONE_MINUTE_AS_MS;

const floor = (instant: number, step: number) => Math.floor(instant / step) * step;
/** Runs begin at a quarter past, at 35 and at 55. */
export const runStart = (now: number) => floor(now - OFFSET, RUN_LENGTH) + OFFSET;
const runOf = (gameweek: number, now: number) =>
  (runStart(now) - runStart(gameweekOf(Sports.VexaloFootball, gameweek).start)) / RUN_LENGTH;

const makeGame = (gameweek: number, index: number, now: number): Game | undefined => {
  const { start, end } = gameweekOf(Sports.VexaloFootball, gameweek);
  const instant = Math.min(Math.max(now, start), end - 1);
  const run = index - FIRST_RUN;
  const places: Record<number, [place: number, kickOff: number]> = {
    [RESTING]: [1, floor(instant, FIVE) - 50 * ONE_MINUTE_AS_MS],
    [STARTING]: [2, floor(instant + FIVE, OFFSET) + OFFSET],
    [ENDED]: [3, floor(instant, FIVE) - HOUR - 105 * ONE_MINUTE_AS_MS],
  };
  const isRun = run >= 0 && run <= runOf(gameweek, instant);
  const [place, kickOff] = isRun ? [0, runStart(start) + run * RUN_LENGTH] : (places[index] ?? []);
  const ordinary = scheduleOf(gameweek)[place ?? -1];
  if (!ordinary || kickOff === undefined) return undefined;
  const id = `f${padded(gameweek)}${index}`;
  return { ...ordinary, id, kickOff, stage: isRun ? 'running' : index === RESTING ? 'resting' : undefined };
};

export const findStageGame = (gameweek: number, index: number, now: number) => makeGame(gameweek, index, now);

const withStage = remembered(
  10,
  ({ gameweek, now }: { gameweek: number; now: number }) => {
    const indices = [FIRST_RUN + runOf(gameweek, now), RESTING, STARTING, ENDED];
    const stage = indices.map((index) => makeGame(gameweek, index, now));
    return [...stage.filter((game) => game !== undefined), ...scheduleOf(gameweek).slice(stage.length)];
  },
  ({ gameweek, now }) => `${gameweek} ${floor(now, FIVE)}`, // they change at full five minutes only
);

/** The games of a gameweek as they stand at an instant. */
export const gamesOnStage = (gameweek: number, now: number): Game[] =>
  currentGameweek(Sports.VexaloFootball, now).number === gameweek ? withStage({ gameweek, now }) : scheduleOf(gameweek);

/** The run before the present one: whoever watched it still has it on his screen. */
export const runBefore = (gameweek: number, now: number): Game[] => {
  const isCurrent = currentGameweek(Sports.VexaloFootball, now).number === gameweek;
  const game = isCurrent && makeGame(gameweek, FIRST_RUN + runOf(gameweek, now) - 1, now);
  return game ? [game] : [];
};
