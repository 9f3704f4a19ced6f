import { toGameWithTeams } from '@/store/games/toGameWithTeams';
import { providesRecords } from '@/store/sharedRecords';
import { fetchLandingPage, fetchPlayersInGames, updateNextGameweekGames } from './operationTypes';

providesRecords(updateNextGameweekGames, { games: ({ nextGames }) => Object.values(nextGames) });
providesRecords(fetchLandingPage, { games: ({ games }) => games?.featuredGames?.map(toGameWithTeams) });
providesRecords(fetchPlayersInGames, {
  players: ({ players }) => players,
  gameStatistics: ({ playersStats }) => playersStats,
  teams: ({ teams }) => teams,
});
