import { PCT_3GC_SCALE, type OddsScale } from '@/constants/scoreScales';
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

/** Of three goals conceded: the fewer, the better. */
const get3GCQuality = (probability: number) => {
  if (probability <= PCT_3GC_SCALE.best) return 'Excellent';
  if (probability <= PCT_3GC_SCALE.good) return 'VeryGood';
  if (probability <= PCT_3GC_SCALE.mediocre) return 'Good';
  if (probability <= PCT_3GC_SCALE.bad) return 'AverageGood';
  return probability < PCT_3GC_SCALE.worst ? 'Bad' : 'Terrible';
};
export const get3GCBackgroundColorRef = (probability?: number | null): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${get3GCQuality(probability)}QualityContainerBrightFixed`;
export const get3GCTextColorRef = (probability?: number | null): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${get3GCQuality(probability)}OnSurfaceContainer`
    : 'onSurfaceVariant';
