import { BoxQuality, RewardLevel } from '@/constants/rewards';
import { countByValue } from '../core/groups';
import { sumBy } from '../core/numbers';
import type { LeaderboardEntry } from './leaderboards';
import type { CardScarcity } from './scarcities';

interface Rewards {
  level: RewardLevel;
  eth: number;
  coins: number;
  boxes: Partial<Record<BoxQuality, number>>;
  cards: Partial<Record<CardScarcity, number>>;
}

const countByKey = <Key extends string>(keys: Key[]) =>
  Object.fromEntries(countByValue(keys)) as Partial<Record<Key, number>>;

const getRewardLevel = (tiers: number[], eth: number, coins: number): RewardLevel => {
  if (Math.min(...tiers) <= 1) return RewardLevel.high;
  if (tiers.length) return RewardLevel.medium;
  return eth || coins ? RewardLevel.low : RewardLevel.noReward;
};

/** Returns the total rewards of the given lineups. */
export const sumRewards = (entries: LeaderboardEntry[]): Rewards => {
  const cards = entries.flatMap(({ prize }) => prize?.cards ?? []);
  const eth = sumBy(entries, ({ prize }) => prize?.eth ?? 0);
  const coins = sumBy(entries, (entry) => entry.coins);
  return {
    level: getRewardLevel(
      cards.map(({ tier }) => tier),
      eth,
      coins,
    ),
    eth,
    coins,
    boxes: countByKey(entries.flatMap(({ prize }) => prize?.boxes ?? [])),
    cards: countByKey(cards.map(({ scarcity }) => scarcity)),
  };
};
