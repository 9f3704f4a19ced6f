import { extent } from 'd3-array';
import { scaleLinear } from 'd3-scale';
import { Sports } from '@/constants/sports';
import { VX5_SCORE_GRAPH_HEIGHT } from '@/features/playerPage/playerPageSizes';
import { WIDTH_WITH_DOUBLE_PADDING, SPACING } from '@/theme/sizes';

/** Edges of the plot area. The margins around it leave room for the axis labels. */
export const PLOT_EDGES = {
  left: 30,
  right: WIDTH_WITH_DOUBLE_PADDING - SPACING.m,
  top: SPACING.l,
  bottom: VX5_SCORE_GRAPH_HEIGHT - 34,
};
export const SCORE_TICKS = [0, 25, 50, 75, 100];
const TIME_TICKS = Array.from({ length: 9 }, (_, i) => i / 8);
const MAX_GAMEWEEK_TICKS = 8;
/** Space between the ends of the axis and the first and last gameweek. */
const GAMEWEEK_AXIS_PADDING = 12;

export const getDomainBySport = (sport: Sports, lowest: number, highest: number): [from: number, to: number] => {
  if (sport === Sports.VexaloBasketball) return [-10, 100];
  if (sport === Sports.VexaloBaseball) return [Math.min(0, lowest - 3), Math.max(50, highest + 5)];
  return [0, 100];
};

/** Returns the distance between the x-axis and the bottom edge, or `undefined` if the x-axis is at a score of 0. */
export const getOffsetYBySport = (sport: Sports) =>
  sport === Sports.VexaloBasketball || sport === Sports.VexaloBaseball ? 40 : undefined;

export const getScoreScale = (sport: Sports, [lowest, highest]: [number, number]) =>
  scaleLinear(getDomainBySport(sport, lowest, highest), [PLOT_EDGES.bottom, PLOT_EDGES.top]);

/** Returns a time axis on which 0 is the start of the period and 1 is now. */
export const getTimeAxis = () => ({
  scale: scaleLinear([0, 1], [PLOT_EDGES.left, PLOT_EDGES.right]),
  ticks: TIME_TICKS,
});

/** Returns an axis by gameweek, or by game if the period is a number of games. */
export const getGameweekAxis = (points: readonly { x: number; lastGamesMode: boolean }[]) => {
  const [first = 0, last = 0] = extent(points, ({ x }) => x);
  const scale = scaleLinear(
    [first, last],
    [PLOT_EDGES.left + GAMEWEEK_AXIS_PADDING, PLOT_EDGES.right - GAMEWEEK_AXIS_PADDING],
  );
  const ticks = scale.ticks(Math.min(MAX_GAMEWEEK_TICKS, points.length));
  // Remove ticks that fall between two gameweeks.
  return { scale, ticks: points[0]?.lastGamesMode ? ticks : ticks.filter(Number.isInteger) };
};

/** Returns the date at a fraction of the period, where 0 is its start and 1 is now. */
export const getDateInPeriod = (fraction: number, startDate: string) => {
  const startTime = Date.parse(startDate);
  return new Date(startTime + fraction * (Date.now() - startTime));
};
