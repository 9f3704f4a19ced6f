import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import type { LineupRewardRecord } from '@/records/results';
import { SPACING } from '@/theme/sizes';
import { BoxesReward } from './BoxesReward';
import { CardsRewards } from './CardsRewards';
import { CoinsReward } from './CoinsReward';
import { EthReward } from './EthReward';
import type { RewardTagLook } from './RewardTag';

export interface AllRewardsProps extends RewardTagLook {
  reward: LineupRewardRecord;
  coinsReward?: number;
  /** It lies on a metal, which is as light in the dark theme. */
  forceLight?: boolean;
}

/** Everything that a lineup wins. */
export const AllRewards = ({ reward, coinsReward, onSurface, forceLight }: AllRewardsProps) => {
  const write = useWrite();
  return (
    <View style={styles.row}>
      {!reward.hasReward && !reward.boxRewards && !reward.eth && (
        <Label colorRef="onSurfaceVariant" forceLight={forceLight}>
          {write('gwCenter.lineups.rewards.noReward')}
        </Label>
      )}
      <CardsRewards largeGap rewards={reward.cards} onSurface={onSurface} />
      <EthReward eth={reward.eth} fiat={reward.fiat} onSurface={onSurface} />
      <CoinsReward reward={coinsReward} onSurface={onSurface} />
      <BoxesReward boxes={reward.boxRewards} onSurface={onSurface} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s } });
