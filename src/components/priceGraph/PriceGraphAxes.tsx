import { memo } from 'react';
import { G, Line, Text, TSpan } from 'react-native-svg';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useLocale } from '@/hooks/useLocale';
import { useThemeColor } from '@/hooks/useThemeColor';
import { GRAPH_AXIS_COLOR_REF } from '@/theme/chartColors';
import { fonts } from '@/theme/fonts';
import { roundPrice } from '@/utils/priceGraph';
import type { Frame } from './frame';

interface PriceGraphAxesProps {
  frame: Frame;
  /** An ISO text, and how long the graph goes on from there. */
  start: string;
  range: number;
  /** A single point has a single price beside it. */
  hasOnePoint: boolean;
}

const TIMES = Array.from({ length: 9 }, (_, i) => i / 8);
const PRICES = Array.from({ length: 8 }, (_, i) => i / 7);

/** The lines behind a price graph, with dates below them and prices at their left. */
export const PriceGraphAxes = memo(({ frame, start, range, hasOnePoint }: PriceGraphAxesProps) => {
  const { left, right, top, bottom, maxPrice, toX, toY } = frame;
  const locale = useLocale();
  const getDate = useGetLocalizedDate();
  const lineColor = useThemeColor(GRAPH_AXIS_COLOR_REF);
  const text = {
    fill: useThemeColor('onSurface'),
    fontFamily: fonts.families.interSemiBold,
    fontSize: fonts.sizes.xxxs,
  };
  const dayAt = (time: number) => {
    if (!start) return ['', ''];
    const date = new Date(Date.parse(start) + Math.trunc(time * range)).toISOString();
    return ['LLL', 'd'].map((pattern) => getDate(date, pattern));
  };
  return (
    <G>
      {TIMES.map((time) => (
        <G key={time}>
          <Line x1={toX(time)} x2={toX(time)} y1={top} y2={bottom} stroke={lineColor} />
          <Text {...text} x={toX(time)} y={bottom + 14} textAnchor="middle">
            {dayAt(time).map((part, i) => (
              <TSpan key={i} x={toX(time)} dy={i * 10}>
                {part}
              </TSpan>
            ))}
          </Text>
        </G>
      ))}
      {(hasOnePoint ? [1] : PRICES).map((share) => (
        <G key={share}>
          <Line x1={left} x2={right} y1={toY(share * maxPrice)} y2={toY(share * maxPrice)} stroke={lineColor} />
          <Text {...text} x={left - 6} y={toY(share * maxPrice) + 3} textAnchor="end">
            {roundPrice(share * maxPrice, locale)}
          </Text>
        </G>
      ))}
      <Line x1={left} x2={right} y1={bottom} y2={bottom} stroke={lineColor} />
    </G>
  );
});
