import { CardSeasonTypes } from '@/constants/cards';
import { ValuationOrigins } from '@/constants/market';
import { UppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { rounded } from '../core/numbers';
import { chanceFor } from '../core/random';
import { isCast } from './cast';
import { CARD_SCARCITIES, type CardScarcity } from './scarcities';
import type { Player } from './types';

/** What is asked for: a player's cards of a scarcity, all of them or those of a part of the seasons. */
export interface Lot {
  player: Player;
  scarcity: CardScarcity;
  season: CardSeasonTypes;
}

/** Those of each scarcity. */
export const lotsOf = (player: Player, season: CardSeasonTypes = CardSeasonTypes.All) =>
  CARD_SCARCITIES.map((scarcity): Lot => ({ player, scarcity, season }));

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const FACTORS = { [Limited]: 1, [Rare]: 4, [SuperRare]: 18, [Unique]: 90 };

/** The least that anyone asks. */
export const LEAST = 0.0003;
/** Prices have four decimals. */
export const roundedPrice = (eth: number) => rounded(eth, 4);

/** From 0 to 1, smooth, with a turn every so many days. */
const wave = (id: string, day: number, length: number) => {
  const turn = Math.floor(day / length);
  const part = day / length - turn;
  const [from, to] = [turn, turn + 1].map((one) => chanceFor('price', id, length, one).next()) as [number, number];
  return from + (to - from) * part * part * (3 - 2 * part);
};

/** What an older limited card of a player cost on a day. The better he is, the more steeply it rises. */
const courseOf = remembered(
  10_000,
  ({ id, talent }: Player, day: number) => {
    const usual = LEAST + (talent / 100) ** 5 * 0.12;
    return usual * (0.6 + wave(id, day, 150)) * (0.85 + wave(id, day, 20) * 0.3) * (0.95 + wave(id, day, 3) * 0.1);
  },
  ({ id }, day) => `${id} ${day}`,
);

/** How much more one pays for a card that is in season. */
const inSeasonFactor = ({ id }: Player) => chanceFor('in season', id).between(1.2, 2.2);

/** Prices that are to show something. They never move. */
const castPrice = ({ player: { id }, scarcity, season }: Lot) => {
  if (isCast('playerWithoutPrices', id)) return -1;
  if (season === CardSeasonTypes.InSeason && isCast('playerWithoutInSeasonPrice', id)) return 0;
  if (scarcity === Unique && isCast('playerWithHugePrice', id)) return 1250;
  if (scarcity === Limited && isCast('playerWithKnownFloor', id)) return 0.0523;
  if (scarcity === Limited && isCast('playerWithTinyPrice', id)) return 0.00004; // ten cents, and nothing in ETH
  return undefined;
};

const priceOn = (lot: Lot, day: number) => {
  const { player, scarcity, season } = lot;
  if (!player.hasCards) return -1;
  const factor = FACTORS[scarcity] * (season === CardSeasonTypes.InSeason ? inSeasonFactor(player) : 1);
  return castPrice(lot) ?? Math.max(LEAST, roundedPrice(courseOf(player, day) * factor));
};

const dayOf = (instant: number) => Math.floor(instant / ONE_DAY_AS_MS);

/** The lowest price that is asked on the day of an instant, in ETH; 0 or -1 where nobody asks any. */
export const floorOf = (lot: Lot, instant: number) => priceOn(lot, dayOf(instant));

/** What the tile of a player who was found shows: the price of cards in season, if anyone asks one. */
export const shownFloorOf = (lot: Lot, instant: number) => {
  const inSeason = floorOf({ ...lot, season: CardSeasonTypes.InSeason }, instant);
  return inSeason > 0 ? inSeason : floorOf(lot, instant);
};

interface Valuation {
  /** In ETH; 0 or -1 for none. */
  eth: number;
  origin: ValuationOrigins;
}

/** The more a lot is traded, the fewer days are enough for an average. */
const DAYS: [talent: number, days: number, origin: ValuationOrigins][] = [
  [80, 3, ValuationOrigins['3d']],
  [70, 7, ValuationOrigins['7d']],
  [60, 14, ValuationOrigins['14d']],
  [40, 30, ValuationOrigins['30d']],
];
const LESS_TRADED = { [Limited]: 0, [Rare]: 10, [SuperRare]: 25, [Unique]: 100 };
const WITHOUT_SALES = [ValuationOrigins.lastSale, ValuationOrigins.bmp, ValuationOrigins.startingPrice];

/** What a card was worth on the day of an instant, by its last sales. */
export const valuationOf = (lot: Lot, instant: number): Valuation => {
  const { player, scarcity } = lot;
  const day = dayOf(instant);
  const chance = chanceFor('valuation', player.id, scarcity);
  const [, days, origin] = DAYS.find(([talent]) => player.talent - LESS_TRADED[scarcity] >= talent) ?? [];
  const found = origin ?? chance.pick(WITHOUT_SALES);
  const floor = priceOn(lot, day);
  if (floor < LEAST || found === ValuationOrigins.bmp) return { eth: floor, origin: found };
  const mean = (floor + priceOn(lot, day - (days ?? 60))) / 2;
  return { eth: Math.max(LEAST, roundedPrice(mean * chance.between(0.95, 1.2))), origin: found };
};
