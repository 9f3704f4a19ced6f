import { BASKETBALL_SCORING_MATRIX } from '@/constants/basketballScoring';
import { BasketballInGameStats } from '@/constants/gameStatistics';
import { BasketballPlayTypes as Type } from '@/constants/liveEvents';
import { roundTo, sumBy } from '../../core/numbers';
import type { Player } from '../types';
import { getMinutesPlayed, PLAYS_PER_GAME, getStintIndex, type Script } from './script';

export interface PlayerGameStats {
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

const createEmptyStats = (): PlayerGameStats => ({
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

type StatName = Exclude<keyof PlayerGameStats, 'doubleDouble' | 'tripleDouble'>;
/**
 * Statistics that a play increases by one: `by` for the player who makes it, `other` for the player who assists, steals
 * or blocks.
 */
export const PLAY_STATS: Partial<Record<Type, { by: StatName[]; other?: StatName }>> = {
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

/** Returns the statistics of everyone who has been on the court, after the given number of plays. */
export const getStatsByPlayer = ({ sides, plays }: Script, moment = PLAYS_PER_GAME): Map<Player, PlayerGameStats> => {
  const statsByPlayer = new Map<Player, PlayerGameStats>();
  const getOrCreateStats = (player: Player) => {
    const stats = statsByPlayer.get(player) ?? createEmptyStats();
    statsByPlayer.set(player, stats);
    return stats;
  };
  const playCount = Math.min(moment, PLAYS_PER_GAME);
  const lastStint = playCount > 0 ? getStintIndex(playCount - 1) : -1;
  for (const { stints } of sides)
    for (const [stint, players] of stints.slice(0, lastStint + 1).entries())
      for (const player of players) getOrCreateStats(player).minutes += getMinutesPlayed(stint, playCount);
  for (const { type, by, other, points } of plays.slice(0, playCount)) {
    const increasedStats = PLAY_STATS[type];
    if (!increasedStats || !by) continue;
    const stats = getOrCreateStats(by);
    stats.points += points;
    for (const name of increasedStats.by) stats[name]++;
    if (increasedStats.other && other) getOrCreateStats(other)[increasedStats.other]++;
  }
  for (const stats of statsByPlayer.values()) {
    const categories = [stats.points, stats.totalRebounds, stats.assists, stats.steals, stats.blocks];
    const doubleDigitCount = categories.filter((count) => count >= 10).length;
    [stats.doubleDouble, stats.tripleDouble] = [doubleDigitCount === 2, doubleDigitCount > 2];
  }
  return statsByPlayer;
};

const STAT_WEIGHTS = Object.values(BasketballInGameStats).map(
  (name) => [name, BASKETBALL_SCORING_MATRIX[name]] as const,
);

export const calculateScore = (stats: PlayerGameStats | undefined) => {
  const score = stats ? sumBy(STAT_WEIGHTS, ([name, weight]) => Number(stats[name]) * weight) : 0;
  return roundTo(score, 1);
};
