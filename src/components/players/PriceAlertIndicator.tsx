import { PriceAlertTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { checkAndPromptNotificationsPermissions } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { selectPlayerHasPriceAlerts } from '@/store/players/selectors';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import { priceAlertsApi } from '@/store/priceAlerts/priceAlertsApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PlayerToggle, type PlayerToggleLook } from './PlayerToggle';

interface PriceAlertIndicatorProps extends PlayerToggleLook {
  /** It stands at an auction: a new alert begins as one on auctions. */
  isAuction?: boolean;
}

/** The bell of a player: rings when the manager has price alerts on him, and leads to them or to a new one. */
export const PriceAlertIndicator = ({ isAuction = false, ...look }: PriceAlertIndicatorProps) => {
  const { playerId, playerName } = look;
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const hasAlerts = useAppSelector((state) => selectPlayerHasPriceAlerts(state, playerId));
  const canRing = useAppSelector(selectMarketNotificationsEnabled);
  const open = () => {
    void dispatch(checkAndPromptNotificationsPermissions());
    const type = isAuction ? PriceAlertTypes.Auction : PriceAlertTypes.Offer;
    if (hasAlerts) return push('PriceAlertsForPlayer', { playerId, playerName, type });
    dispatch(beginPriceAlert(type));
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  const ask = () => {
    const question = priceAlertsApi.endpoints.getPlayerPriceAlerts;
    return dispatch(question.initiate({ playerId }, { subscribe: false, forceRefetch: true }));
  };
  return (
    <PlayerToggle
      {...look}
      icon={ToggleButtonIcons.Notifications}
      active={canRing && hasAlerts}
      isKnown={hasAlerts !== undefined}
      ask={ask}
      onPress={open}
    />
  );
};
