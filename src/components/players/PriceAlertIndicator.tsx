import { PriceAlertTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { checkAndPromptNotificationsPermissions } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { selectPlayerHasPriceAlerts } from '@/store/players/selectors';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import { priceAlertsApi } from '@/store/priceAlerts/priceAlertsApi';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AskUntilKnown } from './AskUntilKnown';

interface PriceAlertIndicatorProps extends Pick<
  ToggleIconButtonProps,
  'closed' | 'mono' | 'neutralOpaqueBackground' | 'small' | 'white'
> {
  playerId: string;
  playerName: string;
  /** It stands at an auction: a new alert begins as one on auctions. */
  isAuction?: boolean;
}

/**
 * The bell of a player: rings when the manager has price alerts on him, and leads to them or to a new one. Until that is
 * known it is disabled.
 */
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
  const ask = () => {
    const question = priceAlertsApi.endpoints.getPlayerPriceAlerts;
    return dispatch(question.initiate({ playerId }, { subscribe: false, forceRefetch: true }));
  };
  return (
    <>
      {/* Nearly every list tells of its players: its rows ask nothing. */}
      {hasAlerts === undefined && <AskUntilKnown key={playerId} ask={ask} />}
      <ToggleIconButton
        {...look}
        of={playerName}
        icon={ToggleButtonIcons.Notifications}
        active={canRing && hasAlerts}
        disabled={hasAlerts === undefined}
        mono={mono}
        white={white}
        neutral={!mono && !white}
        onPress={open}
      />
    </>
  );
};
