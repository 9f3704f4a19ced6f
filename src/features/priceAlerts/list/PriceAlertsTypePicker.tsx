import { useWrite } from '@/hooks/useWrite';
import { getPriceAlertsTypes } from '@/i18n/priceAlertOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePriceAlertsFilters } from '@/store/priceAlerts/list';
import { selectPriceAlertsType } from '@/store/priceAlerts/listSelectors';
import { useAppDispatch } from '@/store/store';

export const PriceAlertsTypePicker = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('scout.priceAlertsType')}
      items={getPriceAlertsTypes()}
      selectedItemSelector={selectPriceAlertsType}
      // What is held may be alerts of one type alone: a wider choice needs the others.
      onPressItem={(type) => void dispatch(updatePriceAlertsFilters({ type }))}
    />
  );
};
