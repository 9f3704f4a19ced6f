import { LowercaseScarcities, SCARCITIES_ORDERED_HIGH_TO_LOW } from '@/constants/scarcities';

export interface CardReward {
  /** In any letter case. Without one it is a common card. */
  scarcity?: string | null;
  /** 0 is the star tier. */
  tier: number;
}

const rankOf = ({ scarcity }: CardReward) =>
  SCARCITIES_ORDERED_HIGH_TO_LOW.indexOf((scarcity || LowercaseScarcities.Common).toLowerCase() as LowercaseScarcities);

/** The scarcest first, then by tier. What no one has heard of yet stands before them all. */
export const sortCardRewards = (rewards: readonly CardReward[]): CardReward[] =>
  [...rewards].sort((a, b) => rankOf(a) - rankOf(b) || a.tier - b.tier);

/** Which cards a score brings. */
export interface RewardsWithThreshold {
  threshold: number;
  cards: CardReward[];
}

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
