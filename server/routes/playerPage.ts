import { feature, serve, todo } from '../core/feature';
import { playerInfo } from '../views/playerInfo';
import { findPlayer } from '../world/players';

export default feature('playerPage', [
  serve('GET', 'GET_PLAYER_INFO_ENDPOINT', ':player', (call) => playerInfo(findPlayer(call.params.player), call)),
  todo(
    'GET_PLAYER_NEXT_GAMES_ENDPOINT',
    'GET_PLAYER_DETAILED_STATS_ENDPOINT',
    'GET_PLAYER_NEWS_ENDPOINT',
    'POST_SIMILAR_PLAYERS',
  ),
]);
