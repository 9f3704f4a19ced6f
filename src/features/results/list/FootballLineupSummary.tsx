import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { selectFootballLineupById, selectNextRewardForFootballLineup } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { getRankAndPointsColors } from '@/theme/statColors';
import { useHideLineupActions } from './useHideLineupActions';
import { useSummaryTileProps, type SummaryTileProps } from './useSummaryTileProps';

/** Row that summarizes a football lineup. */
export const FootballLineupSummary = ({
  item: { lineupId },
  isUserLineups,
  managerSlug,
  managerNickname,
  displayBody,
  onUnhideLineup,
}: SummaryTileProps) => {
  const push = useNavigationPush();
  const lineupRecord = useAppSelector((state) => selectFootballLineupById(state, lineupId));
  const nextReward = useAppSelector((state) => selectNextRewardForFootballLineup(state, managerSlug, lineupId));
  const tileProps = useSummaryTileProps(isUserLineups, lineupRecord?.hidden ?? false);
  // `onUnhideLineup` scrolls to the hidden lineups. This must not happen when the user hides a lineup and then taps
  // "Undo".
  const hideActions = useHideLineupActions(lineupId, lineupRecord?.hidden ? onUnhideLineup : undefined);
  if (!lineupRecord) return null;
  const { lineup, competition, reward } = lineupRecord;
  const { Rank: rank, Top } = lineup;
  const openDetails = () => push('FootballDetailedLineupModal', { lineupId, managerNickname, managerSlug });
  return (
    <LineupRank
      {...tileProps}
      {...hideActions}
      cardsLeft={lineup.CardsLeft}
      cardsLive={lineup.CardsLive}
      displayBody={displayBody}
      divisionId={competition?.DivisionId}
      divisionNumber={competition?.DivisionNumber}
      gapToNextReward={nextReward?.gap}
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
