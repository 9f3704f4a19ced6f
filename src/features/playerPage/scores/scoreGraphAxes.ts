import { extent } from 'd3-array';
import { scaleLinear } from 'd3-scale';
import { Sports } from '@/constants/sports';
import { VX5_SCORE_GRAPH_HEIGHT } from '@/features/playerPage/playerPageSizes';
import { WIDTH_WITH_DOUBLE_PADDING, SPACING } from '@/theme/sizes';

/** Around the graph there is room for the dates and the scores. */
export const GRAPH = {
  left: 30,
  right: WIDTH_WITH_DOUBLE_PADDING - SPACING.m,
  top: SPACING.l,
  bottom: VX5_SCORE_GRAPH_HEIGHT - 34,
};
export const SCORE_TICKS = [0, 25, 50, 75, 100];
const TIME_TICKS = Array.from({ length: 9 }, (_, i) => i / 8);
const MOST_GAMEWEEK_TICKS = 8;
/** Between the first and the last gameweek and the ends of their axis. */
const GAMEWEEK_PADDING = 12;

export const getDomainBySport = (sport: Sports, lowest: number, highest: number): [from: number, to: number] => {
  if (sport === Sports.VexaloBasketball) return [-10, 100];
  if (sport === Sports.VexaloBaseball) return [Math.min(0, lowest - 3), Math.max(50, highest + 5)];
  return [0, 100];
};

/** How far above the bottom edge the lower axis lies; else it lies where the score is 0. */
export const getOffsetYBySport = (sport: Sports) =>
  sport === Sports.VexaloBasketball || sport === Sports.VexaloBaseball ? 40 : undefined;

export const getScoreScale = (sport: Sports, [lowest, highest]: [number, number]) =>
  scaleLinear(getDomainBySport(sport, lowest, highest), [GRAPH.bottom, GRAPH.top]);

/** From 0 to 1 for the length of the period. */
export const getTimeAxis = () => ({ scale: scaleLinear([0, 1], [GRAPH.left, GRAPH.right]), ticks: TIME_TICKS });

/** By gameweek, or by game where the last games are shown. */
export const getGameweekAxis = (points: readonly { x: number; lastGamesMode: boolean }[]) => {
  const [first = 0, last = 0] = extent(points, ({ x }) => x);
  const scale = scaleLinear([first, last], [GRAPH.left + GAMEWEEK_PADDING, GRAPH.right - GAMEWEEK_PADDING]);
  const ticks = scale.ticks(Math.min(MOST_GAMEWEEK_TICKS, points.length));
  // Between two neighbours there is no gameweek.
  return { scale, ticks: points[0]?.lastGamesMode ? ticks : ticks.filter(Number.isInteger) };
};

/** The day that lies at a part of the period, from 0 to 1. */
export const getDayAt = (part: number, startDate: string) => {
  const start = Date.parse(startDate);
  return new Date(start + part * (Date.now() - start));
};
