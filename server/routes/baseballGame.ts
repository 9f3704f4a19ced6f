import { serve } from '../core/route';
import { baseballPlays, fullBaseballGame } from '../views/fullBaseballGame';
import { ownPlayersIn } from '../views/playersInGame';
import { findGame } from '../world/games';

export default [
  serve('GET', 'GET_BASEBALL_GAME_ENDPOINT', '', (call) => {
    const game = findGame(call.query.text('gameId'), call.now);
    return fullBaseballGame(game, ownPlayersIn(game, call), call.now);
  }),
  serve('GET', 'GET_BASEBALL_GAME_PLAYS_ENDPOINT', ':gameId/events', ({ params, now }) =>
    baseballPlays(findGame(params.gameId, now), now),
  ),
];
