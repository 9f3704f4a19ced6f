import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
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
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { SettingCard } from './SettingCard';

export const GlobalNotificationsSettings = () => {
  const write = useWrite();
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
          title={write('notifications.marketNotificationsDetails')}
          subtitle={write('notifications.marketNotificationsDetails2')}
          valueSelector={selectMarketNotificationsEnabled}
          onToggle={() => void dispatch(toggleMarketNotifications())}
          disabled={disabled}
        />
        <SubModalButton
          title={write('notifications.gamesEvents')}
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
