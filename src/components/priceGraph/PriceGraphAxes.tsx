import { localDay, localMonth } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useLocale } from '@/hooks/useLocale';
import { GraphAxes } from '@/kit/graphs/GraphAxes';
import { roundPrice } from '@/utils/priceGraph';
import type { GraphFrame } from './frame';

interface PriceGraphAxesProps {
  frame: GraphFrame;
  /** Start of the displayed period as an ISO date. */
  startDate: string;
  durationMs: number;
  /** Whether the graph has a single point. If so, the price axis only shows the highest price. */
  hasOnePoint: boolean;
}

const DATE_TICKS = Array.from({ length: 9 }, (_, index) => index / 8);
const PRICE_TICKS = Array.from({ length: 8 }, (_, index) => index / 7);

/** The grid behind a price graph, with dates below it and prices to its left. */
export const PriceGraphAxes = ({ frame, startDate, durationMs, hasOnePoint }: PriceGraphAxesProps) => {
  const { maxPrice, toX, toY } = frame;
  const locale = useLocale();
  const formatDate = useGetLocalizedDate();
  const getDateLabelLines = (time: number) => {
    if (!startDate) return [];
    const date = new Date(Date.parse(startDate) + Math.trunc(time * durationMs)).toISOString();
    return [localMonth, localDay].map((pattern) => formatDate(date, pattern));
  };
  return (
    <GraphAxes
      frame={frame}
      dates={DATE_TICKS.map((time) => ({ x: toX(time), lines: getDateLabelLines(time) }))}
      values={(hasOnePoint ? [1] : PRICE_TICKS).map((tick) => ({
        y: toY(tick * maxPrice),
        text: roundPrice(tick * maxPrice, locale),
      }))}
    />
  );
};
