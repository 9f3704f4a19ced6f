import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { selectFootballLineupById, selectNextRewardForFootballLineup } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { getRankAndPointsColors } from '@/theme/figureColors';
import { useHideLineup } from './useHideLineup';
import { useSummaryTile, type SummaryTileProps } from './useSummaryTile';

/** A football lineup in one row. */
export const FootballLineupSummary = ({
  item: { lineupId },
  isUserLineups,
  managerSlug,
  managerNickname,
  displayBody,
  onUnhideLineup,
}: SummaryTileProps) => {
  const push = useNavigationPush();
  const record = useAppSelector((state) => selectFootballLineupById(state, lineupId));
  const next = useAppSelector((state) => selectNextRewardForFootballLineup(state, managerSlug, lineupId));
  const tile = useSummaryTile(isUserLineups, record?.hidden ?? false);
  // Who takes a hiding back at once is still where he was.
  const hiding = useHideLineup(lineupId, record?.hidden ? onUnhideLineup : undefined);
  if (!record) return null;
  const { lineup, competition, reward } = record;
  const { Rank: rank, Top } = lineup;
  const openDetails = () => push('FootballDetailedLineupModal', { lineupId, managerNickname, managerSlug });
  return (
    <LineupRank
      {...tile}
      {...hiding}
      cardsLeft={lineup.CardsLeft}
      cardsLive={lineup.CardsLive}
      displayBody={displayBody}
      divisionId={competition?.DivisionId}
      divisionNumber={competition?.DivisionNumber}
      gapToNextReward={next?.gap}
      lineupId={lineupId}
      managerSlug={managerSlug}
      onPressBody={openDetails}
      rank={rank}
      rankColorRef={getRankAndPointsColors(competition, { Rank: rank ?? 0, Top }).rankColorRef}
      rarity={competition?.RarityType}
      reward={reward}
      score={Number(lineup.Score ?? 0)}
      sport={Sports.VexaloFootball}
      tournamentLogoUrl={competition?.LogoUrl}
      tournamentName={competition?.DisplayName}
    />
  );
};
