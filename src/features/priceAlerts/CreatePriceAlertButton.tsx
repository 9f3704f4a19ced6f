import type { PriceAlertTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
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

/** The foot of a player's alerts. */
export const CreatePriceAlertButton = ({ playerId, playerName, type, closeModal }: CreatePriceAlertButtonProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const canCreate = useAppSelector(selectCanCreateMarketNotifications);
  const create = () => {
    closeModal();
    dispatch(beginPriceAlert(type));
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <SheetButtons>
      <FilledButton
        primary
        disabled={!canCreate}
        title={write('notifications.priceAlerts.createPriceAlert')}
        onPress={create}
      />
    </SheetButtons>
  );
};
