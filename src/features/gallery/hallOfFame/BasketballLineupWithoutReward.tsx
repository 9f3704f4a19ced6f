import { BasketballLineupWithoutRewardCards } from '@/components/lineups/BasketballLineupWithoutRewardCards';
import { Sports } from '@/constants/sports';
import type { BasketballLineupRecord } from '@/records/gallery';
import { getRankColorRefSimple } from '@/theme/figureColors';
import { SharedLineup } from './SharedLineup';

interface BasketballLineupWithoutRewardProps {
  fullLineup: BasketballLineupRecord;
  managerNickname?: string;
  /** By player id. */
  stats?: Record<string, { playerId: string; score: number }>;
}

export const BasketballLineupWithoutReward = ({
  fullLineup: { lineup, competition, players },
  managerNickname,
  stats,
}: BasketballLineupWithoutRewardProps) => (
  <SharedLineup
    lineupId={lineup.lineupId}
    managerNickname={managerNickname}
    pts={lineup.score}
    rank={lineup.rank}
    // The last paid rank itself is not coloured.
    rankColorRef={getRankColorRefSimple(lineup.rank < (competition?.paidRankLimit ?? 0))}
    sport={Sports.VexaloBasketball}
    tournamentLogo={competition?.logo}
    tournamentName={competition?.displayName}
  >
    <BasketballLineupWithoutRewardCards players={players} stats={stats} />
  </SharedLineup>
);
