import { clearOnSignOut, keepOnSignOut } from '@/store/signOut';
import { cardsOwnedSlice } from './cardsOwnedSlice';
import { nextGamesSlice } from './nextGamesSlice';
import { playerHasPriceAlertsSlice } from './playerHasPriceAlertsSlice';
import { playerInfoSlice } from './playerInfoSlice';
import { playerPricesSlice } from './playerPricesSlice';
import { playersSlice } from './playersSlice';
import { playerStatusSlice } from './playerStatusSlice';

export const players = {
  cardsOwned: clearOnSignOut(cardsOwnedSlice),
  nextGames: clearOnSignOut(nextGamesSlice),
  playerHasPriceAlerts: clearOnSignOut(playerHasPriceAlertsSlice),
  playerInfo: clearOnSignOut(playerInfoSlice),
  playerPrices: clearOnSignOut(playerPricesSlice),
  players: keepOnSignOut(playersSlice),
  playerStatus: clearOnSignOut(playerStatusSlice),
};
