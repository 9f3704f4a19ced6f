import type { FinancialHistoryItemRecord } from '@/records/managerStats';
import { getInstant } from './dates';
import { thinned } from './rosterGraph';
import type { GraphPoint } from './timeGraph';

/** Of a day about which nothing is known. */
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

const { date: _date, ...FIGURES } = DEFAULT_MANAGER_LEGEND;
export const FINANCIAL_FIGURES = Object.keys(FIGURES) as (keyof typeof FIGURES)[];

/** One figure of a history as the points of a graph. */
export const getHistorySeries = <Field extends string>(
  items: readonly (Record<Field, number> & { date: string })[] | null | undefined,
  field: Field,
): GraphPoint[] => thinned(items ?? []).map((item) => ({ x: getInstant(item.date), y: item[field] }));

/** What a graph has to reach from and to: from its first day, or from now where there is none, and around 0. */
export const getGraphDomain = (series: readonly (readonly GraphPoint[])[], now: number) => {
  const points = series.flat();
  const [days, values] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  return {
    x: [Math.min(now, ...days), Math.max(0, ...days)] as const,
    y: [Math.min(0, ...values), Math.max(0, ...values)] as const,
  };
};

type Items = readonly FinancialHistoryItemRecord[] | null | undefined;

/** The last item of the calendar day in which an instant lies, as the device counts its days. */
export const getFinancialDataForDate = (items: Items, instant: number): FinancialHistoryItemRecord => {
  const start = new Date(instant).setHours(0, 0, 0, 0);
  const end = new Date(instant).setHours(24, 0, 0, 0);
  const isThen = (time: number) => time >= start && time < end;
  return items?.findLast(({ date }) => isThen(getInstant(date))) ?? DEFAULT_MANAGER_LEGEND;
};

export const getLowestFinancialDataValue = (items: Items): number =>
  (items ?? []).reduce(
    (low, item) => Math.min(low, item.total_trading_exposure, item.total_realized_profit_and_loss),
    0,
  );
export const getHighestFinancialDataValue = (items: Items): number =>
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

/** Below 1,000 a step is a multiple of 10, below 10,000 one of 100, and so on. */
const getStep = (highest: number) => {
  const unit = [1_000_000, 100_000, 10_000, 1000, 100, 10].find((one) => highest > 10 * one) ?? 1;
  return Math.round(highest / 5 / unit) * unit;
};

/** Round values beside the graph of a manager's money. None where it is too small for whole ones. */
export const getFinancialGraphTicks = (lowest: number, highest: number): number[] | undefined => {
  const step = getStep(highest);
  if (!step) return undefined;
  const below = () => {
    if (lowest < -step) return [-2 * step, -step];
    if (lowest < 0) return [lowest > -step / 2 ? -step / 2 : -step];
    return [];
  };
  return [...below(), ...[0, 1, 2, 3, 4, 5].map((count) => count * step)];
};
