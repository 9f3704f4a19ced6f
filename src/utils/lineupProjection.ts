import type { TierScoreRangesRecord } from '@/records/lineupBuilder';

interface Player {
  card: { Power?: string | number | null };
  /** Projected score of the best game, for basketball. */
  bestProjection?: number;
  /** Projected score of all games, for baseball. */
  totalProjected?: number;
}

/**
 * Returns the projected score of a basketball or baseball lineup. Each player's score is multiplied by their card's
 * power.
 */
export const getProjectedScore = (players: readonly (Player | null)[]) =>
  players.reduce((sum, player) => {
    const score = player?.bestProjection ?? player?.totalProjected ?? 0;
    return sum + score * Number(player?.card.Power ?? 1);
  }, 0);

/** Returns the last tier in the list that the score reaches, even if it isn't the best one. 0 if there is none. */
export const getProjectedTier = (score: number, { stats }: TierScoreRangesRecord) =>
  stats?.findLast(({ endRange }) => endRange <= score)?.tier ?? 0;
