import { setImmediate } from 'node:timers/promises';
import { getCurrentGameweek, SPORTS } from './gameweeks';
import { entriesOf } from './leaderboards';
import { getWorld } from './sports';

/** Number of gameweeks that the longest averages are based on. */
const GAMEWEEK_COUNT = 60;

/**
 * Calculates game results in advance because many responses need them. Pauses after each game so that requests aren't
 * blocked.
 */
export const warmUp = async (now: number) => {
  for (const sport of SPORTS) {
    const current = getCurrentGameweek(sport, now);
    for (let number = current.number; number > current.number - GAMEWEEK_COUNT; number--)
      for (const game of getWorld(sport).schedule(number)) {
        getWorld(sport).results(game);
        await setImmediate();
      }
    entriesOf(current, now);
  }
};
