import { managerOf } from '../core/accounts';
import { serve } from '../core/route';
import { baseballPlays, toFullBaseballGame } from '../views/fullBaseballGame';
import { findGame } from '../world/games';
import { getOwnedPlayersInGame } from '../world/ownedPlayers';

export default [
  serve('GET', 'GET_BASEBALL_GAME_ENDPOINT', '', (context) => {
    const game = findGame(context.query.text('gameId'), context.now);
    return toFullBaseballGame(game, getOwnedPlayersInGame(game, managerOf(context.account), context.now), context.now);
  }),
  serve('GET', 'GET_BASEBALL_GAME_PLAYS_ENDPOINT', ':gameId/events', ({ params, now }) =>
    baseballPlays(findGame(params.gameId, now), now),
  ),
];
