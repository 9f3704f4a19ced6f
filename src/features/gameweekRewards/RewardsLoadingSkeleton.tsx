import { StyleSheet, View } from 'react-native';
import { ButtonSkeleton } from '@/kit/lists/ButtonSkeleton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { IconButtonSkeleton } from '@/kit/lists/IconButtonSkeleton';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';

export const RewardRowsSkeleton = () => <SkeletonColumn count={6} height={110} />;

/** Skeleton of a whole tab of the rewards page. */
export const RewardsLoadingSkeleton = () => (
  <View style={styles.page}>
    <ContainerSkeleton width={WIDTH_WITH_PADDING} height={90} />
    <View style={styles.buttons}>
      <ButtonSkeleton width={180} />
      <IconButtonSkeleton filled />
    </View>
    <ContainerSkeleton width={WIDTH_WITH_PADDING} height={40} />
    <RewardRowsSkeleton />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: SPACING.s, overflow: 'hidden', paddingTop: SPACING.m },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', width: WIDTH_WITH_PADDING },
});
