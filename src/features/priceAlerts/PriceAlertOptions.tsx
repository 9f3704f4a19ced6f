import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useTapShieldOnMount } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerById } from '@/store/players/selectors';
import { updatePriceAlertParamsToEdit } from '@/store/priceAlerts/choices';
import { deletePriceAlert } from '@/store/priceAlerts/operations';
import { selectPriceAlertById } from '@/store/priceAlerts/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Menu for editing or deleting a price alert. */
export const PriceAlertOptions = ({ route: { params } }: ScreenProps<'PriceAlertOptionsModal'>) => {
  const { alertConfigId = '', playerId = '' } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const playerName = useAppSelector((state) => selectPlayerById(state, playerId)?.DisplayName) ?? '';
  const editType = useAppSelector((state) => selectPriceAlertById(state, alertConfigId)?.listingType);
  useTapShieldOnMount();
  const closeMenu = () => goBack();
  const editAlert = () => {
    closeMenu();
    dispatch(updatePriceAlertParamsToEdit(alertConfigId));
    push('CreatePriceAlertModal', { alertConfigId, editType, isEditMode: true, playerId, playerName });
  };
  const deleteAlert = () => {
    closeMenu();
    void dispatch(deletePriceAlert({ alertConfigId, playerId }));
  };
  return (
    <SwipeableBottomModal goBack={closeMenu}>
      <BottomSheetHeader title={playerName} closeBottomSheet={closeMenu} />
      <BottomSheetListItem item={{ name: t('buttons.edit'), value: 'edit', icon: 'Edit' }} onPressItem={editAlert} />
      <BottomSheetListItem
        isLast
        item={{ name: t('buttons.delete'), value: 'delete', icon: 'Delete' }}
        onPressItem={deleteAlert}
      />
    </SwipeableBottomModal>
  );
};
