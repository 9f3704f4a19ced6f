import type { InningRecord } from '@/records/games';

/** Returns a team's total runs, hits and errors, including extra innings. */
export const calculateInningsSum = (innings: readonly InningRecord[], side: 'away' | 'home') => {
  const getTotal = (field: 'runs' | 'hits' | 'errors') =>
    innings.reduce((sum, inning) => sum + (Number(inning[side]?.[field]) || 0), 0);
  return { runs: getTotal('runs'), hits: getTotal('hits'), errors: getTotal('errors') };
};
