import { GameStatus } from '@/constants/games';
import { BaseballPositionsShort as Position, LineupBaseballPositions as Slot } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { memoize } from '../../core/memory';
import { createGameClock } from '../americanClock';
import { Results } from '../results';
import type { SportWorld } from '../sportWorld';
import { createStagedGames } from '../stagedGames';
import type { Game } from '../types';
import { HITTER_POSITIONS } from './players';
import { calculateScores, getStatsByPlayer } from './playerStats';
import { scheduleOf } from './schedule';
import { findAtBat, countPitchesBefore, countGamePitches, scriptOf, writeScript } from './script';

const LIVE_GAME_MS = 25 * ONE_MINUTE_AS_MS;
const REGULAR_GAME_MS = 165 * ONE_MINUTE_AS_MS;
const { '1B': First, '2B': Second, '3B': Third, SS, C, DH, LF, CF, RF, SP, RP } = Position;

/** Returns the final scores of a game and the results of everyone who played. */
const outcomeOf = memoize(
  3000,
  (game: Game) => {
    const script = writeScript(game);
    const starters = new Set(script.sides.flatMap(({ hitters, pitchers }) => [...hitters, pitchers[0]]));
    const results = new Results();
    for (const [player, playerStats] of getStatsByPlayer(script)) {
      const minutes = playerStats.EliminatedBatters || playerStats.PlateAppearance;
      results.add(player, {
        total: calculateScores(playerStats).total,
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

const getState = createGameClock({
  run: LIVE_GAME_MS,
  length: REGULAR_GAME_MS,
  rest: 0,
  getPlayCount: (game) => countGamePitches(scriptOf(game)),
  getPlaysBeforeBreak: (game) => countPitchesBefore(scriptOf(game), 6),
  breakStatus: GameStatus.inProgress, // breaks between innings have no status of their own
  getPeriod: (game, moment) => {
    if (moment === Infinity) return outcomeOf(game).innings;
    const { atBats } = scriptOf(game);
    return (atBats[findAtBat(scriptOf(game), moment).place] ?? atBats.at(-1))?.inning ?? 0;
  },
});

export const baseball: SportWorld = {
  slots: [
    { name: Slot.StartingPitcher, positions: [SP] },
    { name: Slot.ReliefPitcher, positions: [RP] },
    { name: Slot.CornerInfielder, positions: [First, Third, DH] },
    { name: Slot.MiddleInfielder, positions: [Second, SS, C] },
    { name: Slot.Outfielder, positions: [LF, CF, RF] },
    { name: Slot.ExtraHitter, positions: HITTER_POSITIONS },
    { name: Slot.Flex, positions: [...HITTER_POSITIONS, SP, RP] },
  ],
  ...createStagedGames({
    sport: Sports.VexaloBaseball,
    letter: 'b',
    run: LIVE_GAME_MS,
    offset: 5 * ONE_MINUTE_AS_MS,
    length: REGULAR_GAME_MS,
    rest: 90 * ONE_MINUTE_AS_MS,
    schedule: scheduleOf,
  }),
  state: getState,
  points: (game, moment = Infinity) => {
    const script = moment === Infinity ? undefined : scriptOf(game);
    const scores = script ? script.atBats[findAtBat(script, moment).place - 1]?.scores : outcomeOf(game).scores;
    const [home, away] = scores ?? [0, 0];
    return { home, away };
  },
  results: (game) => outcomeOf(game).results,
  score: (game, player, now) => {
    const { status, moment } = getState(game, now);
    if (status === GameStatus.closed) return outcomeOf(game).results.of(player)?.total ?? 0;
    const playerStats = moment > 0 && getStatsByPlayer(scriptOf(game), moment).get(player);
    return playerStats ? calculateScores(playerStats).total : 0;
  },
};
