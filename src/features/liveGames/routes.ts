import type { Routes } from '@/navigation/route';

export const liveGames: Routes = {
  Game: {
    tabs: ['GameweekCenterNavigator', 'ScoutNavigator', 'MarketNavigator', 'GalleryNavigator'],
    screen: () => require('./LiveGame').LiveGame,
    options: () => require('./gameTopBarOptions').gameTopBarOptions,
  },
};
