import { Currencies } from '@/constants/currencies';

/** What one ETH is worth in each currency. */
export type PriceInfo = Partial<Record<Currencies, number>>;

/** A typed number. Both "1,5" and "1.5" are one and a half, nothing is 0, and what is no number gives NaN. */
export const safelyConvertToNumber = (text: string): number => Number(text.replace(',', '.'));

/** Without a rate the amount comes back as it is; -1 stands for "no price" and is never converted. */
export const convertPriceToEth = (amount: number, currency: Currencies, priceInfo?: PriceInfo | null): number => {
  const rate = priceInfo?.[currency];
  return rate && amount && amount !== -1 ? amount / rate : amount;
};

/** The ETH amount to search for, from what was typed into a price filter. */
export const getEthPrice = (currency: Currencies, typed: string, priceInfo?: PriceInfo | null): number => {
  const amount = safelyConvertToNumber(typed);
  return currency === Currencies.eth ? amount : convertPriceToEth(amount, currency, priceInfo);
};
