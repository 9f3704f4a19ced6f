import { managerOf } from '../core/accounts';
import { serve } from '../core/route';
import { fullBasketballGame } from '../views/fullBasketballGame';
import { findGame } from '../world/games';
import { ownPlayersIn } from '../world/ownPlayers';

export default [
  serve('GET', 'GET_BASKETBALL_GAME_ENDPOINT', '', (call) => {
    const game = findGame(call.query.text('gameId'), call.now);
    return fullBasketballGame(game, ownPlayersIn(game, managerOf(call.account), call.now), call.now);
  }),
];
