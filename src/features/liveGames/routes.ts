import type { Routes } from '@/navigation/route';

export const liveGames: Routes = {
  Game: {
    tabs: [
      'GameweekCenterNavigator',
      'ScoutNavigator',
      'LineupBuilderNavigator',
      'MarketNavigator',
      'GalleryNavigator',
    ],
    screen: () => require('./LiveGame').LiveGame,
    options: () => require('./gameTopBarOptions').gameTopBarOptions,
  },
};
