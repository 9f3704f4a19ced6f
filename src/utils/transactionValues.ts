import { Currencies } from '@/constants/currencies';
import type { AuctionDetailsRecord, TransactionValuesRecord, SideValueRecord } from '@/records/cards';
import type { RewardCardDetailsRecord } from '@/records/gallery';
import type { MarketPriceRecord, PastValuationRecord, TradingAverageRecord } from '@/records/prices';

interface Worth {
  past?: PastValuationRecord;
  average?: TradingAverageRecord;
  floor?: MarketPriceRecord;
}

/** What a card alone is worth, in the form in which offers tell it. A value that is missing stays so. */
const getValues = ({ past, average, floor }: Worth): TransactionValuesRecord => {
  const side = (valuation_history = NaN, cards = NaN, lowest = NaN): SideValueRecord => ({
    eth: 0,
    valuation_history,
    cards,
    floor: lowest,
  });
  return {
    value_eth: side(past?.Valuation, average?.Average, floor?.Price),
    value_eur: side(past?.Eur, average?.EurAverage, floor?.PriceEur),
    value_gbp: side(past?.Gbp, average?.GbpAverage, floor?.PriceGbp),
    value_usd: side(past?.Usd, average?.UsdAverage, floor?.PriceUsd),
  };
};

/** An auction's answer, with what its card was worth. */
export const getOfferDetailFromAuction = ({ auction, card, valuation_then: past }: AuctionDetailsRecord) => ({
  auction,
  card,
  values: getValues({ past, average: card?.rt, floor: card?.bmp }),
});

/** A reward's answer, with what its card was worth. */
export const getOfferDetailFromReward = ({ card, valueThen: past, average, floor }: RewardCardDetailsRecord) => ({
  card,
  date: past?.Date,
  values: getValues({ past, average, floor }),
});

interface Deal {
  receivedValues?: TransactionValuesRecord;
  sentValues?: TransactionValuesRecord;
  /** In ETH: what the manager paid in an auction. */
  price?: number;
}

/** Nobody knows what a card without a price has brought: -1 is no amount to reckon with. */
const known = (value: number) => (value === -1 ? NaN : value);

/** What the manager has gained, on that day and by today's prices. What was paid in ETH is compared in ETH. */
export const getGains = ({ receivedValues, sentValues, price }: Deal, mainCurrency: Currencies) => {
  const currency = sentValues ? mainCurrency : Currencies.eth;
  const [gets, gives] = [receivedValues?.[`value_${currency}`], sentValues?.[`value_${currency}`]];
  if (!gets || !(gives || price)) return { onDay: 0, today: 0, currency: mainCurrency };
  return {
    onDay: known(gets.valuation_history) - known(gives?.valuation_history ?? price ?? NaN),
    today: known(gets.cards) - known(gives?.cards ?? price ?? NaN),
    currency,
  };
};
