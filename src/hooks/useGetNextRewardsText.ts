import { Currencies } from '@/constants/currencies';
import type { NextRewardsRecord } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getCardRewardText } from '@/utils/cardRewards';
import { useFormatPrice } from './useFormatPrice';
import { useLocalizeNumber } from './useLocalizeNumber';
import { useTranslate } from './useTranslate';

/**
 * Returns a formatter for the points that a lineup still needs to win its next rewards: "3.46 pts to tier 2 limited".
 * The text is empty for a lineup in first place.
 */
export const useGetNextRewardsText = () => {
  const currency = useAppSelector(selectMainCurrency);
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const formatPrice = useFormatPrice();
  return (nextRewards: NextRewardsRecord | null | undefined, rank?: number): string => {
    if (!nextRewards || rank === 1) return '';
    const { gap, reward_cards, eth, fiat } = nextRewards;
    const rewardTexts = (reward_cards ?? []).map(getCardRewardText);
    if (eth && fiat) rewardTexts.push(formatPrice(currency === Currencies.eth ? eth : fiat[currency], currency));
    if (!rewardTexts.length) return '';
    return `${localizeNumber(gap, 2)} pts ${translate('gwCenter.lineups.rewards.to')} ${rewardTexts.join(' + ')}`;
  };
};
