import { EthReward } from '@/components/rewards/EthReward';
import { FiatReward } from '@/components/rewards/FiatReward';
import type { RewardTagStyleProps } from '@/components/rewards/RewardTag';
import { Currencies } from '@/constants/currencies';
import type { RewardMoneyRecord } from '@/records/lineupHistory';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getDisplayedMoney } from '@/utils/rewardMoney';

interface MoneyRewardProps extends RewardTagStyleProps {
  moneyReward?: RewardMoneyRecord | null;
}

export const MoneyReward = ({ moneyReward, onSurface }: MoneyRewardProps) => {
  const mainCurrency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  if (!moneyReward?.primary?.currency) return null;
  const { amount, currency } = getDisplayedMoney(moneyReward, mainCurrency, priceInfo);
  return mainCurrency === Currencies.eth && currency === mainCurrency ? (
    <EthReward eth={amount} onSurface={onSurface} />
  ) : (
    <FiatReward reward={amount} currency={currency} onSurface={onSurface} />
  );
};
