import { ValuationOrigins } from '@/constants/market';
import { nonBreakableSpace } from '@/utils/texts';
import { translate, type TextKey } from './translate';

const LEGEND_KEYS_BY_ORIGIN: Partial<Record<string, TextKey>> = {
  [ValuationOrigins['7d']]: 'market.valuations.7d',
  [ValuationOrigins['14d']]: 'market.valuations.2w',
  [ValuationOrigins['30d']]: 'market.valuations.1m',
  [ValuationOrigins.lastSale]: 'market.valuations.lastSale',
};

/** Returns a short label for how an average price was calculated, such as "2w" for the last two weeks. */
export const getTradingAverageLegend = (origin?: string): string =>
  origin === ValuationOrigins.bmp
    ? nonBreakableSpace(translate('market.valuations.bestOffer'))
    : translate(LEGEND_KEYS_BY_ORIGIN[origin ?? ''] ?? 'market.valuations.3d');
