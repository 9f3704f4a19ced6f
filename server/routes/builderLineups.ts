import { feature, todo } from '../core/feature';

export default feature('builderLineups', [
  todo(
    'POST_CREATE_LINEUP',
    'DELETE_LINEUP',
    'POST_CREATE_NBA_LINEUP',
    'POST_CREATE_MLB_LINEUP',
    'GET_BASEBALL_LINEUP_ENDPOINT',
    'GET_CAP_240_ODDS',
    'POST_LINEUP_HISTORICAL_PERFORMANCE_ENDPOINT',
  ),
]);
