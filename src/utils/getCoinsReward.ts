import type { CoinsRewardRecord } from '@/records/gameweeks';

/** The most coins that a score reaches. */
export const getCoinsReward = (steps: readonly CoinsRewardRecord[] | null | undefined, score: number): number =>
  Math.max(0, ...(steps ?? []).filter((step) => score >= step.score).map(({ reward }) => reward));
