import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { refreshNotificationSettings, toggleMarketNotifications } from '@/store/notifications/operations';
import {
  selectAreNotificationsAllowed,
  selectDefaultGameNotificationsLoading,
  selectDefaultGameNotificationsSubtitle,
  selectMarketNotificationsEnabled,
} from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';
import { SettingCard } from './SettingCard';

export const GlobalNotificationsSettings = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const disabled = !useAppSelector(selectAreNotificationsAllowed);
  useFocusEffect(() => void dispatch(refreshNotificationSettings()));
  return (
    <SettingCard title="Notifications">
      <AllNotificationsStatus />
      <View style={styles.rows}>
        <BottomSheetToggle
          xl
          title={upperFirst(translate('notifications.marketNotificationsDetails'))}
          subtitle={upperFirst(translate('notifications.marketNotificationsDetails2'))}
          valueSelector={selectMarketNotificationsEnabled}
          onToggle={() => void dispatch(toggleMarketNotifications())}
          disabled={disabled}
        />
        <SubModalButton
          title={upperFirst(translate('notifications.gamesEvents'))}
          subtitleSelector={selectDefaultGameNotificationsSubtitle}
          subtitleLoadingSelector={selectDefaultGameNotificationsLoading}
          chevronIcon="Edit"
          disabled={disabled}
          onPress={() => push('DefaultGameNotifications')}
        />
      </View>
    </SettingCard>
  );
};

// The rows bring their own room at both sides.
const styles = StyleSheet.create({ rows: { marginHorizontal: -MAIN_CONTAINER_PADDING } });
