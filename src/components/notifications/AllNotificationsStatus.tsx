import { StyleSheet } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { openNotificationSettings } from '@/platform/notifications';
import { selectAreNotificationsAllowed } from '@/store/notifications/selectors';
import { useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING } from '@/theme/layout';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** With its margins. */
export const ALL_NOTIFICATIONS_DISABLED_HEIGHT = 122;

/** Says that the phone shows no notifications, and leads to where that can be changed; nothing while it does. */
export const AllNotificationsStatus = ({ withMargin = false }: { withMargin?: boolean }) => {
  const translate = useTranslate();
  if (useAppSelector(selectAreNotificationsAllowed)) return null;
  return (
    <ThemedView
      backgroundColorRef="transparent"
      borderColorRef="outlineVariant"
      style={[styles.notice, withMargin && styles.withMargin]}
    >
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {upperFirst(translate('notifications.notificationsOffOnDevice'))}
      </Body>
      <TextButton
        primary
        icon="ExitToApp"
        title={upperFirst(translate('notifications.enableNotifications'))}
        onPress={() => void openNotificationSettings()}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    borderWidth: 1,
    height: ALL_NOTIFICATIONS_DISABLED_HEIGHT - 2 * SPACING.l,
    justifyContent: 'space-evenly',
    paddingHorizontal: SPACING.s,
    width: '100%',
  },
  withMargin: { alignSelf: 'center', marginVertical: SPACING.l, width: WIDTH_WITH_PADDING },
  text: { textAlign: 'center' },
});
