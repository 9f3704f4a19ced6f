import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';

const CARD_COUNT_FIELDS = [
  [UppercaseScarcities.Limited, 'total_limited'],
  [UppercaseScarcities.Rare, 'total_rare'],
  [UppercaseScarcities.SuperRare, 'total_super_rare'],
  [UppercaseScarcities.Unique, 'total_unique'],
  [UppercaseScarcities.CustomSeries, 'total_custom_series'],
] as const;

/** The number of cards of each scarcity in one sport. */
type CardSplit = { sport: Sports } & Partial<Record<(typeof CARD_COUNT_FIELDS)[number][1], number>>;

/** Returns the total number of cards of each scarcity. */
export const countByScarcity = (splits: readonly CardSplit[]) =>
  CARD_COUNT_FIELDS.map(([scarcity, field]) => ({
    scarcity,
    count: splits.reduce((sum, split) => sum + (split[field] ?? 0), 0),
  }));

export const countCards = (splits: readonly CardSplit[]) =>
  countByScarcity(splits).reduce((sum, { count }) => sum + count, 0);

export const SPORTS_WITH_CARDS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball] as const;
export type SportWithCards = (typeof SPORTS_WITH_CARDS)[number];
/** Returns one value per sport. Sports without a value get 0. */
export const getValuesBySport = <Split extends { sport: Sports }>(
  splits: readonly Split[],
  getValue: (split: Split) => number | undefined,
): Record<SportWithCards, number> => {
  const values = SPORTS_WITH_CARDS.map((sport) => {
    const split = splits.findLast((entry) => entry.sport === sport);
    return [sport, (split && getValue(split)) ?? 0];
  });
  return Object.fromEntries(values) as Record<SportWithCards, number>;
};
