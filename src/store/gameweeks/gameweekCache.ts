import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { GameweekRecord } from '@/records/gameweeks';
import { entriesWith } from '@/utils/entriesWith';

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

/** What can't be read counts as nothing. */
const getKeptGameweeks = async (sport: Sports) => {
  const kept = await getAsyncStorageKey<GameweekRecord[]>(getGameweekStorageKey(sport));
  return Array.isArray(kept) ? entriesWith(kept, 'id', 'sport', 'GwNumber', 'StartDate', 'EndDate') : [];
};

/** Football, basketball and baseball in one list. */
export const getAllGameweeksFromAsyncStorage = async (): Promise<GameweekRecord[]> => {
  const sports = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];
  return (await Promise.all(sports.map(getKeptGameweeks))).flat();
};

/** Whether the copy is there, and less than an hour old. A stamp from the future, left by a wrong clock, doesn't count. */
export const isCalendarFresh = async (sport: Sports) => {
  const age = Date.now() - Number(await getAsyncStorageKey(getGameweekUpdateDateStorageKey(sport)));
  return age >= 0 && age < ONE_HOUR_AS_MS && (await getKeptGameweeks(sport)).length > 0;
};
