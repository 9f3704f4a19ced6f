import { feature, todo } from '../core/feature';

export default feature('suggestions', [
  todo('POST_SUGGEST_FOOTBALL_LINEUP', 'GET_OPTIMAL_LINEUP_ENDPOINT', 'GET_OPTIMAL_MLB_LINEUP_ENDPOINT'),
]);
