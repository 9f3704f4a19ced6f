import { type BoxReward } from '@/records/rewards';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';
import { getRewardsBoxesTotalFromRewards } from '@/utils/rewardBoxes';
import { LootBoxDefaultReward } from './LootBoxDefaultReward';
import { RewardTag, type RewardTagLook } from './RewardTag';

export interface BoxesRewardProps extends RewardTagLook {
  boxes?: readonly BoxReward[] | null;
}

/** How many boxes there are, whatever their quality. */
export const BoxesReward = ({ boxes, onSurface }: BoxesRewardProps) =>
  boxes?.length ? (
    <RewardTag
      onSurface={onSurface}
      Icon={<LootBoxDefaultReward width={SMALL_ICON_WIDTH} />}
      text={`x${getRewardsBoxesTotalFromRewards(boxes)}`}
    />
  ) : null;
