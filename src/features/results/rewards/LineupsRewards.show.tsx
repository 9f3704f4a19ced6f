import { RewardLevel } from '@/constants/rewards';
import type { GameweekRewardsRecord } from '@/records/results';
import { LineupsRewards } from './LineupsRewards';
import { LineupsRewardSkeleton } from './LineupsRewardSkeleton';

const cards = (total_cards: number) => ({ total_cards, text: '' });
const tiers = [0, 0, 2].map((tier) => ({ scarcity: 'limited', tier }));
const money = { eth: 0.05, fiat: { eur: 120, usd: 131, gbp: 99 } };
const won: GameweekRewardsRecord = {
  eth_rewards: money.eth,
  fiat_rewards: money.fiat,
  limited_rewards: cards(3),
  rewards: [{ lineupId: 'l1', ...money, reward_cards: tiers, probabilisticBundles: [{}] }],
  rewards_level: RewardLevel.low,
};
const all = { rare_rewards: cards(1), super_rare_rewards: cards(1), unique_rewards: cards(1), coins_rewards: 12_000 };

export default {
  'so far, good and best': (
    <>
      <LineupsRewards nbrLineups={3} lineupsRewards={won} />
      <LineupsRewards nbrLineups={3} lineupsRewards={{ ...won, ...all, rewards_level: RewardLevel.medium }} />
      <LineupsRewards nbrLineups={3} lineupsRewards={{ eth_rewards: 1, rewards_level: RewardLevel.high }} />
    </>
  ),
  'nothing yet, no lineups, coins alone': (
    <>
      <LineupsRewards nbrLineups={3} />
      <LineupsRewards nbrLineups={0} />
      <LineupsRewards nbrLineups={3} lineupsRewards={{ coins_rewards: 500 }} />
    </>
  ),
  loading: <LineupsRewardSkeleton />,
};
