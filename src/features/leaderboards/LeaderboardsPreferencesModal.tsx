import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { toggleLeaderboardDetails } from '@/store/results/leaderboardsOperations';
import { useAppDispatch } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { ShowLineupsToggle } from './ShowLineupsToggle';

/** Bottom sheet with the leaderboard's display preferences, which are persisted across restarts. */
export const LeaderboardsPreferencesModal = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={t('filters.displayPreference')} closeBottomSheet={close} />
      <View style={styles.fields}>
        <ShowLineupsToggle onToggle={(areLineupsShown) => dispatch(toggleLeaderboardDetails(areLineupsShown))} />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ fields: { padding: MAIN_CONTAINER_PADDING } });
