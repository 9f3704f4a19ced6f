import { feature, todo } from '../core/feature';

export default feature('playerPrices', [
  todo('GET_PLAYER_PRICES_ENDPOINT', 'POST_PLAYER_PRICE_GRAPH_ENDPOINT', 'GET_LIVE_MARKET_ENDPOINT'),
]);
