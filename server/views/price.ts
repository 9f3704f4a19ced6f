import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { PlayerPricesAnswer } from '@/records/players';
import type { CurrencyValues, MarketPriceRecord, PriceSplit } from '@/records/prices';
import { supplyOf } from '../world/cards';
import { floorOf, valuationOf, type Lot } from '../world/prices';
import { RATES } from '../world/rates';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';

/** Whole cents of a currency; ETH keeps four decimals. */
const inCurrency = (eth: number, currency: Currencies) => {
  if (eth <= 0) return eth; // no price is 0 or -1 in every currency
  const parts = currency === Currencies.eth ? 10_000 : 100;
  return Math.round(eth * RATES[currency] * parts) / parts;
};

// The API writes a price in five ways: as a bare number of ETH, and in these.

/** An amount of ETH in each currency. */
export const amounts = (eth: number): CurrencyValues => ({
  eth: inCurrency(eth, Currencies.eth),
  eur: inCurrency(eth, Currencies.eur),
  usd: inCurrency(eth, Currencies.usd),
  gbp: inCurrency(eth, Currencies.gbp),
});
/** Floor prices. */
export const marketPrice = (eth: number): MarketPriceRecord => {
  const { eth: Price, eur: PriceEur, usd: PriceUsd, gbp: PriceGbp } = amounts(eth);
  return { Price, PriceEur, PriceUsd, PriceGbp };
};
/** Averages of the last sales. */
export const averagePrice = (eth: number) => {
  const { eth: Average, eur: EurAverage, usd: UsdAverage, gbp: GbpAverage } = amounts(eth);
  return { Average, EurAverage, UsdAverage, GbpAverage };
};
/** What a card was worth on a past day. */
export const pastValuation = (eth: number) => {
  const { eth: Valuation, eur: Eur, usd: Usd, gbp: Gbp } = amounts(eth);
  return { Valuation, Eur, Usd, Gbp };
};

const { All, Classic, InSeason } = CardSeasonTypes;

/** Something of each scarcity and part of the seasons in which a player's cards have a price; the others are left out. */
const whereThereIsAPrice = <Value>(player: Player, now: number, make: (lot: Lot) => Value) =>
  CARD_SCARCITIES.flatMap((scarcity) =>
    [All, Classic, InSeason].flatMap((season) => {
      const lot = { player, scarcity, season };
      return floorOf(lot, now) > 0 ? [{ scarcity, season, value: make(lot) }] : [];
    }),
  );

const valuationRecord = (lot: Lot, now: number) => {
  const { eth, origin } = valuationOf(lot, now);
  return { ...amounts(eth), origin, period: origin };
};

type ByScarcity<Value> = Partial<Record<CardScarcity, Value>>;

/** A player's prices by scarcity, then by season, as his page has them. */
export const priceSplit = (player: Player, now: number): PriceSplit => {
  const entryOf = (lot: Lot) => ({
    bestMarketPrice: amounts(floorOf(lot, now)),
    valuation: valuationRecord(lot, now),
    supply: supplyOf(lot, now),
  });
  const split: ByScarcity<Partial<Record<CardSeasonTypes, ReturnType<typeof entryOf>>>> = {};
  for (const { scarcity, season, value } of whereThereIsAPrice(player, now, entryOf))
    split[scarcity] = { ...split[scarcity], [season]: value };
  return split;
};

/** The same prices by season, then by scarcity: one table of floors and one of valuations. */
export const priceTables = (player: Player, now: number): PlayerPricesAnswer => {
  const tableOf = <Value>(make: (lot: Lot) => Value) => {
    const table: Record<CardSeasonTypes, ByScarcity<Value>> = { [All]: {}, [Classic]: {}, [InSeason]: {} };
    for (const { scarcity, season, value } of whereThereIsAPrice(player, now, make)) table[season][scarcity] = value;
    return table;
  };
  return {
    floor: tableOf((lot) => amounts(floorOf(lot, now))),
    last_avg: tableOf((lot) => valuationRecord(lot, now)),
  };
};
