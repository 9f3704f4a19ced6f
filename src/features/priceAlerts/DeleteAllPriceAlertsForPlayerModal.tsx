import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteAllPriceAlertsByPlayerId } from '@/store/priceAlerts/operations';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const DeleteAllPriceAlertsForPlayerModal = ({
  route: { params },
}: ScreenProps<'DeleteAllPriceAlertsForPlayerModal'>) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { playerId = '', playerName = '' } = params;
  const question = upperFirst(translate('notifications.deleteAllPriceAlerts.confirmation'));
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate('notifications.deleteAllPriceAlerts.deleteConfirmationTitle'))}
      explanation={`${question} ${playerName}${translate('utils.questionMark')}`}
      actionButtonTitle={upperFirst(translate('buttons.deleteAll'))}
      action={() => void dispatch(deleteAllPriceAlertsByPlayerId({ playerId }))}
      closeModal={() => goBack('DeleteAllPriceAlertsForPlayerModal')}
    />
  );
};
