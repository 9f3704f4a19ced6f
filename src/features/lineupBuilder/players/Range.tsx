import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';

interface RangeProps {
  value1?: number;
  value2?: number;
}

/** The least and the most that can be expected. */
export const Range = ({ value1, value2 }: RangeProps) => (
  <Label colorRef="onSurfaceVariant">
    <Label colorRef="qualityScaleAverageGoodOnSurfaceContainer">{displayScoreOrDash(value1)}</Label>
    {' - '}
    <Label colorRef="qualityScaleGoodOnSurfaceContainer">{displayScoreOrDash(value2)}</Label>
  </Label>
);
