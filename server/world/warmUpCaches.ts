import { setImmediate } from 'node:timers/promises';
import { getCurrentGameweek, SPORTS } from './gameweeks';
import { entriesOf } from './leaderboards';
import { getWorld } from './sports';

/** Number of gameweeks needed for averages over 40 football games. */
const PRECALCULATED_GAMEWEEK_COUNT = 60;

/**
 * Calculates game results in advance because many responses need them. Pauses after each game so that requests aren't
 * blocked.
 */
export const warmUpCaches = async (now: number) => {
  for (const sport of SPORTS) {
    const current = getCurrentGameweek(sport, now);
    for (let number = current.number; number > current.number - PRECALCULATED_GAMEWEEK_COUNT; number--)
      for (const game of getWorld(sport).schedule(number)) {
        getWorld(sport).results(game);
        await setImmediate();
      }
    entriesOf(current, now);
  }
};
