import { StyleSheet } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { enableMarketNotifications } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** Says that the market sends no notifications, and switches them on; nothing while it does. */
export const MarketNotificationsStatus = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  if (useAppSelector(selectMarketNotificationsEnabled)) return null;
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.notice}>
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {upperFirst(translate('notifications.marketNotificationsOff'))}
      </Body>
      <TextButton
        primary
        icon="NotificationsActive"
        title={upperFirst(translate('notifications.enableMarketNotifications'))}
        onPress={() => void dispatch(enableMarketNotifications())}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    borderWidth: 1,
    gap: SPACING.xs,
    padding: SPACING.s,
    width: '100%',
  },
  text: { textAlign: 'center' },
});
