import { Sports } from '@/constants/sports';
import { getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { GameweekRecord } from '@/records/gameweeks';

// The calendar of the last run. It is everybody's, so signing out leaves it on the device.
export const getGameweekStorageKey = (sport: Sports) => `gameweeks_${sport}`;
/** Where the time of the last answer is kept, in milliseconds as text. */
export const getGameweekUpdateDateStorageKey = (sport: Sports) => `gameweeks_updated_${sport}`;

/** Doesn't wait for the writing: a failure costs no more than a request at the next start. */
export const updateGameweeksInAsyncStorage = (gameweeks: GameweekRecord[], sport: Sports) => {
  if (!gameweeks.length) {
    console.error('[updateGameweeksInLocalStorage] no gameweeks or sport, do not update local storage');
    return;
  }
  void setAsyncStorageKey(getGameweekStorageKey(sport), gameweeks);
  void setAsyncStorageKey(getGameweekUpdateDateStorageKey(sport), String(Date.now()));
};

/** Football, basketball and baseball in one list. What can't be read counts as nothing. */
export const getAllGameweeksFromAsyncStorage = async (): Promise<GameweekRecord[]> => {
  const gameweeks: GameweekRecord[] = [];
  for (const sport of [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball]) {
    const kept = await getAsyncStorageKey<GameweekRecord[]>(getGameweekStorageKey(sport));
    if (Array.isArray(kept)) gameweeks.push(...kept);
  }
  return gameweeks;
};
