import { Sports } from '@/constants/sports';

const FOOTBALL_FILTER_FIELDS = {
  playingStatus: 'footballPlayingStatus',
  positions: 'footballPositions',
  teams: 'footballTeams',
} as const;
const BASKETBALL_FILTER_FIELDS = {
  playingStatus: 'basketballPlayingStatus',
  positions: 'basketballPositions',
  teams: 'basketballTeams',
} as const;
const BASEBALL_FILTER_FIELDS = {
  playingStatus: 'baseballPlayingStatus',
  positions: 'baseballPositions',
  teams: 'baseballTeams',
} as const;

/**
 * Returns the names of the filter fields that are stored separately for each sport, so that each sport keeps its
 * filters when the user switches to another one.
 */
export const getSportFilterFields = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return BASKETBALL_FILTER_FIELDS;
  return sport === Sports.VexaloBaseball ? BASEBALL_FILTER_FIELDS : FOOTBALL_FILTER_FIELDS;
};
