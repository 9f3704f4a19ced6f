import {
  GameweekStatus,
  GW_CENTER_PULL_TO_REFRESH_COOLDOWN,
  LANDING_PAGE_TILES_REFRESH_COOLDOWN,
} from '@/constants/gameweeks';
import type { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';

type GameweekDates = Pick<GameweekRecord, 'StartDate' | 'EndDate'>;

export const getFullGameweekId = (sport: Sports, gameweekNumber: number) => `${sport}-${gameweekNumber}`;

/** Returns the id that identifies a gameweek in tournament ids and in some requests. */
export const getSafeGameweekId = (gameweek?: Pick<GameweekRecord, 'Id' | 'GwId'> | null): string =>
  gameweek?.GwId || gameweek?.Id || '';

/** Returns the gameweek in progress, or the first one in the list if two overlap. */
export const getCurrentGameweek = <Gameweek extends GameweekDates>(
  gameweeks: readonly Gameweek[],
  time: number,
): Gameweek | undefined =>
  gameweeks.find(({ StartDate, EndDate }) => Date.parse(StartDate) <= time && time < Date.parse(EndDate));

/** Returns the gameweek that ended most recently. */
export const getMostRecentGameweek = <Gameweek extends GameweekDates>(
  gameweeks: readonly Gameweek[],
  time: number,
): Gameweek | undefined => {
  let latestGameweek: Gameweek | undefined;
  let latestEnd = -Infinity;
  for (const gameweek of gameweeks) {
    const end = Date.parse(gameweek.EndDate);
    if (end < time && end > latestEnd) [latestGameweek, latestEnd] = [gameweek, end];
  }
  return latestGameweek;
};

/** Returns the next gameweek by number, or the gameweek itself if it's the last one. */
export const getNextGameweek = (
  gameweek: GameweekRecord | null | undefined,
  gameweeks: readonly GameweekRecord[],
): GameweekRecord | null => {
  if (!gameweek) return null;
  const laterGameweeks = gameweeks.filter(({ GwNumber }) => GwNumber > gameweek.GwNumber);
  return laterGameweeks.reduce(
    (next, other) => (other.GwNumber < next.GwNumber ? other : next),
    laterGameweeks[0] ?? gameweek,
  );
};

/** Returns whether a gameweek is past, current or future. Without a gameweek, returns `current`. */
export const getGameweekStatus = (gameweek?: GameweekDates | null, time = Date.now()): GameweekStatus => {
  if (gameweek && time > Date.parse(gameweek.EndDate)) return GameweekStatus.past;
  if (gameweek && time < Date.parse(gameweek.StartDate)) return GameweekStatus.future;
  return GameweekStatus.current;
};

/**
 * Like `getGameweekStatus`, but returns `previous` or `next` for the gameweeks right before and after the current one.
 */
export const getFullGameweekStatus = (
  gameweek: GameweekRecord | null | undefined,
  currentNumber: number,
  nextNumber: number,
  previousNumber: number,
  time = Date.now(),
): GameweekStatus => {
  switch (gameweek?.GwNumber) {
    case undefined:
    case currentNumber:
      return GameweekStatus.current;
    case nextNumber:
      return GameweekStatus.next;
    case previousNumber:
      return GameweekStatus.previous;
    default:
      return getGameweekStatus(gameweek, time);
  }
};

/**
 * Returns a function that returns the last time a gameweek started or ended. Which gameweeks are past, current or next
 * only changes at these times, so results can be cached until the returned time changes.
 */
export const createCalendarClock = (gameweeks: readonly GameweekDates[]) => {
  const changeTimes = gameweeks.flatMap(({ StartDate, EndDate }) => {
    const end = Date.parse(EndDate);
    // At the exact time of its end, a gameweek is no longer in progress but doesn't count as ended until 1 ms later.
    return [Date.parse(StartDate), end, end + 1];
  });
  let last = 0;
  let next = 0;
  return () => {
    const now = Date.now();
    if (now < last || now >= next) {
      last = Math.max(0, ...changeTimes.filter((changeTime) => changeTime <= now));
      next = Math.min(...changeTimes.filter((changeTime) => changeTime > now));
    }
    return last;
  };
};

/**
 * Whether a gameweek's data is final. This is the case 36 hours after the gameweek's end, unless the data was fetched
 * before that time and may have changed since.
 */
const isGameweekDataFinal = ({ EndDate }: Pick<GameweekDates, 'EndDate'>, lastFetchTime?: string) => {
  const finalTime = Date.parse(EndDate) + 36 * ONE_HOUR_AS_MS;
  return Date.now() > finalTime && !(lastFetchTime && Date.parse(lastFetchTime) < finalTime);
};

/**
 * Whether the time is more than `maxAgeMs` ago. Times in the future, which are caused by a wrong clock, also count as
 * too old.
 */
const isOlderThan = (time: string, maxAgeMs: number) => {
  const elapsed = Date.now() - Date.parse(time);
  return elapsed < 0 || elapsed > maxAgeMs;
};

/**
 * Whether to refetch a gameweek's displayed data. `receivedAt` is when that data was received, as an ISO string.
 * `lastFetchTime` is when data of this kind was last requested, even if the request failed.
 */
export const getShouldRefreshGameweekData = (
  lastFetchTime: string | undefined,
  gameweek: Pick<GameweekDates, 'EndDate'>,
  receivedAt: string | undefined,
  cooldownMs = GW_CENTER_PULL_TO_REFRESH_COOLDOWN,
): boolean => {
  if (!receivedAt) return true;
  if (isGameweekDataFinal(gameweek, receivedAt)) return false;
  return !lastFetchTime || isOlderThan(lastFetchTime, cooldownMs);
};

/** Whether to refetch lineups, rankings or scores. They don't change before the gameweek starts. */
export const shouldRefetchStandings = (gameweek: GameweekDates, receivedAt: string | number | undefined): boolean => {
  if (!receivedAt) return true;
  const time = new Date(receivedAt).toISOString();
  return getGameweekStatus(gameweek) !== GameweekStatus.future && getShouldRefreshGameweekData(time, gameweek, time);
};

/** Whether to refetch all data of the landing page's tiles, not only what changes during games. */
export const getShouldRefreshLandingPageFullData = (
  dataLastFetchTime: string | undefined,
  gameweek: Pick<GameweekDates, 'EndDate'> | null | undefined,
  hasGames: boolean,
): boolean => {
  if (!dataLastFetchTime || !gameweek || !hasGames) return true;
  if (isGameweekDataFinal(gameweek, dataLastFetchTime)) return false;
  return isOlderThan(dataLastFetchTime, LANDING_PAGE_TILES_REFRESH_COOLDOWN);
};
