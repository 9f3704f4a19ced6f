import type { BoxQuality } from '@/constants/rewards';

export interface CardReward {
  /** In any letter case. Without one it is a common card. */
  scarcity?: string | null;
  /** 0 is the star tier; there it may be left out. */
  tier?: number;
}

/** Which cards a score brings. */
export interface RewardsWithThreshold {
  threshold: number;
  cards: CardReward[];
}

export interface BoxReward {
  quality: BoxQuality;
  count: number;
}

/** The boxes that a manager has won, by quality, and the cards that were in them. */
export interface BoxStatistics {
  probabilisticBundleRewards?: Partial<
    Record<BoxQuality, { total?: number; scarcities?: { scarcity: string; count: number }[] } | null>
  > | null;
}
