import { StyleSheet } from 'react-native';
import { OPPONENT_SCORE_SCALE } from '@/constants/scoreScales';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  getColorRefBrightFixedFromScoreScale,
  getTextColorRefOnSurfaceContainerFromScoreScale,
} from '@/theme/figureColors';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import { knownAverage } from '@/utils/playerAverages';

export interface OppScoreProps {
  /** -1 for none. */
  score?: number | null;
  small?: boolean;
}

/** What players of a position score against an opponent. */
export const OppScore = ({ score: given, small = false }: OppScoreProps) => {
  const score = knownAverage(given);
  return (
    <ThemedView
      backgroundColorRef="surfaceContainer"
      borderColorRef={getColorRefBrightFixedFromScoreScale(score, OPPONENT_SCORE_SCALE)}
      style={[styles.square, small && styles.small]}
    >
      <Label
        size={small ? 'small' : 'medium'}
        colorRef={getTextColorRefOnSurfaceContainerFromScoreScale(score, OPPONENT_SCORE_SCALE)}
        {...singleLine}
      >
        {displayScoreOrDash(score)}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    borderWidth: 1,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  small: { height: 24, width: 24 },
});
