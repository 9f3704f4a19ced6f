import type { CoinsRewardRecord } from '@/records/gameweeks';

/** Returns the highest coin reward that the score reaches. */
export const getCoinsReward = (coinsRewards: readonly CoinsRewardRecord[] | null | undefined, score: number): number =>
  Math.max(0, ...(coinsRewards ?? []).filter((coinsReward) => score >= coinsReward.score).map(({ reward }) => reward));
