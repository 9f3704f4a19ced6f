import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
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
  const t = useT();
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
          title={t('notifications.marketNotificationsDetails')}
          subtitle={t('notifications.marketNotificationsDetails2')}
          valueSelector={selectMarketNotificationsEnabled}
          onToggle={() => void dispatch(toggleMarketNotifications())}
          disabled={disabled}
        />
        <SubModalButton
          title={t('notifications.gamesEvents')}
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

// Offsets the rows' own horizontal padding, so that they align with the card's other content.
const styles = StyleSheet.create({ rows: { marginHorizontal: -MAIN_CONTAINER_PADDING } });
