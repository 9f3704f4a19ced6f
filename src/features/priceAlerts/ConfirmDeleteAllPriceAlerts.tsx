import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { deleteAllPriceAlerts } from '@/store/priceAlerts/operations';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const ConfirmDeleteAllPriceAlerts = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate('notifications.deleteAllPriceAlerts.deleteConfirmationTitle'))}
      explanation={upperFirst(translate('notifications.deleteAllPriceAlerts.deleteAllConfirmation'))}
      actionButtonTitle={upperFirst(translate('buttons.deleteAll'))}
      action={() => void dispatch(deleteAllPriceAlerts())}
      closeModal={() => goBack('ConfirmDeleteAllPriceAlerts')}
    />
  );
};
