import { BasicError } from '@/constants/apiErrors';
import { Rarities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { zeroPad, roundTo, sumBy } from '../core/numbers';
import { refuse } from '../core/refusal';
import type { Prize } from './divisions';
import { getCurrentGameweek, getGameweek, type Gameweek } from './gameweeks';
import { entriesOf, type LeaderboardEntry } from './leaderboards';
import type { Manager } from './managers';

/** A league that lasts a month. Only each manager's best gameweeks count. */
export interface LongTermLeague {
  /** For example "month-2026-12-limited". */
  id: string;
  /** From 1 to 12. */
  month: number;
  year: number;
  rarity: Rarities;
  gameweeks: Gameweek[];
}

const LEAGUE_RARITIES = [Rarities.Limited, Rarities.Rare, Rarities.SuperRare, Rarities.Unique];
/** How many of a manager's best gameweeks count toward their total. */
const MAX_COUNTED_GAMEWEEKS = 4;
const LEAGUE_PRIZES: { to: number; prize: Prize }[] = [
  { to: 1, prize: { eth: 0.1 } },
  { to: 5, prize: { eth: 0.03 } },
  { to: 20, prize: { eth: 0.01 } },
];

const makeLeague = (year: number, month: number, rarity: Rarities): LongTermLeague => {
  const [start, end] = [Date.UTC(year, month - 1), Date.UTC(year, month)];
  const { number } = getCurrentGameweek(Sports.VexaloFootball, start);
  const nextGameweeks = Array.from({ length: 12 }, (_, i) => getGameweek(Sports.VexaloFootball, number + i));
  // A gameweek belongs to the month in which it starts.
  const gameweeks = nextGameweeks.filter((gameweek) => gameweek.start >= start && gameweek.start < end);
  return { id: `month-${year}-${zeroPad(month, 2)}-${rarity}`, month, year, rarity, gameweeks };
};

/** Returns the leagues of the current month and previous months, latest first. */
export const getLongTermLeagues = (now: number, monthCount = 6): LongTermLeague[] =>
  Array.from({ length: monthCount }, (_, monthsBack) => {
    const date = new Date(now);
    const monthStart = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() - monthsBack));
    return LEAGUE_RARITIES.map((rarity) =>
      makeLeague(monthStart.getUTCFullYear(), monthStart.getUTCMonth() + 1, rarity),
    );
  }).flat();

export const findLongTermLeague = (id = ''): LongTermLeague => {
  const [, year, month, rarity] = /^month-(\d{4})-(\d\d)-(\w+)$/.exec(id) ?? [];
  const leagueRarity = LEAGUE_RARITIES.find((candidate) => candidate === rarity);
  return leagueRarity && Number(month) >= 1 && Number(month) <= 12
    ? makeLeague(Number(year), Number(month), leagueRarity)
    : refuse(BasicError.NotFound, `There is no long-term league "${id}"`);
};

export interface LeagueStanding {
  manager: Manager;
  rank: number;
  total: number;
  prize?: Prize;
  /** The manager's best lineup in each gameweek that has started, or `undefined` if they had none. */
  scores: ({ entry: LeaderboardEntry; isCounted: boolean } | undefined)[];
}

/** Returns the managers' standings in a league, best first. */
export const getLeagueStandings = memoize(
  20,
  (league: LongTermLeague, now: number): LeagueStanding[] => {
    const startedGameweeks = league.gameweeks.filter(({ start }) => start <= now);
    const bestEntriesByGameweek = startedGameweeks.map((gameweek) => {
      const entries = new Map<Manager, LeaderboardEntry>();
      for (const entry of entriesOf(gameweek, now)) {
        const { manager, division } = entry.lineup;
        // Entries are sorted by score, so a manager's first entry is their best.
        if (division.rarity === league.rarity && !entries.has(manager)) entries.set(manager, entry);
      }
      return entries;
    });
    return [...new Set(bestEntriesByGameweek.flatMap((entries) => [...entries.keys()]))]
      .map((manager) => {
        const managerEntries = bestEntriesByGameweek.map((entries) => entries.get(manager));
        const countedEntries = managerEntries
          .filter((entry) => entry !== undefined)
          .sort((a, b) => b.score - a.score)
          .slice(0, MAX_COUNTED_GAMEWEEKS);
        const total = sumBy(countedEntries, ({ score }) => score);
        return {
          manager,
          total: roundTo(total, 2),
          scores: managerEntries.map((entry) => entry && { entry, isCounted: countedEntries.includes(entry) }),
        };
      })
      .sort((a, b) => b.total - a.total)
      .map((standing, i) => ({ ...standing, rank: i + 1, prize: LEAGUE_PRIZES.find(({ to }) => i < to)?.prize }));
  },
  (league, now) => `${league.id} ${now}`,
);
