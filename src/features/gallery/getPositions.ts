import { Sports } from '@/constants/sports';
import { getBaseballPositions, getBasketballPositions, getFootballPositions } from '@/i18n/positionOptions';

/** Returns the positions that a gallery's cards can be filtered by. */
export const getPositions = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositions();
  return sport === Sports.VexaloBaseball ? getBaseballPositions() : getFootballPositions();
};
