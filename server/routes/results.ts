import { feature, todo } from '../core/feature';

export default feature('results', [
  todo(
    'GET_VX5_RESULTS_ENDPOINT',
    'GET_VX5_BASKETBALL_RESULTS_ENDPOINT',
    'GET_VX5_BASEBALL_RESULTS_ENDPOINT',
    'GET_LINEUP_RESULTS_ENDPOINT',
    'POST_VX5_HIDE_LINEUP',
    'POST_VX5_UNHIDE_LINEUP',
  ),
]);
