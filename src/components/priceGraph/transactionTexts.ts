import { CurrenciesFromSymbols } from '@/constants/currencies';
import { RestrictedTransactionTypes } from '@/constants/market';
import type { Sports } from '@/constants/sports';
import { translate, type TextKey } from '@/i18n/translate';
import type { PriceGraphPointRecord } from '@/records/priceGraph';
import { getSupplyFromScarcity } from '@/utils/scarcities';

const NAMES: Record<RestrictedTransactionTypes, TextKey> = {
  [RestrictedTransactionTypes.Auction]: 'market.auctions',
  [RestrictedTransactionTypes.DirectOffer]: 'market.directOffers',
  [RestrictedTransactionTypes.PublicOffer]: 'market.publicOffers',
  [RestrictedTransactionTypes.InstantBuy]: 'market.instantBuy',
};
/** "direct offer"; empty for a type that the app does not know. */
export const getTransactionName = (type: RestrictedTransactionTypes): string =>
  Object.hasOwn(NAMES, type) ? translate(NAMES[type], { count: 1 }) : '';

/** Nothing for a sign that is no currency's. */
export const getCurrencyFromSymbol = (symbol: string) =>
  Object.hasOwn(CurrenciesFromSymbols, symbol)
    ? CurrenciesFromSymbols[symbol as keyof typeof CurrenciesFromSymbols]
    : undefined;

/** How many cards there are of a transaction's scarcity; 0 where that is not known. */
export const getSupply = ({ scarcity }: PriceGraphPointRecord['tooltipData'], sport: Sports): number =>
  Math.max(0, getSupplyFromScarcity(scarcity, sport));
