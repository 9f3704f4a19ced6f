import { StyleSheet } from 'react-native';
import { MATCHUP_INDICATOR_SCORE_SCALE } from '@/constants/scoreScales';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getColorRefDimFixedFromScoreScale, getTextColorRefDimFixedFromScoreScale } from '@/theme/figureColors';
import { BORDER_RADIUS } from '@/theme/sizes';

export interface MatchupIndicatorProps {
  score?: number | null;
  small?: boolean;
  /** His next game is known. */
  dataIsDefined?: boolean;
}

/** How much a game suits a position. */
export const MatchupIndicator = ({ score, small = false, dataIsDefined = true }: MatchupIndicatorProps) => {
  const shown = dataIsDefined ? score : undefined;
  return (
    <ThemedView
      backgroundColorRef={
        dataIsDefined
          ? getColorRefDimFixedFromScoreScale(shown, MATCHUP_INDICATOR_SCORE_SCALE)
          : 'surfaceContainerHighest'
      }
      style={[styles.disc, small && styles.small]}
    >
      <Label size="small" colorRef={getTextColorRefDimFixedFromScoreScale(shown, MATCHUP_INDICATOR_SCORE_SCALE)}>
        {displayScoreOrDash(shown)}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  small: { height: 24, width: 24 },
});
