import type { Routes } from '@/navigation/route';

export const gameweeks = {
  GameweekCenter: {
    tabs: ['GameweekCenterNavigator'],
    screen: () => require('./GameweekCenterScreen').GameweekCenterScreen,
  },
  GameweekCenterGameweek: {
    as: 'sheet',
    screen: () => require('./GameweekCenterGameweek').GameweekCenterGameweek,
  },
  GameweekCenterSport: {
    as: 'sheet',
    screen: () => require('./GameweekCenterSport').GameweekCenterSport,
  },
} satisfies Routes;
