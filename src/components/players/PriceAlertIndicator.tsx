import { PriceAlertTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { checkAndPromptNotificationsPermissions } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { selectPlayerHasPriceAlerts } from '@/store/players/selectors';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import { priceAlertsApi } from '@/store/priceAlerts/priceAlertsApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PlayerToggle, type PlayerToggleOptions } from './PlayerToggle';

interface PriceAlertIndicatorProps extends PlayerToggleOptions {
  /** Whether new alerts are for auctions by default, instead of for offers. */
  isAuction?: boolean;
}

/**
 * A bell that is on if the user has price alerts for the player and market notifications are enabled. Tapping it opens
 * the alerts, or the form for a new one.
 */
export const PriceAlertIndicator = ({ isAuction = false, ...toggleProps }: PriceAlertIndicatorProps) => {
  const { playerId, playerName } = toggleProps;
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const hasAlerts = useAppSelector((state) => selectPlayerHasPriceAlerts(state, playerId));
  const areNotificationsEnabled = useAppSelector(selectMarketNotificationsEnabled);
  const openAlerts = () => {
    void dispatch(checkAndPromptNotificationsPermissions());
    const alertType = isAuction ? PriceAlertTypes.Auction : PriceAlertTypes.Offer;
    if (hasAlerts) return push('PriceAlertsForPlayer', { playerId, playerName, type: alertType });
    dispatch(beginPriceAlert(alertType));
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  const fetchAlerts = () => {
    const endpoint = priceAlertsApi.endpoints.getPlayerPriceAlerts;
    return dispatch(endpoint.initiate({ playerId }, { subscribe: false, forceRefetch: true }));
  };
  return (
    <PlayerToggle
      {...toggleProps}
      icon={ToggleButtonIcons.Notifications}
      active={areNotificationsEnabled && hasAlerts}
      isLoaded={hasAlerts !== undefined}
      fetchState={fetchAlerts}
      onPress={openAlerts}
    />
  );
};
