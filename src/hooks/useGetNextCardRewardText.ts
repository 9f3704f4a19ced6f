import type { NextCardRewardRecord } from '@/records/results';
import { getCardRewardText } from '@/utils/cardRewards';
import { useLocalizeNumber } from './useLocalizeNumber';
import { useTranslate } from './useTranslate';

/**
 * Returns a formatter for the points that a basketball lineup still needs to win its next card: "12.5 pts to tier 1
 * rare".
 */
export const useGetNextCardRewardText = () => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  return ({ scoreToNext, nextTier, nextScarcity }: NextCardRewardRecord): string =>
    nextScarcity
      ? `${translate('gwCenter.lineups.rewards.from')}${localizeNumber(scoreToNext, 2)} pts ${translate('gwCenter.lineups.rewards.to')} ${getCardRewardText({ tier: nextTier, scarcity: nextScarcity })}`
      : '';
};
