import { brings } from '@/store/brings';
import { getGameFromFeatured } from '@/store/games/gameForms';
import { fetchLandingPage, fetchPlayersInGames, updateNextGameweekGames } from './operationTypes';

brings(updateNextGameweekGames, { games: ({ nextGames }) => Object.values(nextGames) });
brings(fetchLandingPage, { games: ({ games }) => games?.featuredGames?.map(getGameFromFeatured) });
brings(fetchPlayersInGames, {
  players: ({ players }) => players,
  gameStatistics: ({ playersStats }) => playersStats,
  teams: ({ teams }) => teams,
});
