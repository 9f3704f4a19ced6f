import { useT } from '@/hooks/useT';
import { getPriceAlertsTypes } from '@/i18n/priceAlertOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePriceAlertsFilters } from '@/store/priceAlerts/list';
import { selectPriceAlertsType } from '@/store/priceAlerts/listSelectors';
import { useAppDispatch } from '@/store/store';

export const PriceAlertsTypePicker = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('scout.priceAlertsType')}
      items={getPriceAlertsTypes()}
      selectedItemSelector={selectPriceAlertsType}
      // Refetches the list, because it may contain only alerts of the previously selected type.
      onPressItem={(type) => void dispatch(updatePriceAlertsFilters({ type }))}
    />
  );
};
