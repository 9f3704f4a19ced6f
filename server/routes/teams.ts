import { feature, todo } from '../core/feature';

export default feature('teams', [
  todo(
    'GET_TEAM_INFO_ENDPOINT',
    'GET_TEAM_ROSTER_ENDPOINT',
    'GET_TEAM_PAST_OPPONENTS_ENDPOINT',
    'GET_TEAM_PAST_GAMES_ENDPOINT',
  ),
]);
