import { ValuationOrigins } from '@/constants/market';
import { nonBreakableSpace } from '@/utils/texts';
import { translate, type TextKey } from './translate';

const KEYS: Partial<Record<string, TextKey>> = {
  [ValuationOrigins['7d']]: 'market.valuations.7d',
  [ValuationOrigins['14d']]: 'market.valuations.2w',
  [ValuationOrigins['30d']]: 'market.valuations.1m',
  [ValuationOrigins.lastSale]: 'market.valuations.lastSale',
};

/** What an average price was made of, in a word: "2w". */
export const getTradingAverageLegend = (origin?: string): string =>
  origin === ValuationOrigins.bmp
    ? nonBreakableSpace(translate('market.valuations.bestOffer'))
    : translate(KEYS[origin ?? ''] ?? 'market.valuations.3d');
