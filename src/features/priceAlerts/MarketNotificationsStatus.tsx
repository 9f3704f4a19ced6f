import { StyleSheet } from 'react-native';
import { SwitchedOffNotice } from '@/components/notifications/SwitchedOffNotice';
import { useTranslate } from '@/hooks/useTranslate';
import { enableMarketNotifications } from '@/store/notifications/operations';
import { selectMarketNotificationsEnabled } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** Says that the market sends no notifications, and switches them on; nothing while it does. */
export const MarketNotificationsStatus = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  if (useAppSelector(selectMarketNotificationsEnabled)) return null;
  return (
    <SwitchedOffNotice
      text={upperFirst(translate('notifications.marketNotificationsOff'))}
      action={upperFirst(translate('notifications.enableMarketNotifications'))}
      icon="NotificationsActive"
      onPress={() => void dispatch(enableMarketNotifications())}
      style={styles.notice}
    />
  );
};

const styles = StyleSheet.create({ notice: { gap: SPACING.xs, paddingVertical: SPACING.s } });
