import { SCORES_DIFF_SCALE } from '@/constants/scoreScales';
import { displayDifferenceOrDash } from '@/i18n/displayValues';
import { getColorRefBrightFixedFromScoreScale, getTextColorRefBrightFixedFromScoreScale } from '@/theme/statColors';
import { StatChip } from './StatChip';

/** Shows how much more or less than usual a player is projected to score. */
export const ScoreDifference = ({ difference }: { difference?: number }) => (
  <StatChip
    width={32}
    text={displayDifferenceOrDash(difference)}
    backgroundColorRef={getColorRefBrightFixedFromScoreScale(difference, SCORES_DIFF_SCALE)}
    colorRef={getTextColorRefBrightFixedFromScoreScale(difference, SCORES_DIFF_SCALE)}
  />
);
