import type { GameOddsRecord } from '@/records/lineupBuilder';

/** How likely each result of a game is, in whole per cent. */
export interface ResultChances {
  home: number;
  draw: number;
  away: number;
}

/** None where one of the odds is missing. */
export const getOddsForGame = ({ home, draw, away }: Omit<GameOddsRecord, 'id' | 'gameweekId'>) => {
  if (!home || !draw || !away) return undefined;
  const sum = 1 / home + 1 / draw + 1 / away;
  const chance = (odds: number) => Math.round(100 / odds / sum);
  return { home: chance(home), draw: chance(draw), away: chance(away) } satisfies ResultChances;
};
