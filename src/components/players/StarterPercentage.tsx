import { STARTER_PERCENTAGE_SCALE } from '@/constants/scoreScales';
import { displayPercentFromNumber } from '@/i18n/displayValues';
import { getColorRefBrightFixedFromScoreScale } from '@/theme/scoreColors';
import { BarWithFigure } from './BarWithFigure';

export interface StarterPercentageProps {
  /** 0 to 1; less than 0 when it is not known. */
  progress: number;
  displayPercentage?: boolean;
}

/** In how many of his games a player has played. */
export const StarterPercentage = ({ progress, displayPercentage = true }: StarterPercentageProps) => (
  <BarWithFigure
    progress={progress}
    colorRef={getColorRefBrightFixedFromScoreScale(progress, STARTER_PERCENTAGE_SCALE)}
    trackColorRef="surfaceContainerHighest"
    text={displayPercentage ? displayPercentFromNumber(progress < 0 ? undefined : progress) : undefined}
  />
);
