import { managerOf } from '../core/accounts';
import { serve } from '../core/route';
import { baseballPlays, fullBaseballGame } from '../views/fullBaseballGame';
import { findGame } from '../world/games';
import { ownPlayersIn } from '../world/ownPlayers';

export default [
  serve('GET', 'GET_BASEBALL_GAME_ENDPOINT', '', (call) => {
    const game = findGame(call.query.text('gameId'), call.now);
    return fullBaseballGame(game, ownPlayersIn(game, managerOf(call.account), call.now), call.now);
  }),
  serve('GET', 'GET_BASEBALL_GAME_PLAYS_ENDPOINT', ':gameId/events', ({ params, now }) =>
    baseballPlays(findGame(params.gameId, now), now),
  ),
];
