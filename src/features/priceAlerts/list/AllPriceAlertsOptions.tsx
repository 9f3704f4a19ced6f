import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';

/** Menu for sorting the price alerts or deleting all of them. */
export const AllPriceAlertsOptions = () => {
  const t = useT();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const closeMenu = () => goBack();
  const replaceMenuWith = (route: 'PriceAlertsSortOrdersModal' | 'ConfirmDeleteAllPriceAlerts') => () => {
    closeMenu();
    push(route);
  };
  return (
    <SwipeableBottomModal goBack={closeMenu}>
      <BottomSheetHeader
        displayDragIndicator
        title={t('notifications.priceAlerts.priceAlerts')}
        closeBottomSheet={closeMenu}
      />
      <BottomSheetListItem
        item={{ name: t('buttons.sort'), value: 'sort', icon: 'Sort' }}
        onPressItem={replaceMenuWith('PriceAlertsSortOrdersModal')}
      />
      <BottomSheetListItem
        item={{ name: t('buttons.deleteAll'), value: 'deleteAll', icon: 'Delete' }}
        onPressItem={replaceMenuWith('ConfirmDeleteAllPriceAlerts')}
      />
    </SwipeableBottomModal>
  );
};
