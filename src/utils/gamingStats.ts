import type { Currencies } from '@/constants/currencies';
import { MAX_RANK_LIMIT } from '@/constants/gallery';
import {
  REWARD_SCARCITIES,
  type GamingRewardCardRecord,
  type RewardScarcity,
  type RewardsGraphEntryRecord,
} from '@/records/gamingStats';
import { entriesWith } from './entriesWith';

interface CardFilters {
  tiers: readonly string[];
  scarcities: readonly string[];
  rankLimits: readonly [number, number];
  podiumOnly: boolean;
}

/** The reward cards that pass the filters, in their own order. */
export const getFilteredRewardCards = (cards: readonly GamingRewardCardRecord[], filters: CardFilters) => {
  const { tiers, scarcities, podiumOnly } = filters;
  const [best, last] = podiumOnly ? [1, 3] : filters.rankLimits;
  const isWithin = (rank = MAX_RANK_LIMIT) => rank >= best && (rank <= last || last === MAX_RANK_LIMIT);
  return cards.filter(
    ({ card, tier, lineup }) =>
      (!scarcities.length || scarcities.includes(card.Scarcity)) &&
      (!tiers.length || tiers.includes(String(tier ?? 0))) &&
      isWithin(lineup?.Rank),
  );
};

interface Period {
  isMonthly: boolean;
  month: number;
  year: number;
}

/** The period so many steps later. A year keeps its month. */
export const getPeriodAfter = ({ isMonthly, month, year }: Period, steps: number): Pick<Period, 'month' | 'year'> => {
  if (!isMonthly) return { month, year: year + steps };
  const date = new Date(year, month + steps, 1);
  return { month: date.getMonth(), year: date.getFullYear() };
};

/** Whether another period has begun since. */
export const isPast = (period: Period, now: number): boolean => {
  const { month, year } = getPeriodAfter(period, 1);
  return new Date(year, period.isMonthly ? month : 0, 1).getTime() <= now;
};

type RewardsGraph = Record<string, RewardsGraphEntryRecord>;

/** The gameweeks that ended in a period, as the device counts its days. Their numbers are their keys: the first one is first. */
export const getEntriesOfPeriod = (graph: RewardsGraph | null | undefined, { isMonthly, month, year }: Period) =>
  entriesWith(Object.values(graph ?? {}), 'gameweek').filter(({ gameweek: { GwNumber, EndDate } }) => {
    const end = new Date(EndDate);
    return !!GwNumber && end.getFullYear() === year && (!isMonthly || end.getMonth() === month);
  });

/** What was won, in a currency. */
type RewardParts = Record<'cash' | RewardScarcity, number>;

const getParts = (entry: RewardsGraphEntryRecord, currency: Currencies, isValueNow: boolean): RewardParts => {
  const worthOf = (scarcity: RewardScarcity) =>
    entry[`value_${scarcity}_${isValueNow ? 'now' : 'then'}_details`]?.[currency] ?? 0;
  return {
    cash: entry.total_details?.[currency] ?? 0,
    unique: worthOf('unique'),
    super_rare: worthOf('super_rare'),
    rare: worthOf('rare'),
    limited: worthOf('limited'),
  };
};
const NOTHING: RewardParts = { cash: 0, unique: 0, super_rare: 0, rare: 0, limited: 0 };
const addParts = (some: RewardParts, more: RewardParts): RewardParts => ({
  cash: some.cash + more.cash,
  unique: some.unique + more.unique,
  super_rare: some.super_rare + more.super_rare,
  rare: some.rare + more.rare,
  limited: some.limited + more.limited,
});

interface RewardBar {
  /** The first one that it stands for. */
  gameweek: RewardsGraphEntryRecord['gameweek'];
  parts: RewardParts;
}

/** A bar for each gameweek of a month, or for each month of a year. */
export const getRewardBars = (
  entries: readonly RewardsGraphEntryRecord[],
  currency: Currencies,
  isValueNow: boolean,
  isMonthly: boolean,
): RewardBar[] => {
  const monthOf = ({ EndDate }: RewardBar['gameweek']) => new Date(EndDate).getMonth();
  const bars: RewardBar[] = [];
  for (const entry of entries) {
    const parts = getParts(entry, currency, isValueNow);
    const last = bars.at(-1);
    if (last && !isMonthly && monthOf(last.gameweek) === monthOf(entry.gameweek))
      last.parts = addParts(last.parts, parts);
    else bars.push({ gameweek: entry.gameweek, parts });
  }
  return bars;
};

/** What was won in a period: cards, their worth, and cash. */
export const getRewardTotals = (bars: readonly RewardBar[]) => {
  const { cash, ...cards } = bars.reduce((sum, { parts }) => addParts(sum, parts), NOTHING);
  return { cash, cards: Object.values(cards).reduce((sum, worth) => sum + worth, 0) };
};
export const countRewardCards = (entries: readonly RewardsGraphEntryRecord[]) => {
  const count = (scarcity: RewardScarcity | 'custom_series') =>
    entries.reduce((sum, entry) => sum + (entry[`count_${scarcity}_won`] ?? 0), 0);
  return [...REWARD_SCARCITIES, 'custom_series' as const].map((scarcity) => count(scarcity));
};
