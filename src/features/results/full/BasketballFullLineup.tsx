import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { Sports } from '@/constants/sports';
import { useGetNextCardRewardText } from '@/hooks/useGetNextCardRewardText';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectBasketballLineupById } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { getSafeGameweekId } from '@/utils/gameweeks';
import { AmericanFullLineup } from './AmericanFullLineup';
import { BasketballLineupCard } from './BasketballLineupCard';
import { getBasketballLineupStatsByGameIds } from './statsByGameIds';

export const BasketballFullLineup = (props: FullLineupProps) => {
  const { lineupId } = props;
  const getNextCardRewardText = useGetNextCardRewardText();
  const lineupRecord = useAppSelector((state) => selectBasketballLineupById(state, lineupId));
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  if (!lineupRecord) return null;
  const { lineup, division, cards, currentReward } = lineupRecord;
  const playersIds = getBasketballLineupStatsByGameIds(cards);
  return (
    <AmericanFullLineup
      {...props}
      record={lineupRecord}
      sport={Sports.VexaloBasketball}
      projectedRank={lineup.projRank}
      tournamentId={division?.divisionId?.replace(getSafeGameweekId(gameweek), '')}
      nextRewardText={currentReward ? getNextCardRewardText(currentReward) : ''}
    >
      {cards?.map((card, index) => (
        <BasketballLineupCard
          key={card.player.PlayerId}
          basketballCard={card}
          allPlayerStatsByGameIds={playersIds}
          playerStatsByGameId={playersIds[index] ?? ''}
        />
      ))}
    </AmericanFullLineup>
  );
};
