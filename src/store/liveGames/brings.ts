import { brings } from '@/store/brings';
import {
  getAllBaseballPlayersStatsByGame,
  getAllBasketballPlayersStatsByGame,
} from '@/store/games/americanPlayerStats';
import { getBaseballDetailsOfGame, getBasketballDetailsOfGame } from './americanGameDetails';
import { getBaseballGame, getBasketballGame, getFootballGame } from './operationTypes';

brings(getFootballGame, {
  players: (answer) => ('allPlayers' in answer ? answer.allPlayers : null),
  availability: (answer) => ('allPlayerStatuses' in answer ? answer.allPlayerStatuses : null),
  games: (answer) => [answer.game],
  teams: (answer) => {
    const { awayTeam, homeTeam } = 'gameData' in answer ? answer.gameData : answer.preGameData;
    return [...('allTeams' in answer ? answer.allTeams : []), awayTeam, homeTeam];
  },
  gameStatistics: (answer) => ('gameData' in answer ? answer.playersStatsByGame : null),
});

brings(getBasketballGame, {
  basketballGames: (answer) => [getBasketballDetailsOfGame(answer)],
  basketballStatistics: getAllBasketballPlayersStatsByGame,
});

brings(getBaseballGame, {
  baseballGames: (answer) => [getBaseballDetailsOfGame(answer)],
  baseballStatistics: getAllBaseballPlayersStatsByGame,
});
