import type { Routes } from '@/navigation/route';

export const results: Routes = {
  LineupsSortOrder: { as: 'sheet', screen: () => require('@/modals/results/LineupsSortOrder').LineupsSortOrder },
  RewardOverview: {
    as: 'sheet',
    screen: () => require('@/modals/results/RewardOverviewBottomSheet').RewardOverviewBottomSheet,
  },
};
