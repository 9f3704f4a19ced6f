import { clearOnSignOut, keepOnSignOut } from '@/store/signOut';
import { baseballPlayersStatsByGameSlice, basketballPlayersStatsByGameSlice } from './americanPlayersStatsByGameSlices';
import { footballGamesSlice } from './footballGamesSlice';
import { footballPlayersStatsByGameSlice } from './footballPlayersStatsByGameSlice';
import { FIELDS_KEPT_ON_SIGN_OUT, gamesSlice } from './gamesSlice';
import { gamesToDisplaySlice } from './gamesToDisplaySlice';
import { statsModalSlice } from './statsModalSlice';

export const games = {
  baseballPlayersStatsByGame: clearOnSignOut(baseballPlayersStatsByGameSlice),
  basketballPlayersStatsByGame: clearOnSignOut(basketballPlayersStatsByGameSlice),
  games: clearOnSignOut(gamesSlice, ...FIELDS_KEPT_ON_SIGN_OUT),
  gamesToDisplay: clearOnSignOut(gamesToDisplaySlice),
  footballGames: keepOnSignOut(footballGamesSlice),
  footballPlayersStatsByGame: clearOnSignOut(footballPlayersStatsByGameSlice),
  statsModal: clearOnSignOut(statsModalSlice),
};
