import { View } from 'react-native';
import { RewardRank } from '@/components/rewards/RewardRank';
import type { NextRewardLevelRecord } from '@/records/results';
import { LineupDivisionChange } from './LineupDivisionChange';
import { NextRewards } from './NextRewards';

const createRewardLevel = (
  rank: number,
  gap: number,
  overrides: Partial<NextRewardLevelRecord> = {},
): NextRewardLevelRecord => ({
  gap,
  reward: { rank },
  eth: 0,
  ...overrides,
});
const rewardLevels = [
  createRewardLevel(1, -112.5, {
    eth: 0.05,
    reward: { rank: 1, probabilisticBundles: [{}, {}] },
    reward_cards: [{ scarcity: 'limited', tier: 0 }],
  }),
  createRewardLevel(3, -3.2, { eth: 0.02 }),
  createRewardLevel(30, 0, { reward_cards: [{ scarcity: 'limited', tier: 3 }] }),
  createRewardLevel(1250, 10),
];
const fullWidth = { width: '100%' } as const;

export default {
  'reward levels': (
    <View style={fullWidth}>
      <NextRewards nextRewards={rewardLevels} currentRank={2} />
    </View>
  ),
  'promotion and relegation, promotion only': (
    <View style={fullWidth}>
      <LineupDivisionChange
        divisionNumber="3"
        score="48.75"
        divisionChange={{
          last_rank_promoted: 20,
          last_rank_promoted_score: 50.1,
          first_rank_relegated: 140,
          first_rank_relegated_score: 40,
        }}
      />
      <LineupDivisionChange
        divisionNumber="4"
        score={60}
        divisionChange={{ last_rank_promoted: 20, last_rank_promoted_score: 50.1 }}
      />
    </View>
  ),
  ranks: (
    <>
      {[1, 2, 3, 4].map((rank) => (
        <RewardRank key={rank} rank={rank} />
      ))}
      <RewardRank small rank={1} />
    </>
  ),
};
