import { Currencies } from '@/constants/currencies';

/** Value of one ETH in each currency. The rates never change. */
export const EXCHANGE_RATES: Record<Currencies, number> = {
  [Currencies.eth]: 1,
  [Currencies.eur]: 2500,
  [Currencies.usd]: 2900,
  [Currencies.gbp]: 2150,
};
