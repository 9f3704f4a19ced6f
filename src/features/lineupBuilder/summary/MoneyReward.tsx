import { EthReward } from '@/components/rewards/EthReward';
import { FiatReward } from '@/components/rewards/FiatReward';
import type { RewardTagLook } from '@/components/rewards/RewardTag';
import { Currencies } from '@/constants/currencies';
import type { RewardMoneyRecord } from '@/records/lineupHistory';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getShownMoney } from '@/utils/rewardMoney';

interface MoneyRewardProps extends RewardTagLook {
  moneyReward?: RewardMoneyRecord | null;
}

/** Money that a lineup wins; nothing where it is none. */
export const MoneyReward = ({ moneyReward, onSurface }: MoneyRewardProps) => {
  const mainCurrency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  if (!moneyReward?.primary?.currency) return null;
  const { amount, currency } = getShownMoney(moneyReward, mainCurrency, priceInfo);
  return mainCurrency === Currencies.eth && currency === mainCurrency ? (
    <EthReward eth={amount} onSurface={onSurface} />
  ) : (
    <FiatReward reward={amount} currency={currency} onSurface={onSurface} />
  );
};
