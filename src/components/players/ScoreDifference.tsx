import { SCORES_DIFF_SCALE } from '@/constants/scoreScales';
import { displayDifferenceOrDash } from '@/i18n/displayValues';
import { getColorRefBrightFixedFromScoreScale, getTextColorRefBrightFixedFromScoreScale } from '@/theme/figureColors';
import { FigureChip } from './FigureChip';

/** How much more or less than usual a player is expected to score. */
export const ScoreDifference = ({ difference }: { difference?: number }) => (
  <FigureChip
    width={32}
    text={displayDifferenceOrDash(difference)}
    backgroundColorRef={getColorRefBrightFixedFromScoreScale(difference, SCORES_DIFF_SCALE)}
    colorRef={getTextColorRefBrightFixedFromScoreScale(difference, SCORES_DIFF_SCALE)}
  />
);
