import { StyleSheet } from 'react-native';
import { NotificationsOffNotice } from '@/components/notifications/NotificationsOffNotice';
import { useT } from '@/hooks/useT';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { enableMarketNotifications, getMarketNotificationsStatus } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/**
 * Tells the user that market notifications are off, with a button to turn them on. If their status couldn't be fetched,
 * it shows a retry button instead. Hidden while the device is being registered.
 */
export const MarketNotificationsStatus = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => state.notifications.haveFailed.market);
  const isRegistering = useAppSelector((state) => state.notifications.isRegistering);
  if (useAppSelector(selectMarketNotificationsEnabled) || isRegistering) return null;
  if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(getMarketNotificationsStatus())} />;
  return (
    <NotificationsOffNotice
      text={t('notifications.marketNotificationsOff')}
      action={t('notifications.enableMarketNotifications')}
      icon="NotificationsActive"
      onPress={() => void dispatch(enableMarketNotifications())}
      style={styles.notice}
    />
  );
};

const styles = StyleSheet.create({ notice: { gap: SPACING.xs, paddingVertical: SPACING.s } });
