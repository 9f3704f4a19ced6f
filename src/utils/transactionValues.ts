import { Currencies } from '@/constants/currencies';
import type { AuctionDetailsRecord, OfferValueRecord, SideValueRecord } from '@/records/cards';
import type { RewardCardDetailsRecord } from '@/records/gallery';
import type { MarketPriceRecord, PastValuationRecord, TradingAverageRecord } from '@/records/prices';

interface Worth {
  then?: PastValuationRecord;
  average?: TradingAverageRecord;
  floor?: MarketPriceRecord;
}

/** What a card alone is worth, in the form in which offers tell it. A value that is missing stays so. */
const getValues = ({ then, average, floor }: Worth): OfferValueRecord => {
  const side = (valuation_history = NaN, cards = NaN, lowest = NaN): SideValueRecord => ({
    eth: 0,
    valuation_history,
    cards,
    floor: lowest,
  });
  return {
    value_eth: side(then?.Valuation, average?.Average, floor?.Price),
    value_eur: side(then?.Eur, average?.EurAverage, floor?.PriceEur),
    value_gbp: side(then?.Gbp, average?.GbpAverage, floor?.PriceGbp),
    value_usd: side(then?.Usd, average?.UsdAverage, floor?.PriceUsd),
  };
};

export const getAuctionValues = ({ card, valuation_then: then }: AuctionDetailsRecord): OfferValueRecord =>
  getValues({ then, average: card?.rt, floor: card?.bmp });

export const getRewardValues = ({ valueThen: then, average, floor }: RewardCardDetailsRecord): OfferValueRecord =>
  getValues({ then, average, floor });

interface Deal {
  received?: OfferValueRecord;
  sent?: OfferValueRecord;
  /** In ETH: what the manager paid in an auction. */
  price?: number;
}

/** What the manager has gained, on that day and by today's prices. What was paid in ETH is compared in ETH. */
export const getGains = ({ received, sent, price }: Deal, mainCurrency: Currencies) => {
  const currency = sent ? mainCurrency : Currencies.eth;
  const [gets, gives] = [received?.[`value_${currency}`], sent?.[`value_${currency}`]];
  if (!gets || !(gives || price)) return { then: 0, today: 0, currency: mainCurrency };
  return {
    then: gets.valuation_history - (gives?.valuation_history ?? price ?? NaN),
    today: gets.cards - (gives?.cards ?? price ?? NaN),
    currency,
  };
};
