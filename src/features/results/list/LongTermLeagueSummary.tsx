import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { hideLongTermLeague, unhideLongTermLeague } from '@/store/results/lineupsOperations';
import { selectLongTermLeagueById } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getRankColorRefSimple } from '@/theme/figureColors';
import { formatLongTermLeagueReward } from '@/utils/lineupRewards';
import { useSummaryTile, type SummaryTileProps } from './useSummaryTile';

/** How the manager stands in a month-long league, in one row. */
export const LongTermLeagueSummary = ({
  item: { lineupId },
  isUserLineups,
  managerSlug,
  displayBody,
}: SummaryTileProps) => {
  const push = useNavigationPush();
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => selectLongTermLeagueById(state, lineupId));
  const tile = useSummaryTile(isUserLineups, record?.hidden ?? false);
  if (!record) return null;
  const { league, currentRanking, nextRanking } = record;
  const { rank, totalScore } = currentRanking.leaderboard;
  const question = { leagueId: league.id, lineupId };
  const hide = async () => hideLongTermLeague.fulfilled.match(await dispatch(hideLongTermLeague(question)));
  const unhide = async () => unhideLongTermLeague.fulfilled.match(await dispatch(unhideLongTermLeague(question)));
  return (
    <LineupRank
      key={lineupId} // a long list uses its rows again: the next league's "Hide" is not open
      {...tile}
      displayBody={displayBody}
      gapToNextReward={nextRanking?.gap}
      hideLineup={hide}
      unhideLineup={unhide}
      managerSlug={managerSlug}
      onPressBody={() => push('DetailedLongTermLeagueModal', { id: lineupId })}
      rank={rank}
      rankColorRef={getRankColorRefSimple(!!currentRanking.rewards?.cards?.length)}
      reward={formatLongTermLeagueReward(currentRanking.rewards)}
      score={totalScore}
      sport={Sports.VexaloFootball}
      tournamentLogoUrl={league.pictureUrl}
      tournamentName={league.name}
    />
  );
};
