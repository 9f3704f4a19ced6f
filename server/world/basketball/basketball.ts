import { GameStatus } from '@/constants/games';
import { BasketballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { remembered } from '../../core/memory';
import { makeState } from '../americanClock';
import { Results } from '../results';
import type { SportWorld } from '../sportWorld';
import { makeStage } from '../stage';
import type { Game } from '../types';
import { scheduleOf } from './schedule';
import { PLAYS, quarterOf, scriptOf, writeScript } from './script';
import { scoreOf, sheetsIn } from './sheet';

const RUN = 30 * ONE_MINUTE_AS_MS;
const LENGTH = 135 * ONE_MINUTE_AS_MS;
const REST = 15 * ONE_MINUTE_AS_MS;

const state = makeState({
  run: RUN,
  length: LENGTH,
  rest: REST,
  countOf: () => PLAYS,
  restsAfter: () => PLAYS / 2,
  restingAs: GameStatus.halftime,
  periodOf: (_, moment) => quarterOf(Math.max(0, moment - 1)),
});

/** How a game ended, for both sides and for everyone who was on court. */
const outcomeOf = remembered(
  3000,
  (game: Game) => {
    const script = writeScript(game);
    const starters = new Set(script.sides.flatMap((side) => side.starters));
    const results = new Results();
    for (const [player, sheet] of sheetsIn(script))
      results.add(player, {
        total: scoreOf(sheet),
        decisive: 0,
        allAround: 0,
        started: starters.has(player),
        minutes: sheet.minutes,
      });
    return { results, scores: script.plays.at(-1)?.scores ?? [0, 0] };
  },
  ({ id }) => id,
);

const ANYONE = Object.values(BasketballPositionsShort);

export const basketball: SportWorld = {
  slots: ['1', '2', '3', '4', '5'].map((name) => ({ name, positions: ANYONE })),
  ...makeStage({
    sport: Sports.VexaloBasketball,
    letter: 'k',
    run: RUN,
    offset: 10 * ONE_MINUTE_AS_MS,
    length: LENGTH,
    rest: (LENGTH - REST) / 2,
    schedule: scheduleOf,
  }),
  state,
  points: (game, moment = PLAYS) => {
    const scores = moment < PLAYS ? scriptOf(game).plays[moment - 1]?.scores : outcomeOf(game).scores;
    const [home, away] = scores ?? [0, 0];
    return { home, away };
  },
  results: (game) => outcomeOf(game).results,
  score: (game, player, now) => {
    const { status, moment } = state(game, now);
    if (status === GameStatus.closed) return outcomeOf(game).results.of(player)?.total ?? 0;
    return moment > 0 ? scoreOf(sheetsIn(scriptOf(game), moment).get(player)) : 0;
  },
};
