import { ThemedView } from '@/kit/themed/ThemedView';
import type { ColorRef } from '@/theme/themeColors';

export interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  lineWidth?: number | '100%';
  lineHeight?: number;
  colorRef?: ColorRef;
  /** Color of the unfilled part. */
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
  const lineStyle = { borderRadius: isSquare ? 0 : lineHeight / 2, height: lineHeight };
  return (
    <ThemedView backgroundColorRef={trackColorRef} style={[lineStyle, { width: lineWidth }]}>
      {progress > 0 && (
        // The minimum width keeps even the smallest progress visible.
        <ThemedView
          backgroundColorRef={colorRef}
          style={[lineStyle, { maxWidth: '100%', minWidth: lineHeight, width: `${100 * progress}%` }]}
        />
      )}
    </ThemedView>
  );
};
