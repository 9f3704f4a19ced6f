import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { ThemedView } from '@/kit/themed/ThemedView';
import { RANKINGS_CONTAINER_HEIGHT, RANKINGS_SEPARATOR_HEIGHT } from '@/theme/leaderboardSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const ROW_INDICES = Array.from({ length: 11 }, (_, rowIndex) => rowIndex);

export const LeaderboardsSkeleton = () => (
  <View style={styles.lines}>
    {ROW_INDICES.map((rowIndex) => (
      <LeaderboardsSkeletonLine key={rowIndex} />
    ))}
  </View>
);

const LeaderboardsSkeletonLine = () => {
  // The width is random because names differ in length.
  const [width] = useState(() => 70 + Math.floor(Math.random() * 91));
  return (
    <ThemedView style={styles.line}>
      <SkeletonBox shape={[styles.name, { width }]} />
      <SkeletonBox shape={styles.figure} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  lines: { gap: RANKINGS_SEPARATOR_HEIGHT, paddingHorizontal: MAIN_CONTAINER_PADDING },
  line: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: RANKINGS_CONTAINER_HEIGHT,
    justifyContent: 'space-between',
    paddingLeft: SPACING.s,
    paddingRight: SPACING.xl,
  },
  name: { borderRadius: BORDER_RADIUS.small, height: 20 },
  figure: { borderRadius: BORDER_RADIUS.small, height: 32, width: 60 },
});
