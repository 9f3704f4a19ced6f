import { type SeasonPriceTable } from '@/records/prices';
import { selectCreatePriceAlertParams } from '@/store/priceAlerts/formSelectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonsAndScarcity } from '@/utils/priceRecords';

/** What the cards that the form describes cost at present, by one of their player's price tables: 0 or -1 is no price. */
export const useReferencePrice = (table?: SeasonPriceTable) => {
  const { seasons, scarcity } = useAppSelector(selectCreatePriceAlertParams);
  const found = getPriceForSeasonsAndScarcity(table, seasons, scarcity, useAppSelector(selectMainCurrency));
  return { ...found, price: found.price && found.price > 0 ? found.price : undefined };
};
