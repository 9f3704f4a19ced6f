import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import type { LineupRewardRecord } from '@/records/results';
import { SPACING } from '@/theme/sizes';
import { BoxesReward } from './BoxesReward';
import { CardsRewards } from './CardsRewards';
import { CoinsReward } from './CoinsReward';
import { EthReward } from './EthReward';
import type { RewardTagStyleProps } from './RewardTag';

export interface AllRewardsProps extends RewardTagStyleProps {
  reward: LineupRewardRecord;
  coinsReward?: number;
  /** Keeps the "no reward" text dark on backgrounds that are light in both themes, such as those of a podium. */
  forceLight?: boolean;
}

/** The cards, money, coins and boxes that a lineup wins at its current rank. */
export const AllRewards = ({ reward, coinsReward, onSurface, forceLight }: AllRewardsProps) => {
  const t = useT();
  return (
    <View style={styles.row}>
      {!reward.hasReward && !reward.boxRewards && !reward.eth && (
        <Label colorRef="onSurfaceVariant" forceLight={forceLight}>
          {t('gwCenter.lineups.rewards.noReward')}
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
