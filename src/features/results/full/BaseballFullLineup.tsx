import type { FullLineupProps } from '@/components/lineups/full/fullLineupProps';
import { Sports } from '@/constants/sports';
import { useGetNextRewardsText } from '@/hooks/useGetNextRewardsText';
import { selectBaseballLineupById } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { formatBaseballReward } from '@/utils/lineupRewards';
import { AmericanFullLineup } from './AmericanFullLineup';
import { BaseballLineupCard } from './BaseballLineupCard';
import { getBaseballLineupStatsByGameIds } from './statsByGameIds';

export const BaseballFullLineup = (props: FullLineupProps) => {
  const getNextRewardsText = useGetNextRewardsText();
  const lineupRecord = useAppSelector((state) => selectBaseballLineupById(state, props.lineupId));
  if (!lineupRecord) return null;
  const { lineup, cards, currentReward } = lineupRecord;
  const playersIds = getBaseballLineupStatsByGameIds(cards);
  return (
    <AmericanFullLineup
      {...props}
      record={lineupRecord}
      sport={Sports.VexaloBaseball}
      nextRewardText={getNextRewardsText(formatBaseballReward(currentReward), lineup.rank)}
    >
      {cards?.map((card, index) => (
        <BaseballLineupCard
          key={card.player.PlayerId}
          baseballCard={card}
          associatedPlayersIds={playersIds}
          playerStatsByGameId={playersIds[index] ?? ''}
        />
      ))}
    </AmericanFullLineup>
  );
};
