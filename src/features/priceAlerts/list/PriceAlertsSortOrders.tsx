import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getPriceAlertsSortOrders } from '@/i18n/priceAlertOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePriceAlertsFilters } from '@/store/priceAlerts/list';
import { selectPriceAlertsSortOrder } from '@/store/priceAlerts/listSelectors';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const PriceAlertsSortOrders = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('filters.sortOrder'))}
      items={getPriceAlertsSortOrders()}
      selectedItemSelector={selectPriceAlertsSortOrder}
      onPressItem={(sortOrder) => void dispatch(updatePriceAlertsFilters({ sortOrder }))}
      onClose={() => goBack('PriceAlertsSortOrdersModal')}
    />
  );
};
