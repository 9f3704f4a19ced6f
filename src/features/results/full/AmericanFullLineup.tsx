import type { ReactNode } from 'react';
import { FullLineupFrame } from '@/components/lineups/full/FullLineupFrame';
import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import type { Sports } from '@/constants/sports';
import type { AmericanLineupRecord } from '@/records/results';
import { getRankColorRefSimple } from '@/theme/figureColors';
import { formatUsSportsReward } from '@/utils/lineupRewards';

interface AmericanFullLineupProps extends FullLineupProps {
  record: AmericanLineupRecord;
  sport: Sports;
  /** What it lacks for more; may be empty. */
  nextRewardText: string;
  projectedRank?: number;
  /** The short id by which rankings name its tournament; baseball has none. */
  tournamentId?: string;
  /** Its cards. */
  children: ReactNode;
}

/** A basketball or baseball lineup whole: its tournament and rank, its cards, and what it wins. */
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
