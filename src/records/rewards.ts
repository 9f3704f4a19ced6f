import type { BoxQuality } from '@/constants/rewards';

export interface CardReward {
  /** In upper or lower case. A missing scarcity means common. */
  scarcity?: string | null;
  /** 0 or missing for the star tier. */
  tier?: number;
}

/** Cards won with a score of at least `threshold`. */
export interface RewardsWithThreshold {
  threshold: number;
  cards: CardReward[];
}

export interface BoxReward {
  quality: BoxQuality;
  count: number;
}

/** Number of boxes that a manager has won, keyed by quality. Each total is also split by scarcity. */
export interface BoxRewardCounts {
  probabilisticBundleRewards?: Partial<
    Record<BoxQuality, { total?: number; scarcities?: { scarcity: string; count: number }[] } | null>
  > | null;
}
