import type { Routes } from '@/navigation/route';

export const market = {
  MarketPage: { tabs: ['MarketNavigator'], screen: () => require('./MarketPage').MarketPage },
  LiveAuctionsSettings: {
    as: 'sheet',
    screen: () => require('./LiveAuctionsFilters').LiveAuctionsFilters,
  },
  LiveOffersSettings: { as: 'sheet', screen: () => require('./LiveOffersFilters').LiveOffersFilters },
  LiveBundleFilters: { as: 'sheet', screen: () => require('./bundles/LiveBundleFilters').LiveBundleFilters },
  BundleDetails: {
    tabs: ['MarketNavigator'],
    as: 'filters',
    screen: () => require('./bundles/BundleDetails').BundleDetails,
  },
  SelectPresetModal: { as: 'sheet', screen: () => require('./SelectPresetModal').SelectPresetModal },
  CreatePresetModal: { as: 'modal', screen: () => require('./CreatePreset').CreatePreset },
  FiltersPresetOptions: {
    as: 'modal',
    screen: () => require('./FiltersPresetOptions').FiltersPresetOptions,
  },
} satisfies Routes;
