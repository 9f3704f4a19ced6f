import { commonHeaderOptions } from '@/kit/commonHeaderOptions';
import type { FeaturePageLoaders, Routes } from '@/navigation/route';
import { fonts } from '@/theme/fonts';

export const results = {
  FootballDetailedLineupModal: {
    as: 'modal',
    screen: () => require('./DetailedLineupModals').FootballDetailedLineupModal,
  },
  BasketballDetailedLineupModal: {
    as: 'modal',
    screen: () => require('./DetailedLineupModals').BasketballDetailedLineupModal,
  },
  BaseballDetailedLineupModal: {
    as: 'modal',
    screen: () => require('./DetailedLineupModals').BaseballDetailedLineupModal,
  },
  Lineups: {
    tabs: ['GameweekCenterNavigator'],
    screen: () => require('./FootballLineupsResults').FootballLineupsResults,
  },
  ManagerLineupsResults: {
    tabs: ['GameweekCenterNavigator'],
    options: {
      ...commonHeaderOptions,
      headerTitleStyle: [commonHeaderOptions.headerTitleStyle, { fontSize: fonts.fitSizes.m }],
      title: '',
    },
    screen: () => require('./ManagerLineupsResults').ManagerLineupsResults,
  },
  ShareLineupMenuModal: {
    as: 'modal',
    screen: () => require('./ShareLineupMenuModal').ShareLineupMenuModal,
  },
  LineupsSortOrder: { as: 'sheet', screen: () => require('./LineupsSortOrder').LineupsSortOrder },
  RewardOverview: {
    as: 'sheet',
    screen: () => require('./RewardOverviewBottomSheet').RewardOverviewBottomSheet,
  },
} satisfies Routes;

export const resultsPages = {
  BasketballLineups: () => require('./AmericanLineups').BasketballLineups,
  BaseballLineups: () => require('./AmericanLineups').BaseballLineups,
} satisfies FeaturePageLoaders;
