import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { PlayerPricesResponse } from '@/records/players';
import type { CurrencyValues, MarketPriceRecord, CardPricesByScarcityAndSeason } from '@/records/prices';
import { countReleasedCards } from '../world/cards';
import { EXCHANGE_RATES } from '../world/exchangeRates';
import { getFloorPrice, getValuation, type PriceGroup } from '../world/prices';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';

/** Converts ETH to a currency, rounded to cents, or to four decimals for ETH. */
const convertEth = (eth: number, currency: Currencies) => {
  if (eth <= 0) return eth; // 0 and -1 mean "no price" in every currency
  const factor = currency === Currencies.eth ? 10_000 : 100;
  return Math.round(eth * EXCHANGE_RATES[currency] * factor) / factor;
};

// The API sends prices in several forms, such as a number in ETH or one of the following objects.

/** Returns an amount of ETH in every currency. */
export const toCurrencyValues = (eth: number): CurrencyValues => ({
  eth: convertEth(eth, Currencies.eth),
  eur: convertEth(eth, Currencies.eur),
  usd: convertEth(eth, Currencies.usd),
  gbp: convertEth(eth, Currencies.gbp),
});
/** Returns a floor price in every currency. */
export const marketPrice = (eth: number): MarketPriceRecord => {
  const { eth: Price, eur: PriceEur, usd: PriceUsd, gbp: PriceGbp } = toCurrencyValues(eth);
  return { Price, PriceEur, PriceUsd, PriceGbp };
};
/** Returns the average price of recent sales in every currency. */
export const toAveragePrice = (eth: number) => {
  const { eth: Average, eur: EurAverage, usd: UsdAverage, gbp: GbpAverage } = toCurrencyValues(eth);
  return { Average, EurAverage, UsdAverage, GbpAverage };
};
/** Returns what a card was worth at a certain time, in every currency. */
export const toPastValuation = (eth: number) => {
  const { eth: Valuation, eur: Eur, usd: Usd, gbp: Gbp } = toCurrencyValues(eth);
  return { Valuation, Eur, Usd, Gbp };
};

const { All, Classic, InSeason } = CardSeasonTypes;

/** Returns a value for each scarcity and season type in which the player's cards have a price. */
const mapPriceGroups = <Value>(player: Player, now: number, getValue: (priceGroup: PriceGroup) => Value) =>
  CARD_SCARCITIES.flatMap((scarcity) =>
    [All, Classic, InSeason].flatMap((season) => {
      const priceGroup = { player, scarcity, season };
      return getFloorPrice(priceGroup, now) > 0 ? [{ scarcity, season, value: getValue(priceGroup) }] : [];
    }),
  );

const toValuationRecord = (priceGroup: PriceGroup, now: number) => {
  const { eth, origin } = getValuation(priceGroup, now);
  return { ...toCurrencyValues(eth), origin, period: origin };
};

type ByScarcity<Value> = Partial<Record<CardScarcity, Value>>;

/** Returns a player's prices by scarcity, then by season type, as the player page shows them. */
export const toPricesByScarcityAndSeason = (player: Player, now: number): CardPricesByScarcityAndSeason => {
  const toPriceEntry = (priceGroup: PriceGroup) => ({
    bestMarketPrice: toCurrencyValues(getFloorPrice(priceGroup, now)),
    valuation: toValuationRecord(priceGroup, now),
    supply: countReleasedCards(priceGroup, now),
  });
  const split: ByScarcity<Partial<Record<CardSeasonTypes, ReturnType<typeof toPriceEntry>>>> = {};
  for (const { scarcity, season, value } of mapPriceGroups(player, now, toPriceEntry))
    split[scarcity] = { ...split[scarcity], [season]: value };
  return split;
};

/** Returns a player's floor prices and valuations, each by season type, then by scarcity. */
export const toPlayerPricesResponse = (player: Player, now: number): PlayerPricesResponse => {
  const toTable = <Value>(getValue: (priceGroup: PriceGroup) => Value) => {
    const table: Record<CardSeasonTypes, ByScarcity<Value>> = { [All]: {}, [Classic]: {}, [InSeason]: {} };
    for (const { scarcity, season, value } of mapPriceGroups(player, now, getValue)) table[season][scarcity] = value;
    return table;
  };
  return {
    floor: toTable((priceGroup) => toCurrencyValues(getFloorPrice(priceGroup, now))),
    last_avg: toTable((priceGroup) => toValuationRecord(priceGroup, now)),
  };
};
