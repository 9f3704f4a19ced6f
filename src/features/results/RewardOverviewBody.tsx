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
import { formatFootballNextRewardsCompetition, formatNextRewards, getRewardRank } from '@/utils/nextRewards';
import { withFields } from '@/utils/withFields';
import { LineupDivisionChange } from './LineupDivisionChange';
import { NextRewards } from './NextRewards';

interface RewardOverviewProps {
  lineupId: string;
  managerSlug: string;
}

const FootballRewardOverview = ({ lineupId, managerSlug }: RewardOverviewProps) => {
  const rewardLevelsByLineupId = useAppSelector((state) =>
    selectFootballLineupsResults(state, managerSlug, lineupId),
  )?.rewards_overview;
  const { lineup, competition } = useAppSelector((state) => selectFootballLineupById(state, lineupId)) ?? {};
  const divisionChange = useAppSelector((state) =>
    selectFootballDivisionChange(state, managerSlug, competition?.DivisionId ?? '', lineupId),
  );
  const nextRewards = withFields(rewardLevelsByLineupId?.[lineupId], 'reward');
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

const AmericanRewardOverview = ({ lineupId, sport }: Pick<RewardOverviewProps, 'lineupId'> & { sport: Sports }) => {
  const selectLineup = sport === Sports.VexaloBasketball ? selectBasketballLineupById : selectBaseballLineupById;
  const nextRewards = formatNextRewards(useAppSelector((state) => selectLineup(state, lineupId)));
  return <NextRewards nextRewards={nextRewards} currentRank={getRewardRank(nextRewards)} />;
};

/**
 * A lineup's reward levels. For football, also the division's progress and the distance to promotion and relegation.
 */
export const RewardOverviewBody = (props: RewardOverviewProps) => {
  const sport = useAppSelector((state) => selectSportOfLineup(state, props.lineupId));
  return sport === Sports.VexaloFootball ? (
    <FootballRewardOverview {...props} />
  ) : (
    <AmericanRewardOverview lineupId={props.lineupId} sport={sport} />
  );
};
