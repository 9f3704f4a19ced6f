import { Sports } from '@/constants/sports';
import { getBaseballPositions, getBasketballPositions, getFootballPositions } from '@/i18n/positionOptions';

/** By which a gallery's cards are filtered. */
export const getPositions = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositions();
  return sport === Sports.VexaloBaseball ? getBaseballPositions() : getFootballPositions();
};
