import { emptied, kept } from '@/store/signOut';
import { baseballPlayersStatsByGameSlice, basketballPlayersStatsByGameSlice } from './americanPlayersStatsByGameSlices';
import { footballGamesSlice } from './footballGamesSlice';
import { footballPlayersStatsByGameSlice } from './footballPlayersStatsByGameSlice';
import { DAYS, gamesSlice } from './gamesSlice';
import { gamesToDisplaySlice } from './gamesToDisplaySlice';
import { statsModalSlice } from './statsModalSlice';

export const games = {
  baseballPlayersStatsByGame: emptied(baseballPlayersStatsByGameSlice),
  basketballPlayersStatsByGame: emptied(basketballPlayersStatsByGameSlice),
  games: emptied(gamesSlice, ...DAYS),
  gamesToDisplay: emptied(gamesToDisplaySlice),
  footballGames: kept(footballGamesSlice),
  footballPlayersStatsByGame: emptied(footballPlayersStatsByGameSlice),
  statsModal: emptied(statsModalSlice),
};
