import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { memoize } from '../core/memory';
import { zeroPad } from '../core/numbers';
import { getCurrentGameweek, getGameweek, type Sport } from './gameweeks';
import type { Game } from './types';

/**
 * In the current gameweek, four staged games replace the first four regular ones, with the same clubs, so that there is
 * always a game to watch: one is live, one is at its break, one is about to start and one has ended. After the
 * gameweek, the regular games and their results are used again. These constants are the staged games' indices, which
 * are part of their ids.
 */
const AT_BREAK = 8001;
const UPCOMING = 8002;
const ENDED = 8003;
/**
 * Index of the live game at the start of the gameweek. It increases each time the game restarts. The game then needs a
 * new id, because the app caches the data of each game.
 */
const FIRST_LIVE_INDEX = 9000;

const FIVE_MINUTES = 5 * ONE_MINUTE_AS_MS;
const QUARTER_HOUR = 15 * ONE_MINUTE_AS_MS;
const ONE_HOUR = 60 * ONE_MINUTE_AS_MS;

interface StagedGamesOptions {
  sport: Sport;
  /** The first letter of the sport's game ids. */
  letter: string;
  /** Duration and start offset of the live game, in milliseconds. Both must be multiples of five minutes. */
  run: number;
  offset: number;
  /** Duration of a regular game, and the time from its start to the break, in milliseconds. */
  length: number;
  rest: number;
  schedule: (gameweek: number) => Game[];
}

const roundDown = (timestamp: number, step: number) => Math.floor(timestamp / step) * step;

export const createStagedGames = ({ sport, letter, run, offset, length, rest, schedule }: StagedGamesOptions) => {
  const getLiveStart = (now: number) => roundDown(now - offset, run) + offset;
  const countRestarts = (gameweek: number, now: number) =>
    (getLiveStart(now) - getLiveStart(getGameweek(sport, gameweek).start)) / run;

  const findGame = (gameweek: number, index: number, now: number): Game | undefined => {
    const regularGame = schedule(gameweek)[index];
    if (regularGame) return regularGame;
    const { start, end } = getGameweek(sport, gameweek);
    const timestamp = Math.min(Math.max(now, start), end - 1);
    const restartCount = index - FIRST_LIVE_INDEX;
    const replacements: Record<number, [place: number, kickOff: number]> = {
      [AT_BREAK]: [1, roundDown(timestamp, FIVE_MINUTES) - rest],
      [UPCOMING]: [2, roundDown(timestamp + FIVE_MINUTES, QUARTER_HOUR) + QUARTER_HOUR],
      [ENDED]: [3, roundDown(timestamp, FIVE_MINUTES) - ONE_HOUR - length],
    };
    const isLive = restartCount >= 0 && restartCount <= countRestarts(gameweek, timestamp);
    const [place, kickOff] = isLive ? [0, getLiveStart(start) + restartCount * run] : (replacements[index] ?? []);
    const replacedGame = schedule(gameweek)[place ?? -1];
    if (!replacedGame || kickOff === undefined) return undefined;
    const id = `${letter}${zeroPad(gameweek)}${index}`;
    return { ...replacedGame, id, kickOff, stage: isLive ? 'running' : index === AT_BREAK ? 'resting' : undefined };
  };

  const getGamesIncludingStaged = memoize(
    10,
    (gameweek: number, now: number) => {
      const indices = [FIRST_LIVE_INDEX + countRestarts(gameweek, now), AT_BREAK, UPCOMING, ENDED];
      const stagedGames = indices.map((index) => findGame(gameweek, index, now));
      return [...stagedGames.filter((game) => game !== undefined), ...schedule(gameweek).slice(stagedGames.length)];
    },
    (gameweek, now) => `${gameweek} ${roundDown(now, FIVE_MINUTES)}`, // the games only change every five minutes
  );

  return {
    schedule,
    findGame,
    /** Returns the games of a gameweek at the given time, including staged ones. */
    games: (gameweek: number, now: number): Game[] =>
      getCurrentGameweek(sport, now).number === gameweek ? getGamesIncludingStaged(gameweek, now) : schedule(gameweek),
    nextRun: (now: number) => getLiveStart(now) + run,
  };
};
