import type { RadarAxis } from '@/records/lineupBuilder';

/** The axes, clockwise from the top. */
export const RADAR_AXES: readonly RadarAxis[] = ['form', 'scoringHistory', 'odds', 'matchup', 'lineupProjection'];

export const RADAR_SIZE = { width: 204, height: 126 };
const CENTER = { x: RADAR_SIZE.width / 2, y: RADAR_SIZE.height / 2 };
/** The radii of the rings for negative, neutral and positive factors. */
export const RADAR_RING_RADII = [10.956, 21.978, 33] as const;
const [NEGATIVE_RADIUS, NEUTRAL_RADIUS, POSITIVE_RADIUS] = RADAR_RING_RADII;

const getAngle = (axisIndex: number) => ((axisIndex * 72 - 90) * Math.PI) / 180;
/** Returns the point on an axis at the given distance from the center. */
export const getRadarPoint = (axisIndex: number, radius: number, horizontalScale = 1) => ({
  x: CENTER.x + radius * horizontalScale * Math.cos(getAngle(axisIndex)),
  y: CENTER.y + radius * Math.sin(getAngle(axisIndex)),
});

/**
 * Returns the distance of a factor's point from the center. Only the sign of `value` matters. Missing values are in the
 * center.
 */
export const getRadarRadius = (value?: number | null) => {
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
