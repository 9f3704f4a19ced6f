import { emptied, kept } from '@/store/signOut';
import { fullGameweeksSlice } from './fullGameweeksSlice';
import { gameweekCenterSlice } from './gameweekCenterSlice';
import { gameweeksSlice } from './gameweeksSlice';
import { gameweekTournamentsSlice } from './gameweekTournamentsSlice';

export const gameweeks = {
  fullGameweeks: kept(fullGameweeksSlice),
  gameweeks: kept(gameweeksSlice),
  gameweekCenter: emptied(gameweekCenterSlice, 'activeTab', 'selectedGameweek', 'sport', 'tournamentsLoading'),
  gameweekTournaments: kept(gameweekTournamentsSlice),
};
