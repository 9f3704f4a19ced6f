import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Label } from '@/kit/text/Label';
import { SCORE_COMPONENT_LENGTH } from '@/theme/badgeSizes';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface BarWithFigureProps {
  /** 0 to 1. */
  progress: number;
  colorRef: ColorRef;
  trackColorRef: ColorRef;
  /** Under the bar; without one there is the bar alone. */
  text?: string;
  textColorRef?: ColorRef;
}

/** The bar under a player's average. */
export const BarWithFigure = ({
  progress,
  colorRef,
  trackColorRef,
  text,
  textColorRef = 'onSurfaceVariant',
}: BarWithFigureProps) => (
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
  // "100%" is wider than the bar. Browsers want to be told twice.
  figure: { marginHorizontal: -SPACING.xxs, maxWidth: SCORE_COMPONENT_LENGTH + 2 * SPACING.xxs },
});
