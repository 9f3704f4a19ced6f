import { feature, todo } from '../core/feature';

export default feature('basketballGame', [todo('GET_BASKETBALL_GAME_ENDPOINT')]);
