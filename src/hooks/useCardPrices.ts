import type { Currencies } from '@/constants/currencies';
import type { MarketPriceRecord, TradingAverageRecord } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getMarketPrice, getTradingAverageForCurrency } from '@/utils/priceRecords';
import { useFormatPrice } from './useFormatPrice';

const usePriceFormatter = <Price>(getAmount: (price: Price, currency: Currencies) => number) => {
  const formatPrice = useFormatPrice();
  const mainCurrency = useAppSelector(selectMainCurrency);
  return (price: Price, currency: Currencies = mainCurrency) => formatPrice(getAmount(price, currency), currency);
};

/** Returns a formatter for floor prices, in the main currency by default. A price of 0 counts as missing. */
export const useGetMarketPrice = () =>
  usePriceFormatter<MarketPriceRecord | null | undefined>((price, currency) => getMarketPrice(price, currency) || -1);

const getTradingAverageAmount = (averages: TradingAverageRecord | null | undefined, currency: Currencies) =>
  getTradingAverageForCurrency(currency, averages);
/** Returns a formatter for the average of recent sales, in the main currency by default. An average of 0 is valid. */
export const useGetTradingAverage = () => usePriceFormatter(getTradingAverageAmount);
