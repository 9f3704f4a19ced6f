import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';

export interface OverviewGraphProps {
  slices: readonly { value: number; colorRef: ColorRef }[];
  /** In the ring's hole. */
  legend: string;
  subLegend?: string;
}

const SIZE = 125;
const HOLE = SIZE / 3;
const WIDTH = SIZE / 2 - HOLE;
const RADIUS = HOLE + WIDTH / 2;
const LENGTH = 2 * Math.PI * RADIUS;

/** How a whole is made up, as a ring. */
export const OverviewGraph = ({ slices, legend, subLegend }: OverviewGraphProps) => {
  const theme = useSafeTheme();
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  // Each slice is a dash on the ring, turned to where the last one ends: iPhones misplace a dash with a negative offset.
  const arc = (colorRef: ColorRef, from: number, share: number) => (
    <Circle
      key={from + colorRef}
      r={RADIUS}
      rotation={360 * from}
      fill="none"
      stroke={getColorFromTheme(colorRef, theme)}
      strokeWidth={WIDTH}
      strokeDasharray={[share * LENGTH, LENGTH]}
    />
  );
  const startOf = (place: number) => slices.slice(0, place).reduce((sum, { value }) => sum + value, 0) / total;
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE}>
        <G x={SIZE / 2} y={SIZE / 2} rotation={-90}>
          {arc('outlineVariant', 0, 1)}
          {slices.map(({ value, colorRef }, i) => value > 0 && arc(colorRef, startOf(i), value / total))}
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
  ring: { alignItems: 'center', alignSelf: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
  legend: { alignItems: 'center', gap: SPACING.xxs, maxWidth: 2 * HOLE - SPACING.s, position: 'absolute' },
});
