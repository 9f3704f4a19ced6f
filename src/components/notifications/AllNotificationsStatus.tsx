import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { openNotificationSettings } from '@/platform/notifications';
import { isBrowser } from '@/platform/operatingSystem';
import { forceCheckNotificationsPermissions } from '@/store/notifications/operations';
import { selectAreNotificationsAllowed } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { NotificationsOffNotice } from './NotificationsOffNotice';

/** The notice's height including its margins. */
export const ALL_NOTIFICATIONS_DISABLED_HEIGHT = 122;

/**
 * A notice that notifications are switched off on the device, or that registering for them has failed, with a button to
 * fix the problem. Renders nothing if notifications are allowed or registration is in progress.
 */
export const AllNotificationsStatus = ({ withMargin = false }: { withMargin?: boolean }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const hasRegistrationFailed = useAppSelector((state) => state.notifications.haveFailed.registration);
  const isRegistering = useAppSelector((state) => state.notifications.isRegistering);
  if (useAppSelector(selectAreNotificationsAllowed) || isRegistering) return null;
  const checkPermissions = () => void dispatch(forceCheckNotificationsPermissions());
  const noticeProps = hasRegistrationFailed
    ? ({ text: t('filters.error'), action: t('buttons.retry'), icon: 'Reset', onPress: checkPermissions } as const)
    : ({
        text: t('notifications.notificationsOffOnDevice'),
        action: t('notifications.enableNotifications'),
        icon: 'ExitToApp',
        onPress: isBrowser ? checkPermissions : () => void openNotificationSettings(),
      } as const);
  return <NotificationsOffNotice {...noticeProps} style={[styles.notice, withMargin && styles.withMargin]} />;
};

const styles = StyleSheet.create({
  notice: { height: ALL_NOTIFICATIONS_DISABLED_HEIGHT - 2 * SPACING.l, justifyContent: 'space-evenly' },
  withMargin: { alignSelf: 'center', marginVertical: SPACING.l, width: WIDTH_WITH_PADDING },
});
