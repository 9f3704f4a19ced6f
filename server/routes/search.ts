import { feature, todo } from '../core/feature';

export default feature('search', [
  todo(
    'GET_AUTOCOMPLETE_SEARCH_ENDPOINT',
    'GET_SEARCH_PLAYER_ENDPOINT',
    'POST_SEARCH_PLAYER_ENDPOINT',
    'SEARCH_MANAGER_ENDPOINT',
  ),
]);
