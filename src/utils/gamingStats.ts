import type { Currencies } from '@/constants/currencies';
import { MAX_RANK_LIMIT } from '@/constants/gallery';
import {
  REWARD_SCARCITIES,
  type GamingRewardCardRecord,
  type RewardScarcity,
  type RewardsGraphEntryRecord,
} from '@/records/gamingStats';
import { withFields } from './withFields';

interface RewardCardFilters {
  tiers: readonly string[];
  scarcities: readonly string[];
  rankLimits: readonly [number, number];
  podiumOnly: boolean;
}

/** Returns the reward cards that match the filters, in their original order. */
export const getFilteredRewardCards = (cards: readonly GamingRewardCardRecord[], filters: RewardCardFilters) => {
  const { tiers, scarcities, podiumOnly } = filters;
  const [best, last] = podiumOnly ? [1, 3] : filters.rankLimits;
  const isRankInRange = (rank = MAX_RANK_LIMIT) => rank >= best && (rank <= last || last === MAX_RANK_LIMIT);
  return cards.filter(
    ({ card, tier, lineup }) =>
      (!scarcities.length || scarcities.includes(card.Scarcity)) &&
      (!tiers.length || tiers.includes(String(tier ?? 0))) &&
      isRankInRange(lineup?.Rank),
  );
};

interface Period {
  isMonthly: boolean;
  month: number;
  year: number;
}

/** Returns the period that is `steps` months or years later. For years, the month stays the same. */
export const getPeriodAfter = ({ isMonthly, month, year }: Period, steps: number): Pick<Period, 'month' | 'year'> => {
  if (!isMonthly) return { month, year: year + steps };
  const date = new Date(year, month + steps, 1);
  return { month: date.getMonth(), year: date.getFullYear() };
};

export const isPeriodPast = (period: Period, now: number): boolean => {
  const { month, year } = getPeriodAfter(period, 1);
  return new Date(year, period.isMonthly ? month : 0, 1).getTime() <= now;
};

type RewardsGraph = Record<string, RewardsGraphEntryRecord>;

/**
 * Returns the rewards of all gameweeks that ended in a period, in the device's time zone. They're sorted by gameweek
 * because the graph's keys are gameweek numbers.
 */
export const getGameweekRewardsInPeriod = (
  graph: RewardsGraph | null | undefined,
  { isMonthly, month, year }: Period,
) =>
  withFields(Object.values(graph ?? {}), 'gameweek').filter(({ gameweek: { GwNumber, EndDate } }) => {
    const end = new Date(EndDate);
    return !!GwNumber && end.getFullYear() === year && (!isMonthly || end.getMonth() === month);
  });

/** Value of each part of a bar, in one currency: the cash, and the cards of each scarcity. */
type RewardParts = Record<'cash' | RewardScarcity, number>;

const getRewardParts = (entry: RewardsGraphEntryRecord, currency: Currencies, isValueNow: boolean): RewardParts => {
  const getCardValue = (scarcity: RewardScarcity) =>
    entry[`value_${scarcity}_${isValueNow ? 'now' : 'then'}_details`]?.[currency] ?? 0;
  return {
    cash: entry.total_details?.[currency] ?? 0,
    unique: getCardValue('unique'),
    super_rare: getCardValue('super_rare'),
    rare: getCardValue('rare'),
    limited: getCardValue('limited'),
  };
};
const NO_REWARDS: RewardParts = { cash: 0, unique: 0, super_rare: 0, rare: 0, limited: 0 };
const addRewardParts = (a: RewardParts, b: RewardParts): RewardParts => ({
  cash: a.cash + b.cash,
  unique: a.unique + b.unique,
  super_rare: a.super_rare + b.super_rare,
  rare: a.rare + b.rare,
  limited: a.limited + b.limited,
});

interface RewardBar {
  /** The first gameweek that the bar covers. */
  gameweek: RewardsGraphEntryRecord['gameweek'];
  parts: RewardParts;
}

/**
 * Returns a bar for each gameweek of a month, or for each month of a year. Gameweeks and months without rewards have no
 * bar.
 */
export const getRewardBars = (
  entries: readonly RewardsGraphEntryRecord[],
  currency: Currencies,
  isValueNow: boolean,
  isMonthly: boolean,
): RewardBar[] => {
  const getMonth = ({ EndDate }: RewardBar['gameweek']) => new Date(EndDate).getMonth();
  const bars: RewardBar[] = [];
  for (const entry of entries) {
    const parts = getRewardParts(entry, currency, isValueNow);
    const last = bars.at(-1);
    if (last && !isMonthly && getMonth(last.gameweek) === getMonth(entry.gameweek))
      last.parts = addRewardParts(last.parts, parts);
    else bars.push({ gameweek: entry.gameweek, parts });
  }
  return bars;
};

/** Returns the total cash and the total value of the cards in the bars. */
export const getRewardTotals = (bars: readonly RewardBar[]) => {
  const { cash, ...cards } = bars.reduce((sum, { parts }) => addRewardParts(sum, parts), NO_REWARDS);
  return { cash, cards: Object.values(cards).reduce((sum, value) => sum + value, 0) };
};
export const countRewardCardsByScarcity = (entries: readonly RewardsGraphEntryRecord[]) => {
  const countCards = (scarcity: RewardScarcity | 'custom_series') =>
    entries.reduce((sum, entry) => sum + (entry[`count_${scarcity}_won`] ?? 0), 0);
  return [...REWARD_SCARCITIES, 'custom_series' as const].map((scarcity) => countCards(scarcity));
};
