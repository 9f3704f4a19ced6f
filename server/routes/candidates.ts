import { feature, todo } from '../core/feature';

export default feature('candidates', [
  todo(
    'POST_FILTERS_PLAYERS',
    'GET_LINEUP_BUILDER_PLAYERS_NBA_ENDPOINT',
    'GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT',
  ),
]);
