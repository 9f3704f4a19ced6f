import { StyleSheet } from 'react-native';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface StatChipProps {
  text: string;
  width: number;
  backgroundColorRef: ColorRef;
  colorRef: ColorRef;
}

/** A pill with a single player statistic. */
export const StatChip = ({ text, width, backgroundColorRef, colorRef }: StatChipProps) => (
  <ThemedView backgroundColorRef={backgroundColorRef} style={[styles.chip, { width }]}>
    <Label colorRef={colorRef}>{text}</Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  chip: { alignItems: 'center', borderRadius: BORDER_RADIUS.halfCircle, height: 20, justifyContent: 'center' },
});
