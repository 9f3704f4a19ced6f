import type { RosterHistoryItemRecord } from '@/records/gallery';
import { toTimestamp } from './dates';
import type { GraphPoint } from './timeGraph';

type ValueField = Exclude<keyof RosterHistoryItemRecord, 'date'>;

export const SCARCITY_VALUE_FIELDS = {
  LIMITED: 'estimated_gallery_value_limited',
  RARE: 'estimated_gallery_value_rare',
  'SUPER RARE': 'estimated_gallery_value_super_rare',
  UNIQUE: 'estimated_gallery_value_unique',
} as const satisfies Record<string, ValueField>;
export const SPORT_VALUE_FIELDS = {
  vl_football: 'estimated_gallery_value_football',
  vl_basketball: 'estimated_gallery_value_basketball',
  vl_baseball: 'estimated_gallery_value_baseball',
} as const satisfies Record<string, ValueField>;

export const ROSTER_VALUE_FIELDS = [...Object.values(SCARCITY_VALUE_FIELDS), ...Object.values(SPORT_VALUE_FIELDS)];

/** Returns the interval between the days to display. Long histories only show every third or seventh day. */
const getThinningStep = (dayCount: number) => {
  if (dayCount > 365) return 7;
  return dayCount > 180 ? 3 : 1;
};
export const thinOut = <Item>(items: readonly Item[], step = getThinningStep(items.length)) =>
  items.filter((_, i) => i % step === 0);

/**
 * Returns the lines of a graph, one for each field. Lines that aren't selected or have no value are empty. The lines
 * start on the first day on which a selected line has a value, unless the whole history is requested.
 */
export const getRosterSeries = <Name extends string>(
  items: readonly RosterHistoryItemRecord[],
  fields: Record<Name, ValueField>,
  /** A key of `fields`, or "all". */
  selectedName: string,
  showWholeHistory = false,
): Record<Name, GraphPoint[]> => {
  const selectedNames = (Object.keys(fields) as Name[]).filter(
    (name) => selectedName === 'all' || selectedName === name,
  );
  const startIndex = showWholeHistory
    ? 0
    : items.findIndex((item) => selectedNames.some((name) => item[fields[name]] > 0));
  const visibleItems = thinOut(items.slice(Math.max(startIndex, 0)));
  const getSeries = (name: Name): GraphPoint[] =>
    selectedNames.includes(name) && items.some((item) => item[fields[name]] > 0)
      ? visibleItems.map((item) => ({ x: toTimestamp(item.date), y: item[fields[name]] }))
      : [];
  const entries = (Object.keys(fields) as Name[]).map((name) => [name, getSeries(name)]);
  return Object.fromEntries(entries) as Record<Name, GraphPoint[]>;
};

/** Returns the ranges of the axes for a graph with stacked lines. The first line is at the bottom. */
export const getStackedDomain = (series: readonly GraphPoint[][], now: number) => {
  const points = series.flat();
  const heights = series.map((line) => Math.max(0, ...line.map(({ y }) => y)));
  const tops = series.map((line, i) =>
    line.length ? heights.slice(0, i + 1).reduce((sum, height) => sum + height, 0) : 0,
  );
  return {
    x: [Math.min(now, ...points.map(({ x }) => x)), Math.max(0, ...points.map(({ x }) => x))] as const,
    y: [Math.min(0, ...points.map(({ y }) => y)), Math.max(0, ...tops)] as const,
  };
};
