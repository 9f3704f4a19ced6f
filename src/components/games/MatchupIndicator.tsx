import { StyleSheet } from 'react-native';
import { MATCHUP_INDICATOR_SCORE_SCALE } from '@/constants/scoreScales';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getColorRefDimFixedFromScoreScale, getTextColorRefDimFixedFromScoreScale } from '@/theme/statColors';

export interface MatchupIndicatorProps {
  score?: number | null;
  small?: boolean;
  /** Whether the player has a next game. */
  dataIsDefined?: boolean;
}

/** A score that rates how well a game suits a player or a position. */
export const MatchupIndicator = ({ score, small = false, dataIsDefined = true }: MatchupIndicatorProps) => {
  const shownScore = dataIsDefined ? score : undefined;
  return (
    <ThemedView
      backgroundColorRef={
        dataIsDefined
          ? getColorRefDimFixedFromScoreScale(shownScore, MATCHUP_INDICATOR_SCORE_SCALE)
          : 'surfaceContainerHighest'
      }
      style={[styles.disc, small && styles.small]}
    >
      <Label size="small" colorRef={getTextColorRefDimFixedFromScoreScale(shownScore, MATCHUP_INDICATOR_SCORE_SCALE)}>
        {displayScoreOrDash(shownScore)}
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
