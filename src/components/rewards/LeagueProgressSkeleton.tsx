import { StyleSheet } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { ThemedView } from '@/kit/themed/ThemedView';
import { DIVISION_PROGRESS_CONTAINER_HEIGHT, PROGRESS_LINE_HEIGHT } from '@/theme/lineupResultsSizes';
import { BORDER_RADIUS } from '@/theme/sizes';

/** The placeholder that is shown while the progress of a league or division loads. */
export const LeagueProgressSkeleton = () => (
  <ThemedView style={styles.block}>
    <SkeletonBox shape={styles.bar} />
    <SkeletonBox shape={styles.text} />
  </ThemedView>
);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    height: DIVISION_PROGRESS_CONTAINER_HEIGHT,
    justifyContent: 'space-evenly',
    width: '100%',
  },
  bar: { borderRadius: BORDER_RADIUS.small, height: PROGRESS_LINE_HEIGHT, width: '92%' },
  text: { borderRadius: BORDER_RADIUS.small, height: 16, width: '66%' },
});
