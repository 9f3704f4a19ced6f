import { StyleSheet, View } from 'react-native';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectHidePlayerPicture } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getLineupSelectionItemHeight, LINEUP_SELECTION_PLAYER_CARD_SEPARATOR_HEIGHT } from './selectionSizes';

const ROW_KEYS = [1, 2, 3, 4, 5];

const LineupSelectionSkeleton = () => {
  const height = getLineupSelectionItemHeight(useAppSelector(selectHidePlayerPicture), false);
  return (
    <ThemedView style={[rowStyles.container, { height }]}>
      <View style={rowStyles.firstRow}>
        <View style={styles.player}>
          <SkeletonBox shape={styles.name} />
        </View>
        <View style={rowStyles.statsContainer}>
          {[1, 2, 3, 4].map((column) => (
            <View key={column} style={rowStyles.statsColumn}>
              <SkeletonBox shape={styles.figure} />
            </View>
          ))}
        </View>
      </View>
      <Divider colorRef="transparentInverseSurfaceLow" />
      <View style={[rowStyles.thirdRow, styles.lower]}>
        <SkeletonBox shape={styles.block} />
        <SkeletonBox shape={styles.block} />
      </View>
    </ThemedView>
  );
};

export const LineupSelectionLoadingSkeleton = ({ paddingTop }: { paddingTop: number }) => (
  <View style={[styles.list, { paddingTop }]}>
    {ROW_KEYS.map((key) => (
      <LineupSelectionSkeleton key={key} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {
    flex: 1,
    gap: LINEUP_SELECTION_PLAYER_CARD_SEPARATOR_HEIGHT,
    overflow: 'hidden',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  player: { justifyContent: 'center', width: LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH },
  name: { borderRadius: BORDER_RADIUS.xs, height: '60%', width: '80%' },
  figure: { borderRadius: BORDER_RADIUS.fullCircle, height: 40, width: 40 },
  lower: { justifyContent: 'space-between', paddingRight: SPACING.m },
  block: { borderRadius: BORDER_RADIUS.xs, height: '60%', width: 80 },
});
