import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';

interface RangeProps {
  lowerBound?: number;
  upperBound?: number;
}

/** Lower and upper bound of a projection. */
export const Range = ({ lowerBound, upperBound }: RangeProps) => (
  <Label colorRef="onSurfaceVariant">
    <Label colorRef="qualityScaleAverageGoodOnSurfaceContainer">{displayScoreOrDash(lowerBound)}</Label>
    {' - '}
    <Label colorRef="qualityScaleGoodOnSurfaceContainer">{displayScoreOrDash(upperBound)}</Label>
  </Label>
);
