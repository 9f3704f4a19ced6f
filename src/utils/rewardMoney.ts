import { Currencies } from '@/constants/currencies';
import type { RewardMoneyRecord } from '@/records/lineupHistory';
import type { EthExchangeRates } from '@/records/prices';
import { canConvert, convertPrice } from './prices';

/**
 * Returns a reward in the user's main currency if the server sent it in that currency, or if it can be converted from
 * or to ETH. Otherwise returns the primary amount that the server sent.
 */
export const getDisplayedMoney = (
  { primary, secondary }: RewardMoneyRecord,
  mainCurrency: Currencies,
  priceInfo?: EthExchangeRates | null,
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
