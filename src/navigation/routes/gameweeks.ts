import type { Routes } from '@/navigation/route';

export const gameweeks: Routes = {
  GameweekCenter: {
    tabs: ['GameweekCenterNavigator'],
    screen: () => require('@/screens/gameweeks/GameweekCenterScreen').GameweekCenterScreen,
  },
  GameweekCenterGameweek: {
    as: 'sheet',
    screen: () => require('@/modals/gameweeks/GameweekCenterGameweek').GameweekCenterGameweek,
  },
  GameweekCenterSport: {
    as: 'sheet',
    screen: () => require('@/modals/gameweeks/GameweekCenterSport').GameweekCenterSport,
  },
};
