import { StyleSheet, View } from 'react-native';
import { PLAYER_CARD_HEIGHT } from '@/components/players/PlayerCard';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { ThemedView } from '@/kit/themed/ThemedView';
import { MEDIUM_CONTAINER_HEIGHT, MEDIUM_CONTAINER_WIDTH } from '@/theme/badgeSizes';
import { SMALL_AVATAR_DIAMETER } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Ten placeholder rows that are shown while the performers load. */
export const PerformersSkeleton = () => (
  <View style={styles.rows}>
    {Array.from({ length: 10 }, (_, row) => (
      <ThemedView key={row} backgroundColorRef="surfaceContainer" style={styles.row}>
        <SkeletonBox shape={styles.avatar} />
        <View style={styles.texts}>
          <TextSkeleton height={16} minWidth={100} maxWidth={180} />
          <TextSkeleton height={12} minWidth={80} maxWidth={150} />
        </View>
        <SkeletonBox shape={styles.score} />
      </ThemedView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.l,
    height: PLAYER_CARD_HEIGHT,
    paddingHorizontal: SPACING.l,
  },
  avatar: { borderRadius: BORDER_RADIUS.fullCircle, height: SMALL_AVATAR_DIAMETER, width: SMALL_AVATAR_DIAMETER },
  texts: { flex: 1, gap: SPACING.s },
  score: {
    borderRadius: BORDER_RADIUS.fullCircle,
    height: MEDIUM_CONTAINER_HEIGHT,
    width: MEDIUM_CONTAINER_WIDTH,
  },
});
