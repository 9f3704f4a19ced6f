import { StyleSheet } from 'react-native';
import { SCORES_SCALES } from '@/constants/scoreScales';
import type { Sports } from '@/constants/sports';
import { displayRoundedOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPowerAdjustedEnabled } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import {
  LARGE_PROJECTED_SCORE_DIAMETER,
  MIDDLE_PROJECTED_SCORE_DIAMETER,
  SMALL_PROJECTED_SCORE_DIAMETER,
} from '@/theme/badgeSizes';
import {
  getColorRefBrightFixedFromScoreScale,
  getTextColorRefOnSurfaceContainerFromScoreScale,
} from '@/theme/figureColors';
import { BORDER_RADIUS } from '@/theme/sizes';

export interface ProjectedScoreProps {
  score: number;
  sport: Sports;
  /** The card's. It counts in the text where the manager wants it so, and never in the colours. */
  power?: string | number;
  small?: boolean;
  large?: boolean;
}

/** What a player is expected to score. */
export const ProjectedScore = ({ score, sport, power = 1, small = false, large = false }: ProjectedScoreProps) => {
  const isPowerAdjusted = useAppSelector(selectPowerAdjustedEnabled);
  const scale = SCORES_SCALES[sport];
  const otherDiameter = large ? LARGE_PROJECTED_SCORE_DIAMETER : MIDDLE_PROJECTED_SCORE_DIAMETER;
  const diameter = small ? SMALL_PROJECTED_SCORE_DIAMETER : otherDiameter;
  return (
    <ThemedView
      borderColorRef={getColorRefBrightFixedFromScoreScale(score, scale)}
      style={[styles.circle, { height: diameter, width: diameter }]}
    >
      <Label size={small ? 'small' : 'medium'} colorRef={getTextColorRefOnSurfaceContainerFromScoreScale(score, scale)}>
        {displayRoundedOrDash(isPowerAdjusted ? score * Number(power) : score)}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', borderRadius: BORDER_RADIUS.fullCircle, borderWidth: 1, justifyContent: 'center' },
});
