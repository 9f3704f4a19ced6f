import { Sports } from './sports';

/** The scarcity of a card, as the API sends it. */
export const UppercaseScarcities = {
  Common: 'COMMON',
  Limited: 'LIMITED',
  Rare: 'RARE',
  SuperRare: 'SUPER RARE',
  Unique: 'UNIQUE',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type UppercaseScarcities = (typeof UppercaseScarcities)[keyof typeof UppercaseScarcities];

/** The scarcities that change hands; price tables and the favourite scarcity know only these. */
export const TradableUppercaseScarcities = {
  Limited: 'LIMITED',
  Rare: 'RARE',
  SuperRare: 'SUPER RARE',
  Unique: 'UNIQUE',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type TradableUppercaseScarcities =
  (typeof TradableUppercaseScarcities)[keyof typeof TradableUppercaseScarcities];

/** Title case, but for custom series. */
export const Scarcities = {
  Common: 'Common',
  Limited: 'Limited',
  Rare: 'Rare',
  SuperRare: 'Super Rare',
  Unique: 'Unique',
  CustomSeries: 'CUSTOM SERIES',
} as const;
export type Scarcities = (typeof Scarcities)[keyof typeof Scarcities];

/** The spelling that scarcities are ranked in. */
export const LowercaseScarcities = {
  Common: 'common',
  Limited: 'limited',
  Rare: 'rare',
  SuperRare: 'super rare',
  Unique: 'unique',
  CustomSeries: 'custom series',
} as const;
export type LowercaseScarcities = (typeof LowercaseScarcities)[keyof typeof LowercaseScarcities];

/** A competition's rarity. Rare pro and mix have no scarcity of their own. */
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

/** The entries of scarcity filters. */
export const ALL_UPPERCASE_SCARCITIES_FOR_LIST: readonly UppercaseScarcities[] = Object.values(UppercaseScarcities);
export const UPPERCASE_SCARCITIES_FOR_LIST: readonly TradableUppercaseScarcities[] = [
  TradableUppercaseScarcities.Limited,
  TradableUppercaseScarcities.Rare,
  TradableUppercaseScarcities.SuperRare,
  TradableUppercaseScarcities.Unique,
];
/** The scarcities that count towards a manager's cards. */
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

const americanSupply = { UNIQUE: 1, 'SUPER RARE': 100, RARE: 1000, LIMITED: 5000, 'CUSTOM SERIES': 2022 };
/** How many cards of a scarcity a player has per season. */
export const SCARCITIES_SUPPLY: Partial<Record<Sports, Record<TradableUppercaseScarcities, number>>> = {
  [Sports.VexaloFootball]: { UNIQUE: 1, 'SUPER RARE': 10, RARE: 100, LIMITED: 1000, 'CUSTOM SERIES': 2022 },
  [Sports.VexaloBasketball]: americanSupply,
  [Sports.VexaloBaseball]: americanSupply,
};
