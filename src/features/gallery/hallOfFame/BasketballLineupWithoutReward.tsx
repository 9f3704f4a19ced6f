import { BasketballLineupCards } from '@/components/lineups/BasketballLineupCards';
import { Sports } from '@/constants/sports';
import type { BasketballLineupRecord } from '@/records/gallery';
import { getRankColorRefSimple } from '@/theme/statColors';
import { ShareableLineup } from './ShareableLineup';

interface BasketballLineupWithoutRewardProps {
  fullLineup: BasketballLineupRecord;
  managerNickname?: string;
  /** Scores by player id. */
  stats?: Record<string, { playerId: string; score: number }>;
}

export const BasketballLineupWithoutReward = ({
  fullLineup: { lineup, competition, players },
  managerNickname,
  stats,
}: BasketballLineupWithoutRewardProps) => (
  <ShareableLineup
    lineupId={lineup.lineupId}
    managerNickname={managerNickname}
    pts={lineup.score}
    rank={lineup.rank}
    rankColorRef={getRankColorRefSimple(lineup.rank < (competition?.paidRankLimit ?? 0))}
    sport={Sports.VexaloBasketball}
    tournamentLogo={competition?.logo}
    tournamentName={competition?.displayName}
  >
    <BasketballLineupCards players={players} stats={stats} />
  </ShareableLineup>
);
