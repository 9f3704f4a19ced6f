export interface GraphPoint {
  /** In milliseconds. */
  x: number;
  y: number;
}

/** How high a series stands on a day, and from where its area goes up to there. */
export interface GraphSpan {
  x: number;
  from: number;
  to: number;
}

/** Each series stands on those before it; where one of them has no point, it counts as 0. */
export const getStackedSpans = (series: readonly (readonly GraphPoint[])[]): GraphSpan[][] => {
  const tops: number[] = [];
  return series.map((points) =>
    points.map(({ x, y }, i) => {
      const from = tops[i] ?? 0;
      tops[i] = from + y;
      return { x, from, to: from + y };
    }),
  );
};
export const getSpans = (series: readonly (readonly GraphPoint[])[]): GraphSpan[][] =>
  series.map((points) => points.map(({ x, y }) => ({ x, from: 0, to: y })));

/** Where in a series the day lies that is nearest to a time; -1 in an empty one. */
export const findNearestDay = (points: readonly { x: number }[], time: number): number =>
  points.reduce((nearest, { x }, i) => {
    const best = points[nearest];
    return best && Math.abs(best.x - time) <= Math.abs(x - time) ? nearest : i;
  }, -1);

/** Of the values beside a graph those that it reaches: others would lie over its unit or its dates. */
export const getValuesWithin = (values: readonly number[], [lowest, highest]: readonly [number, number]): number[] =>
  values.filter((value) => value >= lowest && value <= highest);
