import { LowercaseScarcities, SCARCITIES_ORDERED_HIGH_TO_LOW } from '@/constants/scarcities';
import type { CardReward, RewardsWithThreshold } from '@/records/rewards';

const getScarcityRank = ({ scarcity }: CardReward) =>
  SCARCITIES_ORDERED_HIGH_TO_LOW.indexOf((scarcity || LowercaseScarcities.Common).toLowerCase() as LowercaseScarcities);

/** Returns the rewards sorted by scarcity, scarcest first, and then by tier. Unknown scarcities come first. */
export const sortCardRewards = (rewards: readonly CardReward[]): CardReward[] =>
  [...rewards].sort((a, b) => getScarcityRank(a) - getScarcityRank(b) || (a.tier ?? 0) - (b.tier ?? 0));

/** Returns a description such as "tier 2 limited", or only the scarcity if the tier is missing. */
export const getCardRewardText = ({ tier, scarcity }: Partial<CardReward>) =>
  `${tier === undefined ? '' : `tier ${tier} `}${scarcity || LowercaseScarcities.Common}`;

/**
 * Returns one reward per card won. `tiers` contains the number of cards won in each tier, starting with the star tier.
 */
export const getUniqueRewardsArray = (
  rewards?: Record<string, { tiers?: readonly number[] } | undefined> | null,
): CardReward[] =>
  Object.entries(rewards ?? {}).flatMap(([scarcity, scarcityRewards]) =>
    (scarcityRewards?.tiers ?? []).flatMap((count, tier) => Array.from({ length: count }, () => ({ scarcity, tier }))),
  );

/**
 * Returns the cards grouped by the score that they require, highest first. For each scarcity, `thresholdsByScarcity`
 * contains the required score of each tier, or `null` or 0 if a tier doesn't exist.
 */
export const getRewardsWithThreshold = (
  thresholdsByScarcity?: Record<string, readonly (number | null)[] | null> | null,
): RewardsWithThreshold[] => {
  const cardsByThreshold = new Map<number, CardReward[]>();
  for (const [scarcity, thresholds] of Object.entries(thresholdsByScarcity ?? {})) {
    thresholds?.forEach((threshold, tier) => {
      if (!threshold) return;
      cardsByThreshold.set(threshold, [
        ...(cardsByThreshold.get(threshold) ?? []),
        { scarcity: scarcity.toLowerCase(), tier },
      ]);
    });
  }
  return [...cardsByThreshold]
    .map(([threshold, rewards]) => ({ threshold, cards: sortCardRewards(rewards) }))
    .sort((a, b) => b.threshold - a.threshold);
};
