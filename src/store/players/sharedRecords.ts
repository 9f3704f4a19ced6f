import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractFavoriteFlags } from '@/utils/playerRows';
import { getPlayerPricesFromPlayerInfo } from '@/utils/priceRecords';
import { getPlayerInfo, getPlayerPrices } from './operationTypes';

providesRecords(getPlayerInfo, {
  players: ({ player }) => [player],
  prices: ({ player, prices }) => [getPlayerPricesFromPlayerInfo(player.PlayerId, prices?.split)],
  alerts: (playerInfo) => extractPriceAlertFlags([playerInfo], 'has_player_alerts'),
  favourites: (playerInfo) => extractFavoriteFlags([playerInfo], 'is_favorite'),
});

providesRecords(getPlayerPrices, { prices: (prices, { playerId }) => [{ ...prices, id: playerId }] });
