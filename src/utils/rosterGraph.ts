import type { RosterHistoryItemRecord } from '@/records/gallery';
import { getInstant } from './dates';
import type { GraphPoint } from './timeGraph';

type Field = Exclude<keyof RosterHistoryItemRecord, 'date'>;

export const SCARCITY_SERIES = {
  LIMITED: 'estimated_gallery_value_limited',
  RARE: 'estimated_gallery_value_rare',
  'SUPER RARE': 'estimated_gallery_value_super_rare',
  UNIQUE: 'estimated_gallery_value_unique',
} as const satisfies Record<string, Field>;
export const SPORT_SERIES = {
  vl_football: 'estimated_gallery_value_football',
  vl_basketball: 'estimated_gallery_value_basketball',
  vl_baseball: 'estimated_gallery_value_baseball',
} as const satisfies Record<string, Field>;

export const ROSTER_FIGURES = [...Object.values(SCARCITY_SERIES), ...Object.values(SPORT_SERIES)];

/** Of a long history only every third or seventh day is drawn. */
const getThinningStep = (length: number) => {
  if (length > 365) return 7;
  return length > 180 ? 3 : 1;
};
export const thinned = <Item>(items: readonly Item[], step = getThinningStep(items.length)) =>
  items.filter((_, i) => i % step === 0);

/**
 * The lines of a graph, one for each field; those that are not chosen, and those without any value, are empty. All begin
 * on the first day on which one of them has a value, unless the whole history is asked for.
 */
export const getRosterSeries = <Name extends string>(
  items: readonly RosterHistoryItemRecord[],
  fields: Record<Name, Field>,
  /** A name, or "all". */
  chosen: string,
  whole = false,
): Record<Name, GraphPoint[]> => {
  const names = (Object.keys(fields) as Name[]).filter((name) => chosen === 'all' || chosen === name);
  const start = whole ? 0 : items.findIndex((item) => names.some((name) => item[fields[name]] > 0));
  const shown = thinned(items.slice(Math.max(start, 0)));
  const seriesOf = (name: Name): GraphPoint[] =>
    names.includes(name) && items.some((item) => item[fields[name]] > 0)
      ? shown.map((item) => ({ x: getInstant(item.date), y: item[fields[name]] }))
      : [];
  const entries = (Object.keys(fields) as Name[]).map((name) => [name, seriesOf(name)]);
  return Object.fromEntries(entries) as Record<Name, GraphPoint[]>;
};

/** What a graph has to reach from and to when its lines stand on one another, the first one lowest. */
export const getStackedDomain = (series: readonly GraphPoint[][], now: number) => {
  const points = series.flat();
  const heights = series.map((line) => Math.max(0, ...line.map(({ y }) => y)));
  const tops = series.map((line, i) => (line.length ? heights.slice(0, i + 1).reduce((sum, top) => sum + top, 0) : 0));
  return {
    x: [Math.min(now, ...points.map(({ x }) => x)), Math.max(0, ...points.map(({ x }) => x))] as const,
    y: [Math.min(0, ...points.map(({ y }) => y)), Math.max(0, ...tops)] as const,
  };
};
