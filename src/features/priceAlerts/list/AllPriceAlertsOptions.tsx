import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { upperFirst } from '@/utils/upperFirst';

/** What can be done with the list of alerts. */
export const AllPriceAlertsOptions = () => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const close = () => goBack('AllPriceAlertsOptions');
  const open = (route: 'PriceAlertsSortOrdersModal' | 'ConfirmDeleteAllPriceAlerts') => () => {
    close();
    push(route);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={upperFirst(translate('notifications.priceAlerts.priceAlerts'))}
        closeBottomSheet={close}
      />
      <BottomSheetListItem
        item={{ name: upperFirst(translate('buttons.sort')), value: 'sort', icon: 'Sort' }}
        onPressItem={open('PriceAlertsSortOrdersModal')}
      />
      <BottomSheetListItem
        item={{ name: upperFirst(translate('buttons.deleteAll')), value: 'deleteAll', icon: 'Delete' }}
        onPressItem={open('ConfirmDeleteAllPriceAlerts')}
      />
    </SwipeableBottomModal>
  );
};
