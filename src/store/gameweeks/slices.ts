import { clearOnSignOut, keepOnSignOut } from '@/store/signOut';
import { fullGameweeksSlice } from './fullGameweeksSlice';
import { gameweekCenterSlice } from './gameweekCenterSlice';
import { gameweeksSlice } from './gameweeksSlice';
import { gameweekTournamentsSlice } from './gameweekTournamentsSlice';
import { landingPagesSlice } from './landingPagesSlice';
import { landingPageUISlice } from './landingPageUISlice';

export const gameweeks = {
  fullGameweeks: keepOnSignOut(fullGameweeksSlice),
  gameweeks: keepOnSignOut(gameweeksSlice),
  gameweekCenter: clearOnSignOut(
    gameweekCenterSlice,
    'activeTab',
    'chosenAt',
    'selectedGameweek',
    'sport',
    'tournamentsLoading',
  ),
  gameweekTournaments: keepOnSignOut(gameweekTournamentsSlice),
  landingPages: clearOnSignOut(landingPagesSlice),
  landingPageUI: clearOnSignOut(landingPageUISlice),
};
