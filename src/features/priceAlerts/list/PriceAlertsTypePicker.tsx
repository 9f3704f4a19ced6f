import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getPriceAlertsTypes } from '@/i18n/priceAlertOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePriceAlertsFilters } from '@/store/priceAlerts/list';
import { selectPriceAlertsType } from '@/store/priceAlerts/listSelectors';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const PriceAlertsTypePicker = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('scout.priceAlertsType'))}
      items={getPriceAlertsTypes()}
      selectedItemSelector={selectPriceAlertsType}
      // What is held may be alerts of one type alone: a wider choice needs the others.
      onPressItem={(type) => void dispatch(updatePriceAlertsFilters({ type }))}
      onClose={() => goBack('PriceAlertsTypePickerModal')}
    />
  );
};
