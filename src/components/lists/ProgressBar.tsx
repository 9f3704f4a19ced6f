import { ThemedView } from '@/components/themed/ThemedView';
import type { ColorRef } from '@/theme/themeColors';

export interface ProgressBarProps {
  /** 0 to 1. */
  progress: number;
  lineWidth?: number;
  lineHeight?: number;
  colorRef?: ColorRef;
  /** Of the whole line, under the progress. */
  trackColorRef?: ColorRef;
  isSquare?: boolean;
}

export const ProgressBar = ({
  progress,
  lineWidth = 32,
  lineHeight = 4,
  colorRef = 'graphicChartsDefaultChart1',
  trackColorRef = 'outlineVariant',
  isSquare = false,
}: ProgressBarProps) => {
  const line = { borderRadius: isSquare ? 0 : lineHeight / 2, height: lineHeight };
  // The least progress shows as a dot.
  const width = Math.min(Math.max(lineWidth * progress, lineHeight), lineWidth);
  return (
    <ThemedView backgroundColorRef={trackColorRef} style={[line, { width: lineWidth }]}>
      {progress > 0 && <ThemedView backgroundColorRef={colorRef} style={[line, { width }]} />}
    </ThemedView>
  );
};
