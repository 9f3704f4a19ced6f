import { setImmediate } from 'node:timers/promises';
import { currentGameweek, SPORTS } from './gameweeks';
import { entriesOf } from './leaderboards';
import { worldOf } from './sports';

/** The longest averages reach so far. */
const GAMEWEEKS = 60;

/** Works out what many answers need, one game after the other, so that nobody waits for it. */
export const warmUp = async (now: number) => {
  for (const sport of SPORTS) {
    const current = currentGameweek(sport, now);
    for (let number = current.number; number > current.number - GAMEWEEKS; number--)
      for (const game of worldOf(sport).schedule(number)) {
        worldOf(sport).results(game);
        await setImmediate();
      }
    entriesOf(current, now);
  }
};
