import { Sports } from '@/constants/sports';

const FOOTBALL = {
  playingStatus: 'footballPlayingStatus',
  positions: 'footballPositions',
  teams: 'footballTeams',
} as const;
const BASKETBALL = {
  playingStatus: 'basketballPlayingStatus',
  positions: 'basketballPositions',
  teams: 'basketballTeams',
} as const;
const BASEBALL = {
  playingStatus: 'baseballPlayingStatus',
  positions: 'baseballPositions',
  teams: 'baseballTeams',
} as const;

/** The filters that each sport has for itself: choosing another sport leaves them as they are. */
export const getSportFields = (sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return BASKETBALL;
  return sport === Sports.VexaloBaseball ? BASEBALL : FOOTBALL;
};
