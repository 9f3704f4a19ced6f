import type { Routes } from '@/navigation/route';

export const results: Routes = {
  LineupsSortOrder: { as: 'sheet', screen: () => require('./LineupsSortOrder').LineupsSortOrder },
  RewardOverview: {
    as: 'sheet',
    screen: () => require('./RewardOverviewBottomSheet').RewardOverviewBottomSheet,
  },
};
