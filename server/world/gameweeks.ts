import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { padded } from '../core/numbers';
import { refuse } from '../core/refusal';

/** A sport that has records; filters also know "all" and "multi". */
export type Sport = typeof Sports.VexaloFootball | typeof Sports.VexaloBasketball | typeof Sports.VexaloBaseball;

export interface Gameweek {
  sport: Sport;
  number: number;
  start: number;
  end: number;
}

const WEEK = 7 * ONE_DAY_AS_MS;

/** The calendar never moves: a gameweek that the app has kept is right whenever the server starts. */
const CALENDARS: Record<Sport, { number: number; start: number; lengths: number[] }> = {
  // Friday noon to Monday evening, and on to Friday noon
  [Sports.VexaloFootball]: {
    number: 560,
    start: Date.UTC(2026, 11, 11, 12),
    lengths: [81.5 * ONE_HOUR_AS_MS, 86.5 * ONE_HOUR_AS_MS],
  },
  [Sports.VexaloBasketball]: { number: 120, start: Date.UTC(2026, 11, 7, 12), lengths: [WEEK] },
  // Friday to Monday, and on to Friday
  [Sports.VexaloBaseball]: {
    number: 240,
    start: Date.UTC(2026, 11, 11, 12),
    lengths: [3 * ONE_DAY_AS_MS, 4 * ONE_DAY_AS_MS],
  },
};

export const gameweekOf = (sport: Sport, number: number): Gameweek => {
  const { number: first, start: begin, lengths } = CALENDARS[sport];
  const week = Math.floor((number - first) / lengths.length);
  const part = number - first - week * lengths.length;
  const start = begin + week * WEEK + (part && (lengths[0] ?? 0)); // there are two at most
  return { sport, number, start, end: start + (lengths[part] ?? 0) };
};

/** The gameweek in progress. There always is one. */
export const currentGameweek = (sport: Sport, now: number): Gameweek => {
  const { number, start, lengths } = CALENDARS[sport];
  const week = Math.floor((now - start) / WEEK);
  let gameweek = gameweekOf(sport, number + week * lengths.length);
  while (gameweek.end <= now) gameweek = gameweekOf(sport, gameweek.number + 1);
  return gameweek;
};

/** Seasons begin on the first of August and bear that year's number. */
export const seasonOf = (instant: number) => {
  const date = new Date(instant);
  return date.getUTCFullYear() - (date.getUTCMonth() < 7 ? 1 : 0);
};

/** How far the lists of the app reach. */
const BACK = 20;
const AHEAD = 9;
export const listedGameweeks = (sport: Sport, now: number): Gameweek[] => {
  const { number } = currentGameweek(sport, now);
  return Array.from({ length: BACK + 1 + AHEAD }, (_, i) => gameweekOf(sport, number - BACK + i));
};

/** Long ids: "football-gw0560". */
const WORDS: Record<Sport, string> = {
  [Sports.VexaloFootball]: 'football',
  [Sports.VexaloBasketball]: 'basketball',
  [Sports.VexaloBaseball]: 'baseball',
};
export const gameweekId = ({ sport, number }: Gameweek) => `${WORDS[sport]}-gw${padded(number)}`;
/** Basketball has a second one, and names its divisions by it. */
export const secondGameweekId = ({ sport, number }: Gameweek) =>
  sport === Sports.VexaloBasketball ? `basketball-week${padded(number)}` : undefined;

export const SPORTS = Object.keys(WORDS) as Sport[];

/** By a long id, or by the number of a sport's gameweek. */
export const findGameweek = (id = '', sport: Sport = Sports.VexaloFootball): Gameweek => {
  const [, word, number] = /^(?:(\w+)-(?:gw|week))?(\d{1,4})$/.exec(id) ?? [];
  const named = word ? SPORTS.find((one) => WORDS[one] === word) : sport;
  return named && number
    ? gameweekOf(named, Number(number))
    : refuse(BasicError.NotFound, `There is no gameweek "${id}"`);
};

/** The one that the id of a division or a lineup begins with: "football-gw0561-global-…". */
export const gameweekIn = (id: string) => findGameweek(/^\w+-(?:gw|week)\d+/.exec(id)?.[0]);

/** The sport that a request names. */
export const sportOf = (value: string | undefined): Sport =>
  SPORTS.find((sport) => sport === value) ?? refuse(BasicError.QueryParamInvalid, `"${value}" is no sport`);
