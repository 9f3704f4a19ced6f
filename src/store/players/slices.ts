import { emptied, kept } from '@/store/signOut';
import { cardsOwnedSlice } from './cardsOwnedSlice';
import { nextGamesSlice } from './nextGamesSlice';
import { playerHasPriceAlertsSlice } from './playerHasPriceAlertsSlice';
import { playerInfoSlice } from './playerInfoSlice';
import { playerPricesSlice } from './playerPricesSlice';
import { playersSlice } from './playersSlice';
import { playerStatusSlice } from './playerStatusSlice';

export const players = {
  cardsOwned: emptied(cardsOwnedSlice),
  nextGames: emptied(nextGamesSlice),
  playerHasPriceAlerts: emptied(playerHasPriceAlertsSlice),
  playerInfo: emptied(playerInfoSlice),
  playerPrices: emptied(playerPricesSlice),
  players: kept(playersSlice),
  playerStatus: emptied(playerStatusSlice),
};
