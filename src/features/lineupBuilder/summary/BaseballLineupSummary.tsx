import { skipToken } from '@reduxjs/toolkit/query/react';
import type { LineupBaseballPositions as Positions } from '@/constants/positions';
import { BaseballLineupCard } from '@/features/lineupBuilder/cards/BaseballLineupCard';
import { LineupSummaryCardBaseball } from '@/features/lineupBuilder/cards/LineupSummaryCardBaseball';
import { BASEBALL_ROWS } from '@/features/lineupBuilder/lineupCardsLayout';
import { useGetBaseballLineupSummaryQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { selectGameweekOfLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getProjectedScore } from '@/utils/lineupProjection';
import { useLineupOfDivision, AmericanLineupSummary } from './AmericanLineupSummary';

/** "GW 240: Weekend" has a number of its own. */
const getNumber = (gameweekName = '') => /^\D*([^:]+):/.exec(gameweekName)?.[1];

export const BaseballLineupSummary = ({ editMode }: { editMode: boolean }) => {
  const lineup = useLineupOfDivision();
  const userSlug = useAppSelector(selectVexaloSlug);
  const { data, isError, refetch } = useGetBaseballLineupSummaryQuery(lineup ? { ...lineup, userSlug } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const gameweekName = useAppSelector(selectGameweekOfLineup)?.DisplayName;
  const playerAt = (position: Positions) => data?.results.find((player) => player.position === position);
  return (
    <AmericanLineupSummary
      editMode={editMode}
      projectedScore={data && getProjectedScore(data.results)}
      hasFailed={isError || !lineup}
      retry={() => lineup && void refetch()}
      rows={BASEBALL_ROWS}
      renderCard={(position, card) => <BaseballLineupCard {...card} position={position} player={playerAt(position)} />}
      gameweekNumber={getNumber(gameweekName) || lineup?.gameweekNumber}
      renderFront={(position, card) => {
        const player = playerAt(position);
        return player && <LineupSummaryCardBaseball {...card} player={player} />;
      }}
    />
  );
};
