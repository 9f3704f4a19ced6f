import { Currencies } from '@/constants/currencies';
import type { AuctionDetailsRecord, TransactionValuesRecord, TransactionSideValueRecord } from '@/records/cards';
import type { RewardCardDetailsRecord } from '@/records/gallery';
import type { MarketPriceRecord, PastValuationRecord, TradingAverageRecord } from '@/records/prices';

interface CardValues {
  past?: PastValuationRecord;
  average?: TradingAverageRecord;
  floor?: MarketPriceRecord;
}

/** Returns the value of a single card in the format that offers use. Unknown values are `NaN`. */
const toTransactionValues = ({ past, average, floor }: CardValues): TransactionValuesRecord => {
  const createSide = (valuation_history = NaN, cards = NaN, floorPrice = NaN): TransactionSideValueRecord => ({
    eth: 0,
    valuation_history,
    cards,
    floor: floorPrice,
  });
  return {
    value_eth: createSide(past?.Valuation, average?.Average, floor?.Price),
    value_eur: createSide(past?.Eur, average?.EurAverage, floor?.PriceEur),
    value_gbp: createSide(past?.Gbp, average?.GbpAverage, floor?.PriceGbp),
    value_usd: createSide(past?.Usd, average?.UsdAverage, floor?.PriceUsd),
  };
};

/** Returns the details of an auction, including the value of its card. */
export const getOfferDetailFromAuction = ({ auction, card, valuation_then: past }: AuctionDetailsRecord) => ({
  auction,
  card,
  values: toTransactionValues({ past, average: card?.rt, floor: card?.bmp }),
});

/** Returns the details of a reward, including the value of its card. */
export const getOfferDetailFromReward = ({ card, valueThen: past, average, floor }: RewardCardDetailsRecord) => ({
  card,
  date: past?.Date,
  values: toTransactionValues({ past, average, floor }),
});

interface Deal {
  receivedValues?: TransactionValuesRecord;
  sentValues?: TransactionValuesRecord;
  /** What the manager paid in an auction, in ETH. */
  price?: number;
}

/** Returns `NaN` for unknown values, which the server sends as -1, so that the gain is `NaN` too. */
const toNaNIfUnknown = (value: number) => (value === -1 ? NaN : value);

/**
 * Returns the manager's gain from a deal, at the prices of that day and at today's prices. For an auction, the gain is
 * in ETH, like the price.
 */
export const getDealGains = ({ receivedValues, sentValues, price }: Deal, mainCurrency: Currencies) => {
  const currency = sentValues ? mainCurrency : Currencies.eth;
  const [received, sent] = [receivedValues?.[`value_${currency}`], sentValues?.[`value_${currency}`]];
  if (!received || !(sent || price)) return { onDay: 0, today: 0, currency: mainCurrency };
  return {
    onDay: toNaNIfUnknown(received.valuation_history) - toNaNIfUnknown(sent?.valuation_history ?? price ?? NaN),
    today: toNaNIfUnknown(received.cards) - toNaNIfUnknown(sent?.cards ?? price ?? NaN),
    currency,
  };
};
