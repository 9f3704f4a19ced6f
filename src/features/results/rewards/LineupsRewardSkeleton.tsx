import { StyleSheet } from 'react-native';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const LineupsRewardSkeleton = () => <SkeletonBox shape={styles.tile} />;

const styles = StyleSheet.create({
  tile: {
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.medium,
    height: 130,
    marginTop: SPACING.l,
    width: WIDTH_WITH_PADDING,
  },
});
