import { serve } from '../core/route';
import { fullBasketballGame } from '../views/fullBasketballGame';
import { ownPlayersIn } from '../views/playersInGame';
import { findGame } from '../world/games';

export default [
  serve('GET', 'GET_BASKETBALL_GAME_ENDPOINT', '', (call) => {
    const game = findGame(call.query.text('gameId'), call.now);
    return fullBasketballGame(game, ownPlayersIn(game, call), call.now);
  }),
];
