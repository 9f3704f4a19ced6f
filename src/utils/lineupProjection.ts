import type { DivisionStatsRecord } from '@/records/lineupBuilder';

interface Player {
  card: { Power?: string | number | null };
  /** Basketball's best game. */
  bestProjection?: number;
  /** All games of baseball. */
  totalProjected?: number;
}

/** Of a whole basketball or baseball lineup: each player's score times the power of his card. */
export const getProjectedScore = (players: readonly (Player | null)[]) =>
  players.reduce((sum, player) => {
    const score = player?.bestProjection ?? player?.totalProjected ?? 0;
    return sum + score * Number(player?.card.Power ?? 1);
  }, 0);

/** The last tier of the list that the score reaches, whichever it is; 0 for none. */
export const getProjectedTier = (score: number, { stats }: DivisionStatsRecord) =>
  stats?.findLast(({ endRange }) => endRange <= score)?.tier ?? 0;
