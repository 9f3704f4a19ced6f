import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { remembered } from '../../core/memory';
import { padded } from '../../core/numbers';
import { chanceFor } from '../../core/random';
import { gameweekOf } from '../gameweeks';
import { NBA } from '../leagues';
import { clubsOf } from '../teams';
import type { Game } from '../types';

const NIGHTS = 7;
/** How many games so many clubs have in a gameweek: some rest, some hardly do. */
const LOADS: [clubs: number, games: number][] = [
  [8, 5],
  [8, 4],
  [10, 3],
  [2, 1],
  [2, 0],
];
/** In hours after the noon before: the evening over there, the night or the next morning in Europe. */
const SLOTS = [11.5, 12, 12.5, 13, 14, 15, 11, 13.5];

interface Plan {
  club: string;
  left: number;
  /** Who plays on each night. */
  nights: (string | undefined)[];
}

/** Pairs clubs that still have games to play, until nobody finds an opponent any more. */
const plan = (gameweek: number) => {
  const chance = chanceFor('basketball gameweek', gameweek);
  const loads = LOADS.flatMap(([clubs, games]) => Array.from({ length: clubs }, () => games));
  const plans = chance
    .some(clubsOf(NBA.slug))
    .map(({ id }, i): Plan => ({ club: id, left: loads[i] ?? 0, nights: Array.from({ length: NIGHTS }) }));
  const games: { night: number; home: string; away: string }[] = [];
  for (;;) {
    const [first, ...others] = plans.filter(({ left }) => left > 0).sort((a, b) => b.left - a.left);
    if (!first) return games.sort((a, b) => a.night - b.night);
    const free = ({ nights }: Plan) => nights.flatMap((club, night) => (club || first.nights[night] ? [] : [night]));
    const second = others.find((other) => !first.nights.includes(other.club) && free(other).length);
    if (!second) {
      first.left = 0;
      continue;
    }
    const night = chance.pick(free(second));
    first.nights[night] = second.club;
    second.nights[night] = first.club;
    first.left--;
    second.left--;
    const [home, away] = chance.some([first.club, second.club]) as [string, string];
    games.push({ night, home, away });
  }
};

/** The ordinary games of a gameweek. */
export const scheduleOf = remembered(120, (gameweek: number): Game[] => {
  const { start } = gameweekOf(Sports.VexaloBasketball, gameweek);
  return plan(gameweek).map(({ night, home, away }, i) => ({
    id: `k${padded(gameweek)}${padded(i)}`,
    sport: Sports.VexaloBasketball,
    gameweek,
    competition: NBA.slug,
    home,
    away,
    kickOff: start + (night * 24 + (SLOTS[i % SLOTS.length] ?? 0)) * ONE_HOUR_AS_MS,
  }));
});
