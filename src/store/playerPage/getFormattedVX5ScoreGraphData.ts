import type { VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { ScorePointRecord } from '@/records/playerPage';
import { getColorRefForScoreGraph, getTextColorRefForScoreGraph } from '@/theme/figureColors';
import type { Themes } from '@/theme/themes';
import { BY_GAMES, GAMES_SHOWN } from '@/utils/graphPeriods';

interface Shown {
  startDate: string;
  period?: VX5ScorePeriods;
}

/**
 * The points that the score graph draws. From left to right they stand by gameweek, or from 0 to 1: by game where a
 * number of games is shown, by date in basketball and baseball.
 */
export const getFormattedVX5ScoreGraphData = (
  points: readonly ScorePointRecord[] | undefined,
  { startDate, period }: Shown,
  theme: Themes,
  sport: Sports = Sports.VexaloFootball,
) => {
  const games = period && GAMES_SHOWN[period];
  const start = Date.parse(startDate);
  const span = Date.now() - start;
  const placeOf = ({ x, game }: ScorePointRecord, index: number) => {
    if (sport !== Sports.VexaloFootball && startDate !== BY_GAMES) return (Date.parse(game.GameTime) - start) / span;
    return games ? index / games : Number(x);
  };
  return (points ?? []).flatMap((point, index) => {
    if (point.GwNumber === 'NA') return []; // the others keep their places
    const score = point.Played ? (point.y ?? 0) : undefined;
    return {
      x: placeOf(point, index),
      y: point.y ?? 0,
      gw: point.x,
      vexaloGwNumber: point.vexaloGwNumber,
      dnp: !point.Played,
      lastGamesMode: games !== undefined,
      pointColor: getColorRefForScoreGraph(score, theme, sport),
      labelColor: getTextColorRefForScoreGraph(score, theme, sport),
    };
  });
};
