import { Sports } from '@/constants/sports';
import type { GamesListItemRecord, PlayersInGames } from '@/records/games';
import type { NextGameweekGameRecord, NextGameweekGames } from '@/records/gameweeks';
import type { TeamsStatsAnswer } from '@/records/lineupBuilder';
import { managerOf } from '../core/accounts';
import { serve, type Call } from '../core/route';
import { isNotified, pinnedGames } from '../saved/marks';
import { gameRow, gameTeams, gamesByTeam, gameWithTeams } from '../views/game';
import { playerInGame } from '../views/playersInGame';
import { teamLogo } from '../views/team';
import { oddsOf } from '../world/football/odds';
import { findGame, gamesInDays, gamesOf } from '../world/games';
import { findGameweek, sportOf, type Gameweek, type Sport } from '../world/gameweeks';
import { LEAGUES } from '../world/leagues';
import { findManager } from '../world/managers';
import { isFavourite, ownPlayersByGame, playersByGame } from '../world/ownPlayers';
import { pickScoreOf, projectionOf } from '../world/prospects';
import { squadOf } from '../world/squads';
import { standingsOf } from '../world/standings';
import { opponentOf, TEAMS, type Team } from '../world/teams';

const NO_GAME = { GameId: '' } as const;

/** What a team plays next, and what is expected of its players. */
const nextGame = (team: Team, gameweek: Gameweek, now: number): NextGameweekGameRecord => {
  const games = gamesInDays(team, gameweek, now);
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
    ...gameWithTeams(game, now),
    nb_of_games: games.length,
    opponent_logos: opponents.map((opponent) => teamLogo(opponent, 'svg')),
    opponent_and_games: [...new Set(opponents)].map((opponent) => ({
      games: opponents.filter((one) => one === opponent).length,
      logo: teamLogo(opponent),
    })),
    pick_scores: Object.fromEntries(squad.map((player) => [player.id, { pickScore: pickScoreOf(player, game, now) }])),
    projected_scores: squad.map((player) => ({ playerId: player.id, ...projectionOf(player, game, now) })),
  };
};

/** A manager's players in the games of a gameweek, by game id; `asked` leaves out all but some. */
const playersInGames = ({ params, now }: Call, sport: Sport, asked?: string[]): PlayersInGames => {
  const games = ownPlayersByGame(findManager(params.manager), findGameweek(params.gameweek, sport), now);
  const lists = [...games].map(([game, players]) => {
    const some = players.filter(({ player }) => !asked || asked.includes(player.id));
    return [game.id, some.map((player) => playerInGame(player, game, now))] as const;
  });
  return Object.fromEntries(lists.filter(([, players]) => players.length));
};

export default [
  serve('GET', 'GET_GAMES_LIST_ENDPOINT', ':gameweek', (call): GamesListItemRecord[] => {
    const { params, query, now, account } = call;
    const gameweek = findGameweek(params.gameweek, sportOf(query.text('sport')));
    const manager = managerOf(account);
    const own = manager && playersByGame(manager, gameweek, now);
    return gamesOf(gameweek.sport, gameweek.number, now).map((game) => ({
      ...gameTeams(game),
      favorite: isFavourite(own?.get(game)),
      pinned: pinnedGames(call).has(game.id),
      notified: isNotified(call, game.id),
      game: gameRow(game, now),
    }));
  }),
  serve('POST', 'POST_PIN_GAME', ':game/pin', (call) => {
    pinnedGames(call).add(findGame(call.params.game, call.now).id);
  }),
  serve('POST', 'POST_PIN_GAME', ':game/unpin', (call) => {
    pinnedGames(call).delete(findGame(call.params.game, call.now).id);
  }),

  serve('GET', 'GET_PLAYERS_IN_GAMES_ENDPOINT', ':gameweek/:manager', (call) =>
    playersInGames(call, sportOf(call.query.text('sport'))),
  ),
  serve('GET', 'GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT', ':gameweek/:manager', (call) =>
    playersInGames(call, sportOf(call.query.text('sport'))),
  ),
  serve('POST', 'POST_PLAYERS_IN_GAMES_ENDPOINT', ':gameweek/:manager', (call) =>
    playersInGames(call, Sports.VexaloFootball, call.body.list('playerIds')),
  ),

  // The number is football's; every club is there, also those without a game.
  serve('GET', 'GET_GAMEWEEK_GAMES_ENDPOINT', ':gameweek', ({ params, now }): NextGameweekGames => {
    const gameweek = findGameweek(params.gameweek);
    return Object.fromEntries(TEAMS.map((team) => [team.id, nextGame(team, gameweek, now)]));
  }),
  serve('GET', 'GET_LINEUP_BUILDER_GAMES_ODDS', ':gameweek', ({ params, now }): TeamsStatsAnswer => {
    const { sport, number } = findGameweek(params.gameweek, Sports.VexaloFootball);
    const games = gamesOf(sport, number, now);
    const standings = LEAGUES.flatMap(({ slug }) =>
      standingsOf(slug, now).map(({ team, rank }) => [team.id + slug, { rank }]),
    );
    return {
      odds: Object.fromEntries(games.map((game) => [game.id, oddsOf(game).result])),
      full_odds: Object.fromEntries(games.map((game) => [game.id, oddsOf(game).goals])),
      standings: Object.fromEntries(standings),
      games: gamesByTeam(games, now),
    };
  }),
];
