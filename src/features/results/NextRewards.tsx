import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { NextRewardLevelRecord } from '@/records/results';
import { LINEUP_REWARD_LINE_HEIGHT, NEXT_REWARD_LINE_RANK_WIDTH } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { NextRewardLine } from './NextRewardLine';

export interface NextRewardsProps {
  /** Which of the levels the lineup holds. */
  currentRank: number;
  nextRewards: readonly NextRewardLevelRecord[];
}

/** The rewards that a lineup can reach, and how far it is from each. */
export const NextRewards = ({ currentRank, nextRewards }: NextRewardsProps) => {
  const write = useWrite();
  return (
    <>
      <ThemedView borderColorRef="outlineVariant" style={styles.legend}>
        <Label colorRef="onSurfaceVariant" style={styles.rank}>
          {write('gwCenter.lineups.rewards.legend.rank')}
        </Label>
        <Label colorRef="onSurfaceVariant" style={styles.reward}>
          {write('gwCenter.lineups.rewards.legend.reward')}
        </Label>
        <Label colorRef="onSurfaceVariant">{write('gwCenter.lineups.rewards.legend.gap')}</Label>
      </ThemedView>
      {nextRewards.map(({ gap, reward, reward_cards, eth, fiat }, i) => {
        const cards = reward_cards ?? [];
        const hasCards = !!cards[0]?.scarcity;
        return (
          <NextRewardLine
            key={i}
            rank={reward.rank}
            gap={gap}
            isUserRank={i === currentRank}
            eth={eth}
            fiat={fiat}
            rankHasCardRewards={hasCards}
            rewardCards={cards}
            noRewards={!hasCards && eth === 0}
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
