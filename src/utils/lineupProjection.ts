import type { DivisionStatsRecord, LineupBuilderNbaPlayerRecord, LineupMlbPlayerRecord } from '@/records/lineupBuilder';

type Player =
  | Pick<LineupBuilderNbaPlayerRecord, 'card' | 'bestProjection'>
  | Pick<LineupMlbPlayerRecord, 'card' | 'totalProjected'>;

/** Of a whole basketball or baseball lineup: each player's score times the power of his card. */
export const getProjectedScore = (players: readonly (Player | null)[]) =>
  players.reduce((sum, player) => {
    if (!player) return sum;
    const score = 'bestProjection' in player ? player.bestProjection : player.totalProjected;
    return sum + score * Number(player.card.Power ?? 1);
  }, 0);

/** The last tier of the list that the score reaches, whichever it is; 0 for none. */
export const getProjectedTier = (score: number, { stats }: DivisionStatsRecord) =>
  stats?.findLast(({ endRange }) => endRange <= score)?.tier ?? 0;
