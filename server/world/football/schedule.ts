import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { remembered } from '../../core/memory';
import { padded } from '../../core/numbers';
import { chanceFor } from '../../core/random';
import { gameweekOf } from '../gameweeks';
import { INTERNATIONAL, LEAGUES } from '../leagues';
import { pairsOf } from '../pairs';
import { clubsOf, TEAMS } from '../teams';
import type { Game } from '../types';

const FIRST_WEEKEND = 560;
const isWeekend = (gameweek: number) => (gameweek - FIRST_WEEKEND) % 2 === 0;

/** Kick-offs in hours after the gameweek's start: Friday noon, or Monday evening. */
const SLOTS: Record<string, { weekend: number[]; midweek: number[] }> = {
  'premier-league': { weekend: [24.5, 27, 29.5, 50, 52.5], midweek: [21.5, 46.5, 47] },
  laliga: { weekend: [8, 26.5, 32, 51.25, 78.5], midweek: [22.5, 44.5, 70.5] },
  bundesliga: { weekend: [7.5, 26.5, 26.5, 29.5, 51.5], midweek: [21, 45, 45] },
  'ligue-1': { weekend: [7.75, 28, 32, 50, 55.75], midweek: [21.5, 46.5, 69.5] },
  'serie-a': { weekend: [26, 29, 31.75, 48.5, 54], midweek: [20, 45.5, 47.25] },
  // In the evening over there: the next day in Europe
  'major-league-soccer': { weekend: [35.5, 37, 37, 38.5, 57], midweek: [26, 51, 53] },
};
const INTERNATIONAL_SLOTS = [31.75, 54];
/** National teams play in one gameweek of so many. */
const INTERNATIONAL_EVERY = 8;
/** Whoever is called up then misses the game of his club. */
export const playsInternationals = (gameweek: number) => gameweek % INTERNATIONAL_EVERY === 0;

/** Nearly every club plays at a weekend, about half of them in between. */
const plays = (gameweek: number, league: string, pair: number) =>
  isWeekend(gameweek)
    ? !chanceFor('day off', league, gameweek, pair).happens(0.04)
    : (pair + Math.floor(gameweek / 2)) % 2 === 0;

const make = (gameweek: number): Game[] => {
  const { start } = gameweekOf(Sports.VexaloFootball, gameweek);
  const part = isWeekend(gameweek) ? 'weekend' : 'midweek';
  const national = TEAMS.filter(({ isNational }) => isNational);
  const games = [
    ...LEAGUES.flatMap(({ slug }) =>
      pairsOf(clubsOf(slug), gameweek)
        .filter((_, i) => plays(gameweek, slug, i))
        .map((pair, i) => ({ pair, competition: slug, hours: SLOTS[slug]?.[part][i] ?? 0 })),
    ),
    ...(playsInternationals(gameweek) ? pairsOf(national, gameweek / INTERNATIONAL_EVERY) : []).map((pair, i) => {
      return { pair, competition: INTERNATIONAL.slug, hours: INTERNATIONAL_SLOTS[i] ?? 0 };
    }),
  ];
  return games.map(({ pair: [home, away], competition, hours }, i) => {
    const id = `f${padded(gameweek)}${padded(i)}`;
    const kickOff = start + hours * ONE_HOUR_AS_MS;
    return { id, sport: Sports.VexaloFootball, gameweek, competition, home: home.id, away: away.id, kickOff };
  });
};

/** The ordinary games of a gameweek. */
export const scheduleOf = remembered(400, make);
