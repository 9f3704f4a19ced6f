import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateRewardsTileHeight, REWARDS_LINE_VERTICAL_PADDING } from '@/components/rewards/rewardsTile';
import { RewardsTileBackground } from '@/components/rewards/RewardsTileBackground';
import type { RewardLevel } from '@/constants/rewards';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { getNumberOfLinesDetailed, type RewardDetailsRecord } from '@/utils/rewardDetails';

interface RewardsTileProps {
  level: RewardLevel;
  rewardsDetails: RewardDetailsRecord;
  children: ReactNode;
}

/** Tile for a manager's rewards. Its height depends on how many lines the rewards take up. */
export const RewardsTile = ({ level, rewardsDetails, children }: RewardsTileProps) => {
  const height = calculateRewardsTileHeight(getNumberOfLinesDetailed(rewardsDetails));
  return (
    <View style={[styles.tile, { height }]}>
      <RewardsTileBackground level={level} height={height} />
      <View style={styles.body}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  tile: {
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: WIDTH_WITH_PADDING,
  },
  body: {
    gap: REWARDS_LINE_VERTICAL_PADDING,
    overflow: 'hidden',
    paddingBottom: SPACING.xl,
    paddingTop: SPACING.l,
    width: '100%',
  },
});
