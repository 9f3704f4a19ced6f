import { LowercaseScarcities, SCARCITIES_ORDERED_HIGH_TO_LOW } from '@/constants/scarcities';
import type { CardReward, RewardsWithThreshold } from '@/records/rewards';

const rankOf = ({ scarcity }: CardReward) =>
  SCARCITIES_ORDERED_HIGH_TO_LOW.indexOf((scarcity || LowercaseScarcities.Common).toLowerCase() as LowercaseScarcities);

/** The scarcest first, then by tier. What no one has heard of yet stands before them all. */
export const sortCardRewards = (rewards: readonly CardReward[]): CardReward[] =>
  [...rewards].sort((a, b) => rankOf(a) - rankOf(b) || (a.tier ?? 0) - (b.tier ?? 0));

/** "tier 2 limited"; where no tier is told, the scarcity alone. */
export const getCardRewardText = ({ tier, scarcity }: Partial<CardReward>) =>
  `${tier === undefined ? '' : `tier ${tier} `}${scarcity || LowercaseScarcities.Common}`;

/** One entry for each card that was won. `tiers` counts them, from the star tier on. */
export const getUniqueRewardsArray = (
  rewards?: Record<string, { tiers?: readonly number[] } | undefined> | null,
): CardReward[] =>
  Object.entries(rewards ?? {}).flatMap(([scarcity, won]) =>
    (won?.tiers ?? []).flatMap((count, tier) => Array.from({ length: count }, () => ({ scarcity, tier }))),
  );

/** From the highest score down. `tiers` has the score for each tier of a scarcity, and none or 0 where it has no such tier. */
export const getRewardsWithThreshold = (
  tiers?: Record<string, readonly (number | null)[] | null> | null,
): RewardsWithThreshold[] => {
  const cards = new Map<number, CardReward[]>();
  for (const [name, thresholds] of Object.entries(tiers ?? {})) {
    thresholds?.forEach((threshold, tier) => {
      if (!threshold) return;
      cards.set(threshold, [...(cards.get(threshold) ?? []), { scarcity: name.toLowerCase(), tier }]);
    });
  }
  return [...cards]
    .map(([threshold, rewards]) => ({ threshold, cards: sortCardRewards(rewards) }))
    .sort((a, b) => b.threshold - a.threshold);
};
