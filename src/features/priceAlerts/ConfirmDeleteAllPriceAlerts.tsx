import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { deleteAllPriceAlerts } from '@/store/priceAlerts/operations';
import { useAppDispatch } from '@/store/store';

export const ConfirmDeleteAllPriceAlerts = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={t('notifications.deleteAllPriceAlerts.deleteConfirmationTitle')}
      explanation={t('notifications.deleteAllPriceAlerts.deleteAllConfirmation')}
      actionButtonTitle={t('buttons.deleteAll')}
      action={() => void dispatch(deleteAllPriceAlerts())}
      closeModal={() => goBack()}
    />
  );
};
