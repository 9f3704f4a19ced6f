import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useTimeToRead } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerById } from '@/store/players/selectors';
import { updatePriceAlertParamsToEdit } from '@/store/priceAlerts/choices';
import { deletePriceAlert } from '@/store/priceAlerts/operations';
import { selectPriceAlertById } from '@/store/priceAlerts/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** What can be done with an alert. */
export const PriceAlertOptions = ({ route: { params } }: ScreenProps<'PriceAlertOptionsModal'>) => {
  const { alertConfigId = '', playerId = '' } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const playerName = useAppSelector((state) => selectPlayerById(state, playerId)?.DisplayName) ?? '';
  const editType = useAppSelector((state) => selectPriceAlertById(state, alertConfigId)?.listingType);
  useTimeToRead();
  const close = () => goBack();
  const edit = () => {
    close();
    dispatch(updatePriceAlertParamsToEdit(alertConfigId));
    push('CreatePriceAlertModal', { alertConfigId, editType, isEditMode: true, playerId, playerName });
  };
  const remove = () => {
    close();
    void dispatch(deletePriceAlert({ alertConfigId, playerId }));
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={playerName} closeBottomSheet={close} />
      <BottomSheetListItem item={{ name: write('buttons.edit'), value: 'edit', icon: 'Edit' }} onPressItem={edit} />
      <BottomSheetListItem
        isLast
        item={{ name: write('buttons.delete'), value: 'delete', icon: 'Delete' }}
        onPressItem={remove}
      />
    </SwipeableBottomModal>
  );
};
