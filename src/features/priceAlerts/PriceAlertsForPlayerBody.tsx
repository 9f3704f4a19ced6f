import { StyleSheet, View } from 'react-native';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { TextButton } from '@/kit/buttons/TextButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { selectAreNotificationsAllowed } from '@/store/notifications/selectors';
import { useGetPlayerPriceAlertsQuery } from '@/store/priceAlerts/priceAlertsApi';
import { selectPriceAlertsForPlayer } from '@/store/priceAlerts/selectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { MarketNotificationsStatus } from './MarketNotificationsStatus';
import { PlayerPriceAlertSmall } from './PlayerPriceAlertSmall';

const ALERT_SKELETON_HEIGHT = 96;

interface PriceAlertsForPlayerBodyProps {
  playerId: string;
  playerName: string;
}

export const PriceAlertsForPlayerBody = ({ playerId, playerName }: PriceAlertsForPlayerBodyProps) => {
  const t = useT();
  const push = useNavigationPush();
  const areNotificationsAllowed = useAppSelector(selectAreNotificationsAllowed);
  const alerts = useAppSelector((state) => selectPriceAlertsForPlayer(state, playerId));
  const { isLoading, isError, refetch } = useGetPlayerPriceAlertsQuery({ playerId });
  // Alerts that are already in the store stay visible while the request is pending and after it fails.
  const areAlertsMissing = !alerts.length && (isLoading || isError);
  return (
    <View style={styles.body}>
      {areNotificationsAllowed && <MarketNotificationsStatus />}
      <AllNotificationsStatus />
      {areAlertsMissing && isLoading && <ContainerSkeleton height={ALERT_SKELETON_HEIGHT} />}
      {areAlertsMissing && isError && <RequestErrorMessage onRetry={() => void refetch()} />}
      {!areAlertsMissing && (
        <View style={styles.title}>
          <View style={styles.count}>
            <ScreenSectionTitle
              withTopMargin={false}
              label={t('notifications.priceAlerts.alertsForThisPlayer', { count: alerts.length })}
            />
          </View>
          {alerts.length > 0 && (
            <TextButton
              neutral
              small
              autoWidth
              icon="Delete"
              title={t('buttons.deleteAll')}
              onPress={() => push('DeleteAllPriceAlertsForPlayerModal', { playerId, playerName })}
            />
          )}
        </View>
      )}
      {alerts.map((alert) => (
        <PlayerPriceAlertSmall key={alert.alertConfigId} priceAlert={alert} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  body: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingBottom: SPACING.xxs },
  count: { flex: 1 },
});
