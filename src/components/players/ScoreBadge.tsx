import { StyleSheet } from 'react-native';
import type { QualityScale } from '@/constants/scoreScales';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getColorRefDimFixedFromScoreScale, getTextColorRefDimFixedFromScoreScale } from '@/theme/statColors';

export interface ScoreBadgeProps {
  score?: number | null;
  small?: boolean;
}

/** A badge with a player's score, colored according to `scale`. */
export const ScoreBadge = ({ score, small = true, scale }: ScoreBadgeProps & { scale: QualityScale }) => (
  <ThemedView
    backgroundColorRef={getColorRefDimFixedFromScoreScale(score, scale)}
    style={[styles.circle, small && styles.small]}
  >
    <Label size={small ? 'small' : 'medium'} colorRef={getTextColorRefDimFixedFromScoreScale(score, scale)}>
      {displayScoreOrDash(score)}
    </Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  small: { height: 24, width: 24 },
});
