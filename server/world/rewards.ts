import { BoxQuality, RewardLevel } from '@/constants/rewards';
import { sumOf } from '../core/numbers';
import type { Entry } from './leaderboards';
import type { CardScarcity } from './scarcities';

interface Rewards {
  level: RewardLevel;
  eth: number;
  coins: number;
  boxes: Partial<Record<BoxQuality, number>>;
  cards: Partial<Record<CardScarcity, number>>;
}

const count = <Key extends string>(keys: Key[]) => {
  const counts: Partial<Record<Key, number>> = {};
  for (const key of keys) counts[key] = (counts[key] ?? 0) + 1;
  return counts;
};

const levelOf = (tiers: number[], eth: number, coins: number): RewardLevel => {
  if (Math.min(...tiers) <= 1) return RewardLevel.high;
  if (tiers.length) return RewardLevel.medium;
  return eth || coins ? RewardLevel.low : RewardLevel.noReward;
};

/** What some lineups have won together. */
export const rewardsOf = (entries: Entry[]): Rewards => {
  const cards = entries.flatMap(({ prize }) => prize?.cards ?? []);
  const eth = sumOf(entries, ({ prize }) => prize?.eth ?? 0);
  const coins = sumOf(entries, (entry) => entry.coins);
  return {
    level: levelOf(
      cards.map(({ tier }) => tier),
      eth,
      coins,
    ),
    eth,
    coins,
    boxes: count(entries.flatMap(({ prize }) => prize?.boxes ?? [])),
    cards: count(cards.map(({ scarcity }) => scarcity)),
  };
};
