import { StyleSheet } from 'react-native';
import { OPPONENT_SCORE_SCALE } from '@/constants/scoreScales';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import {
  getColorRefBrightFixedFromScoreScale,
  getTextColorRefOnSurfaceContainerFromScoreScale,
} from '@/theme/statColors';
import { averageOrUndefined } from '@/utils/playerAverages';

export interface OppScoreProps {
  /** -1 if there is no average. */
  score?: number | null;
  small?: boolean;
}

/** A badge with the average score that players in a certain position achieve against an opponent. */
export const OppScore = ({ score: rawScore, small = false }: OppScoreProps) => {
  const score = averageOrUndefined(rawScore);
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
