import { GameStatus } from '@/constants/games';
import { BasketballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { memoize } from '../../core/memory';
import { createGameClock } from '../americanClock';
import { Results } from '../results';
import type { SportWorld } from '../sportWorld';
import { createStagedGames } from '../stagedGames';
import type { Game } from '../types';
import { calculateScore, getStatsByPlayer } from './playerStats';
import { scheduleOf } from './schedule';
import { PLAYS_PER_GAME, getQuarter, scriptOf, writeScript } from './script';

const LIVE_GAME_MS = 30 * ONE_MINUTE_AS_MS;
const REGULAR_GAME_MS = 135 * ONE_MINUTE_AS_MS;
const HALFTIME_MS = 15 * ONE_MINUTE_AS_MS;

const getState = createGameClock({
  run: LIVE_GAME_MS,
  length: REGULAR_GAME_MS,
  rest: HALFTIME_MS,
  getPlayCount: () => PLAYS_PER_GAME,
  getPlaysBeforeBreak: () => PLAYS_PER_GAME / 2,
  breakStatus: GameStatus.halftime,
  getPeriod: (_, moment) => getQuarter(Math.max(0, moment - 1)),
});

/** Returns the final scores of a game and the results of everyone who played. */
const outcomeOf = memoize(
  3000,
  (game: Game) => {
    const script = writeScript(game);
    const starters = new Set(script.sides.flatMap((side) => side.starters));
    const results = new Results();
    for (const [player, stats] of getStatsByPlayer(script))
      results.add(player, {
        total: calculateScore(stats),
        decisive: 0,
        allAround: 0,
        started: starters.has(player),
        minutes: stats.minutes,
      });
    return { results, scores: script.plays.at(-1)?.scores ?? [0, 0] };
  },
  ({ id }) => id,
);

const ALL_POSITIONS = Object.values(BasketballPositionsShort);

export const basketball: SportWorld = {
  slots: ['1', '2', '3', '4', '5'].map((name) => ({ name, positions: ALL_POSITIONS })),
  ...createStagedGames({
    sport: Sports.VexaloBasketball,
    letter: 'k',
    run: LIVE_GAME_MS,
    offset: 10 * ONE_MINUTE_AS_MS,
    length: REGULAR_GAME_MS,
    rest: (REGULAR_GAME_MS - HALFTIME_MS) / 2,
    schedule: scheduleOf,
  }),
  state: getState,
  points: (game, moment = PLAYS_PER_GAME) => {
    const scores = moment < PLAYS_PER_GAME ? scriptOf(game).plays[moment - 1]?.scores : outcomeOf(game).scores;
    const [home, away] = scores ?? [0, 0];
    return { home, away };
  },
  results: (game) => outcomeOf(game).results,
  score: (game, player, now) => {
    const { status, moment } = getState(game, now);
    if (status === GameStatus.closed) return outcomeOf(game).results.of(player)?.total ?? 0;
    return moment > 0 ? calculateScore(getStatsByPlayer(scriptOf(game), moment).get(player)) : 0;
  },
};
