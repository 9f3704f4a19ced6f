import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { memoize } from '../../core/memory';
import { zeroPad } from '../../core/numbers';
import { createRandom } from '../../core/random';
import { getGameweek } from '../gameweeks';
import { MLB } from '../leagues';
import { getRoundRobinPairs } from '../roundRobin';
import { clubsOf } from '../teams';
import type { Game } from '../types';

/** Number of consecutive days on which the same two clubs play each other. */
const SERIES = 3;
/** Start times in hours after noon UTC: five evening games in the US and an early one. */
const START_HOURS = [11, 11.5, 12, 12.5, 14, 5];

/** Returns the regular games of a gameweek. */
export const scheduleOf = memoize(120, (gameweek: number): Game[] => {
  const { start } = getGameweek(Sports.VexaloBaseball, gameweek);
  const pairs = getRoundRobinPairs(clubsOf(MLB.slug), gameweek);
  const gamesByDay = Array.from({ length: SERIES }, (_, day) =>
    pairs.flatMap(([home, away], i) => {
      const isRainedOut = day === SERIES - 1 && createRandom('rain', gameweek, i).chance(0.04);
      return isRainedOut ? [] : [{ day, home: home.id, away: away.id }];
    }),
  );
  return gamesByDay.flat().map(({ day, home, away }, i) => ({
    id: `b${zeroPad(gameweek)}${zeroPad(i)}`,
    sport: Sports.VexaloBaseball,
    gameweek,
    competition: MLB.slug,
    home,
    away,
    kickOff: start + (day * 24 + (START_HOURS[i % START_HOURS.length] ?? 0)) * ONE_HOUR_AS_MS,
  }));
});
