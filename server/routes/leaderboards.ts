import { feature, todo } from '../core/feature';

export default feature('leaderboards', [
  todo(
    'POST_VX5_RANKINGS_ENDPOINT',
    'GET_BASKETBALL_RANKINGS_ENDPOINT',
    'GET_ALL_LONG_TERM_LEAGUES_ENDPOINT',
    'GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT',
    'GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT',
  ),
]);
