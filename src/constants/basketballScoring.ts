import type { BasketballInGameStats } from './gameStatistics';

/** The points that each rebound, assist and so on adds to a basketball player's score. */
export const BASKETBALL_SCORING_MATRIX: Record<BasketballInGameStats, number> = {
  points: 1,
  totalRebounds: 1.2,
  assists: 1.5,
  blocks: 3,
  steals: 3,
  turnovers: -2,
  threePtMade: 1,
  doubleDouble: 1,
  tripleDouble: 1,
  fouls: 0,
};
