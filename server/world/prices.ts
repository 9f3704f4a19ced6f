import { CardSeasonTypes } from '@/constants/cards';
import { ValuationOrigins } from '@/constants/market';
import { UppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { memoize } from '../core/memory';
import { roundTo } from '../core/numbers';
import { createRandom } from '../core/random';
import { isEdgeCase } from './edgeCases';
import { CARD_SCARCITIES, type CardScarcity } from './scarcities';
import type { Player } from './types';

/** A player's cards of one scarcity that share a price: all of them, or only the in-season or classic ones. */
export interface PriceGroup {
  player: Player;
  scarcity: CardScarcity;
  season: CardSeasonTypes;
}

/** Returns a player's price groups, one for each scarcity. */
export const getPriceGroups = (player: Player, season: CardSeasonTypes = CardSeasonTypes.All) =>
  CARD_SCARCITIES.map((scarcity): PriceGroup => ({ player, scarcity, season }));

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const SCARCITY_PRICE_FACTORS = { [Limited]: 1, [Rare]: 4, [SuperRare]: 18, [Unique]: 90 };

/** Lowest price in ETH, except for edge cases. */
export const MIN_PRICE = 0.0003;
/** Rounds a price in ETH to four decimals. */
export const roundPrice = (eth: number) => roundTo(eth, 4);

/** Returns smooth noise from 0 to 1. It can only change direction every `intervalDays` days. */
const getSmoothNoise = (id: string, day: number, intervalDays: number) => {
  const period = Math.floor(day / intervalDays);
  const progress = day / intervalDays - period;
  const [from, to] = [period, period + 1].map((index) => createRandom('price', id, intervalDays, index).next()) as [
    number,
    number,
  ];
  return from + (to - from) * progress * progress * (3 - 2 * progress);
};

/** Returns the price of a player's limited classic cards on a day. It rises steeply with the player's talent. */
const getBasePrice = memoize(
  10_000,
  ({ id, talent }: Player, day: number) => {
    const averagePrice = MIN_PRICE + (talent / 100) ** 5 * 0.12;
    return (
      averagePrice *
      (0.6 + getSmoothNoise(id, day, 150)) *
      (0.85 + getSmoothNoise(id, day, 20) * 0.3) *
      (0.95 + getSmoothNoise(id, day, 3) * 0.1)
    );
  },
  ({ id }, day) => `${id} ${day}`,
);

/** Returns the factor by which a player's in-season cards are more expensive than classic ones. */
const getInSeasonFactor = ({ id }: Player) => createRandom('in season', id).between(1.2, 2.2);

/** Returns the fixed price of an edge case, or `undefined` if the price group isn't one. */
const getEdgeCasePrice = ({ player: { id }, scarcity, season }: PriceGroup) => {
  if (isEdgeCase('playerWithoutPrices', id)) return -1;
  if (season === CardSeasonTypes.InSeason && isEdgeCase('playerWithoutInSeasonPrice', id)) return 0;
  if (scarcity === Unique && isEdgeCase('playerWithHugePrice', id)) return 1250;
  if (scarcity === Limited && isEdgeCase('playerWithKnownFloor', id)) return 0.0523;
  // Worth 0.10 EUR, but rounded to 0 in ETH.
  if (scarcity === Limited && isEdgeCase('playerWithTinyPrice', id)) return 0.00004;
  return undefined;
};

const getFloorPriceOnDay = (priceGroup: PriceGroup, day: number) => {
  const { player, scarcity, season } = priceGroup;
  if (!player.hasCards) return -1;
  const factor =
    SCARCITY_PRICE_FACTORS[scarcity] * (season === CardSeasonTypes.InSeason ? getInSeasonFactor(player) : 1);
  return getEdgeCasePrice(priceGroup) ?? Math.max(MIN_PRICE, roundPrice(getBasePrice(player, day) * factor));
};

const toDayNumber = (timestamp: number) => Math.floor(timestamp / ONE_DAY_AS_MS);

/** Returns the floor price on the given date in ETH, or 0 or -1 if there is none. */
export const getFloorPrice = (priceGroup: PriceGroup, timestamp: number) =>
  getFloorPriceOnDay(priceGroup, toDayNumber(timestamp));

/**
 * Returns the floor price shown in player search results: the in-season price or, if there is none, that of the given
 * price group.
 */
export const getSearchResultFloorPrice = (priceGroup: PriceGroup, timestamp: number) => {
  const inSeason = getFloorPrice({ ...priceGroup, season: CardSeasonTypes.InSeason }, timestamp);
  return inSeason > 0 ? inSeason : getFloorPrice(priceGroup, timestamp);
};

interface Valuation {
  /** In ETH. 0 or -1 if there is none. */
  eth: number;
  origin: ValuationOrigins;
}

/**
 * Number of days over which prices are averaged, by the player's talent. For scarcer cards, the talent is reduced
 * first. Cards of better players and less scarce cards are traded more often, so fewer days are enough.
 */
const PRICE_AVERAGING_PERIODS: [talent: number, days: number, origin: ValuationOrigins][] = [
  [80, 3, ValuationOrigins['3d']],
  [70, 7, ValuationOrigins['7d']],
  [60, 14, ValuationOrigins['14d']],
  [40, 30, ValuationOrigins['30d']],
];
const TALENT_REDUCTIONS = { [Limited]: 0, [Rare]: 10, [SuperRare]: 25, [Unique]: 100 };
const FALLBACK_ORIGINS = [ValuationOrigins.lastSale, ValuationOrigins.bmp, ValuationOrigins.startingPrice];

/** Estimates a price group's value on the given date, based on its floor prices. */
export const getValuation = (priceGroup: PriceGroup, timestamp: number): Valuation => {
  const { player, scarcity } = priceGroup;
  const day = toDayNumber(timestamp);
  const random = createRandom('valuation', player.id, scarcity);
  const [, days, origin] =
    PRICE_AVERAGING_PERIODS.find(([talent]) => player.talent - TALENT_REDUCTIONS[scarcity] >= talent) ?? [];
  const resolvedOrigin = origin ?? random.pick(FALLBACK_ORIGINS);
  const floor = getFloorPriceOnDay(priceGroup, day);
  if (floor < MIN_PRICE || resolvedOrigin === ValuationOrigins.bmp) return { eth: floor, origin: resolvedOrigin };
  const averageFloor = (floor + getFloorPriceOnDay(priceGroup, day - (days ?? 60))) / 2;
  return { eth: Math.max(MIN_PRICE, roundPrice(averageFloor * random.between(0.95, 1.2))), origin: resolvedOrigin };
};
