export interface GraphPoint {
  /** Timestamp in milliseconds. */
  x: number;
  y: number;
}

/** Bottom and top of a series on one day. An area graph fills the space between them. */
export interface VerticalSpan {
  x: number;
  from: number;
  to: number;
}

/** Stacks each series on top of the previous ones. All series must have the same days, but some may be empty. */
export const getStackedSpans = (series: readonly (readonly GraphPoint[])[]): VerticalSpan[][] => {
  const tops: number[] = [];
  return series.map((points) =>
    points.map(({ x, y }, i) => {
      const from = tops[i] ?? 0;
      tops[i] = from + y;
      return { x, from, to: from + y };
    }),
  );
};
export const getUnstackedSpans = (series: readonly (readonly GraphPoint[])[]): VerticalSpan[][] =>
  series.map((points) => points.map(({ x, y }) => ({ x, from: 0, to: y })));

/** Returns the index of the day closest to a time, or -1 if there are no days. */
export const findNearestDayIndex = (points: readonly { x: number }[], time: number): number =>
  points.reduce((nearestIndex, { x }, i) => {
    const nearestPoint = points[nearestIndex];
    return nearestPoint && Math.abs(nearestPoint.x - time) <= Math.abs(x - time) ? nearestIndex : i;
  }, -1);

/** Returns the axis values within the graph's range. The labels of other values would overlap the unit or the dates. */
export const getAxisValuesInRange = (
  values: readonly number[],
  [lowest, highest]: readonly [number, number],
): number[] => values.filter((value) => value >= lowest && value <= highest);
