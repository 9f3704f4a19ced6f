import { StyleSheet } from 'react-native';
import { SCORES_SCALES } from '@/constants/scoreScales';
import type { Sports } from '@/constants/sports';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  getColorRefBrightFixedFromScoreScale,
  getColorRefDimFixedFromScoreScale,
  getTextColorRefBrightFixedFromScoreScale,
} from '@/theme/figureColors';
import { BORDER_RADIUS } from '@/theme/sizes';
import { knownAverage } from '@/utils/playerAverages';

interface RingScoreProps {
  /** -1 for none. */
  score?: number | null;
  sport: Sports;
}

/** An average on a disc with a dim edge. */
export const RingScore = ({ score: given, sport }: RingScoreProps) => {
  const score = knownAverage(given);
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
