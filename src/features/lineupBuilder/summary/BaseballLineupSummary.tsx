import { skipToken } from '@reduxjs/toolkit/query/react';
import type { LineupBaseballPositions as Positions } from '@/constants/positions';
import { BaseballLineupCard } from '@/features/lineupBuilder/cards/BaseballLineupCard';
import { LineupSummaryCardBaseball } from '@/features/lineupBuilder/cards/LineupSummaryCardBaseball';
import { BASEBALL_POSITION_ROWS } from '@/features/lineupBuilder/lineupCardsLayout';
import { useGetBaseballLineupSummaryQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { selectGameweekOfSelectedLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getProjectedScore } from '@/utils/lineupProjection';
import { useLineupSummaryParams, AmericanLineupSummary } from './AmericanLineupSummary';

/** Returns the number in a gameweek's name, such as "240" for "GW 240: Weekend". */
const parseGameweekNumber = (gameweekName = '') => /^\D*([^:]+):/.exec(gameweekName)?.[1];

export const BaseballLineupSummary = ({ editMode }: { editMode: boolean }) => {
  const summaryParams = useLineupSummaryParams();
  const userSlug = useAppSelector(selectVexaloSlug);
  const { data, isError, refetch } = useGetBaseballLineupSummaryQuery(
    summaryParams ? { ...summaryParams, userSlug } : skipToken,
    {
      refetchOnMountOrArgChange: true,
    },
  );
  const gameweekName = useAppSelector(selectGameweekOfSelectedLineup)?.DisplayName;
  const getPlayer = (position: Positions) => data?.results.find((player) => player.position === position);
  return (
    <AmericanLineupSummary
      editMode={editMode}
      projectedScore={data && getProjectedScore(data.results)}
      hasFailed={isError || !summaryParams}
      retry={() => summaryParams && void refetch()}
      rows={BASEBALL_POSITION_ROWS}
      renderCard={(position, cardProps) => (
        <BaseballLineupCard {...cardProps} position={position} player={getPlayer(position)} />
      )}
      gameweekNumber={parseGameweekNumber(gameweekName)}
      renderCardFront={(position, cardProps) => {
        const player = getPlayer(position);
        return player && <LineupSummaryCardBaseball {...cardProps} player={player} />;
      }}
    />
  );
};
