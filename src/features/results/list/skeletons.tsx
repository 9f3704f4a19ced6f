import { StyleSheet, View } from 'react-native';
import { LineupsItemCardSkeleton } from '@/components/lineups/LineupsItemCardSkeleton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LINEUP_SUMMARY_ITEM_HEIGHT } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const box = (width: number, height: number) => ({ borderRadius: BORDER_RADIUS.small, height, width });

const HeaderSkeleton = () => (
  <View style={styles.header}>
    <SkeletonBox shape={styles.logo} />
    <View style={styles.texts}>
      <SkeletonBox shape={styles.text} />
      <SkeletonBox shape={styles.text} />
    </View>
    <SkeletonBox shape={styles.logo} />
  </View>
);

/** In place of a lineup in one row. */
const LineupsSummaryItemSkeleton = () => (
  <ThemedView style={styles.tile}>
    <HeaderSkeleton />
    <ThemedView borderColorRef="outlineVariant" style={styles.footer}>
      <SkeletonBox shape={styles.reward} />
      <SkeletonBox shape={styles.text} />
    </ThemedView>
  </ThemedView>
);

/** In place of a lineup that is shown whole. */
const LineupsFullLineupSkeleton = () => (
  <ThemedView style={styles.lineup}>
    <HeaderSkeleton />
    <View style={styles.cards}>
      {[1, 2, 3, 4, 5].map((card) => (
        <LineupsItemCardSkeleton key={card} />
      ))}
    </View>
    <ThemedView borderColorRef="outlineVariant" style={styles.footer}>
      <SkeletonBox shape={styles.reward} />
      <SkeletonBox shape={styles.text} />
    </ThemedView>
  </ThemedView>
);

/** In place of a manager's lineups while nothing is known of them. */
export const LineupsLoadingSkeleton = () => (
  <View role="progressbar" style={styles.list}>
    <View style={styles.title}>
      <SkeletonBox shape={styles.heading} />
      <SkeletonBox shape={styles.heading} />
    </View>
    <LineupsSummaryItemSkeleton />
    <SkeletonBox shape={styles.heading} />
    <LineupsFullLineupSkeleton />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: SPACING.l, padding: MAIN_CONTAINER_PADDING },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: box(80, 20),
  tile: {
    borderRadius: BORDER_RADIUS.medium,
    height: LINEUP_SUMMARY_ITEM_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
  },
  lineup: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, height: 282, overflow: 'hidden' },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    height: 50,
    marginTop: SPACING.s,
    paddingHorizontal: SPACING.m,
  },
  logo: box(36, 36),
  texts: { flex: 1, gap: SPACING.s },
  text: box(80, 12),
  cards: { flexDirection: 'row', justifyContent: 'space-evenly' },
  footer: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    height: 36,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.m,
  },
  reward: box(50, 24),
});
