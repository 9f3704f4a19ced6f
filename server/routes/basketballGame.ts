import { managerOf } from '../core/accounts';
import { serve } from '../core/route';
import { toFullBasketballGame } from '../views/fullBasketballGame';
import { findGame } from '../world/games';
import { getOwnedPlayersInGame } from '../world/ownedPlayers';

export default [
  serve('GET', 'GET_BASKETBALL_GAME_ENDPOINT', '', (context) => {
    const game = findGame(context.query.text('gameId'), context.now);
    return toFullBasketballGame(
      game,
      getOwnedPlayersInGame(game, managerOf(context.account), context.now),
      context.now,
    );
  }),
];
