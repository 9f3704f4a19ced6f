import { useWrite } from '@/hooks/useWrite';
import { getPriceAlertsSortOrders } from '@/i18n/priceAlertOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePriceAlertsFilters } from '@/store/priceAlerts/list';
import { selectPriceAlertsSortOrder } from '@/store/priceAlerts/listSelectors';
import { useAppDispatch } from '@/store/store';

export const PriceAlertsSortOrders = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('filters.sortOrder')}
      items={getPriceAlertsSortOrders()}
      selectedItemSelector={selectPriceAlertsSortOrder}
      onPressItem={(sortOrder) => void dispatch(updatePriceAlertsFilters({ sortOrder }))}
    />
  );
};
