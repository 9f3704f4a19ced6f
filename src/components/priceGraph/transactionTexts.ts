import { CurrenciesFromSymbols } from '@/constants/currencies';
import { RestrictedTransactionTypes } from '@/constants/market';
import type { Sports } from '@/constants/sports';
import { translate, type TextKey } from '@/i18n/translate';
import type { PriceGraphPointRecord } from '@/records/priceGraph';
import { getSupplyFromScarcity } from '@/utils/scarcities';

const TRANSACTION_NAME_KEYS: Record<RestrictedTransactionTypes, TextKey> = {
  [RestrictedTransactionTypes.Auction]: 'market.auctions',
  [RestrictedTransactionTypes.DirectOffer]: 'market.directOffers',
  [RestrictedTransactionTypes.PublicOffer]: 'market.publicOffers',
  [RestrictedTransactionTypes.InstantBuy]: 'market.instantBuy',
};
/** Returns a name such as "direct offer", or an empty string for an unknown type. */
export const getTransactionName = (type: RestrictedTransactionTypes): string =>
  Object.hasOwn(TRANSACTION_NAME_KEYS, type) ? translate(TRANSACTION_NAME_KEYS[type], { count: 1 }) : '';

/** Returns the currency with this symbol, or `undefined` if there is none. */
export const getCurrencyFromSymbol = (symbol: string) =>
  Object.hasOwn(CurrenciesFromSymbols, symbol)
    ? CurrenciesFromSymbols[symbol as keyof typeof CurrenciesFromSymbols]
    : undefined;

/**
 * Returns how many cards of the transaction's scarcity exist per player and season, or 0 if that number isn't fixed.
 */
export const getCardSupply = ({ scarcity }: PriceGraphPointRecord['tooltipData'], sport: Sports): number =>
  Math.max(0, getSupplyFromScarcity(scarcity, sport));
