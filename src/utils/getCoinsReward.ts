import type { CoinsRewardRecord } from '@/records/gameweeks';

/** Returns the highest coin reward that the score reaches. */
export const getCoinsReward = (coinRewards: readonly CoinsRewardRecord[] | null | undefined, score: number): number =>
  Math.max(0, ...(coinRewards ?? []).filter((coinReward) => score >= coinReward.score).map(({ reward }) => reward));
