import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { changeShowDetails } from '@/store/results/leaderboardsOperations';
import { useAppDispatch } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { ShowLineupsToggle } from './ShowLineupsToggle';

/** How the leaderboard is shown, also after the next start. */
export const LeaderboardsPreferencesModal = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={write('filters.displayPreference')} closeBottomSheet={close} />
      <View style={styles.fields}>
        <ShowLineupsToggle onToggle={(areShown) => dispatch(changeShowDetails(areShown))} />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ fields: { padding: MAIN_CONTAINER_PADDING } });
