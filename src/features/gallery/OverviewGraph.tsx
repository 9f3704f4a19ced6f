import { arc, pie } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/scales';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';

export interface OverviewGraphProps {
  slices: readonly { value: number; colorRef: ColorRef }[];
  /** In the ring's hole. */
  legend: string;
  subLegend?: string;
}

const SIZE = 125;
const HOLE = SIZE / 3;
const inOrder = pie<{ value: number }>()
  .sort(null)
  .value(({ value }) => value);
const ring = arc<{ startAngle: number; endAngle: number }>()
  .innerRadius(HOLE)
  .outerRadius(SIZE / 2);

/** How a whole is made up, as a ring. */
export const OverviewGraph = ({ slices, legend, subLegend }: OverviewGraphProps) => {
  const theme = useSafeTheme();
  const colorOf = (colorRef: ColorRef) => getColorFromTheme(colorRef, theme);
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE}>
        <G x={SIZE / 2} y={SIZE / 2}>
          <Circle
            r={(HOLE + SIZE / 2) / 2}
            fill="none"
            stroke={colorOf('outlineVariant')}
            strokeWidth={SIZE / 2 - HOLE}
          />
          {inOrder([...slices]).map((angles, i) => (
            <Path key={i} d={ring(angles) ?? ''} fill={colorOf(slices[i]?.colorRef ?? 'outlineVariant')} />
          ))}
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
