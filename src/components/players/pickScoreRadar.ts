import type { PickScoreFactor } from '@/records/lineupBuilder';

/** The factors of a pick score, one per axis, clockwise from the top. */
export const RADAR_AXES: readonly PickScoreFactor[] = ['form', 'scoringHistory', 'odds', 'matchup', 'lineupProjection'];

export const RADAR_SIZE = { width: 204, height: 126 };
const RADAR_CENTER = { x: RADAR_SIZE.width / 2, y: RADAR_SIZE.height / 2 };
/** The radii of the rings for negative, neutral and positive factors. */
export const RADAR_RING_RADII = [10.956, 21.978, 33] as const;
const [NEGATIVE_RADIUS, NEUTRAL_RADIUS, POSITIVE_RADIUS] = RADAR_RING_RADII;

const getAxisAngle = (axisIndex: number) => ((axisIndex * 72 - 90) * Math.PI) / 180;
/** Returns the point on an axis at the given distance from the center. */
export const getRadarPoint = (axisIndex: number, radius: number, horizontalScale = 1) => ({
  x: RADAR_CENTER.x + radius * horizontalScale * Math.cos(getAxisAngle(axisIndex)),
  y: RADAR_CENTER.y + radius * Math.sin(getAxisAngle(axisIndex)),
});

/**
 * Returns how far the colored area extends along a factor's axis. Only the sign of `value` matters. Returns 0 if the
 * value is missing.
 */
export const getFactorRadius = (value?: number | null) => {
  if (value == null || Number.isNaN(value)) return 0;
  if (value < 0) return NEGATIVE_RADIUS;
  return value > 0 ? POSITIVE_RADIUS : NEUTRAL_RADIUS;
};

export const getPolygonPoints = (radii: readonly number[]) =>
  radii
    .map((radius, axisIndex) => {
      const { x, y } = getRadarPoint(axisIndex, radius);
      return `${x},${y}`;
    })
    .join(' ');
