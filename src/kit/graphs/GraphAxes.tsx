import { G, Line, Text, TSpan } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { GRAPH_AXIS_COLOR_REF } from '@/theme/chartColors';
import { fonts } from '@/theme/fonts';

export interface GraphAxesProps {
  /** Where the graph lies in its drawing, in points. */
  frame: Readonly<Record<'left' | 'right' | 'top' | 'bottom', number>>;
  /** Each a word above another one. */
  dates: readonly { x: number; lines: readonly string[] }[];
  values: readonly { y: number; text: string }[];
  /** In what the values are. */
  unit?: string;
  /** For a graph that hangs from its dates. */
  datesAbove?: boolean;
}

const LINE_HEIGHT = 10;

/** The lines behind a graph, with dates below them and values at their left. */
export const GraphAxes = ({ frame, dates, values, unit, datesAbove = false }: GraphAxesProps) => {
  const { left, right, top, bottom } = frame;
  const stroke = useThemeColor(GRAPH_AXIS_COLOR_REF);
  const text = {
    fill: useThemeColor('onSurface'),
    fontFamily: fonts.families.interSemiBold,
    fontSize: fonts.sizes.xxxs,
  };
  const base = datesAbove ? top : bottom;
  return (
    <G>
      {dates.map(({ x, lines }) => (
        <G key={x}>
          <Line x1={x} x2={x} y1={top} y2={bottom} stroke={stroke} />
          <Text {...text} y={datesAbove ? top - 6 - (lines.length - 1) * LINE_HEIGHT : bottom + 14} textAnchor="middle">
            {lines.map((line, i) => (
              <TSpan key={i} x={x} dy={i && LINE_HEIGHT}>
                {line}
              </TSpan>
            ))}
          </Text>
        </G>
      ))}
      {values.map((value) => (
        <G key={value.y}>
          <Line x1={left} x2={right} y1={value.y} y2={value.y} stroke={stroke} />
          <Text {...text} x={left - 6} y={value.y + 3} textAnchor="end">
            {value.text}
          </Text>
        </G>
      ))}
      <Line x1={left} x2={right} y1={base} y2={base} stroke={stroke} />
      {!!unit && (
        <Text
          {...text}
          fontSize={fonts.sizes.xxs}
          x={left - 6}
          y={datesAbove ? bottom + 16 : top - 12}
          textAnchor="end"
        >
          {unit}
        </Text>
      )}
    </G>
  );
};
