import type { PlayerMomentumRecord } from '@/records/games';
import type { FootballFullGameRecord, LiveFootballMomentumRecord } from '@/records/liveGames';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { managerOf } from '../core/accounts';
import { serve } from '../core/route';
import { hasGameNotifications } from '../saved/marks';
import { toFullFootballGame, toPlayerTimeline, toTeamTimeline } from '../views/footballGame';
import { toScoreSheet } from '../views/scoreSheet';
import { findGame, stateOf } from '../world/games';
import { getOwnedPlayersInGame } from '../world/ownedPlayers';
import { findPlayer } from '../world/players';
import type { Game } from '../world/types';

const getGameMinute = (game: Game, now: number) => Math.max(0, stateOf(game, now).moment);

export default [
  serve('POST', 'POST_GAME_DETAILS', '', (context): FootballFullGameRecord => {
    const { body, query, now } = context;
    const game = findGame(body.text('gameId'), now);
    const ownedPlayers = getOwnedPlayersInGame(game, managerOf(context.account), context.now);
    const { commentary, ...rest } = toFullFootballGame({
      game,
      now,
      own: ownedPlayers,
      isNotified: hasGameNotifications(context, game.id),
      isFrench: query.text('lang') === 'fr',
    });
    return { ...rest, ...(body.flag('commentary') && { commentary }) };
  }),
  serve('GET', 'GET_GAME_MOMENTUM', '', ({ query, now }): LiveFootballMomentumRecord => {
    const game = findGame(query.text('gameId'), now);
    const teams = [game.home, game.away].map((team) => [team, { bars: toTeamTimeline(game, team, now) }]);
    return { gameId: game.id, timeMin: getGameMinute(game, now), teams: Object.fromEntries(teams) };
  }),
  serve('GET', 'GET_PLAYER_MOMENTUM', '', ({ query, now }): PlayerMomentumRecord => {
    const game = findGame(query.text('gameId'), now);
    const player = findPlayer(query.text('playerId'));
    return { gameId: game.id, playerId: player.id, bars: toPlayerTimeline(game, player, now) };
  }),
  serve('GET', 'GET_PLAYER_STATS', '', (context): FootballScoreSheetRecord => {
    const { params, query, now } = context;
    const game = findGame(params.gameId, now);
    const player = findPlayer(params.playerId);
    query.ignore('withPickscore', 'withQBScores', 'withOdds');
    const ownedPlayer = getOwnedPlayersInGame(game, managerOf(context.account), context.now).find(
      (item) => item.player === player,
    );
    return toScoreSheet(ownedPlayer ?? { player, lineups: [] }, game, now);
  }),
];
