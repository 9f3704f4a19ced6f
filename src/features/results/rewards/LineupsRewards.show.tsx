import { RewardLevel } from '@/constants/rewards';
import type { GameweekRewardsRecord } from '@/records/results';
import { LineupsRewards } from './LineupsRewards';
import { LineupsRewardSkeleton } from './LineupsRewardSkeleton';

const createCardRewards = (total_cards: number) => ({ total_cards, text: '' });
const rewardCards = [0, 0, 2].map((tier) => ({ scarcity: 'limited', tier }));
const prizeMoney = { eth: 0.05, fiat: { eur: 120, usd: 131, gbp: 99 } };
const lowRewards: GameweekRewardsRecord = {
  eth_rewards: prizeMoney.eth,
  fiat_rewards: prizeMoney.fiat,
  limited_rewards: createCardRewards(3),
  rewards: [{ lineupId: 'l1', ...prizeMoney, reward_cards: rewardCards, probabilisticBundles: [{}] }],
  rewards_level: RewardLevel.low,
};
const otherRewards = {
  rare_rewards: createCardRewards(1),
  super_rare_rewards: createCardRewards(1),
  unique_rewards: createCardRewards(1),
  coins_rewards: 12_000,
};

export default {
  'low, medium and high rewards': (
    <>
      <LineupsRewards nbrLineups={3} lineupsRewards={lowRewards} />
      <LineupsRewards
        nbrLineups={3}
        lineupsRewards={{ ...lowRewards, ...otherRewards, rewards_level: RewardLevel.medium }}
      />
      <LineupsRewards nbrLineups={3} lineupsRewards={{ eth_rewards: 1, rewards_level: RewardLevel.high }} />
    </>
  ),
  'no rewards yet, no lineups, only coins': (
    <>
      <LineupsRewards nbrLineups={3} />
      <LineupsRewards nbrLineups={0} />
      <LineupsRewards nbrLineups={3} lineupsRewards={{ coins_rewards: 500 }} />
    </>
  ),
  loading: <LineupsRewardSkeleton />,
};
