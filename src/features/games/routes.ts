import type { FeaturePageLoaders, Routes } from '@/navigation/route';

export const games = {
  NextGamesModal: { as: 'sheet', screen: () => require('./NextGamesModal').NextGamesModal },
  FootballPlayersStats: {
    as: 'sheet',
    screen: () => require('./playerStats/FootballPlayerStatsModal').FootballPlayerStatsModal,
  },
  BaseballPlayersStats: {
    as: 'filters',
    tabs: 'all',
    screen: () => require('./americanPlayerStats/BaseballPlayersStatsModal').BaseballPlayersStatsModal,
  },
  BasketballPlayersStats: {
    as: 'filters',
    tabs: 'all',
    screen: () => require('./americanPlayerStats/BasketballPlayersStatsModal').BasketballPlayersStatsModal,
  },
  Games: { tabs: ['GameweekCenterNavigator'], screen: () => require('./Games').Games },
  GamesFilters: { as: 'modal', screen: () => require('./GamesFilters').GamesFilters },
} satisfies Routes;

export const gamesPages = {
  AmericanGames: () => require('./american/GamesFlatList').GamesFlatList,
} satisfies FeaturePageLoaders;
