import type { RadarAxis } from '@/records/lineupBuilder';

/** Clockwise from the top. */
export const RADAR_AXES: readonly RadarAxis[] = ['form', 'scoringHistory', 'odds', 'matchup', 'lineupProjection'];

export const RADAR_SIZE = { width: 204, height: 126 };
const CENTER = { x: RADAR_SIZE.width / 2, y: RADAR_SIZE.height / 2 };
/** Speaks against the player, neither way, and for him. */
export const RADAR_RINGS = [10.956, 21.978, 33] as const;
const [AGAINST, EVEN, FOR] = RADAR_RINGS;

const angleOf = (axis: number) => ((axis * 72 - 90) * Math.PI) / 180;
/** `stretch` for what stands further out to the sides than up and down. */
export const getRadarPoint = (axis: number, radius: number, stretch = 1) => ({
  x: CENTER.x + radius * stretch * Math.cos(angleOf(axis)),
  y: CENTER.y + radius * Math.sin(angleOf(axis)),
});

/** Only the sign of a part counts; one that is missing lies at the centre. */
export const getRadarRadius = (value?: number | null) => {
  if (value == null || Number.isNaN(value)) return 0;
  if (value < 0) return AGAINST;
  return value > 0 ? FOR : EVEN;
};

export const getPolygonPoints = (radii: readonly number[]) =>
  radii
    .map((radius, axis) => {
      const { x, y } = getRadarPoint(axis, radius);
      return `${x},${y}`;
    })
    .join(' ');
