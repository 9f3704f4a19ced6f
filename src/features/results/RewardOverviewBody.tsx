import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { Sports } from '@/constants/sports';
import {
  selectBaseballLineupById,
  selectBasketballLineupById,
  selectFootballDivisionChange,
  selectFootballLineupById,
  selectFootballLineupsResults,
  selectSportOfLineup,
} from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';
import { formatFootballNextRewardsCompetition, formatNextRewards, getRewardRank } from '@/utils/nextRewards';
import { LineupDivisionChange } from './LineupDivisionChange';
import { NextRewards } from './NextRewards';

interface LineupOfManager {
  lineupId: string;
  managerSlug: string;
}

const FootballRewards = ({ lineupId, managerSlug }: LineupOfManager) => {
  const levels = useAppSelector((state) =>
    selectFootballLineupsResults(state, managerSlug, lineupId),
  )?.rewards_overview;
  const { lineup, competition } = useAppSelector((state) => selectFootballLineupById(state, lineupId)) ?? {};
  const divisionChange = useAppSelector((state) =>
    selectFootballDivisionChange(state, managerSlug, competition?.DivisionId ?? '', lineupId),
  );
  const nextRewards = entriesWith(levels?.[lineupId], 'reward');
  return (
    <>
      <DivisionProgress competition={formatFootballNextRewardsCompetition(competition)} />
      <NextRewards nextRewards={nextRewards} currentRank={getRewardRank(nextRewards)} />
      {divisionChange && (
        <LineupDivisionChange
          divisionNumber={competition?.DivisionNumber || '0'}
          divisionChange={divisionChange}
          score={lineup?.Score ?? 0}
        />
      )}
    </>
  );
};

const OtherRewards = ({ lineupId, sport }: Pick<LineupOfManager, 'lineupId'> & { sport: Sports }) => {
  const selectLineup = sport === Sports.VexaloBasketball ? selectBasketballLineupById : selectBaseballLineupById;
  const nextRewards = formatNextRewards(useAppSelector((state) => selectLineup(state, lineupId)));
  return <NextRewards nextRewards={nextRewards} currentRank={getRewardRank(nextRewards)} />;
};

/** The reward levels of a lineup. */
export const RewardOverviewBody = (lineup: LineupOfManager) => {
  const sport = useAppSelector((state) => selectSportOfLineup(state, lineup.lineupId));
  return sport === Sports.VexaloFootball ? (
    <FootballRewards {...lineup} />
  ) : (
    <OtherRewards lineupId={lineup.lineupId} sport={sport} />
  );
};
