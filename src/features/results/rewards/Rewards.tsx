import { RewardsDetails } from '@/components/rewards/RewardsDetails';
import { RewardLevel } from '@/constants/rewards';
import { useT } from '@/hooks/useT';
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

type RewardStyle = { level: RewardLevel; title: TextKey; colorRef: ColorRef };
const LOW_REWARD_STYLE: RewardStyle = {
  level: RewardLevel.low,
  title: 'gwCenter.lineups.rewards.soFar',
  colorRef: 'onTertiaryFixed',
};
const REWARD_STYLES: Partial<Record<RewardLevel, RewardStyle>> = {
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

/** What a manager has won in a gameweek, with a title that depends on the level of the rewards. */
export const Rewards = ({ rewardsLevel, rewardsDetails, rewardsTierDetails }: RewardsProps) => {
  const t = useT();
  const { level, title, colorRef } = (rewardsLevel && REWARD_STYLES[rewardsLevel]) || LOW_REWARD_STYLE;
  return (
    <RewardsTile level={level} rewardsDetails={rewardsDetails}>
      <Title colorRef={colorRef}>{t(title)}</Title>
      <RewardsDetails
        rewardsDetails={rewardsDetails}
        rewardsTierDetails={rewardsTierDetails}
        rewardsTextColorRef={colorRef}
      />
    </RewardsTile>
  );
};
