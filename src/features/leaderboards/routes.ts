import { t } from '@/i18n/translate';
import { commonHeaderOptions } from '@/kit/commonHeaderOptions';
import type { FeaturePageLoaders, Routes } from '@/navigation/route';
import { fonts } from '@/theme/fonts';

export const leaderboards = {
  DetailedLongTermLeagueModal: {
    as: 'modal',
    screen: () => require('./DetailedLongTermLeagueModal').DetailedLongTermLeagueModal,
  },
  Leaderboards: { tabs: ['GameweekCenterNavigator'], screen: () => require('./Leaderboards').Leaderboards },
  LeaderboardsFiltersModal: {
    as: 'modal',
    screen: () => require('./LeaderboardsFiltersModal').LeaderboardsFiltersModal,
  },
  LeaderboardsPreferencesModal: {
    as: 'modal',
    screen: () => require('./LeaderboardsPreferencesModal').LeaderboardsPreferencesModal,
  },
  LongTermLeagueMenuModal: {
    as: 'modal',
    screen: () => require('./LongTermLeagueMenuModal').LongTermLeagueMenuModal,
  },
  LongTermLeaderboards: {
    options: () => ({
      ...commonHeaderOptions,
      headerTitleStyle: [commonHeaderOptions.headerTitleStyle, { fontSize: fonts.fitSizes.m }],
      title: t('gwCenter.lineups.monthLongLeaderboards'),
    }),
    screen: () => require('./LongTermLeaderboards').LongTermLeaderboards,
  },
  LongTermLeaderboardsFiltersModal: {
    as: 'modal',
    screen: () => require('./LongTermLeaderboardsFiltersModal').LongTermLeaderboardsFiltersModal,
  },
  LongTermLeaguesLeagueSelector: {
    as: 'sheet',
    screen: () => require('./LongTermLeaguesLeagueSelector').LongTermLeaguesLeagueSelector,
  },
  LongTermLeaguesPeriodSelector: {
    as: 'sheet',
    screen: () => require('./LongTermLeaguesPeriodSelector').LongTermLeaguesPeriodSelector,
  },
  LeaderboardsTournament: { as: 'sheet', screen: () => require('./LeaderboardsTournament').LeaderboardsTournament },
} satisfies Routes;

export const leaderboardsPages = {
  GameweekLeaderboard: () => require('./LeaderboardsFlatList').LeaderboardsFlatList,
} satisfies FeaturePageLoaders;
