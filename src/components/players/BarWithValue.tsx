import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Label } from '@/kit/text/Label';
import { SCORE_COMPONENT_LENGTH } from '@/theme/badgeSizes';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface BarWithValueProps {
  /** From 0 to 1. The bar is empty if the value is negative. */
  progress: number;
  colorRef: ColorRef;
  trackColorRef: ColorRef;
  /** Shown below the bar. */
  text?: string;
  textColorRef?: ColorRef;
}

/** A bar below a player's average score, with an optional value. */
export const BarWithValue = ({
  progress,
  colorRef,
  trackColorRef,
  text,
  textColorRef = 'onSurfaceVariant',
}: BarWithValueProps) => (
  <View style={styles.column}>
    <ProgressBar
      progress={progress}
      lineWidth={SCORE_COMPONENT_LENGTH}
      lineHeight={5}
      colorRef={colorRef}
      trackColorRef={trackColorRef}
    />
    {text !== undefined && (
      <Label size="small" colorRef={textColorRef} style={styles.figure} numberOfLines={1}>
        {text}
      </Label>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxxs, maxHeight: 18, width: SCORE_COMPONENT_LENGTH },
  // The negative margins make room for "100%", which is wider than the bar. Browsers also need `maxWidth`.
  figure: { marginHorizontal: -SPACING.xxs, maxWidth: SCORE_COMPONENT_LENGTH + 2 * SPACING.xxs },
});
