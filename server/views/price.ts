import { Currencies } from '@/constants/currencies';
import { RATES } from '../world/rates';

/** Whole cents of a currency; ETH keeps four decimals. */
const inCurrency = (eth: number, currency: Currencies) => {
  const parts = currency === Currencies.eth ? 10_000 : 100;
  return Math.round(eth * RATES[currency] * parts) / parts;
};

/** An amount of ETH in each currency. */
export const amounts = (eth: number): Record<Currencies, number> => ({
  eth: inCurrency(eth, Currencies.eth),
  eur: inCurrency(eth, Currencies.eur),
  usd: inCurrency(eth, Currencies.usd),
  gbp: inCurrency(eth, Currencies.gbp),
});
