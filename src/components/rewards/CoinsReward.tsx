import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';
import { CoinsIcon } from './CoinsIcon';
import { RewardTag, type RewardTagLook } from './RewardTag';

export interface CoinsRewardProps extends RewardTagLook {
  reward?: number | null;
}

export const CoinsReward = ({ reward, onSurface }: CoinsRewardProps) => {
  const localizeNumber = useLocalizeNumber();
  return reward ? (
    <RewardTag onSurface={onSurface} Icon={<CoinsIcon size={SMALL_ICON_WIDTH} />} text={localizeNumber(reward, 0)} />
  ) : null;
};
