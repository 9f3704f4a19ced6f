import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';

const FIELDS = [
  [UppercaseScarcities.Limited, 'total_limited'],
  [UppercaseScarcities.Rare, 'total_rare'],
  [UppercaseScarcities.SuperRare, 'total_super_rare'],
  [UppercaseScarcities.Unique, 'total_unique'],
  [UppercaseScarcities.CustomSeries, 'total_custom_series'],
] as const;

/** How many cards there are of each scarcity in one sport. */
type CardSplit = { sport: Sports } & Partial<Record<(typeof FIELDS)[number][1], number>>;

/** Of all sports together. */
export const countByScarcity = (splits: readonly CardSplit[]) =>
  FIELDS.map(([scarcity, field]) => ({
    scarcity,
    count: splits.reduce((sum, split) => sum + (split[field] ?? 0), 0),
  }));

export const countCards = (splits: readonly CardSplit[]) =>
  countByScarcity(splits).reduce((sum, { count }) => sum + count, 0);

export const CARD_SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball] as const;
export type CardSport = (typeof CARD_SPORTS)[number];
/** A figure of each sport; 0 for one without an entry, or whose entry lacks it. */
export const bySport = <Split extends { sport: Sports }>(
  splits: readonly Split[],
  figureOf: (split: Split) => number | undefined,
): Record<CardSport, number> => {
  const figures = CARD_SPORTS.map((sport) => {
    const split = splits.findLast((one) => one.sport === sport);
    return [sport, (split && figureOf(split)) ?? 0];
  });
  return Object.fromEntries(figures) as Record<CardSport, number>;
};
