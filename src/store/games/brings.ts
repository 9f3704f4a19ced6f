import { Sports } from '@/constants/sports';
import { brings } from '@/store/brings';
import { getBaseballDetails, getBasketballDetails } from '@/store/liveGames/americanGameDetails';
import { getPlayerFromPlayerLite } from '@/store/players/playerForms';
import {
  getLinedUpPlayersInBaseballGames,
  getLinedUpPlayersInBasketballGames,
  getLinedUpPlayersInGames,
} from '@/utils/gamesList';
import { playersIn, rowsOf } from '@/utils/playerRows';
import { getTeamFromLite } from '@/utils/teamRecords';
import { formatPlayerStats } from './americanPlayerStats';
import { formatPlayerStatsFromGames } from './footballPlayerStats';
import { getGameFromFeatured } from './gameForms';
import { fetchGames, getPlayerStats } from './operationTypes';

brings(fetchGames, {
  players: ({ playersMap }) => playersIn(rowsOf(playersMap)),
  availability: ({ playersMap }) => rowsOf(playersMap).map(({ playerStatus }) => playerStatus),
  games: ({ games, sport }) => (sport === Sports.VexaloFootball ? games : null),
  gameStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloFootball ? formatPlayerStatsFromGames(getLinedUpPlayersInGames(games, playersMap)) : null,
  basketballGames: ({ games, sport }) =>
    sport === Sports.VexaloBasketball ? games.map((one) => getBasketballDetails(one.game, one, one.game.Clock)) : null,
  basketballStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloBasketball ? formatPlayerStats(getLinedUpPlayersInBasketballGames(games, playersMap)) : null,
  baseballGames: ({ games, sport }) =>
    sport === Sports.VexaloBaseball ? games.map((one) => getBaseballDetails(one.game, one)) : null,
  baseballStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloBaseball ? formatPlayerStats(getLinedUpPlayersInBaseballGames(games, playersMap)) : null,
});

brings(getPlayerStats, {
  players: ({ player, team }) =>
    player && [{ ...getPlayerFromPlayerLite(player), ...(team && { TeamId: team.teamId }) }],
  availability: ({ player, playerStatus }) =>
    player && playerStatus && [{ ...playerStatus, playerId: player.playerId }],
  games: ({ game }) => game && [getGameFromFeatured(game)],
  teams: ({ team }) => team && [getTeamFromLite(team)],
});
