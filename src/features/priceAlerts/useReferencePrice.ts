import { type SeasonPriceTable } from '@/records/prices';
import { selectCreatePriceAlertParams } from '@/store/priceAlerts/formSelectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonsAndScarcity } from '@/utils/priceRecords';

/** What the cards that the form describes cost at present, by one of their player's price tables. */
export const useReferencePrice = (table?: SeasonPriceTable) => {
  const { seasons, scarcity } = useAppSelector(selectCreatePriceAlertParams);
  return getPriceForSeasonsAndScarcity(table, seasons, scarcity, useAppSelector(selectMainCurrency));
};
