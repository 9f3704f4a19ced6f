import { Sports } from '@/constants/sports';
import { getBaseballPositions, getBasketballPositions, getFootballPositions } from '@/i18n/positionOptions';

/** Returns a sport's options for the gallery's position filters. */
export const getPositionOptions = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositions();
  return sport === Sports.VexaloBaseball ? getBaseballPositions() : getFootballPositions();
};
