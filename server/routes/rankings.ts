import { feature, todo } from '../core/feature';

export default feature('rankings', [todo('GET_PLAYERS_RANKINGS_ENDPOINT', 'GET_TRENDING_PLAYERS_ENDPOINT')]);
