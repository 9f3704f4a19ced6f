import { StyleSheet, View } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import {
  SCORE_ELLIPSE_SMALL_CONTAINER_HEIGHT,
  SCORE_ELLIPSE_SMALL_CONTAINER_WIDTH,
  SMALL_AVATAR_DIAMETER,
} from '@/theme/playerSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** The placeholder for a small player avatar with a score. */
export const PlayerSkeleton = () => (
  <View style={styles.column}>
    <SkeletonBox shape={styles.avatar} />
    <SkeletonBox shape={styles.score} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxs },
  avatar: { borderRadius: BORDER_RADIUS.fullCircle, height: SMALL_AVATAR_DIAMETER, width: SMALL_AVATAR_DIAMETER },
  score: {
    borderRadius: BORDER_RADIUS.fullCircle,
    height: SCORE_ELLIPSE_SMALL_CONTAINER_HEIGHT,
    width: SCORE_ELLIPSE_SMALL_CONTAINER_WIDTH,
  },
});
