import type { VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { ScorePointRecord } from '@/records/playerPage';
import { getColorRefForScoreGraph, getTextColorRefForScoreGraph } from '@/theme/statColors';
import type { Themes } from '@/theme/themes';
import { LAST_GAMES_MARKER, GAME_COUNT_BY_PERIOD } from '@/utils/graphPeriods';

interface GraphPeriod {
  startDate: string;
  period?: VX5ScorePeriods;
}

/**
 * Returns the points of the score graph. If the period is a number of games, such as L5, `x` is the game's index
 * divided by that number. For other periods, `x` is the gameweek in football, and the date on a scale from 0 to 1 in
 * basketball and baseball.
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
    if (sport !== Sports.VexaloFootball && startDate !== LAST_GAMES_MARKER)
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
