import type { PageLoaders, Routes, Tab } from '@/navigation/route';

/** Wherever a live game opens, its players do. */
const TABS_WITH_GAMES: readonly Tab[] = [
  'GameweekCenterNavigator',
  'ScoutNavigator',
  'MarketNavigator',
  'GalleryNavigator',
];

export const games: Routes = {
  NextGamesModal: { as: 'sheet', screen: () => require('./NextGamesModal').NextGamesModal },
  FootballPlayersStats: {
    as: 'sheet',
    screen: () => require('./playerStats/FootballPlayerStatsModal').FootballPlayerStatsModal,
  },
  BaseballPlayersStats: {
    as: 'modal',
    tabs: TABS_WITH_GAMES,
    screen: () => require('./usPlayerStats/BaseballPlayersStatsModal').BaseballPlayersStatsModal,
  },
  BasketballPlayersStats: {
    as: 'modal',
    tabs: TABS_WITH_GAMES,
    screen: () => require('./usPlayerStats/BasketballPlayersStatsModal').BasketballPlayersStatsModal,
  },
  Games: { tabs: ['GameweekCenterNavigator'], screen: () => require('./Games').Games },
  GamesFilters: { as: 'modal', screen: () => require('./GamesFilters').GamesFilters },
};

export const gamesPages = {
  USGames: () => require('./us/GamesFlatList').GamesFlatList,
} satisfies PageLoaders;
