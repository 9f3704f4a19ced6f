import type { InningRecord } from '@/records/games';

/** A side's totals, extra innings included. */
export const calculateInningsSum = (innings: readonly InningRecord[], side: 'away' | 'home') => {
  const sumOf = (figure: 'runs' | 'hits' | 'errors') =>
    innings.reduce((sum, inning) => sum + (Number(inning[side]?.[figure]) || 0), 0);
  return { runs: sumOf('runs'), hits: sumOf('hits'), errors: sumOf('errors') };
};
