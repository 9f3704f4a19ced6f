import { useT } from '@/hooks/useT';
import { getPriceAlertsSortOrders } from '@/i18n/priceAlertOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePriceAlertsFilters } from '@/store/priceAlerts/list';
import { selectPriceAlertsSortOrder } from '@/store/priceAlerts/listSelectors';
import { useAppDispatch } from '@/store/store';

export const PriceAlertsSortOrders = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('filters.sortOrder')}
      items={getPriceAlertsSortOrders()}
      selectedItemSelector={selectPriceAlertsSortOrder}
      onPressItem={(sortOrder) => void dispatch(updatePriceAlertsFilters({ sortOrder }))}
    />
  );
};
