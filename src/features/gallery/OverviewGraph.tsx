import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';

export interface OverviewGraphProps {
  slices: readonly { value: number; colorRef: ColorRef }[];
  /** Text in the center of the ring. */
  legend: string;
  subLegend?: string;
}

const CHART_SIZE = 125;
const INNER_RADIUS = CHART_SIZE / 3;
const RING_WIDTH = CHART_SIZE / 2 - INNER_RADIUS;
const STROKE_RADIUS = INNER_RADIUS + RING_WIDTH / 2;
const CIRCUMFERENCE = 2 * Math.PI * STROKE_RADIUS;

/** A ring chart. */
export const OverviewGraph = ({ slices, legend, subLegend }: OverviewGraphProps) => {
  const theme = useSafeTheme();
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  // Each slice is a dash that is rotated to the end of the previous one, because iOS misplaces dashes with a negative
  // offset.
  const renderArc = (colorRef: ColorRef, start: number, share: number) => (
    <Circle
      key={start + colorRef}
      r={STROKE_RADIUS}
      rotation={360 * start}
      fill="none"
      stroke={getColorFromTheme(colorRef, theme)}
      strokeWidth={RING_WIDTH}
      strokeDasharray={[share * CIRCUMFERENCE, CIRCUMFERENCE]}
    />
  );
  const getSliceStart = (index: number) => slices.slice(0, index).reduce((sum, { value }) => sum + value, 0) / total;
  return (
    <View style={styles.ring}>
      <Svg width={CHART_SIZE} height={CHART_SIZE}>
        <G x={CHART_SIZE / 2} y={CHART_SIZE / 2} rotation={-90}>
          {renderArc('outlineVariant', 0, 1)}
          {slices.map(
            ({ value, colorRef }, index) => value > 0 && renderArc(colorRef, getSliceStart(index), value / total),
          )}
        </G>
      </Svg>
      <View style={styles.legend}>
        <Label size="large" {...singleLine}>
          {legend}
        </Label>
        {!!subLegend && (
          <Label colorRef="onSurfaceVariant" {...singleLine}>
            {subLegend}
          </Label>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  ring: { alignItems: 'center', alignSelf: 'center', height: CHART_SIZE, justifyContent: 'center', width: CHART_SIZE },
  legend: { alignItems: 'center', gap: SPACING.xxs, maxWidth: 2 * INNER_RADIUS - SPACING.s, position: 'absolute' },
});
