import { StyleSheet } from 'react-native';
import { SCORES_SCALES } from '@/constants/scoreScales';
import type { Sports } from '@/constants/sports';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';
import {
  getColorRefBrightFixedFromScoreScale,
  getColorRefDimFixedFromScoreScale,
  getTextColorRefBrightFixedFromScoreScale,
} from '@/theme/statColors';
import { averageOrUndefined } from '@/utils/playerAverages';

interface AverageScoreBadgeProps {
  /** -1 if there is no average. */
  score?: number | null;
  sport: Sports;
}

/** A circular badge with an average score and a dimmer border. */
export const AverageScoreBadge = ({ score: rawScore, sport }: AverageScoreBadgeProps) => {
  const score = averageOrUndefined(rawScore);
  const scale = SCORES_SCALES[sport];
  return (
    <ThemedView backgroundColorRef={getColorRefDimFixedFromScoreScale(score, scale)} style={[styles.disc, styles.edge]}>
      <ThemedView backgroundColorRef={getColorRefBrightFixedFromScoreScale(score, scale)} style={styles.disc}>
        <Label colorRef={getTextColorRefBrightFixedFromScoreScale(score, scale)}>{displayScoreOrDash(score)}</Label>
      </ThemedView>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 26,
    justifyContent: 'center',
    width: 26,
  },
  edge: { height: 32, width: 32 },
});
