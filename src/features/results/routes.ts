import type { PageLoaders, Routes } from '@/navigation/route';

export const results: Routes = {
  Lineups: {
    tabs: ['GameweekCenterNavigator'],
    screen: () => require('./FootballLineupsResults').FootballLineupsResults,
  },
  LineupsSortOrder: { as: 'sheet', screen: () => require('./LineupsSortOrder').LineupsSortOrder },
  RewardOverview: {
    as: 'sheet',
    screen: () => require('./RewardOverviewBottomSheet').RewardOverviewBottomSheet,
  },
};

export const resultsPages = {
  BasketballLineups: () => require('./USLineups').BasketballLineups,
  BaseballLineups: () => require('./USLineups').BaseballLineups,
} satisfies PageLoaders;
