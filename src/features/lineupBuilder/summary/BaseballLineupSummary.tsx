import { skipToken } from '@reduxjs/toolkit/query/react';
import { LineupBaseballPositions as Positions } from '@/constants/positions';
import { BaseballLineupCard } from '@/features/lineupBuilder/cards/BaseballLineupCard';
import { useGetBaseballLineupSummaryQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getProjectedScore } from '@/utils/lineupCosts';
import { useLineupOfDivision, USSportsLineupSummary } from './USSportsLineupSummary';

const ROWS = [
  [Positions.StartingPitcher, Positions.ReliefPitcher],
  [Positions.CornerInfielder, Positions.MiddleInfielder, Positions.Outfielder],
  [Positions.ExtraHitter, Positions.Flex],
];

export const BaseballLineupSummary = ({ editMode }: { editMode: boolean }) => {
  const lineup = useLineupOfDivision();
  const userSlug = useAppSelector(selectVexaloSlug);
  const { data, isError, refetch } = useGetBaseballLineupSummaryQuery(lineup ? { ...lineup, userSlug } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return (
    <USSportsLineupSummary
      editMode={editMode}
      projectedScore={data && getProjectedScore(data.results)}
      hasFailed={isError || !lineup}
      retry={() => lineup && void refetch()}
      rows={ROWS}
      renderCard={(position, card) => (
        <BaseballLineupCard
          {...card}
          position={position}
          player={data?.results.find((player) => player.position === position)}
        />
      )}
    />
  );
};
