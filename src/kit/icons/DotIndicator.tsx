import { ThemedView } from '@/kit/themed/ThemedView';
import type { ColorRef } from '@/theme/themeColors';

export interface DotIndicatorProps {
  colorRef: ColorRef;
  diameter?: number;
}

export const DotIndicator = ({ colorRef, diameter = 12 }: DotIndicatorProps) => (
  <ThemedView backgroundColorRef={colorRef} style={{ borderRadius: diameter / 2, height: diameter, width: diameter }} />
);
