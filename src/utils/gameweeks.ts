import {
  GameweekStatus,
  GW_CENTER_PULL_TO_REFRESH_COOLDOWN,
  LANDING_PAGE_TILES_REFRESH_COOLDOWN,
} from '@/constants/gameweeks';
import type { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';

type Dates = Pick<GameweekRecord, 'StartDate' | 'EndDate'>;

export const getFullGameweekId = (sport: Sports, gameweekNumber: number) => `${sport}-${gameweekNumber}`;

/** The id by which requests and tournaments name a gameweek. */
export const getSafeGameweekId = (gameweek?: Pick<GameweekRecord, 'Id' | 'GwId'> | null): string =>
  gameweek?.GwId || gameweek?.Id || '';

/** The gameweek in progress; of two that overlap, the first in the list. */
export const getCurrentGameweek = <Gameweek extends Dates>(
  gameweeks: readonly Gameweek[],
  time: number,
): Gameweek | undefined =>
  gameweeks.find(({ StartDate, EndDate }) => Date.parse(StartDate) <= time && time < Date.parse(EndDate));

/** The gameweek that ended last. */
export const getMostRecentGameweek = <Gameweek extends Dates>(
  gameweeks: readonly Gameweek[],
  time: number,
): Gameweek | undefined => {
  let latest: Gameweek | undefined;
  let latestEnd = -Infinity;
  for (const gameweek of gameweeks) {
    const end = Date.parse(gameweek.EndDate);
    if (end < time && end > latestEnd) [latest, latestEnd] = [gameweek, end];
  }
  return latest;
};

/** The next gameweek by number; the last one is followed by itself. */
export const getNextGameweek = (
  gameweek: GameweekRecord | null | undefined,
  gameweeks: readonly GameweekRecord[],
): GameweekRecord | null => {
  if (!gameweek) return null;
  const later = gameweeks.filter(({ GwNumber }) => GwNumber > gameweek.GwNumber);
  return later.reduce((next, other) => (other.GwNumber < next.GwNumber ? other : next), later[0] ?? gameweek);
};

/** Past, current or future. No gameweek counts as current. */
export const getGameweekStatus = (gameweek?: Dates | null, time = Date.now()): GameweekStatus => {
  if (gameweek && time > Date.parse(gameweek.EndDate)) return GameweekStatus.past;
  if (gameweek && time < Date.parse(gameweek.StartDate)) return GameweekStatus.future;
  return GameweekStatus.current;
};

/** Like `getGameweekStatus`, but the neighbours of the current gameweek have names of their own. */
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
 * What is current, past or next only changes when a gameweek starts or ends. The function that this gives answers with
 * the last such instant. Whoever remembers an answer about "now" together with it needs no new one until the next.
 */
export const getCalendarClock = (gameweeks: readonly Dates[]) => {
  const changes = gameweeks.flatMap(({ StartDate, EndDate }) => {
    const end = Date.parse(EndDate);
    // At the very instant of its end a gameweek is no longer in progress, and has not ended before it either.
    return [Date.parse(StartDate), end, end + 1];
  });
  let last = 0;
  let next = 0;
  return () => {
    const now = Date.now();
    if (now < last || now >= next) {
      last = Math.max(0, ...changes.filter((change) => change <= now));
      next = Math.min(...changes.filter((change) => change > now));
    }
    return last;
  };
};

/**
 * Nothing changes any more 36 hours after a gameweek's end. What was asked for earlier may still show games that are on,
 * when the app has stayed open for days.
 */
const isFinal = ({ EndDate }: Pick<Dates, 'EndDate'>, lastFetchTime?: string) => {
  const final = Date.parse(EndDate) + 36 * ONE_HOUR_AS_MS;
  return Date.now() > final && !(lastFetchTime && Date.parse(lastFetchTime) < final);
};

/** A time in the future, left by a clock that was wrong, is as good as none. */
const isOlder = (time: string, age: number) => {
  const passed = Date.now() - Date.parse(time);
  return passed < 0 || passed > age;
};

/**
 * Whether to ask again for what is shown of a gameweek. `answeredAt` is when what is held of it came, an ISO text, and
 * `lastFetchTime` when anything of its kind was last asked for, also in vain.
 */
export const getShouldRefreshGameweekData = (
  lastFetchTime: string | undefined,
  gameweek: Pick<Dates, 'EndDate'>,
  answeredAt: string | undefined,
  coolDown = GW_CENTER_PULL_TO_REFRESH_COOLDOWN,
): boolean => {
  if (!answeredAt) return true;
  if (isFinal(gameweek, answeredAt)) return false;
  return !lastFetchTime || isOlder(lastFetchTime, coolDown);
};

/**
 * Whether standings that came at `answeredAt` can have changed since: lineups, rankings, players' scores. Nothing of them
 * does before the gameweek begins.
 */
export const areStandingsOld = (gameweek: Dates, answeredAt: string | number | undefined): boolean => {
  if (!answeredAt) return true;
  const time = new Date(answeredAt).toISOString();
  return getGameweekStatus(gameweek) !== GameweekStatus.future && getShouldRefreshGameweekData(time, gameweek, time);
};

/** Whether to ask for all that the landing page's tiles show, not only for what changes while games are on. */
export const getShouldRefreshLandingPageFullData = (
  dataLastFetchTime: string | undefined,
  gameweek: Pick<Dates, 'EndDate'> | null | undefined,
  hasGames: boolean,
): boolean => {
  if (!dataLastFetchTime || !gameweek || !hasGames) return true;
  if (isFinal(gameweek, dataLastFetchTime)) return false;
  return isOlder(dataLastFetchTime, LANDING_PAGE_TILES_REFRESH_COOLDOWN);
};
