import type { LineupRewardRecord, LongTermLeagueRewards, NextRewardsRecord, AmericanLineup } from '@/records/results';

const NO_MONEY = { eur: 0, usd: 0, gbp: 0 };

/** Converts a basketball or baseball lineup's reward to the format used for all sports. */
export const formatUsSportsReward = (reward?: AmericanLineup['currentReward'] | null): LineupRewardRecord => {
  const { eth = 0, scarcity, tier = 0 } = reward ?? {};
  const cards = scarcity ? [{ tier, scarcity: scarcity.toLowerCase() }] : [];
  return { cards, eth, fiat: NO_MONEY, hasReward: eth > 0 || cards.length > 0 };
};

/** Converts a baseball lineup's next reward to the format used for all sports. Its money is only available in ETH. */
export const formatBaseballReward = (reward?: AmericanLineup['currentReward'] | null): NextRewardsRecord => {
  const { nextScarcity, nextTier = 0, nextEth, scoreToNext = 0 } = reward ?? {};
  const reward_cards = nextScarcity ? [{ tier: nextTier, scarcity: nextScarcity.toLowerCase() }] : [];
  return { eth: nextEth, gap: scoreToNext, reward_cards };
};

/**
 * Converts the reward for a rank in a month-long league to the format used for lineups. `hasReward` is `false` if the
 * reward is only money.
 */
export const formatLongTermLeagueReward = (rewards?: LongTermLeagueRewards | null): LineupRewardRecord => ({
  cards: (rewards?.cards ?? []).map(({ scarcity, tier }) => ({ tier, scarcity: scarcity?.toLowerCase() })),
  eth: rewards?.money?.eth ?? 0,
  fiat: { ...NO_MONEY, ...rewards?.money },
  hasReward: !!rewards?.cards?.length,
});
