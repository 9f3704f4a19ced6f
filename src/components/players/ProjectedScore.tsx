import { StyleSheet } from 'react-native';
import { SCORES_SCALES } from '@/constants/scoreScales';
import type { Sports } from '@/constants/sports';
import { displayRoundedNumberOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPowerAdjustedEnabled } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import {
  LARGE_PROJECTED_SCORE_DIAMETER,
  MIDDLE_PROJECTED_SCORE_DIAMETER,
  SMALL_PROJECTED_SCORE_DIAMETER,
} from '@/theme/badgeSizes';
import { BORDER_RADIUS } from '@/theme/sizes';
import {
  getColorRefBrightFixedFromScoreScale,
  getTextColorRefOnSurfaceContainerFromScoreScale,
} from '@/theme/statColors';

export interface ProjectedScoreProps {
  score: number;
  sport: Sports;
  /**
   * The power of the player's card. The displayed score is multiplied by the power if the user has enabled that. The
   * colors always depend on the original score.
   */
  power?: string | number;
  small?: boolean;
  large?: boolean;
}

export const ProjectedScore = ({ score, sport, power = 1, small = false, large = false }: ProjectedScoreProps) => {
  const isPowerAdjusted = useAppSelector(selectPowerAdjustedEnabled);
  const scale = SCORES_SCALES[sport];
  const defaultDiameter = large ? LARGE_PROJECTED_SCORE_DIAMETER : MIDDLE_PROJECTED_SCORE_DIAMETER;
  const diameter = small ? SMALL_PROJECTED_SCORE_DIAMETER : defaultDiameter;
  return (
    <ThemedView
      borderColorRef={getColorRefBrightFixedFromScoreScale(score, scale)}
      style={[styles.circle, { height: diameter, width: diameter }]}
    >
      <Label size={small ? 'small' : 'medium'} colorRef={getTextColorRefOnSurfaceContainerFromScoreScale(score, scale)}>
        {displayRoundedNumberOrDash(isPowerAdjusted ? score * Number(power) : score)}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', borderRadius: BORDER_RADIUS.fullCircle, borderWidth: 1, justifyContent: 'center' },
});
