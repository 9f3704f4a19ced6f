import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { openNotificationSettings } from '@/platform/notifications';
import { isBrowser } from '@/platform/operatingSystem';
import { forceCheckNotificationsPermissions } from '@/store/notifications/operations';
import { selectAreNotificationsAllowed } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { SwitchedOffNotice } from './SwitchedOffNotice';

/** With its margins. */
export const ALL_NOTIFICATIONS_DISABLED_HEIGHT = 122;

/** Says that the phone shows no notifications, and leads to where that can be changed; nothing while it does, or is about to. */
export const AllNotificationsStatus = ({ withMargin = false }: { withMargin?: boolean }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => state.notifications.haveFailed.registration);
  const isRegistering = useAppSelector((state) => state.notifications.isRegistering);
  if (useAppSelector(selectAreNotificationsAllowed) || isRegistering) return null;
  const ask = () => void dispatch(forceCheckNotificationsPermissions());
  const notice = hasFailed
    ? ({ text: write('filters.error'), action: write('buttons.retry'), icon: 'Reset', onPress: ask } as const)
    : ({
        text: write('notifications.notificationsOffOnDevice'),
        action: write('notifications.enableNotifications'),
        icon: 'ExitToApp',
        onPress: isBrowser ? ask : () => void openNotificationSettings(),
      } as const);
  return <SwitchedOffNotice {...notice} style={[styles.notice, withMargin && styles.withMargin]} />;
};

const styles = StyleSheet.create({
  notice: { height: ALL_NOTIFICATIONS_DISABLED_HEIGHT - 2 * SPACING.l, justifyContent: 'space-evenly' },
  withMargin: { alignSelf: 'center', marginVertical: SPACING.l, width: WIDTH_WITH_PADDING },
});
