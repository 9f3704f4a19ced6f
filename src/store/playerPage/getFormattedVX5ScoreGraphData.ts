import type { VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { ScorePointRecord } from '@/records/playerPage';
import { getColorRefForScoreGraph, getTextColorRefForScoreGraph } from '@/theme/statColors';
import type { Themes } from '@/theme/themes';
import { LAST_GAMES_START_DATE, GAME_COUNT_BY_PERIOD } from '@/utils/graphPeriods';

interface GraphPeriod {
  startDate: string;
  period?: VX5ScorePeriods;
}

/**
 * Returns the points of the score graph. For a number of games, such as L5, `x` runs from 0 to 1 by game. For other
 * periods, it runs from 0 to 1 by date in basketball and baseball, and is the gameweek in football.
 */
export const getFormattedVX5ScoreGraphData = (
  points: readonly ScorePointRecord[] | undefined,
  { startDate, period }: GraphPeriod,
  theme: Themes,
  sport: Sports = Sports.VexaloFootball,
) => {
  const gameCount = period && GAME_COUNT_BY_PERIOD[period];
  const startTime = Date.parse(startDate);
  const duration = Date.now() - startTime;
  const getX = ({ x, game }: ScorePointRecord, index: number) => {
    if (sport !== Sports.VexaloFootball && startDate !== LAST_GAMES_START_DATE)
      return (Date.parse(game.GameTime) - startTime) / duration;
    return gameCount ? index / gameCount : Number(x);
  };
  return (points ?? []).flatMap((point, index) => {
    if (point.GwNumber === 'NA') return []; // leaves a gap, because the other points keep their index
    const score = point.Played ? (point.y ?? 0) : undefined;
    return {
      x: getX(point, index),
      y: point.y ?? 0,
      gw: point.x,
      vexaloGwNumber: point.vexaloGwNumber,
      dnp: !point.Played,
      lastGamesMode: gameCount !== undefined,
      pointColor: getColorRefForScoreGraph(score, theme, sport),
      labelColor: getTextColorRefForScoreGraph(score, theme, sport),
    };
  });
};
