import { Sports } from '@/constants/sports';
import { getBaseballGameDetails, getBasketballGameDetails } from '@/store/liveGames/americanGameDetails';
import { getPlayerFromPlayerLite } from '@/store/players/playerConversions';
import { providesRecords } from '@/store/sharedRecords';
import {
  getLinedUpPlayersInBaseballGames,
  getLinedUpPlayersInBasketballGames,
  getLinedUpPlayersInGames,
} from '@/utils/gamesList';
import { extractPlayers, flattenRows } from '@/utils/playerRows';
import { getTeamFromCamelCase } from '@/utils/teamRecords';
import { getUserPlayerStats } from './americanPlayerStats';
import { formatPlayerStatsFromGames } from './footballPlayerStats';
import { fetchGames, getPlayerStats } from './operationTypes';
import { toGameWithTeams } from './toGameWithTeams';

providesRecords(fetchGames, {
  players: ({ playersMap }) => extractPlayers(flattenRows(playersMap)),
  availability: ({ playersMap }) => flattenRows(playersMap).map(({ playerStatus }) => playerStatus),
  games: ({ games, sport }) => (sport === Sports.VexaloFootball ? games : null),
  gameStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloFootball ? formatPlayerStatsFromGames(getLinedUpPlayersInGames(games, playersMap)) : null,
  basketballGames: ({ games, sport }) =>
    sport === Sports.VexaloBasketball
      ? games.map((row) => getBasketballGameDetails(row.game, row, row.game.Clock))
      : null,
  basketballStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloBasketball
      ? getUserPlayerStats(getLinedUpPlayersInBasketballGames(games, playersMap))
      : null,
  baseballGames: ({ games, sport }) =>
    sport === Sports.VexaloBaseball ? games.map((row) => getBaseballGameDetails(row.game, row)) : null,
  baseballStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloBaseball ? getUserPlayerStats(getLinedUpPlayersInBaseballGames(games, playersMap)) : null,
});

providesRecords(getPlayerStats, {
  players: ({ player, team }) =>
    player && [{ ...getPlayerFromPlayerLite(player), ...(team && { TeamId: team.teamId }) }],
  availability: ({ player, playerStatus }) =>
    player && playerStatus && [{ ...playerStatus, playerId: player.playerId }],
  games: ({ game }) => game && [toGameWithTeams(game)],
  teams: ({ team }) => team && [getTeamFromCamelCase(team)],
});
