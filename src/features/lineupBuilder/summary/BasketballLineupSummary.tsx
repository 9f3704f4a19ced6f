import { skipToken } from '@reduxjs/toolkit/query/react';
import { BasketballLineupCard } from '@/features/lineupBuilder/cards/BasketballLineupCard';
import { LineupSummaryCardBasketball } from '@/features/lineupBuilder/cards/LineupSummaryCardBasketball';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TierScoreRangesRecord } from '@/records/lineupBuilder';
import { useGetBasketballLineupSummaryQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { getMvpIndex } from '@/utils/lineupCosts';
import { getProjectedScore, getProjectedTier } from '@/utils/lineupProjection';
import { useLineupSummaryParams, AmericanLineupSummary } from './AmericanLineupSummary';

const SLOT_ROWS = [
  [0, 1],
  [2, 3, 4],
];

/** Returns the reward tier that the projected score would reach, such as " / TIER 2 Reward". */
const useProjectedTierText = (projectedScore: number, divisionStats?: TierScoreRangesRecord | null) => {
  const translate = useTranslate();
  const t = useT();
  const tier = getProjectedTier(projectedScore, divisionStats ?? {});
  return tier > 0
    ? ` / TIER ${tier} ${t('lineupBuilder.summary.reward')}`
    : ` / ${translate('lineupBuilder.summary.noneReward')}`;
};

export const BasketballLineupSummary = ({ editMode }: { editMode: boolean }) => {
  const summaryParams = useLineupSummaryParams();
  const userId = useAppSelector(selectVexaloId);
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { data, isError, refetch } = useGetBasketballLineupSummaryQuery(
    summaryParams ? { ...summaryParams, userId } : skipToken,
    {
      refetchOnMountOrArgChange: true,
    },
  );
  const players = data?.results ?? [];
  const projectedScore = getProjectedScore(players);
  const mvpSlot = getMvpIndex(rules, players);
  return (
    <AmericanLineupSummary
      editMode={editMode}
      projectedScore={data && projectedScore}
      tierText={useProjectedTierText(projectedScore, data?.divisionStats)}
      hasFailed={isError || !summaryParams}
      retry={() => summaryParams && void refetch()}
      rows={SLOT_ROWS}
      renderCard={(slot, cardProps) => (
        <BasketballLineupCard {...cardProps} position={slot} player={players[slot]} isMVP={slot === mvpSlot} />
      )}
      renderCardFront={(slot, cardProps) => {
        const player = players[slot];
        return player ? (
          <LineupSummaryCardBasketball {...cardProps} player={player} isMVP={slot === mvpSlot} />
        ) : undefined;
      }}
    />
  );
};
