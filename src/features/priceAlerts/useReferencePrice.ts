import { type PricesBySeasonAndScarcity } from '@/records/prices';
import { selectCreatePriceAlertParams } from '@/store/priceAlerts/formSelectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonsAndScarcity } from '@/utils/priceRecords';

/**
 * Returns the price in `table` for the seasons and scarcity selected in the form. `price` is `undefined` if there is
 * none, which the table may represent as 0 or -1.
 */
export const useReferencePrice = (table?: PricesBySeasonAndScarcity) => {
  const { seasons, scarcity } = useAppSelector(selectCreatePriceAlertParams);
  const referencePrice = getPriceForSeasonsAndScarcity(table, seasons, scarcity, useAppSelector(selectMainCurrency));
  return {
    ...referencePrice,
    price: referencePrice.price && referencePrice.price > 0 ? referencePrice.price : undefined,
  };
};
