import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteAllPriceAlertsByPlayerId } from '@/store/priceAlerts/operations';
import { useAppDispatch } from '@/store/store';

export const DeleteAllPriceAlertsForPlayerModal = ({
  route: { params },
}: ScreenProps<'DeleteAllPriceAlertsForPlayerModal'>) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { playerId = '', playerName = '' } = params;
  const question = write('notifications.deleteAllPriceAlerts.confirmation');
  return (
    <ConfirmDialogSheet
      title={write('notifications.deleteAllPriceAlerts.deleteConfirmationTitle')}
      explanation={`${question} ${playerName}${translate('utils.questionMark')}`}
      actionButtonTitle={write('buttons.deleteAll')}
      action={() => void dispatch(deleteAllPriceAlertsByPlayerId({ playerId }))}
      closeModal={() => goBack()}
    />
  );
};
