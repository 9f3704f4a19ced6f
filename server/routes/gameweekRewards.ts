import { feature, todo } from '../core/feature';

export default feature('gameweekRewards', [
  todo('GET_GAMEWEEK_CENTER_REWARDS', 'GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN'),
]);
