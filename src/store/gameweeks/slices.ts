import { emptied, kept } from '@/store/signOut';
import { fullGameweeksSlice } from './fullGameweeksSlice';
import { gameweekCenterSlice } from './gameweekCenterSlice';
import { gameweeksSlice } from './gameweeksSlice';
import { gameweekTournamentsSlice } from './gameweekTournamentsSlice';
import { landingPagesSlice } from './landingPagesSlice';
import { landingPageUISlice } from './landingPageUISlice';

export const gameweeks = {
  fullGameweeks: kept(fullGameweeksSlice),
  gameweeks: kept(gameweeksSlice),
  gameweekCenter: emptied(
    gameweekCenterSlice,
    'activeTab',
    'chosenAt',
    'selectedGameweek',
    'sport',
    'tournamentsLoading',
  ),
  gameweekTournaments: kept(gameweekTournamentsSlice),
  landingPages: emptied(landingPagesSlice),
  landingPageUI: emptied(landingPageUISlice),
};
