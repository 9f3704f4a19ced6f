import { Sports } from '@/constants/sports';
import { brings } from '@/store/brings';
import { getPlayerFromPlayerLite } from '@/store/players/playerForms';
import { getLinedUpPlayersInGames } from '@/utils/gamesList';
import { playersIn, rowsOf } from '@/utils/playerRows';
import { formatPlayerStatsFromGames } from './footballPlayerStats';
import { getGameFromFeatured, getGameFromLive } from './gameForms';
import { fetchGames, getFootballGame, getPlayerStats } from './operationTypes';

brings(fetchGames, {
  players: ({ playersMap }) => playersIn(rowsOf(playersMap)),
  availability: ({ playersMap }) => rowsOf(playersMap).map(({ playerStatus }) => playerStatus),
  games: ({ games, sport }) => (sport === Sports.VexaloFootball ? games : null),
  gameStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloFootball ? formatPlayerStatsFromGames(getLinedUpPlayersInGames(games, playersMap)) : null,
});

brings(getFootballGame, {
  players: (answer) => ('allPlayers' in answer ? answer.allPlayers : null),
  availability: (answer) => ('allPlayerStatuses' in answer ? answer.allPlayerStatuses : null),
  games: (answer) => [
    'gameData' in answer ? getGameFromLive(answer.gameData, true) : getGameFromLive(answer.preGameData, false),
  ],
  gameStatistics: (answer) => ('playersStatsByGame' in answer ? answer.playersStatsByGame : null),
});

brings(getPlayerStats, {
  players: ({ player, team }) =>
    player && [{ ...getPlayerFromPlayerLite(player), ...(team && { TeamId: team.teamId }) }],
  availability: ({ player, playerStatus }) =>
    player && playerStatus && [{ ...playerStatus, playerId: player.playerId }],
  games: ({ game }) => game && [getGameFromFeatured(game)],
});
