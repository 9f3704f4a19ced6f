import { StyleSheet, View } from 'react-native';
import { lineupSelectionItemStyles } from '@/components/players/lineupSelectionItemStyles';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface AnalysisListSkeletonProps {
  /** The height of one row. */
  height: number;
  /** The number of stats in each row. */
  statCount: number;
}

/** Six placeholder rows that are shown while a list loads, each with a name, stats and a line of text. */
export const AnalysisListSkeleton = ({ height, statCount }: AnalysisListSkeletonProps) => (
  <View style={styles.rows}>
    {[0, 1, 2, 3, 4, 5].map((row) => (
      <ThemedView
        key={row}
        backgroundColorRef="surfaceContainer"
        style={[lineupSelectionItemStyles.container, { height }]}
      >
        <View style={lineupSelectionItemStyles.firstRow}>
          <View style={styles.left}>
            <SkeletonBox shape={styles.name} />
          </View>
          <View style={lineupSelectionItemStyles.statsContainer}>
            {Array.from({ length: statCount }, (_, column) => (
              <View key={column} style={lineupSelectionItemStyles.statsColumn}>
                <SkeletonBox shape={styles.figure} />
              </View>
            ))}
          </View>
        </View>
        <Divider colorRef="transparentInverseSurfaceLow" />
        <View style={[lineupSelectionItemStyles.thirdRow, styles.below]}>
          <SkeletonBox shape={styles.text} />
          <Divider height={SPACING.m} />
          <SkeletonBox shape={styles.text} />
        </View>
      </ThemedView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
  left: { justifyContent: 'center', width: LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH },
  name: { borderRadius: BORDER_RADIUS.xs, height: '60%', width: '80%' },
  figure: { borderRadius: BORDER_RADIUS.fullCircle, height: 40, width: 40 },
  below: { gap: SPACING.s },
  text: { borderRadius: BORDER_RADIUS.xs, height: '60%', width: 80 },
});
