import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { selectBaseballLineupById, selectBasketballLineupById } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { getRankColorRefForUsSports } from '@/theme/figureColors';
import { formatUsSportsReward } from '@/utils/lineupRewards';
import { useHideLineup } from './useHideLineup';
import { useSummaryTile, type SummaryTileProps } from './useSummaryTile';

const basketball = {
  sport: Sports.VexaloBasketball,
  route: 'BasketballDetailedLineupModal',
  selectLineup: selectBasketballLineupById,
} as const;
const baseball = {
  sport: Sports.VexaloBaseball,
  route: 'BaseballDetailedLineupModal',
  selectLineup: selectBaseballLineupById,
} as const;

type AmericanLineupSummaryProps = SummaryTileProps & (typeof basketball | typeof baseball);
const AmericanLineupSummary = ({
  item: { lineupId },
  isUserLineups,
  managerSlug,
  managerNickname,
  displayBody,
  onUnhideLineup,
  sport,
  route,
  selectLineup,
}: AmericanLineupSummaryProps) => {
  const push = useNavigationPush();
  const record = useAppSelector((state) => selectLineup(state, lineupId));
  const tile = useSummaryTile(isUserLineups, record?.hidden ?? false);
  // Who takes a hiding back at once is still where he was.
  const hiding = useHideLineup(lineupId, record?.hidden ? onUnhideLineup : undefined);
  if (!record) return null;
  const { lineup, division, currentReward } = record;
  const openDetails = () => push(route, { lineupId, managerNickname, managerSlug });
  return (
    <LineupRank
      {...tile}
      {...hiding}
      displayBody={displayBody}
      gapToNextReward={currentReward?.scoreToNext}
      lineupId={lineupId}
      managerSlug={managerSlug}
      onPressBody={openDetails}
      rank={lineup.rank}
      rankColorRef={getRankColorRefForUsSports(currentReward ?? {})}
      reward={formatUsSportsReward(currentReward)}
      score={lineup.score ?? 0}
      sport={sport}
      tournamentLogoUrl={division?.logo}
      tournamentName={division?.displayName}
    />
  );
};

// A lineup of either sport in one row.
export const BasketballLineupSummary = (props: SummaryTileProps) => (
  <AmericanLineupSummary {...props} {...basketball} />
);
export const BaseballLineupSummary = (props: SummaryTileProps) => <AmericanLineupSummary {...props} {...baseball} />;
