import type { Currencies } from '@/constants/currencies';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { RewardTag, type RewardTagStyleProps } from './RewardTag';

export interface FiatRewardProps extends RewardTagStyleProps {
  reward?: number | string | null;
  currency: Currencies;
}

/** An amount of money in a given currency. */
export const FiatReward = ({ reward, currency, onSurface }: FiatRewardProps) => {
  const formatPrice = useFormatPrice();
  const amount = Number(reward);
  return amount ? <RewardTag onSurface={onSurface} text={formatPrice(amount, currency)} /> : null;
};
