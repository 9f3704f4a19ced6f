import type { PriceAlertTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { selectCanCreateMarketNotifications } from '@/store/notifications/selectors';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface CreatePriceAlertButtonProps {
  playerId: string;
  playerName: string;
  type?: PriceAlertTypes;
  closeModal: () => void;
}

/** Footer below a player's alerts, with a button that opens the form for a new alert. */
export const CreatePriceAlertButton = ({ playerId, playerName, type, closeModal }: CreatePriceAlertButtonProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const canCreate = useAppSelector(selectCanCreateMarketNotifications);
  const openForm = () => {
    closeModal();
    dispatch(beginPriceAlert(type));
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <SheetButtons>
      <FilledButton
        primary
        disabled={!canCreate}
        title={t('notifications.priceAlerts.createPriceAlert')}
        onPress={openForm}
      />
    </SheetButtons>
  );
};
