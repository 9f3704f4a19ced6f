import { arc, pie } from 'd3-shape';
import Svg, { G, Path, Text } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { fonts } from '@/theme/fonts';
import type { ColorToken } from '@/theme/themeColors';

interface PieSlice {
  amount: number;
  label: string;
}

const COLORS: ColorToken[] = [
  'graphicChartsDefaultChart1',
  'graphicChartsDefaultChart2',
  'graphicChartsDefaultChart3',
  'graphicChartsDefaultChart4',
  'graphicChartsDefaultChart5',
];
/** A smaller part of the whole has no room for its label. */
const LABELLED = 0.08;

const Slice = ({ path, color }: { path: string; color: ColorToken }) => <Path d={path} fill={useThemeColor(color)} />;

/** A group without members has no slice. */
export const PieChart = ({ slices, width }: { slices: readonly PieSlice[]; width: number }) => {
  const labelColor = useThemeColor('inverseOnSurface');
  const shown = slices.filter(({ amount }) => amount > 0);
  const total = shown.reduce((sum, { amount }) => sum + amount, 0);
  const angles = pie<PieSlice>()
    .value(({ amount }) => amount)
    .sort(null)(shown);
  const getPath = arc<(typeof angles)[number]>()
    .innerRadius(0)
    .outerRadius(width / 2);
  const getLabelPlace = arc<(typeof angles)[number]>()
    .innerRadius(width / 4.5)
    .outerRadius(width / 4.5);
  return (
    <Svg width={width} height={width} aria-hidden>
      <G x={width / 2} y={width / 2}>
        {angles.map((angle, i) => (
          <Slice key={i} path={getPath(angle) ?? ''} color={COLORS[i % COLORS.length]!} />
        ))}
        {angles.map((angle, i) => {
          const [x, y] = getLabelPlace.centroid(angle);
          return (
            angle.data.amount >= LABELLED * total && (
              <Text
                key={i}
                x={x}
                y={y + fonts.sizes.xxxs / 3}
                fill={labelColor}
                fontFamily={fonts.families.interBold}
                fontSize={fonts.sizes.xxxs}
                textAnchor="middle"
              >
                {angle.data.label.toUpperCase()}
              </Text>
            )
          );
        })}
      </G>
    </Svg>
  );
};
