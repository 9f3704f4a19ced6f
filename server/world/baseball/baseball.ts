import { GameStatus } from '@/constants/games';
import { BaseballPositionsShort as Position, LineupBaseballPositions as Slot } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { remembered } from '../../core/memory';
import { makeState } from '../americanClock';
import { Results } from '../results';
import type { SportWorld } from '../sportWorld';
import { makeStage } from '../stage';
import type { Game } from '../types';
import { FIELD } from './players';
import { scheduleOf } from './schedule';
import { atBatAt, pitchesBefore, pitchesIn, scriptOf, writeScript } from './script';
import { scoresOf, sheetsIn } from './sheet';

const RUN = 25 * ONE_MINUTE_AS_MS;
const LENGTH = 165 * ONE_MINUTE_AS_MS;
const { '1B': First, '2B': Second, '3B': Third, SS, C, DH, LF, CF, RF, SP, RP } = Position;

/** How a game ended, for both sides and for everyone who played. */
const outcomeOf = remembered(
  3000,
  (game: Game) => {
    const script = writeScript(game);
    const starters = new Set(script.sides.flatMap(({ hitters, pitchers }) => [...hitters, pitchers[0]]));
    const results = new Results();
    for (const [player, sheet] of sheetsIn(script)) {
      const minutes = sheet.EliminatedBatters || sheet.PlateAppearance;
      results.add(player, {
        total: scoresOf(sheet).total,
        decisive: 0,
        allAround: 0,
        started: starters.has(player),
        minutes,
      });
    }
    const { inning: innings = 0, scores = [0, 0] } = script.atBats.at(-1) ?? {};
    return { results, scores, innings };
  },
  ({ id }) => id,
);

const state = makeState({
  run: RUN,
  length: LENGTH,
  rest: 0,
  countOf: (game) => pitchesIn(scriptOf(game)),
  restsAfter: (game) => pitchesBefore(scriptOf(game), 6),
  restingAs: GameStatus.inProgress, // between two innings
  periodOf: (game, moment) => {
    if (moment === Infinity) return outcomeOf(game).innings;
    const { atBats } = scriptOf(game);
    return (atBats[atBatAt(scriptOf(game), moment).place] ?? atBats.at(-1))?.inning ?? 0;
  },
});

export const baseball: SportWorld = {
  slots: [
    { name: Slot.StartingPitcher, positions: [SP] },
    { name: Slot.ReliefPitcher, positions: [RP] },
    { name: Slot.CornerInfielder, positions: [First, Third, DH] },
    { name: Slot.MiddleInfielder, positions: [Second, SS, C] },
    { name: Slot.Outfielder, positions: [LF, CF, RF] },
    { name: Slot.ExtraHitter, positions: FIELD },
    { name: Slot.Flex, positions: [...FIELD, SP, RP] },
  ],
  ...makeStage({
    sport: Sports.VexaloBaseball,
    letter: 'b',
    run: RUN,
    offset: 5 * ONE_MINUTE_AS_MS,
    length: LENGTH,
    rest: 90 * ONE_MINUTE_AS_MS,
    schedule: scheduleOf,
  }),
  state,
  points: (game, moment = Infinity) => {
    const script = moment === Infinity ? undefined : scriptOf(game);
    const scores = script ? script.atBats[atBatAt(script, moment).place - 1]?.scores : outcomeOf(game).scores;
    const [home, away] = scores ?? [0, 0];
    return { home, away };
  },
  results: (game) => outcomeOf(game).results,
  score: (game, player, now) => {
    const { status, moment } = state(game, now);
    if (status === GameStatus.closed) return outcomeOf(game).results.of(player)?.total ?? 0;
    const sheet = moment > 0 && sheetsIn(scriptOf(game), moment).get(player);
    return sheet ? scoresOf(sheet).total : 0;
  },
};
