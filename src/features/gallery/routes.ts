import { commonHeaderOptions } from '@/kit/commonHeaderOptions';
import type { Routes } from '@/navigation/route';

export const gallery = {
  UserGallery: { tabs: ['GalleryNavigator'], screen: () => require('./UserGallery').UserGallery },
  GalleryManagement: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./GalleryManagement').GalleryManagement,
    options: { ...commonHeaderOptions, title: '' },
  },
  GalleryFinancial: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./GalleryFinancial').GalleryFinancial,
    options: { ...commonHeaderOptions, title: '' },
  },
  GamingStatistics: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./GamingStatistics').GamingStatistics,
    options: { ...commonHeaderOptions, title: '' },
  },
  MyCollections: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./collections/MyCollections').MyCollections,
  },
  CollectionPage: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./collections/CollectionPage').CollectionPage,
  },
  CollectionsFilters: { as: 'sheet', screen: () => require('./collections/CollectionsFilters').CollectionsFilters },
  CollectionsSortOrder: {
    as: 'sheet',
    screen: () => require('./collections/CollectionPreferenceSheets').CollectionsSortOrderModal,
  },
  CollectionCardsSortOrder: {
    as: 'sheet',
    screen: () => require('./collections/CollectionPreferenceSheets').CollectionCardsSortOrder,
  },
  CollectionCardsPositionsFilter: {
    as: 'sheet',
    screen: () => require('./collections/CollectionPreferenceSheets').CollectionCardsPositionsFilter,
  },
  GalleryCardsFiltersModal: { as: 'sheet', screen: () => require('./cards/GalleryCardsFilters').GalleryCardsFilters },
  GamingRewardsFilters: {
    as: 'sheet',
    screen: () => require('./gamingStats/GamingRewardsFilters').GamingRewardsFilters,
  },
  GamingUtilityFilters: {
    as: 'sheet',
    screen: () => require('./gamingUtility/GamingUtilityFilters').GamingUtilityFilters,
  },
  InjuriesFilters: { as: 'sheet', screen: () => require('./injuries/InjuriesFilters').InjuriesFilters },
  RoasterPriceFilters: { as: 'sheet', screen: () => require('./rosterPrice/RoasterPriceFilters').RoasterPriceFilters },
  GalleryTransactionsFilters: {
    as: 'sheet',
    screen: () => require('./transactions/GalleryTransactionsFilters').GalleryTransactionsFilters,
  },
  TransactionAuctionDetail: {
    as: 'sheet',
    screen: () => require('./transactions/detail/TransactionAuctionDetail').TransactionAuctionDetail,
  },
  TransactionOfferDetail: {
    as: 'sheet',
    screen: () => require('./transactions/detail/TransactionOfferDetail').TransactionOfferDetail,
  },
  TransactionRewardDetail: {
    as: 'sheet',
    screen: () => require('./transactions/detail/TransactionRewardDetail').TransactionRewardDetail,
  },
} satisfies Routes;
