import { Currencies } from '@/constants/currencies';
import type { NextRewardsRecord } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getCardRewardText } from '@/utils/cardRewards';
import { useFormatPrice } from './useFormatPrice';
import { useLocalizeNumber } from './useLocalizeNumber';
import { useTranslate } from './useTranslate';

/** Writes what a lineup lacks, and for what: "3.46 pts to tier 2 limited". The first one lacks nothing. */
export const useGetNextRewardsText = () => {
  const currency = useAppSelector(selectMainCurrency);
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const formatPrice = useFormatPrice();
  return (next: NextRewardsRecord | null | undefined, rank?: number): string => {
    if (!next || rank === 1) return '';
    const { gap, reward_cards, eth, fiat } = next;
    const rewards = (reward_cards ?? []).map(getCardRewardText);
    if (eth && fiat) rewards.push(formatPrice(currency === Currencies.eth ? eth : fiat[currency], currency));
    if (!rewards.length) return '';
    return `${localizeNumber(gap, 2)} pts ${translate('gwCenter.lineups.rewards.to')} ${rewards.join(' + ')}`;
  };
};
