import { Currencies } from '@/constants/currencies';

/** What one ETH is worth, now and on every past day. */
export const RATES: Record<Currencies, number> = {
  [Currencies.eth]: 1,
  [Currencies.eur]: 2500,
  [Currencies.usd]: 2900,
  [Currencies.gbp]: 2150,
};
