import { feature, todo } from '../core/feature';

export default feature('playerPage', [
  todo(
    'GET_PLAYER_INFO_ENDPOINT',
    'GET_PLAYER_NEXT_GAMES_ENDPOINT',
    'GET_PLAYER_DETAILED_STATS_ENDPOINT',
    'GET_PLAYER_NEWS_ENDPOINT',
    'POST_SIMILAR_PLAYERS',
  ),
]);
