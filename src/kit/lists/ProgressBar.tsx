import { ThemedView } from '@/kit/themed/ThemedView';
import type { ColorRef } from '@/theme/themeColors';

export interface ProgressBarProps {
  /** 0 to 1. */
  progress: number;
  lineWidth?: number | '100%';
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
  return (
    <ThemedView backgroundColorRef={trackColorRef} style={[line, { width: lineWidth }]}>
      {progress > 0 && (
        // The least progress shows as a dot.
        <ThemedView
          backgroundColorRef={colorRef}
          style={[line, { maxWidth: '100%', minWidth: lineHeight, width: `${100 * progress}%` }]}
        />
      )}
    </ThemedView>
  );
};
