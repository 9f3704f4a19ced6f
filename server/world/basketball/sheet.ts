import { BASKETBALL_SCORING_MATRIX } from '@/constants/basketballScoring';
import { BasketballInGameStats } from '@/constants/gameStatistics';
import { BasketballPlayTypes as Type } from '@/constants/liveEvents';
import { rounded, sumOf } from '../../core/numbers';
import type { Player } from '../types';
import { minutesOf, PLAYS, stintOf, type Script } from './script';

/** What a player has done in a game. */
export interface Sheet {
  minutes: number;
  points: number;
  totalRebounds: number;
  assists: number;
  steals: number;
  blocks: number;
  turnovers: number;
  fouls: number;
  fgMade: number;
  fgAtt: number;
  threePtMade: number;
  threePtAtt: number;
  ftMade: number;
  ftAtt: number;
  doubleDouble: boolean;
  tripleDouble: boolean;
}

const emptySheet = (): Sheet => ({
  minutes: 0,
  points: 0,
  totalRebounds: 0,
  assists: 0,
  steals: 0,
  blocks: 0,
  turnovers: 0,
  fouls: 0,
  fgMade: 0,
  fgAtt: 0,
  threePtMade: 0,
  threePtAtt: 0,
  ftMade: 0,
  ftAtt: 0,
  doubleDouble: false,
  tripleDouble: false,
});

type Count = Exclude<keyof Sheet, 'doubleDouble' | 'tripleDouble'>;
/** What a play counts for who makes it, and for who assists, steals or blocks. */
export const COUNTS: Partial<Record<Type, { by: Count[]; other?: Count }>> = {
  [Type.TwoPointMade]: { by: ['fgMade', 'fgAtt'], other: 'assists' },
  [Type.ThreePointMade]: { by: ['fgMade', 'fgAtt', 'threePtMade', 'threePtAtt'], other: 'assists' },
  [Type.TwoPointMiss]: { by: ['fgAtt'], other: 'blocks' },
  [Type.ThreePointMiss]: { by: ['fgAtt', 'threePtAtt'], other: 'blocks' },
  [Type.FreeThrowMade]: { by: ['ftMade', 'ftAtt'] },
  [Type.FreeThrowMiss]: { by: ['ftAtt'] },
  [Type.Rebound]: { by: ['totalRebounds'] },
  [Type.Turnover]: { by: ['turnovers'], other: 'steals' },
  [Type.ShootingFoul]: { by: ['fouls'] },
  [Type.PersonalFoul]: { by: ['fouls'] },
};

/** Of everyone who has been on court, after so many plays. */
export const sheetsIn = ({ sides, plays }: Script, moment = PLAYS): Map<Player, Sheet> => {
  const sheets = new Map<Player, Sheet>();
  const sheetOf = (player: Player) => {
    const known = sheets.get(player) ?? emptySheet();
    sheets.set(player, known);
    return known;
  };
  const played = Math.min(moment, PLAYS);
  const last = played > 0 ? stintOf(played - 1) : -1;
  for (const { stints } of sides)
    for (const [stint, players] of stints.slice(0, last + 1).entries())
      for (const player of players) sheetOf(player).minutes += minutesOf(stint, played);
  for (const { type, by, other, points } of plays.slice(0, played)) {
    const counts = COUNTS[type];
    if (!counts || !by) continue;
    const sheet = sheetOf(by);
    sheet.points += points;
    for (const name of counts.by) sheet[name]++;
    if (counts.other && other) sheetOf(other)[counts.other]++;
  }
  for (const sheet of sheets.values()) {
    const tens = [sheet.points, sheet.totalRebounds, sheet.assists, sheet.steals, sheet.blocks];
    const doubles = tens.filter((count) => count >= 10).length;
    [sheet.doubleDouble, sheet.tripleDouble] = [doubles === 2, doubles > 2];
  }
  return sheets;
};

const WEIGHTS = Object.values(BasketballInGameStats).map((name) => [name, BASKETBALL_SCORING_MATRIX[name]] as const);

export const scoreOf = (sheet: Sheet | undefined) => {
  const score = sheet ? sumOf(WEIGHTS, ([name, weight]) => Number(sheet[name]) * weight) : 0;
  return rounded(score, 1);
};
