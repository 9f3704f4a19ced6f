import { localDay, localMonth } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useLocale } from '@/hooks/useLocale';
import { GraphAxes } from '@/kit/graphs/GraphAxes';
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
export const PriceGraphAxes = ({ frame, start, range, hasOnePoint }: PriceGraphAxesProps) => {
  const { maxPrice, toX, toY } = frame;
  const locale = useLocale();
  const getDate = useGetLocalizedDate();
  const dayAt = (time: number) => {
    if (!start) return [];
    const date = new Date(Date.parse(start) + Math.trunc(time * range)).toISOString();
    return [localMonth, localDay].map((pattern) => getDate(date, pattern));
  };
  return (
    <GraphAxes
      frame={frame}
      dates={TIMES.map((time) => ({ x: toX(time), lines: dayAt(time) }))}
      values={(hasOnePoint ? [1] : PRICES).map((share) => ({
        y: toY(share * maxPrice),
        text: roundPrice(share * maxPrice, locale),
      }))}
    />
  );
};
