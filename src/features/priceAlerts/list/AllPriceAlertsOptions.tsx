import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';

/** What can be done with the list of alerts. */
export const AllPriceAlertsOptions = () => {
  const write = useWrite();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const close = () => goBack();
  const open = (route: 'PriceAlertsSortOrdersModal' | 'ConfirmDeleteAllPriceAlerts') => () => {
    close();
    push(route);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={write('notifications.priceAlerts.priceAlerts')}
        closeBottomSheet={close}
      />
      <BottomSheetListItem
        item={{ name: write('buttons.sort'), value: 'sort', icon: 'Sort' }}
        onPressItem={open('PriceAlertsSortOrdersModal')}
      />
      <BottomSheetListItem
        item={{ name: write('buttons.deleteAll'), value: 'deleteAll', icon: 'Delete' }}
        onPressItem={open('ConfirmDeleteAllPriceAlerts')}
      />
    </SwipeableBottomModal>
  );
};
