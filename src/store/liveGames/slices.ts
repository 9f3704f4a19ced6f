import { clearOnSignOut, keepOnSignOut } from '@/store/signOut';
import {
  baseballPlaysSlice,
  liveBaseballGameDetailsSlice,
  liveBaseballGamesSlice,
  liveBaseballSubstitutionsSlice,
} from './liveBaseballSlices';
import { basketballPlaysSlice, liveBasketballGameDetailsSlice, liveBasketballGamesSlice } from './liveBasketballSlices';
import { liveFootballCommentarySlice, liveFootballGamesSlice, liveFootballMomentumSlice } from './liveFootballSlices';
import { liveGamePageSlice } from './liveGamePageSlice';

export const liveGames = {
  liveGamePage: clearOnSignOut(liveGamePageSlice),
  liveFootballGames: clearOnSignOut(liveFootballGamesSlice),
  liveFootballCommentary: clearOnSignOut(liveFootballCommentarySlice),
  LiveFootballMomentum: clearOnSignOut(liveFootballMomentumSlice),
  liveBasketballGames: clearOnSignOut(liveBasketballGamesSlice),
  liveBasketballGameDetails: clearOnSignOut(liveBasketballGameDetailsSlice),
  basketballPlays: keepOnSignOut(basketballPlaysSlice),
  liveBaseballGames: clearOnSignOut(liveBaseballGamesSlice),
  liveBaseballGamesDetails: clearOnSignOut(liveBaseballGameDetailsSlice),
  baseballPlays: clearOnSignOut(baseballPlaysSlice),
  liveBaseballSubstitutions: clearOnSignOut(liveBaseballSubstitutionsSlice),
};
