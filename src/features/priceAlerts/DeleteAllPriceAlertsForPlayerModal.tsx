import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteAllPriceAlertsByPlayerId } from '@/store/priceAlerts/operations';
import { useAppDispatch } from '@/store/store';

export const DeleteAllPriceAlertsForPlayerModal = ({
  route: { params },
}: ScreenProps<'DeleteAllPriceAlertsForPlayerModal'>) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { playerId = '', playerName = '' } = params;
  const question = t('notifications.deleteAllPriceAlerts.confirmation');
  return (
    <ConfirmDialogSheet
      title={t('notifications.deleteAllPriceAlerts.deleteConfirmationTitle')}
      explanation={`${question} ${playerName}${translate('utils.questionMark')}`}
      actionButtonTitle={t('buttons.deleteAll')}
      action={() => void dispatch(deleteAllPriceAlertsByPlayerId({ playerId }))}
      closeModal={() => goBack()}
    />
  );
};
