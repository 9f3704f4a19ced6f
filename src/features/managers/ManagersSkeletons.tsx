import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BUTTON_HEIGHT, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { PODIUM_HEIGHT } from './ManagersPodium';
import { MANAGER_WATCH_LIST_ITEM_HEIGHT } from './sizes';

/** Placeholder for the list of managers while it loads. */
export const ManagerWatchListsLoadingSkeleton = () => (
  <SkeletonColumn count={5} height={MANAGER_WATCH_LIST_ITEM_HEIGHT} />
);
export const PodiumSkeleton = () => <ContainerSkeleton width={WIDTH_WITH_PADDING} height={PODIUM_HEIGHT} />;

/** Placeholder for the selection buttons and the podium until the watchlists are loaded. */
export const ManagerWatchListsHeaderSkeleton = () => (
  <View style={styles.column}>
    <View style={styles.line}>
      <SkeletonBox shape={styles.button} />
      <SkeletonBox shape={styles.button} />
    </View>
    <PodiumSkeleton />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: SPACING.m, marginBottom: SPACING.m, marginTop: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { borderRadius: BORDER_RADIUS.halfCircle, height: BUTTON_HEIGHT, width: '47%' },
});
