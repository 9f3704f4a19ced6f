import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getPlayerPricesFromPlayerInfo } from '@/utils/priceRecords';
import { getPlayerInfo, getPlayerPrices } from './operationTypes';

brings(getPlayerInfo, {
  players: ({ player }) => [player],
  prices: ({ player, prices }) => [getPlayerPricesFromPlayerInfo(player.PlayerId, prices?.split)],
  alerts: (information) => alertsIn([information], 'has_player_alerts'),
  favourites: (information) => favouritesIn([information], 'is_favorite'),
});

brings(getPlayerPrices, { prices: (prices, { playerId }) => [{ ...prices, id: playerId }] });
