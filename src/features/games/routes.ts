import type { PageLoaders, Routes } from '@/navigation/route';

export const games: Routes = {
  NextGamesModal: { as: 'sheet', screen: () => require('./NextGamesModal').NextGamesModal },
  FootballPlayersStats: {
    as: 'sheet',
    screen: () => require('./playerStats/FootballPlayerStatsModal').FootballPlayerStatsModal,
  },
  Games: { tabs: ['GameweekCenterNavigator'], screen: () => require('./Games').Games },
  GamesFilters: { as: 'modal', screen: () => require('./GamesFilters').GamesFilters },
};

export const gamesPages = {
  USGames: () => require('./us/GamesFlatList').GamesFlatList,
} satisfies PageLoaders;
