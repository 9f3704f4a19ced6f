import { PriceAlertTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { checkAndPromptNotificationsPermissions } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { selectPlayerHasPriceAlerts } from '@/store/players/selectors';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import { useGetPlayerPriceAlertsQuery } from '@/store/priceAlerts/priceAlertsApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

interface PriceAlertIndicatorProps extends Pick<
  ToggleIconButtonProps,
  'closed' | 'mono' | 'neutralOpaqueBackground' | 'small' | 'white'
> {
  playerId: string;
  playerName: string;
  /** It stands at an auction: a new alert begins as one on auctions. */
  isAuction?: boolean;
}

/** Asks for the alerts on a player. They fill the store, where his bell finds them. */
const AlertsQuery = ({ playerId }: { playerId: string }) => {
  // Signing out empties the store under the screens that are still on their way out.
  const skip = !useAppSelector(selectIsConnected);
  useGetPlayerPriceAlertsQuery({ playerId }, { skip });
  return null;
};

/** The bell of a player: rings when the manager has price alerts on him, and leads to them or to a new one. */
export const PriceAlertIndicator = ({
  playerId,
  playerName,
  isAuction = false,
  mono = false,
  white = false,
  ...look
}: PriceAlertIndicatorProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const hasAlerts = useAppSelector((state) => selectPlayerHasPriceAlerts(state, playerId));
  const canRing = useAppSelector(selectMarketNotificationsEnabled);
  const open = () => {
    void dispatch(checkAndPromptNotificationsPermissions());
    if (!hasAlerts) dispatch(beginPriceAlert(isAuction ? PriceAlertTypes.Auction : PriceAlertTypes.Offer));
    push(hasAlerts ? 'PriceAlertsForPlayer' : 'CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <>
      {/* Nearly every list tells of its players: its rows do without the query. */}
      {hasAlerts === undefined && <AlertsQuery playerId={playerId} />}
      <ToggleIconButton
        {...look}
        of={playerName}
        icon={ToggleButtonIcons.Notifications}
        active={canRing && hasAlerts}
        mono={mono}
        white={white}
        neutral={!mono && !white}
        onPress={open}
      />
    </>
  );
};
