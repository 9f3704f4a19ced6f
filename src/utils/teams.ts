import { Sports } from '@/constants/sports';
import { BASEBALL_TEAMS, BASKETBALL_TEAMS, type Team } from '@/constants/teams';

/**
 * Returns the teams that a sport's filters offer. The football list has over a thousand clubs, so it is only loaded
 * when needed.
 */
export const getTeams = (sport: Sports): readonly Team[] => {
  if (sport === Sports.VexaloBasketball) return BASKETBALL_TEAMS;
  if (sport === Sports.VexaloBaseball) return BASEBALL_TEAMS;
  return (require('@/constants/footballTeams') as typeof import('@/constants/footballTeams')).FOOTBALL_TEAMS;
};
