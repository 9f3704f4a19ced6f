import { skipToken } from '@reduxjs/toolkit/query/react';
import { BasketballLineupCard } from '@/features/lineupBuilder/cards/BasketballLineupCard';
import { LineupSummaryCardBasketball } from '@/features/lineupBuilder/cards/LineupSummaryCardBasketball';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { DivisionStatsRecord } from '@/records/lineupBuilder';
import { useGetBasketballLineupSummaryQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { getMvpPlace } from '@/utils/lineupCosts';
import { getProjectedScore, getProjectedTier } from '@/utils/lineupProjection';
import { useLineupOfDivision, AmericanLineupSummary } from './AmericanLineupSummary';

/** By the place of the slots. */
const ROWS = [
  [0, 1],
  [2, 3, 4],
];

/** " / TIER 2 Reward" */
const useProjectedTierText = (score: number, stats?: DivisionStatsRecord | null) => {
  const translate = useTranslate();
  const write = useWrite();
  const tier = getProjectedTier(score, stats ?? {});
  return tier > 0
    ? ` / TIER ${tier} ${write('lineupBuilder.summary.reward')}`
    : ` / ${translate('lineupBuilder.summary.noneReward')}`;
};

export const BasketballLineupSummary = ({ editMode }: { editMode: boolean }) => {
  const lineup = useLineupOfDivision();
  const userId = useAppSelector(selectVexaloId);
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { data, isError, refetch } = useGetBasketballLineupSummaryQuery(lineup ? { ...lineup, userId } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const players = data?.results ?? [];
  const score = getProjectedScore(players);
  const mvpSlot = getMvpPlace(rules, players);
  return (
    <AmericanLineupSummary
      editMode={editMode}
      projectedScore={data && score}
      tierText={useProjectedTierText(score, data?.divisionStats)}
      hasFailed={isError || !lineup}
      retry={() => lineup && void refetch()}
      rows={ROWS}
      renderCard={(slot, card) => (
        <BasketballLineupCard {...card} position={slot} player={players[slot]} isMVP={slot === mvpSlot} />
      )}
      gameweekNumber={lineup?.gameweekNumber}
      renderFront={(slot, card) => {
        const player = players[slot];
        return player ? <LineupSummaryCardBasketball {...card} player={player} isMVP={slot === mvpSlot} /> : undefined;
      }}
    />
  );
};
