import { feature, serve, todo } from '../core/feature';
import { priceTables } from '../views/price';
import { findPlayer } from '../world/players';

export default feature('playerPrices', [
  serve('GET', 'GET_PLAYER_PRICES_ENDPOINT', '', ({ params, now }) => priceTables(findPlayer(params.playerId), now)),
  todo('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 'GET_LIVE_MARKET_ENDPOINT'),
]);
