import { StyleSheet, View } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { CARD_WIDTH_FOR_FOOTBALL_LINEUP } from '@/theme/lineupResultsSizes';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Placeholder for a lineup card and its score. */
export const LineupsItemCardSkeleton = () => (
  <View style={styles.column}>
    <SkeletonBox shape={styles.card} />
    <SkeletonBox shape={styles.score} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.m },
  card: {
    borderRadius: BORDER_RADIUS.small,
    height: Math.round(CARD_WIDTH_FOR_FOOTBALL_LINEUP * CARD_WIDTH_TO_HEIGHT_RATIO),
    width: CARD_WIDTH_FOR_FOOTBALL_LINEUP,
  },
  score: { borderRadius: BORDER_RADIUS.small, height: 20, width: 43 },
});
