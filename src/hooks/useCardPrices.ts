import type { Currencies } from '@/constants/currencies';
import type { MarketPriceRecord, TradingAverageRecord } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getMarketPrice, getTradingAverageForCurrency } from '@/utils/priceRecords';
import { useFormatPrice } from './useFormatPrice';

const usePriceWriter = <Price>(amountOf: (price: Price, currency: Currencies) => number) => {
  const formatPrice = useFormatPrice();
  const mainCurrency = useAppSelector(selectMainCurrency);
  return (price: Price, currency: Currencies = mainCurrency) => formatPrice(amountOf(price, currency), currency);
};

/** Writes floor prices, in the main currency unless another is given. A floor of 0 is no price. */
export const useGetMarketPrice = () => usePriceWriter<MarketPriceRecord | null | undefined>(getMarketPrice);

const getAverage = (averages: TradingAverageRecord | null | undefined, currency: Currencies) =>
  getTradingAverageForCurrency(currency, averages);
/** The same for what cards went for lately, where 0 is an amount. */
export const useGetTradingAverage = () => usePriceWriter(getAverage);
