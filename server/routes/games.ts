import { Sports } from '@/constants/sports';
import type { GamesListItemRecord, PlayersByGameId } from '@/records/games';
import type { NextGameweekGameRecord, NextGameweekGames } from '@/records/gameweeks';
import type { TeamStatsResponse } from '@/records/lineupBuilder';
import { managerOf } from '../core/accounts';
import { serve, type HandlerContext } from '../core/route';
import { hasGameNotifications, pinnedGames } from '../saved/marks';
import { toGameRow, toGamesByTeam, toGameTeams, toGameWithTeams } from '../views/game';
import { toPlayerInGame } from '../views/playersInGame';
import { teamLogo } from '../views/team';
import { oddsOf } from '../world/football/odds';
import { findGame, getGamesDuring, gamesOf } from '../world/games';
import { findGameweek, parseSport, type Gameweek, type Sport } from '../world/gameweeks';
import { FOOTBALL_LEAGUES } from '../world/leagues';
import { findManager } from '../world/managers';
import { isFavorite, getOwnedPlayersAndLineupsByGame, getOwnedPlayersByGame } from '../world/ownedPlayers';
import { pickScoreOf, projectionOf } from '../world/prospects';
import { squadOf } from '../world/squads';
import { standingsOf } from '../world/standings';
import { opponentOf, TEAMS, type Team } from '../world/teams';

const NO_GAME = { GameId: '' } as const;

/**
 * Returns a team's first game in a gameweek with its players' projections, and its opponents in all games of the
 * gameweek.
 */
const nextGame = (team: Team, gameweek: Gameweek, now: number): NextGameweekGameRecord => {
  const games = getGamesDuring(team, gameweek, now);
  const [game] = games;
  if (!game)
    return {
      game: NO_GAME,
      nb_of_games: 0,
      opponent_logos: [],
      opponent_and_games: [],
      pick_scores: {},
      projected_scores: [],
    };
  const opponents = games.map((game) => opponentOf(game, team.id));
  const squad = squadOf(team, now);
  return {
    ...toGameWithTeams(game, now),
    nb_of_games: games.length,
    opponent_logos: opponents.map((opponent) => teamLogo(opponent, 'svg')),
    opponent_and_games: [...new Set(opponents)].map((opponent) => ({
      games: opponents.filter((other) => other === opponent).length,
      logo: teamLogo(opponent),
    })),
    pick_scores: Object.fromEntries(squad.map((player) => [player.id, { pickScore: pickScoreOf(player, game, now) }])),
    projected_scores: squad.map((player) => ({ playerId: player.id, ...projectionOf(player, game, now) })),
  };
};

/**
 * Returns a manager's players in the games of a gameweek, by game id. If `playerIds` is given, only these players are
 * included.
 */
const playersInGames = ({ params, now }: HandlerContext, sport: Sport, playerIds?: string[]): PlayersByGameId => {
  const games = getOwnedPlayersAndLineupsByGame(findManager(params.manager), findGameweek(params.gameweek, sport), now);
  const playerEntries = [...games].map(([game, players]) => {
    const requestedPlayers = players.filter(({ player }) => !playerIds || playerIds.includes(player.id));
    return [game.id, requestedPlayers.map((player) => toPlayerInGame(player, game, now))] as const;
  });
  return Object.fromEntries(playerEntries.filter(([, players]) => players.length));
};

export default [
  serve('GET', 'GET_GAMES_LIST_ENDPOINT', ':gameweek', (context): GamesListItemRecord[] => {
    const { params, query, now, account } = context;
    const gameweek = findGameweek(params.gameweek, parseSport(query.text('sport')));
    const manager = managerOf(account);
    const ownedPlayers = manager && getOwnedPlayersByGame(manager, gameweek, now);
    return gamesOf(gameweek.sport, gameweek.number, now).map((game) => ({
      ...toGameTeams(game),
      favorite: isFavorite(ownedPlayers?.get(game)),
      pinned: pinnedGames(context).has(game.id),
      notified: hasGameNotifications(context, game.id),
      game: toGameRow(game, now),
    }));
  }),
  serve('POST', 'POST_PIN_GAME', ':game/pin', (context) => {
    pinnedGames(context).add(findGame(context.params.game, context.now).id);
  }),
  serve('POST', 'POST_PIN_GAME', ':game/unpin', (context) => {
    pinnedGames(context).delete(findGame(context.params.game, context.now).id);
  }),

  serve('GET', 'GET_PLAYERS_IN_GAMES_ENDPOINT', ':gameweek/:manager', (context) =>
    playersInGames(context, parseSport(context.query.text('sport'))),
  ),
  serve('GET', 'GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT', ':gameweek/:manager', (context) =>
    playersInGames(context, parseSport(context.query.text('sport'))),
  ),
  serve('POST', 'POST_PLAYERS_IN_GAMES_ENDPOINT', ':gameweek/:manager', (context) =>
    playersInGames(context, Sports.VexaloFootball, context.body.list('playerIds')),
  ),

  // `:gameweek` is the number of a football gameweek, but the response contains the teams of all sports, even those
  // without a game.
  serve('GET', 'GET_GAMEWEEK_GAMES_ENDPOINT', ':gameweek', ({ params, now }): NextGameweekGames => {
    const gameweek = findGameweek(params.gameweek);
    return Object.fromEntries(TEAMS.map((team) => [team.id, nextGame(team, gameweek, now)]));
  }),
  serve('GET', 'GET_LINEUP_BUILDER_GAMES_ODDS', ':gameweek', ({ params, now }): TeamStatsResponse => {
    const { sport, number } = findGameweek(params.gameweek, Sports.VexaloFootball);
    const games = gamesOf(sport, number, now);
    const standings = FOOTBALL_LEAGUES.flatMap(({ slug }) =>
      standingsOf(slug, now).map(({ team, rank }) => [team.id + slug, { rank }]),
    );
    return {
      odds: Object.fromEntries(games.map((game) => [game.id, oddsOf(game).result])),
      full_odds: Object.fromEntries(games.map((game) => [game.id, oddsOf(game).goals])),
      standings: Object.fromEntries(standings),
      games: toGamesByTeam(games, now),
    };
  }),
];
