import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { padded } from '../core/numbers';
import { currentGameweek, gameweekOf, type Sport } from './gameweeks';
import type { Game } from './types';

/**
 * Four games stand in for the first four of the current gameweek, with the same clubs, so that one can always be
 * watched: one runs, one rests, one is about to start and one has ended. When the gameweek ends, the ordinary games and
 * their results take over.
 */
const RESTING = 8001;
const STARTING = 8002;
const ENDED = 8003;
/** The running game begins anew, as another game: the app keeps what it has seen of each. */
const FIRST_RUN = 9000;

const FIVE = 5 * ONE_MINUTE_AS_MS;
const QUARTER = 15 * ONE_MINUTE_AS_MS;
const HOUR = 60 * ONE_MINUTE_AS_MS;

interface Stage {
  sport: Sport;
  /** The first one of the sport's game ids. */
  letter: string;
  /** How long a run of the running game lasts, and how long after midnight the first one begins: full five minutes. */
  run: number;
  offset: number;
  /** How long an ordinary game lasts, and how long after its start it rests. */
  length: number;
  rest: number;
  schedule: (gameweek: number) => Game[];
}

const floor = (instant: number, step: number) => Math.floor(instant / step) * step;

export const makeStage = ({ sport, letter, run, offset, length, rest, schedule }: Stage) => {
  const runStart = (now: number) => floor(now - offset, run) + offset;
  const runOf = (gameweek: number, now: number) => (runStart(now) - runStart(gameweekOf(sport, gameweek).start)) / run;

  const findGame = (gameweek: number, index: number, now: number): Game | undefined => {
    const known = schedule(gameweek)[index];
    if (known) return known;
    const { start, end } = gameweekOf(sport, gameweek);
    const instant = Math.min(Math.max(now, start), end - 1);
    const turn = index - FIRST_RUN;
    const places: Record<number, [place: number, kickOff: number]> = {
      [RESTING]: [1, floor(instant, FIVE) - rest],
      [STARTING]: [2, floor(instant + FIVE, QUARTER) + QUARTER],
      [ENDED]: [3, floor(instant, FIVE) - HOUR - length],
    };
    const isRun = turn >= 0 && turn <= runOf(gameweek, instant);
    const [place, kickOff] = isRun ? [0, runStart(start) + turn * run] : (places[index] ?? []);
    const ordinary = schedule(gameweek)[place ?? -1];
    if (!ordinary || kickOff === undefined) return undefined;
    const id = `${letter}${padded(gameweek)}${index}`;
    return { ...ordinary, id, kickOff, stage: isRun ? 'running' : index === RESTING ? 'resting' : undefined };
  };

  const withStage = remembered(
    10,
    (gameweek: number, now: number) => {
      const indices = [FIRST_RUN + runOf(gameweek, now), RESTING, STARTING, ENDED];
      const stage = indices.map((index) => findGame(gameweek, index, now));
      return [...stage.filter((game) => game !== undefined), ...schedule(gameweek).slice(stage.length)];
    },
    (gameweek, now) => `${gameweek} ${floor(now, FIVE)}`, // they change at full five minutes only
  );

  return {
    schedule,
    findGame,
    /** The games of a gameweek as they stand at an instant. */
    games: (gameweek: number, now: number): Game[] =>
      currentGameweek(sport, now).number === gameweek ? withStage(gameweek, now) : schedule(gameweek),
    nextRun: (now: number) => runStart(now) + run,
  };
};
