import type { ReactNode } from 'react';
import { FullLineupFrame } from '@/components/lineups/full/FullLineupFrame';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import type { Sports } from '@/constants/sports';
import type { AmericanLineupRecord } from '@/records/results';
import { getRankColorRefSimple } from '@/theme/statColors';
import { formatUsSportsReward } from '@/utils/lineupRewards';

interface AmericanFullLineupProps extends FullLineupProps {
  record: AmericanLineupRecord;
  sport: Sports;
  /** What the lineup needs to win its next reward. May be empty. */
  nextRewardText: string;
  projectedRank?: number;
  /** Short id of the tournament, which identifies its leaderboard. `undefined` for baseball. */
  tournamentId?: string;
  /** The lineup's cards. */
  children: ReactNode;
}

/** Shows a basketball or baseball lineup with its tournament, rank, cards and rewards. */
export const AmericanFullLineup = ({
  record: { lineup, division, hidden, currentReward },
  sport,
  nextRewardText,
  projectedRank,
  tournamentId,
  ...props
}: AmericanFullLineupProps) => (
  <FullLineupFrame
    {...props}
    rank={lineup.rank}
    header={{
      isHidden: hidden,
      pts: Number(lineup.score ?? 0),
      rankColorRef: getRankColorRefSimple((lineup.rank ?? Infinity) < (division?.paidRankLimit ?? 0)),
      sport,
      tournamentId,
      tournamentLogo: division?.logo,
      tournamentName: division?.displayName,
    }}
    footer={{
      maxRank: lineup.maxRank,
      minRank: lineup.minRank,
      projectedRank,
      nextRewardText,
      reward: formatUsSportsReward(currentReward),
    }}
  />
);
