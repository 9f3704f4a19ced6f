import { BasicError } from '@/constants/apiErrors';
import { Rarities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { padded, rounded, sumOf } from '../core/numbers';
import { refuse } from '../core/refusal';
import type { Prize } from './divisions';
import { currentGameweek, gameweekOf, type Gameweek } from './gameweeks';
import { entriesOf, type Entry } from './leaderboards';
import type { Manager } from './managers';

/** A league that lasts a month: a manager's best gameweeks count. */
export interface LongLeague {
  /** "month-2026-12-limited" */
  id: string;
  /** From 1 to 12. */
  month: number;
  year: number;
  rarity: Rarities;
  gameweeks: Gameweek[];
}

const RARITIES = [Rarities.Limited, Rarities.Rare, Rarities.SuperRare, Rarities.Unique];
/** So many gameweeks count. */
const COUNTED = 4;
const PRIZES: { to: number; prize: Prize }[] = [
  { to: 1, prize: { eth: 0.1 } },
  { to: 5, prize: { eth: 0.03 } },
  { to: 20, prize: { eth: 0.01 } },
];

const makeLeague = (year: number, month: number, rarity: Rarities): LongLeague => {
  const [start, end] = [Date.UTC(year, month - 1), Date.UTC(year, month)];
  const { number } = currentGameweek(Sports.VexaloFootball, start);
  const following = Array.from({ length: 12 }, (_, i) => gameweekOf(Sports.VexaloFootball, number + i));
  // A gameweek belongs to the month in which it begins.
  const gameweeks = following.filter((gameweek) => gameweek.start >= start && gameweek.start < end);
  return { id: `month-${year}-${padded(month, 2)}-${rarity}`, month, year, rarity, gameweeks };
};

/** Those of this month and the months before it, the latest first. */
export const longLeagues = (now: number, months = 6): LongLeague[] =>
  Array.from({ length: months }, (_, back) => {
    const date = new Date(now);
    const first = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() - back));
    return RARITIES.map((rarity) => makeLeague(first.getUTCFullYear(), first.getUTCMonth() + 1, rarity));
  }).flat();

export const findLongLeague = (id = ''): LongLeague => {
  const [, year, month, rarity] = /^month-(\d{4})-(\d\d)-(\w+)$/.exec(id) ?? [];
  const known = RARITIES.find((one) => one === rarity);
  return known && Number(month) >= 1 && Number(month) <= 12
    ? makeLeague(Number(year), Number(month), known)
    : refuse(BasicError.NotFound, `There is no long league "${id}"`);
};

export interface Place {
  manager: Manager;
  rank: number;
  total: number;
  prize?: Prize;
  /** One for each gameweek that has begun; nothing where he had no lineup. */
  scores: ({ entry: Entry; isCounted: boolean } | undefined)[];
}

/** How the managers stand in a league, the best first. */
export const placesIn = remembered(
  20,
  (league: LongLeague, now: number): Place[] => {
    const begun = league.gameweeks.filter(({ start }) => start <= now);
    const best = begun.map((gameweek) => {
      const entries = new Map<Manager, Entry>();
      for (const entry of entriesOf(gameweek, now)) {
        const { manager, division } = entry.lineup;
        if (division.rarity === league.rarity && !entries.has(manager)) entries.set(manager, entry); // the best come first
      }
      return entries;
    });
    return [...new Set(best.flatMap((entries) => [...entries.keys()]))]
      .map((manager) => {
        const own = best.map((entries) => entries.get(manager));
        const counted = own
          .filter((entry) => entry !== undefined)
          .sort((a, b) => b.score - a.score)
          .slice(0, COUNTED);
        const total = sumOf(counted, ({ score }) => score);
        return {
          manager,
          total: rounded(total, 2),
          scores: own.map((entry) => entry && { entry, isCounted: counted.includes(entry) }),
        };
      })
      .sort((a, b) => b.total - a.total)
      .map((place, i) => ({ ...place, rank: i + 1, prize: PRIZES.find(({ to }) => i < to)?.prize }));
  },
  (league, now) => `${league.id} ${now}`,
);
