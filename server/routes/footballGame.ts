import type { PlayerMomentumRecord } from '@/records/games';
import type { FootballFullGameRecord, LiveFootballMomentumRecord } from '@/records/liveGames';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { managerOf } from '../core/accounts';
import { serve } from '../core/route';
import { isNotified } from '../saved/marks';
import { fullFootballGame, playerTimeline, teamTimeline } from '../views/footballGame';
import { scoreSheet } from '../views/scoreSheet';
import { findGame, stateOf } from '../world/games';
import { ownPlayersIn } from '../world/ownPlayers';
import { findPlayer } from '../world/players';
import type { Game } from '../world/types';

const minuteOf = (game: Game, now: number) => Math.max(0, stateOf(game, now).moment);

export default [
  serve('POST', 'POST_GAME_DETAILS', '', (call): FootballFullGameRecord => {
    const { body, query, now } = call;
    const game = findGame(body.text('gameId'), now);
    const own = ownPlayersIn(game, managerOf(call.account), call.now);
    const { commentary, ...rest } = fullFootballGame({
      game,
      now,
      own,
      isNotified: isNotified(call, game.id),
      isFrench: query.text('lang') === 'fr',
    });
    return { ...rest, ...(body.flag('commentary') && { commentary }) };
  }),
  serve('GET', 'GET_GAME_MOMENTUM', '', ({ query, now }): LiveFootballMomentumRecord => {
    const game = findGame(query.text('gameId'), now);
    const teams = [game.home, game.away].map((team) => [team, { bars: teamTimeline(game, team, now) }]);
    return { gameId: game.id, timeMin: minuteOf(game, now), teams: Object.fromEntries(teams) };
  }),
  serve('GET', 'GET_PLAYER_MOMENTUM', '', ({ query, now }): PlayerMomentumRecord => {
    const game = findGame(query.text('gameId'), now);
    const player = findPlayer(query.text('playerId'));
    return { gameId: game.id, playerId: player.id, bars: playerTimeline(game, player, now) };
  }),
  serve('GET', 'GET_PLAYER_STATS', '', (call): FootballScoreSheetRecord => {
    const { params, query, now } = call;
    const game = findGame(params.gameId, now);
    const player = findPlayer(params.playerId);
    query.ignore('withPickscore', 'withQBScores', 'withOdds');
    const owned = ownPlayersIn(game, managerOf(call.account), call.now).find((one) => one.player === player);
    return scoreSheet(owned ?? { player, lineups: [] }, game, now);
  }),
];
