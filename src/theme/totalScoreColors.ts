import { SCORES_SCALES } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import type { ColorToken } from './themeColors';

/** Unlike other scores, a total that equals a threshold belongs to the band below it; all but the best. */
const BANDS = [
  ['worst', 'Terrible'],
  ['bad', 'Bad'],
  ['mediocre', 'AverageGood'],
  ['good', 'Good'],
] as const;

/** The colour of a total score's text, then the one behind it. */
export const getTotalScoreColorsRefsWithContrastDarker = (
  score: number | null | undefined,
  sport: Sports = Sports.VexaloFootball,
): [ColorToken, ColorToken] => {
  if (typeof score !== 'number' || Number.isNaN(score)) return ['onSurfaceVariant', 'surfaceContainerHighest'];
  const scale = SCORES_SCALES[sport];
  const above = score < scale.best ? 'VeryGood' : 'Excellent';
  const quality = BANDS.find(([threshold]) => score <= scale[threshold])?.[1] ?? above;
  return [`qualityScale${quality}OnBrightQualityContainer`, `qualityScale${quality}QualityContainerBrightFixed`];
};
