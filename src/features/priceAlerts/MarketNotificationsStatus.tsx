import { StyleSheet } from 'react-native';
import { SwitchedOffNotice } from '@/components/notifications/SwitchedOffNotice';
import { useWrite } from '@/hooks/useWrite';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { enableMarketNotifications, getMarketNotificationsStatus } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** Says that the market sends no notifications, and switches them on; nothing while it does, or isn't known to. */
export const MarketNotificationsStatus = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => state.notifications.haveFailed.market);
  const isRegistering = useAppSelector((state) => state.notifications.isRegistering);
  if (useAppSelector(selectMarketNotificationsEnabled) || isRegistering) return null;
  if (hasFailed) return <RequestFailure onRetry={() => void dispatch(getMarketNotificationsStatus())} />;
  return (
    <SwitchedOffNotice
      text={write('notifications.marketNotificationsOff')}
      action={write('notifications.enableMarketNotifications')}
      icon="NotificationsActive"
      onPress={() => void dispatch(enableMarketNotifications())}
      style={styles.notice}
    />
  );
};

const styles = StyleSheet.create({ notice: { gap: SPACING.xs, paddingVertical: SPACING.s } });
