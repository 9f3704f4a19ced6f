import type { Routes } from '@/navigation/route';

export const gameweekRewards = {
  BoxesRewardsFilters: {
    as: 'sheet',
    screen: () => require('./BoxesRewardsFiltersBottomSheet').BoxesRewardsFiltersBottomSheet,
  },
  CardsRewardsFilters: {
    as: 'sheet',
    screen: () => require('./CardsRewardsFiltersBottomSheet').CardsRewardsFiltersBottomSheet,
  },
  GameweekCenterRewards: {
    tabs: ['GameweekCenterNavigator'],
    screen: () => require('./GameweekCenterRewards').GameweekCenterRewards,
  },
  GameweekRewardsTournament: {
    as: 'sheet',
    screen: () => require('./GameweekRewardsTournament').GameweekRewardsTournament,
  },
} satisfies Routes;
