import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { deleteAllPriceAlerts } from '@/store/priceAlerts/operations';
import { useAppDispatch } from '@/store/store';

export const ConfirmDeleteAllPriceAlerts = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={write('notifications.deleteAllPriceAlerts.deleteConfirmationTitle')}
      explanation={write('notifications.deleteAllPriceAlerts.deleteAllConfirmation')}
      actionButtonTitle={write('buttons.deleteAll')}
      action={() => void dispatch(deleteAllPriceAlerts())}
      closeModal={() => goBack()}
    />
  );
};
