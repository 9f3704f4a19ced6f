import { G, Line, Text, TSpan } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { GRAPH_AXIS_COLOR_REF } from '@/theme/chartColors';
import { fonts } from '@/theme/fonts';
import type { ColorRef } from '@/theme/themeColors';

export interface GraphAxesProps {
  /** Edges of the graph within the SVG, in points. */
  frame: Readonly<Record<'left' | 'right' | 'top' | 'bottom', number>>;
  /**
   * Labels of the horizontal axis, such as dates or gameweeks. Each has one or more lines of text, from top to bottom.
   */
  dates: readonly { x: number; lines: readonly string[] }[];
  values: readonly { y: number; text: string }[];
  /** Unit of the values. */
  unit?: string;
  /** Shows the dates above the graph, for graphs that are drawn upside down. */
  datesAbove?: boolean;
  labelColorRef?: ColorRef;
  labelSize?: number;
}

/** Grid lines of a graph, with labels for both axes. */
export const GraphAxes = ({
  frame,
  dates,
  values,
  unit,
  datesAbove = false,
  labelColorRef = 'onSurface',
  labelSize = fonts.sizes.xxxs,
}: GraphAxesProps) => {
  const { left, right, top, bottom } = frame;
  const stroke = useThemeColor(GRAPH_AXIS_COLOR_REF);
  const textProps = {
    fill: useThemeColor(labelColorRef),
    fontFamily: fonts.families.interSemiBold,
    fontSize: labelSize,
  };
  const lineHeight = labelSize + 2;
  const baseline = datesAbove ? top : bottom;
  return (
    <G>
      {dates.map(({ x, lines }) => (
        <G key={x}>
          <Line x1={x} x2={x} y1={top} y2={bottom} stroke={stroke} />
          <Text
            {...textProps}
            y={datesAbove ? top - 6 - (lines.length - 1) * lineHeight : bottom + 14}
            textAnchor="middle"
          >
            {lines.map((line, i) => (
              <TSpan key={i} x={x} dy={i && lineHeight}>
                {line}
              </TSpan>
            ))}
          </Text>
        </G>
      ))}
      {values.map((value) => (
        <G key={value.y}>
          <Line x1={left} x2={right} y1={value.y} y2={value.y} stroke={stroke} />
          <Text {...textProps} x={left - 6} y={value.y + 3} textAnchor="end">
            {value.text}
          </Text>
        </G>
      ))}
      <Line x1={left} x2={right} y1={baseline} y2={baseline} stroke={stroke} />
      {!!unit && (
        <Text
          {...textProps}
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
