import { arc, pie } from 'd3-shape';
import Svg, { G, Path, Text } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { fonts } from '@/theme/fonts';
import type { ColorToken } from '@/theme/themeColors';

interface PieSlice {
  amount: number;
  label: string;
}

const SLICE_COLORS: ColorToken[] = [
  'graphicChartsDefaultChart1',
  'graphicChartsDefaultChart2',
  'graphicChartsDefaultChart3',
  'graphicChartsDefaultChart4',
  'graphicChartsDefaultChart5',
];
/** Slices with a smaller share of the total have no room for a label. */
const MIN_LABELED_SHARE = 0.08;
/** Moves labels to the sides, so that those of neighboring slices don't read as one word. */
const LABEL_STRETCH = 1.2;

const Slice = ({ path, color }: { path: string; color: ColorToken }) => <Path d={path} fill={useThemeColor(color)} />;

/** Pie chart with labels on all but the smallest slices. Slices with an amount of 0 are left out. */
export const PieChart = ({ slices, width }: { slices: readonly PieSlice[]; width: number }) => {
  const labelColor = useThemeColor('inverseOnSurface');
  const visibleSlices = slices.filter(({ amount }) => amount > 0);
  const total = visibleSlices.reduce((sum, { amount }) => sum + amount, 0);
  const sliceArcs = pie<PieSlice>()
    .value(({ amount }) => amount)
    .sort(null)(visibleSlices);
  const getSlicePath = arc<(typeof sliceArcs)[number]>()
    .innerRadius(0)
    .outerRadius(width / 2);
  const labelArc = arc<(typeof sliceArcs)[number]>()
    .innerRadius(width / 4.5)
    .outerRadius(width / 4.5);
  return (
    <Svg width={width} height={width} aria-hidden>
      <G x={width / 2} y={width / 2}>
        {sliceArcs.map((sliceArc, index) => (
          <Slice key={index} path={getSlicePath(sliceArc) ?? ''} color={SLICE_COLORS[index % SLICE_COLORS.length]!} />
        ))}
        {sliceArcs.map((sliceArc, index) => {
          const [x, y] = labelArc.centroid(sliceArc);
          return (
            sliceArc.data.amount >= MIN_LABELED_SHARE * total && (
              <Text
                key={index}
                x={x * LABEL_STRETCH}
                y={y + fonts.sizes.xxxs / 3}
                fill={labelColor}
                fontFamily={fonts.families.interBold}
                fontSize={fonts.sizes.xxxs}
                textAnchor="middle"
              >
                {sliceArc.data.label.toUpperCase()}
              </Text>
            )
          );
        })}
      </G>
    </Svg>
  );
};
