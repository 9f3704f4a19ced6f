import { brings } from '@/store/brings';
import { getGameFromLive } from './footballMatchData';
import { getFootballGame } from './operationTypes';

brings(getFootballGame, {
  players: (answer) => ('allPlayers' in answer ? answer.allPlayers : null),
  availability: (answer) => ('allPlayerStatuses' in answer ? answer.allPlayerStatuses : null),
  games: (answer) => [getGameFromLive('gameData' in answer ? answer.gameData : answer.preGameData)],
  teams: (answer) => {
    const { awayTeam, homeTeam } = 'gameData' in answer ? answer.gameData : answer.preGameData;
    return [awayTeam, homeTeam];
  },
  gameStatistics: (answer) => ('gameData' in answer ? answer.playersStatsByGame : null),
});
