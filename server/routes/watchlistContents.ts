import { feature, serve, todo } from '../core/feature';
import { isFavorite } from '../core/watchlists';

export default feature('watchlistContents', [
  serve('GET', 'GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT', ':playerId', (call) =>
    isFavorite(call, call.params.playerId ?? ''),
  ),
  todo(
    'POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT',
    'GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT',
    'POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT',
    'GET_MANAGERS_PERFORMANCE_ENDPOINT',
    'GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT',
  ),
]);
