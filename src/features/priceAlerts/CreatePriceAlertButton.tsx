import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { selectCanCreateMarketNotifications } from '@/store/notifications/selectors';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
import { PriceAlertFoot } from './PriceAlertFoot';

interface CreatePriceAlertButtonProps {
  playerId: string;
  playerName: string;
  closeModal: () => void;
}

/** The foot of a player's alerts. */
export const CreatePriceAlertButton = ({ playerId, playerName, closeModal }: CreatePriceAlertButtonProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const canCreate = useAppSelector(selectCanCreateMarketNotifications);
  const create = () => {
    closeModal();
    dispatch(beginPriceAlert());
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <PriceAlertFoot>
      <FilledButton
        primary
        disabled={!canCreate}
        title={upperFirst(translate('notifications.priceAlerts.createPriceAlert'))}
        onPress={create}
      />
    </PriceAlertFoot>
  );
};
