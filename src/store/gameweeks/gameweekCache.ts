import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { GameweekRecord } from '@/records/gameweeks';
import { withFields } from '@/utils/withFields';

// Storage key of a sport's gameweeks. They are kept on sign-out, because they are the same for all users.
export const getGameweekStorageKey = (sport: Sports) => `gameweeks_${sport}`;
/** Storage key of the time when the calendar was last fetched, in milliseconds as a string. */
export const getGameweekUpdateDateStorageKey = (sport: Sports) => `gameweeks_updated_${sport}`;

/**
 * Stores a sport's gameweeks without waiting for the write, because a failed write only costs an extra request at the
 * next launch.
 */
export const updateGameweeksInAsyncStorage = (gameweeks: GameweekRecord[], sport: Sports) => {
  if (!gameweeks.length) {
    console.error('[updateGameweeksInLocalStorage] no gameweeks or sport, do not update local storage');
    return;
  }
  void setAsyncStorageKey(getGameweekStorageKey(sport), gameweeks);
  void setAsyncStorageKey(getGameweekUpdateDateStorageKey(sport), String(Date.now()));
};

/** Returns a sport's stored gameweeks, or an empty list if they are missing or invalid. */
const getStoredGameweeks = async (sport: Sports) => {
  const storedGameweeks = await getAsyncStorageKey<GameweekRecord[]>(getGameweekStorageKey(sport));
  return Array.isArray(storedGameweeks)
    ? withFields(storedGameweeks, 'id', 'sport', 'GwNumber', 'StartDate', 'EndDate')
    : [];
};

export const getAllGameweeksFromAsyncStorage = async (): Promise<GameweekRecord[]> => {
  const sports = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];
  return (await Promise.all(sports.map(getStoredGameweeks))).flat();
};

/**
 * Whether the stored calendar is less than an hour old. A time in the future, caused by a wrong clock, counts as too
 * old.
 */
export const isCalendarFresh = async (sport: Sports) => {
  const ageMs = Date.now() - Number(await getAsyncStorageKey(getGameweekUpdateDateStorageKey(sport)));
  return ageMs >= 0 && ageMs < ONE_HOUR_AS_MS && (await getStoredGameweeks(sport)).length > 0;
};
