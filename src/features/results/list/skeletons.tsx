import { StyleSheet, View, type DimensionValue } from 'react-native';
import { LineupsItemCardSkeleton } from '@/components/lineups/LineupsItemCardSkeleton';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LINEUP_SUMMARY_ITEM_HEIGHT, LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { stackStyles } from './SummaryNotExpanded';

const createBoxStyle = (width: DimensionValue, height: number) => ({
  borderRadius: BORDER_RADIUS.small,
  height,
  width,
});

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

/** Placeholder for a collapsed section, which looks like a stack of three tiles. */
const LineupsSummarySkeleton = () => (
  <View style={styles.stack}>
    <View style={[stackStyles.behind, stackStyles.third]}>
      <LineupsSummaryItemSkeleton />
    </View>
    <View style={[stackStyles.behind, stackStyles.second]}>
      <LineupsSummaryItemSkeleton />
    </View>
    <LineupsSummaryItemSkeleton />
  </View>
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
    <ThemedView borderColorRef="outlineVariant" style={styles.lineupFooter}>
      <SkeletonBox shape={styles.reward} />
      <SkeletonBox shape={styles.wideText} />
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
    <LineupsSummarySkeleton />
    <SkeletonBox shape={styles.heading} />
    <LineupsFullLineupSkeleton />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: SPACING.l, padding: MAIN_CONTAINER_PADDING },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: createBoxStyle(80, 20),
  stack: { height: LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT },
  tile: {
    borderRadius: BORDER_RADIUS.medium,
    height: LINEUP_SUMMARY_ITEM_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingTop: SPACING.s,
  },
  lineup: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, overflow: 'hidden', paddingBottom: SPACING.s },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    height: 50,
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
  lineupFooter: { borderTopWidth: 1, gap: SPACING.s, paddingHorizontal: SPACING.m, paddingTop: SPACING.s },
  reward: createBoxStyle(50, 24),
  wideText: createBoxStyle('80%', 12),
});
