import { Sports } from '@/constants/sports';
import { BASEBALL_TEAMS, BASKETBALL_TEAMS, type Team } from '@/constants/teams';

/** The teams that the filters of a sport offer. The football clubs are over a thousand: they load when first asked for. */
export const getTeams = (sport: Sports): readonly Team[] => {
  if (sport === Sports.VexaloBasketball) return BASKETBALL_TEAMS;
  if (sport === Sports.VexaloBaseball) return BASEBALL_TEAMS;
  return (require('@/constants/footballTeams') as typeof import('@/constants/footballTeams')).FOOTBALL_TEAMS;
};
