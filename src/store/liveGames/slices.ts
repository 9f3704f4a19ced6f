import { emptied, kept } from '@/store/signOut';
import {
  baseballPlaysSlice,
  liveBaseballGamesDetailsSlice,
  liveBaseballGamesSlice,
  liveBaseballSubstitutionsSlice,
} from './liveBaseballSlices';
import { basketballPlaysSlice, liveBasketballGameDetailsSlice, liveBasketballGamesSlice } from './liveBasketballSlices';
import { liveFootballCommentarySlice, liveFootballGamesSlice, liveFootballMomentumSlice } from './liveFootballSlices';
import { liveGamePageSlice } from './liveGamePageSlice';

export const liveGames = {
  liveGamePage: emptied(liveGamePageSlice),
  liveFootballGames: emptied(liveFootballGamesSlice),
  liveFootballCommentary: emptied(liveFootballCommentarySlice),
  LiveFootballMomentum: emptied(liveFootballMomentumSlice),
  liveBasketballGames: emptied(liveBasketballGamesSlice),
  liveBasketballGameDetails: emptied(liveBasketballGameDetailsSlice),
  basketballPlays: kept(basketballPlaysSlice),
  liveBaseballGames: emptied(liveBaseballGamesSlice),
  liveBaseballGamesDetails: emptied(liveBaseballGamesDetailsSlice),
  baseballPlays: emptied(baseballPlaysSlice),
  liveBaseballSubstitutions: emptied(liveBaseballSubstitutionsSlice),
};
