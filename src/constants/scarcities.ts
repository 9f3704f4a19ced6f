import { Sports } from './sports';

/** A card's scarcity as sent by the API. */
export const UppercaseScarcities = {
  Common: 'COMMON',
  Limited: 'LIMITED',
  Rare: 'RARE',
  SuperRare: 'SUPER RARE',
  Unique: 'UNIQUE',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type UppercaseScarcities = (typeof UppercaseScarcities)[keyof typeof UppercaseScarcities];

/** Scarcities that can be traded. Price tables and the user's favorite scarcity only use these. */
export const TradableUppercaseScarcities = {
  Limited: 'LIMITED',
  Rare: 'RARE',
  SuperRare: 'SUPER RARE',
  Unique: 'UNIQUE',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type TradableUppercaseScarcities =
  (typeof TradableUppercaseScarcities)[keyof typeof TradableUppercaseScarcities];

/** Scarcities in title case, except for custom series. */
export const Scarcities = {
  Common: 'Common',
  Limited: 'Limited',
  Rare: 'Rare',
  SuperRare: 'Super Rare',
  Unique: 'Unique',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type Scarcities = (typeof Scarcities)[keyof typeof Scarcities];

export const LowercaseScarcities = {
  Common: 'common',
  Limited: 'limited',
  Rare: 'rare',
  SuperRare: 'super rare',
  Unique: 'unique',
  CustomSeries: 'custom series',
} as const;
export type LowercaseScarcities = (typeof LowercaseScarcities)[keyof typeof LowercaseScarcities];

/** A competition's rarity. No card scarcity corresponds to `RarePro` and `Mix`. */
export const Rarities = {
  Common: 'common',
  Limited: 'limited',
  Mix: 'mix',
  Rare: 'rare',
  RarePro: 'rare_pro',
  SuperRare: 'super_rare',
  Unique: 'unique',
} as const;
export type Rarities = (typeof Rarities)[keyof typeof Rarities];

export const UppercaseScarcitiesOptions = {
  All: 'all',
  Limited: 'LIMITED',
  Rare: 'RARE',
  SuperRare: 'SUPER RARE',
  Unique: 'UNIQUE',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type UppercaseScarcitiesOptions = (typeof UppercaseScarcitiesOptions)[keyof typeof UppercaseScarcitiesOptions];

export const AuctionScarcities = {
  Limited: 'Limited',
  Rare: 'Rare',
  SuperRare: 'Super Rare',
  Unique: 'Unique',
} as const;
export type AuctionScarcities = (typeof AuctionScarcities)[keyof typeof AuctionScarcities];

/** Options of the scarcity filters, with and without common cards and custom series. */
export const ALL_UPPERCASE_SCARCITIES_FOR_LIST: readonly UppercaseScarcities[] = Object.values(UppercaseScarcities);
export const UPPERCASE_SCARCITIES_FOR_LIST: readonly TradableUppercaseScarcities[] = [
  TradableUppercaseScarcities.Limited,
  TradableUppercaseScarcities.Rare,
  TradableUppercaseScarcities.SuperRare,
  TradableUppercaseScarcities.Unique,
];
/** Scarcities that are included in a manager's card counts. */
export const UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES: readonly TradableUppercaseScarcities[] =
  Object.values(TradableUppercaseScarcities);

export const SCARCITIES_ORDERED_HIGH_TO_LOW: readonly LowercaseScarcities[] = [
  LowercaseScarcities.Unique,
  LowercaseScarcities.SuperRare,
  LowercaseScarcities.Rare,
  LowercaseScarcities.Limited,
  LowercaseScarcities.CustomSeries,
  LowercaseScarcities.Common,
];
export const RARITIES_ORDER: readonly Rarities[] = [
  Rarities.Limited,
  Rarities.Rare,
  Rarities.RarePro,
  Rarities.SuperRare,
  Rarities.Unique,
  Rarities.Mix,
  Rarities.Common,
];

const americanSportsCardSupply = { UNIQUE: 1, 'SUPER RARE': 100, RARE: 1000, LIMITED: 5000, 'CUSTOM SERIES': 2022 };
/** Number of cards issued for a player in a season, by scarcity. */
export const SCARCITIES_SUPPLY: Partial<Record<Sports, Record<TradableUppercaseScarcities, number>>> = {
  [Sports.VexaloFootball]: { UNIQUE: 1, 'SUPER RARE': 10, RARE: 100, LIMITED: 1000, 'CUSTOM SERIES': 2022 },
  [Sports.VexaloBasketball]: americanSportsCardSupply,
  [Sports.VexaloBaseball]: americanSportsCardSupply,
};
