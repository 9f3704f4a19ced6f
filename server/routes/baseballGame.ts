import { feature, todo } from '../core/feature';

export default feature('baseballGame', [todo('GET_BASEBALL_GAME_ENDPOINT', 'GET_BASEBALL_GAME_PLAYS_ENDPOINT')]);
