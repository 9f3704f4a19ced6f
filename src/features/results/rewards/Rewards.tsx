import { RewardsDetails } from '@/components/rewards/RewardsDetails';
import { RewardLevel } from '@/constants/rewards';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { Title } from '@/kit/text/Title';
import type { ColorRef } from '@/theme/themeColors';
import type { RewardDetailsRecord, RewardsTierDetailsRecord } from '@/utils/rewardDetails';
import { RewardsTile } from './RewardsTile';

export interface RewardsProps {
  rewardsLevel?: RewardLevel;
  rewardsDetails: RewardDetailsRecord;
  rewardsTierDetails: RewardsTierDetailsRecord;
}

type Look = { level: RewardLevel; title: TextKey; colorRef: ColorRef };
const LOW: Look = { level: RewardLevel.low, title: 'gwCenter.lineups.rewards.soFar', colorRef: 'onTertiaryFixed' };
const LOOKS: Partial<Record<RewardLevel, Look>> = {
  [RewardLevel.medium]: {
    level: RewardLevel.medium,
    title: 'gwCenter.lineups.rewards.promising',
    colorRef: 'white',
  },
  [RewardLevel.high]: {
    level: RewardLevel.high,
    title: 'gwCenter.lineups.rewards.whatAGameweek',
    colorRef: 'white',
  },
};

/** What a gameweek has won, under words that rise with it. */
export const Rewards = ({ rewardsLevel, rewardsDetails, rewardsTierDetails }: RewardsProps) => {
  const write = useWrite();
  const { level, title, colorRef } = (rewardsLevel && LOOKS[rewardsLevel]) || LOW;
  return (
    <RewardsTile level={level} rewardsDetails={rewardsDetails}>
      <Title colorRef={colorRef}>{write(title)}</Title>
      <RewardsDetails
        rewardsDetails={rewardsDetails}
        rewardsTierDetails={rewardsTierDetails}
        rewardsTextColorRef={colorRef}
      />
    </RewardsTile>
  );
};
