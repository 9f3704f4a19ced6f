import { feature, todo } from '../core/feature';

export default feature('analysis', [
  todo(
    'GET_GAMEWEEK_CENTER_PICK_SCORES',
    'GET_GAMEWEEK_CENTER_PICK_SCORE_EXTRA_DATA',
    'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS',
    'GET_GAMEWEEK_CENTER_MATCHUP',
    'GET_ALL_PERFORMERS_ENDPOINT',
    'GET_VX5_PERFORMERS_ENDPOINT',
  ),
]);
