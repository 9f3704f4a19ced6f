import {
  getAllBaseballPlayersStatsByGame,
  getAllBasketballPlayersStatsByGame,
} from '@/store/games/americanPlayerStats';
import { providesRecords } from '@/store/sharedRecords';
import { getBaseballGameDetailsFromResponse, getBasketballGameDetailsFromResponse } from './americanGameDetails';
import { getBaseballGame, getBasketballGame, getFootballGame } from './operationTypes';

providesRecords(getFootballGame, {
  players: (response) => ('allPlayers' in response ? response.allPlayers : null),
  availability: (response) => ('allPlayerStatuses' in response ? response.allPlayerStatuses : null),
  games: (response) => [response.game],
  teams: (response) => {
    const { awayTeam, homeTeam } = 'gameData' in response ? response.gameData : response.preGameData;
    return [...('allTeams' in response ? response.allTeams : []), awayTeam, homeTeam];
  },
  gameStatistics: (response) => ('gameData' in response ? response.playersStatsByGame : null),
});

providesRecords(getBasketballGame, {
  basketballGames: (response) => [getBasketballGameDetailsFromResponse(response)],
  basketballStatistics: getAllBasketballPlayersStatsByGame,
});

providesRecords(getBaseballGame, {
  baseballGames: (response) => [getBaseballGameDetailsFromResponse(response)],
  baseballStatistics: getAllBaseballPlayersStatsByGame,
});
