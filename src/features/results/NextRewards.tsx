import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { NextRewardLevelRecord } from '@/records/results';
import { LINEUP_REWARD_LINE_HEIGHT, NEXT_REWARD_LINE_RANK_WIDTH } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { NextRewardLine } from './NextRewardLine';

export interface NextRewardsProps {
  /** Index of the lineup's current level in `nextRewards`. */
  currentRank: number;
  nextRewards: readonly NextRewardLevelRecord[];
}

/** Table of the reward levels that a lineup can reach, with the number of points between the lineup and each level. */
export const NextRewards = ({ currentRank, nextRewards }: NextRewardsProps) => {
  const t = useT();
  return (
    <>
      <ThemedView borderColorRef="outlineVariant" style={styles.legend}>
        <Label colorRef="onSurfaceVariant" style={styles.rank}>
          {t('gwCenter.lineups.rewards.legend.rank')}
        </Label>
        <Label colorRef="onSurfaceVariant" style={styles.reward}>
          {t('gwCenter.lineups.rewards.legend.reward')}
        </Label>
        <Label colorRef="onSurfaceVariant">{t('gwCenter.lineups.rewards.legend.gap')}</Label>
      </ThemedView>
      {nextRewards.map(({ gap, reward, reward_cards, eth, fiat }, index) => {
        const rewardCards = reward_cards ?? [];
        const hasRewardCards = !!rewardCards[0]?.scarcity;
        return (
          <NextRewardLine
            key={index}
            rank={reward.rank}
            gap={gap}
            isUserRank={index === currentRank}
            eth={eth}
            fiat={fiat}
            rankHasCardRewards={hasRewardCards}
            rewardCards={rewardCards}
            noRewards={!hasRewardCards && eth === 0}
            boxRewards={reward.probabilisticBundles?.length ?? 0}
          />
        );
      })}
    </>
  );
};

const styles = StyleSheet.create({
  legend: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    height: LINEUP_REWARD_LINE_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  rank: { width: NEXT_REWARD_LINE_RANK_WIDTH },
  reward: { flex: 1 },
});
