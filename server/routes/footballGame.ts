import { feature, todo } from '../core/feature';

export default feature('footballGame', [
  todo('POST_GAME_DETAILS', 'GET_GAME_MOMENTUM', 'GET_PLAYER_MOMENTUM', 'GET_PLAYER_STATS'),
]);
