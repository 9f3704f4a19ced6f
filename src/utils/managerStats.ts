import type { FinancialHistoryItemRecord } from '@/records/managerStats';
import { toTimestamp } from './dates';
import { thinOut } from './rosterGraph';
import type { GraphPoint } from './timeGraph';

/** Financial values shown for days without data. */
export const DEFAULT_MANAGER_LEGEND: FinancialHistoryItemRecord = {
  date: '',
  cards_owned: 0,
  estimated_gallery_value: -1,
  total_purchases: -1,
  total_sales: -1,
  total_eth_gains: -1,
  total_trading_exposure: -1,
  total_exposure: -1,
  total_realized_profit_and_loss: -1,
  multiple_on_investment: 0,
};

const { date: _date, ...DEFAULT_FINANCIAL_VALUES } = DEFAULT_MANAGER_LEGEND;
export const FINANCIAL_FIELDS = Object.keys(DEFAULT_FINANCIAL_VALUES) as (keyof typeof DEFAULT_FINANCIAL_VALUES)[];

/** Converts one field of a history to graph points. Long histories are thinned out. */
export const getHistorySeries = <Field extends string>(
  items: readonly (Record<Field, number> & { date: string })[] | null | undefined,
  field: Field,
): GraphPoint[] => thinOut(items ?? []).map((item) => ({ x: toTimestamp(item.date), y: item[field] }));

/**
 * Returns the ranges of a graph's axes. The x-axis starts on the first day, or now if there are no points. The y-axis
 * always includes 0.
 */
export const getGraphDomain = (series: readonly (readonly GraphPoint[])[], now: number) => {
  const points = series.flat();
  const [timestamps, values] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  return {
    x: [Math.min(now, ...timestamps), Math.max(0, ...timestamps)] as const,
    y: [Math.min(0, ...values), Math.max(0, ...values)] as const,
  };
};

type FinancialHistoryItems = readonly FinancialHistoryItemRecord[] | null | undefined;

/** Returns the last item of the calendar day that includes the timestamp, in the device's time zone. */
export const getFinancialDataForDate = (
  items: FinancialHistoryItems,
  timestamp: number,
): FinancialHistoryItemRecord => {
  const startOfDay = new Date(timestamp).setHours(0, 0, 0, 0);
  const endOfDay = new Date(timestamp).setHours(24, 0, 0, 0);
  const isOnSameDay = (time: number) => time >= startOfDay && time < endOfDay;
  return items?.findLast(({ date }) => isOnSameDay(toTimestamp(date))) ?? DEFAULT_MANAGER_LEGEND;
};

export const getLowestFinancialValue = (items: FinancialHistoryItems): number =>
  (items ?? []).reduce(
    (low, item) => Math.min(low, item.total_trading_exposure, item.total_realized_profit_and_loss),
    0,
  );
export const getHighestFinancialValue = (items: FinancialHistoryItems): number =>
  (items ?? []).reduce(
    (high, item) =>
      Math.max(
        high,
        item.total_trading_exposure,
        item.total_realized_profit_and_loss,
        item.estimated_gallery_value,
        item.total_exposure,
      ),
    0,
  );

/**
 * Returns a round distance between ticks: a multiple of 10 if the highest value is above 100, of 100 if it's above
 * 1,000, and so on.
 */
const getTickStep = (highest: number) => {
  const unit = [1_000_000, 100_000, 10_000, 1000, 100, 10].find((size) => highest > 10 * size) ?? 1;
  return Math.round(highest / 5 / unit) * unit;
};

/** Returns the ticks of a manager's financial graph, or `undefined` if `highest` is too small for whole numbers. */
export const getFinancialGraphTicks = (lowest: number, highest: number): number[] | undefined => {
  const tickStep = getTickStep(highest);
  if (!tickStep) return undefined;
  const getNegativeTicks = () => {
    if (lowest < -tickStep) return [-2 * tickStep, -tickStep];
    if (lowest < 0) return [lowest > -tickStep / 2 ? -tickStep / 2 : -tickStep];
    return [];
  };
  return [...getNegativeTicks(), ...[0, 1, 2, 3, 4, 5].map((count) => count * tickStep)];
};
