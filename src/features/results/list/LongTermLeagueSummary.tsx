import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { hideLongTermLeague, unhideLongTermLeague } from '@/store/results/lineupsOperations';
import { selectLongTermLeagueById } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getRankColorRefSimple } from '@/theme/statColors';
import { formatLongTermLeagueReward } from '@/utils/lineupRewards';
import { useSummaryTileProps, type SummaryTileProps } from './useSummaryTileProps';

/** Row that summarizes a manager's standing in a month-long league. */
export const LongTermLeagueSummary = ({
  item: { lineupId },
  isUserLineups,
  managerSlug,
  displayBody,
}: SummaryTileProps) => {
  const push = useNavigationPush();
  const dispatch = useAppDispatch();
  const leagueRecord = useAppSelector((state) => selectLongTermLeagueById(state, lineupId));
  const tileProps = useSummaryTileProps(isUserLineups, leagueRecord?.hidden ?? false);
  if (!leagueRecord) return null;
  const { league, currentRanking, nextRanking } = leagueRecord;
  const { rank, totalScore } = currentRanking.leaderboard;
  const leagueParams = { leagueId: league.id, lineupId };
  const hideLeague = async () => hideLongTermLeague.fulfilled.match(await dispatch(hideLongTermLeague(leagueParams)));
  const unhideLeague = async () =>
    unhideLongTermLeague.fulfilled.match(await dispatch(unhideLongTermLeague(leagueParams)));
  return (
    <LineupRank
      key={lineupId} // resets the "Hide" button when the list reuses the row for another league
      {...tileProps}
      displayBody={displayBody}
      gapToNextReward={nextRanking?.gap}
      hideLineup={hideLeague}
      unhideLineup={unhideLeague}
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
