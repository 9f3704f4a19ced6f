import { Sports } from '@/constants/sports';
import { brings } from '@/store/brings';
import { getPlayerFromPlayerLite } from '@/store/players/playerForms';
import { getLinedUpPlayersInGames } from '@/utils/gamesList';
import { playersIn, rowsOf } from '@/utils/playerRows';
import { getTeamFromLite } from '@/utils/teamRecords';
import { formatPlayerStatsFromGames } from './footballPlayerStats';
import { getGameFromFeatured } from './gameForms';
import { fetchGames, getPlayerStats } from './operationTypes';

brings(fetchGames, {
  players: ({ playersMap }) => playersIn(rowsOf(playersMap)),
  availability: ({ playersMap }) => rowsOf(playersMap).map(({ playerStatus }) => playerStatus),
  games: ({ games, sport }) => (sport === Sports.VexaloFootball ? games : null),
  gameStatistics: ({ games, playersMap, sport }) =>
    sport === Sports.VexaloFootball ? formatPlayerStatsFromGames(getLinedUpPlayersInGames(games, playersMap)) : null,
});

brings(getPlayerStats, {
  players: ({ player, team }) =>
    player && [{ ...getPlayerFromPlayerLite(player), ...(team && { TeamId: team.teamId }) }],
  availability: ({ player, playerStatus }) =>
    player && playerStatus && [{ ...playerStatus, playerId: player.playerId }],
  games: ({ game }) => game && [getGameFromFeatured(game)],
  teams: ({ team }) => team && [getTeamFromLite(team)],
});
