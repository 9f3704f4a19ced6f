import { useTranslate } from '@/hooks/useTranslate';
import { type BoxReward } from '@/records/rewards';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getRewardsBoxesTotalFromRewards } from '@/utils/rewardBoxes';
import { LootBoxDefaultReward } from './LootBoxDefaultReward';
import { RewardTag, type RewardTagStyleProps } from './RewardTag';

export interface BoxesRewardProps extends RewardTagStyleProps {
  boxes?: readonly BoxReward[] | null;
}

/** Shows the total number of boxes, regardless of their quality. */
export const BoxesReward = ({ boxes, onSurface }: BoxesRewardProps) => {
  const translate = useTranslate();
  if (!boxes?.length) return null;
  const count = getRewardsBoxesTotalFromRewards(boxes);
  return (
    <RewardTag
      onSurface={onSurface}
      Icon={<LootBoxDefaultReward width={SMALL_ICON_WIDTH} />}
      text={`x${count}`}
      label={translate('app.boxes', { count })}
    />
  );
};
