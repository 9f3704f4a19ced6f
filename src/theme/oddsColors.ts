import { PCT_3GC_SCALE, type OddsScale, type QualityScale } from '@/constants/scoreScales';
import type { ColorToken } from './themeColors';

const getQuality = (probability: number, scale: OddsScale) => {
  if (probability <= scale.worst) return 'Terrible';
  if (probability <= scale.bad) return 'VeryBad';
  if (probability <= scale.mediocre) return 'Bad';
  if (probability <= scale.medium) return 'AverageGood';
  if (probability <= scale.good) return 'Good';
  return probability < scale.best ? 'VeryGood' : 'Excellent';
};

// A chance in per cent on its scale. Unlike with scores, a threshold belongs to the band below it; only the best one
// belongs to the best band.

/** Of a gauge's ring. */
export const getOddsBackgroundColorRef = (probability: number | null | undefined, scale: OddsScale): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${getQuality(probability, scale)}QualityContainerBrightFixed`;

/** Of its figure. */
export const getOddsTextColorRef = (probability: number | null | undefined, scale: OddsScale): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${getQuality(probability, scale)}OnSurfaceContainer`
    : 'onSurfaceVariant';

// Of goals against, few are good: the scale runs the other way, and a threshold belongs to the better band.
const getConcededQuality = (probability: number, scale: QualityScale) => {
  if (probability <= scale.best) return 'Excellent';
  if (probability <= scale.good) return 'VeryGood';
  if (probability <= scale.mediocre) return 'Good';
  if (probability <= scale.bad) return 'AverageGood';
  return probability < scale.worst ? 'Bad' : 'Terrible';
};
export const get3GCBackgroundColorRef = (probability?: number | null): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${getConcededQuality(probability, PCT_3GC_SCALE)}QualityContainerBrightFixed`;
export const get3GCTextColorRef = (probability?: number | null): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${getConcededQuality(probability, PCT_3GC_SCALE)}OnSurfaceContainer`
    : 'onSurfaceVariant';
