import { StyleSheet, View } from 'react-native';
import { LineupsItemCardSkeleton } from '@/components/lineups/LineupsItemCardSkeleton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LINEUP_SUMMARY_ITEM_HEIGHT } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const createBoxStyle = (width: number, height: number) => ({ borderRadius: BORDER_RADIUS.small, height, width });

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

/** Placeholder for a row that summarizes a lineup. */
const LineupsSummaryItemSkeleton = () => (
  <ThemedView style={styles.tile}>
    <HeaderSkeleton />
    <ThemedView borderColorRef="outlineVariant" style={styles.footer}>
      <SkeletonBox shape={styles.reward} />
      <SkeletonBox shape={styles.text} />
    </ThemedView>
  </ThemedView>
);

/** Placeholder for a lineup that is shown with its cards. */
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

/** Placeholder for a manager's list of lineups. */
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
  heading: createBoxStyle(80, 20),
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
  logo: createBoxStyle(36, 36),
  texts: { flex: 1, gap: SPACING.s },
  text: createBoxStyle(80, 12),
  cards: { flexDirection: 'row', justifyContent: 'space-evenly' },
  footer: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    height: 36,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.m,
  },
  reward: createBoxStyle(50, 24),
});
