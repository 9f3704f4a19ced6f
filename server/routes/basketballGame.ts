import { feature, serve } from '../core/feature';
import { fullBasketballGame } from '../views/fullBasketballGame';
import { ownPlayersIn } from '../views/playersInGame';
import { findGame } from '../world/games';

export default feature('basketballGame', [
  serve('GET', 'GET_BASKETBALL_GAME_ENDPOINT', '', (call) => {
    const game = findGame(call.query.text('gameId'), call.now);
    return fullBasketballGame(game, ownPlayersIn(game, call), call.now);
  }),
]);
