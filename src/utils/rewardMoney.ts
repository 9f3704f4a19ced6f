import { Currencies } from '@/constants/currencies';
import type { RewardMoneyRecord } from '@/records/lineupHistory';
import type { PriceInfo } from '@/records/prices';
import { canConvert, convertPrice } from './prices';

/** The amount to show to a manager: in his main currency where the server sent it, or where it is ETH on either side. */
export const getShownMoney = (
  { primary, secondary }: RewardMoneyRecord,
  mainCurrency: Currencies,
  priceInfo?: PriceInfo | null,
): { amount: number; currency: Currencies } => {
  const { currency } = primary;
  const amount = Number(primary.price);
  if (amount && secondary?.currency === mainCurrency) {
    return { amount: Number(secondary.price), currency: mainCurrency };
  }
  const isEthInvolved = currency === Currencies.eth || mainCurrency === Currencies.eth;
  return isEthInvolved && canConvert(mainCurrency, currency, priceInfo)
    ? { amount: convertPrice(amount, mainCurrency, currency, priceInfo), currency: mainCurrency }
    : { amount, currency };
};
