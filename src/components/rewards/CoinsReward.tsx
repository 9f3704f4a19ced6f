import coins from '@/assets/images/rewards/coins.png';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { Image } from '@/platform/image';
import { SMALL_ICON_WIDTH, DEFAULT_ICON_WIDTH } from '@/theme/sizes';
import { RewardTag, type RewardTagStyleProps } from './RewardTag';

export interface CoinsRewardProps extends RewardTagStyleProps {
  reward?: number | null;
}

export const CoinsReward = ({ reward, onSurface }: CoinsRewardProps) => {
  const localizeNumber = useLocalizeNumber();
  const translate = useTranslate();
  if (!reward) return null;
  const amount = localizeNumber(reward, 0);
  return (
    <RewardTag
      onSurface={onSurface}
      Icon={<CoinsIcon size={SMALL_ICON_WIDTH} />}
      text={amount}
      label={translate('app.coins', { amount })}
    />
  );
};

const CoinsIcon = ({ size = DEFAULT_ICON_WIDTH }: { size?: number }) => (
  <Image source={coins} style={{ height: size, width: size }} />
);
