import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { zeroPad } from '../core/numbers';
import { refuse } from '../core/refusal';

/** A sport that has players and games, unlike the values `All` and `Multi` of `Sports`. */
export type Sport = typeof Sports.VexaloFootball | typeof Sports.VexaloBasketball | typeof Sports.VexaloBaseball;

export interface Gameweek {
  sport: Sport;
  number: number;
  start: number;
  end: number;
}

const ONE_WEEK_AS_MS = 7 * ONE_DAY_AS_MS;

/**
 * Number and start of a gameweek from which all others are calculated, and the lengths of the gameweeks in a week. The
 * dates are fixed, so that gameweeks cached by the app stay correct no matter when the server starts.
 */
const GAMEWEEK_CALENDARS: Record<Sport, { number: number; start: number; lengths: number[] }> = {
  // Gameweeks start on Friday at noon and on Monday evening
  [Sports.VexaloFootball]: {
    number: 560,
    start: Date.UTC(2026, 11, 11, 12),
    lengths: [81.5 * ONE_HOUR_AS_MS, 86.5 * ONE_HOUR_AS_MS],
  },
  [Sports.VexaloBasketball]: { number: 120, start: Date.UTC(2026, 11, 7, 12), lengths: [ONE_WEEK_AS_MS] },
  // Gameweeks start on Friday and Monday at noon
  [Sports.VexaloBaseball]: {
    number: 240,
    start: Date.UTC(2026, 11, 11, 12),
    lengths: [3 * ONE_DAY_AS_MS, 4 * ONE_DAY_AS_MS],
  },
};

export const getGameweek = (sport: Sport, number: number): Gameweek => {
  const { number: referenceNumber, start: referenceStart, lengths } = GAMEWEEK_CALENDARS[sport];
  const weekOffset = Math.floor((number - referenceNumber) / lengths.length);
  const indexInWeek = number - referenceNumber - weekOffset * lengths.length;
  // A week has at most two gameweeks, so only the length of the first one matters.
  const start = referenceStart + weekOffset * ONE_WEEK_AS_MS + (indexInWeek && (lengths[0] ?? 0));
  return { sport, number, start, end: start + (lengths[indexInWeek] ?? 0) };
};

/** Returns the gameweek in progress. There always is one. */
export const getCurrentGameweek = (sport: Sport, now: number): Gameweek => {
  const { number, start, lengths } = GAMEWEEK_CALENDARS[sport];
  const weekOffset = Math.floor((now - start) / ONE_WEEK_AS_MS);
  let gameweek = getGameweek(sport, number + weekOffset * lengths.length);
  while (gameweek.end <= now) gameweek = getGameweek(sport, gameweek.number + 1);
  return gameweek;
};

/** Returns the season at the given time. Seasons start on August 1 and are named after that year. */
export const getSeason = (timestamp: number) => {
  const date = new Date(timestamp);
  return date.getUTCFullYear() - (date.getUTCMonth() < 7 ? 1 : 0);
};

/** Number of past and of future gameweeks that the app lists. */
const PAST_GAMEWEEK_COUNT = 20;
const FUTURE_GAMEWEEK_COUNT = 9;
export const getListedGameweeks = (sport: Sport, now: number): Gameweek[] => {
  const { number } = getCurrentGameweek(sport, now);
  return Array.from({ length: PAST_GAMEWEEK_COUNT + 1 + FUTURE_GAMEWEEK_COUNT }, (_, i) =>
    getGameweek(sport, number - PAST_GAMEWEEK_COUNT + i),
  );
};

/** Names used in gameweek ids, such as "football-gw0560". */
const SPORT_NAMES: Record<Sport, string> = {
  [Sports.VexaloFootball]: 'football',
  [Sports.VexaloBasketball]: 'basketball',
  [Sports.VexaloBaseball]: 'baseball',
};
export const gameweekId = ({ sport, number }: Gameweek) => `${SPORT_NAMES[sport]}-gw${zeroPad(number)}`;
/**
 * Returns the alternative id of a basketball gameweek, which the ids of its divisions start with. It is `undefined` in
 * other sports.
 */
export const getAlternativeGameweekId = ({ sport, number }: Gameweek) =>
  sport === Sports.VexaloBasketball ? `basketball-week${zeroPad(number)}` : undefined;

export const SPORTS = Object.keys(SPORT_NAMES) as Sport[];

/** Finds a gameweek by its id, or by its number and sport. */
export const findGameweek = (id = '', sport: Sport = Sports.VexaloFootball): Gameweek => {
  const [, sportName, number] = /^(?:(\w+)-(?:gw|week))?(\d{1,4})$/.exec(id) ?? [];
  const idSport = sportName ? SPORTS.find((candidate) => SPORT_NAMES[candidate] === sportName) : sport;
  return idSport && number
    ? getGameweek(idSport, Number(number))
    : refuse(BasicError.NotFound, `There is no gameweek "${id}"`);
};

/** Returns the gameweek that the id of a division or lineup starts with, such as "football-gw0561-global-…". */
export const parseGameweek = (id: string) => findGameweek(/^\w+-(?:gw|week)\d+/.exec(id)?.[0]);

export const parseSport = (value: string | undefined): Sport =>
  SPORTS.find((sport) => sport === value) ??
  refuse(BasicError.QueryParamInvalid, `Unknown sport "${value}". Use ${SPORTS.join(', ')}`);
