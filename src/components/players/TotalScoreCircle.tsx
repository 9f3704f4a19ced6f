import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { fonts } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTotalScoreColorsRefsWithContrastDarker } from '@/theme/statColors';

export interface TotalScoreCircleProps {
  score?: number | null;
  /** The diameter without the halo. */
  length?: number;
  sport?: Sports;
}

const getFontSize = (length: number) => {
  if (length <= 26) return fonts.fitSizes.xxs;
  return length <= 32 ? fonts.fitSizes.s : fonts.fitSizes.m;
};

/** A score in a circle with a halo. */
export const TotalScoreCircle = ({ score, length = 60, sport = Sports.VexaloBasketball }: TotalScoreCircleProps) => {
  const localizeNumber = useLocalizeNumber();
  const [colorRef, backgroundColorRef] = getTotalScoreColorsRefsWithContrastDarker(score, sport);
  const text = localizeNumber(score ?? undefined, length <= 32 ? 0 : 1, 0);
  const haloDiameter = length + Math.floor((length * 16) / 60);
  const haloOffset = (length - haloDiameter) / 2;
  return (
    <View style={[styles.box, { height: length, width: length }]}>
      <ThemedView
        backgroundColorRef={backgroundColorRef}
        style={[styles.halo, { height: haloDiameter, left: haloOffset, top: haloOffset, width: haloDiameter }]}
      />
      <ThemedView backgroundColorRef={backgroundColorRef} style={styles.circle}>
        <Label colorRef={colorRef} style={{ fontSize: getFontSize(length) }}>
          {displayNumberOrDash(text, sport === Sports.VexaloBaseball)}
        </Label>
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginVertical: SPACING.xs },
  halo: { borderRadius: BORDER_RADIUS.fullCircle, opacity: 0.3, position: 'absolute' },
  circle: { alignItems: 'center', borderRadius: BORDER_RADIUS.fullCircle, flex: 1, justifyContent: 'center' },
});
