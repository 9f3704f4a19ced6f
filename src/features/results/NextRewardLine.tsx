import { StyleSheet, View } from 'react-native';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import { EthReward, type EthRewardProps } from '@/components/rewards/EthReward';
import { LootBoxDefaultReward } from '@/components/rewards/LootBoxDefaultReward';
import { RewardRank } from '@/components/rewards/RewardRank';
import { RewardTag } from '@/components/rewards/RewardTag';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardReward } from '@/records/rewards';
import {
  LINEUP_REWARD_CONTAINER_HEIGHT,
  LINEUP_REWARD_LINE_HEIGHT,
  NEXT_REWARD_LINE_RANK_WIDTH,
} from '@/theme/lineupResultsSizes';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

export interface NextRewardLineProps extends Pick<EthRewardProps, 'eth' | 'fiat'> {
  /** Last rank that receives the reward. */
  rank: number;
  /** The lineup's score minus the score required for this level. Negative until the lineup reaches the level. */
  gap: number;
  /** Whether the lineup is currently at this level. */
  isUserRank: boolean;
  rankHasCardRewards: boolean;
  rewardCards: readonly CardReward[];
  noRewards: boolean;
  /** Number of reward boxes. */
  boxRewards: number;
}

/** Row for a reward level, with its last rank, its rewards and the lineup's distance in points. */
export const NextRewardLine = ({
  rank,
  gap,
  isUserRank,
  eth,
  fiat,
  rankHasCardRewards,
  rewardCards,
  noRewards,
  boxRewards,
}: NextRewardLineProps) => {
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  return (
    <ThemedView
      backgroundColorRef={isUserRank ? 'surfaceDim' : 'surfaceContainer'}
      borderColorRef="outlineVariant"
      style={styles.line}
    >
      <View style={styles.rank}>
        <RewardRank rank={rank} />
      </View>
      <View style={styles.rewards}>
        <EthReward onSurface eth={eth} fiat={fiat} />
        {rankHasCardRewards && <CardsRewards onSurface rewards={rewardCards} />}
        {noRewards && <RewardTag onSurface noReward text={t('gwCenter.lineups.rewards.noReward')} />}
        {boxRewards > 0 && (
          <RewardTag onSurface text={`x${boxRewards}`} Icon={<LootBoxDefaultReward width={SMALL_ICON_WIDTH} />} />
        )}
      </View>
      <Label size="large" colorRef={isUserRank ? 'primary' : 'onSurfaceVariant'} style={styles.gap}>
        {isUserRank ? t('gwCenter.lineups.rewards.current') : `${gap > 0 ? '+' : ''}${localizeNumber(gap, 2, 2)}`}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    height: LINEUP_REWARD_LINE_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  rank: { alignItems: 'flex-start', width: NEXT_REWARD_LINE_RANK_WIDTH },
  rewards: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: LINEUP_REWARD_CONTAINER_HEIGHT,
  },
  gap: { textAlign: 'right', width: 70 },
});
