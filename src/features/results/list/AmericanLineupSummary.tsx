import { LineupRank } from '@/components/lineups/rank/LineupRank';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { selectBaseballLineupById, selectBasketballLineupById } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { getRankColorRefForUsSports } from '@/theme/statColors';
import { formatUsSportsReward } from '@/utils/lineupRewards';
import { useHideLineupActions } from './useHideLineupActions';
import { useSummaryTileProps, type SummaryTileProps } from './useSummaryTileProps';

const basketballProps = {
  sport: Sports.VexaloBasketball,
  route: 'BasketballDetailedLineupModal',
  selectLineup: selectBasketballLineupById,
} as const;
const baseballProps = {
  sport: Sports.VexaloBaseball,
  route: 'BaseballDetailedLineupModal',
  selectLineup: selectBaseballLineupById,
} as const;

type AmericanLineupSummaryProps = SummaryTileProps & (typeof basketballProps | typeof baseballProps);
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
  const lineupRecord = useAppSelector((state) => selectLineup(state, lineupId));
  const tileProps = useSummaryTileProps(isUserLineups, lineupRecord?.hidden ?? false);
  // `onUnhideLineup` scrolls to the hidden lineups. This must not happen when the user hides a lineup and then taps
  // "Undo".
  const hideActions = useHideLineupActions(lineupId, lineupRecord?.hidden ? onUnhideLineup : undefined);
  if (!lineupRecord) return null;
  const { lineup, division, currentReward } = lineupRecord;
  const openDetails = () => push(route, { lineupId, managerNickname, managerSlug });
  return (
    <LineupRank
      {...tileProps}
      {...hideActions}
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

// Rows that summarize a basketball or baseball lineup.
export const BasketballLineupSummary = (props: SummaryTileProps) => (
  <AmericanLineupSummary {...props} {...basketballProps} />
);
export const BaseballLineupSummary = (props: SummaryTileProps) => (
  <AmericanLineupSummary {...props} {...baseballProps} />
);
