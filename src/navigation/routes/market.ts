import type { Routes } from '@/navigation/route';

export const market: Routes = {
  MarketPage: { tabs: ['MarketNavigator'], screen: () => require('@/screens/market/MarketPage').MarketPage },
  LiveAuctionsSettings: {
    as: 'sheet',
    screen: () => require('@/modals/market/LiveAuctionsFilters').LiveAuctionsFilters,
  },
  LiveOffersSettings: { as: 'sheet', screen: () => require('@/modals/market/LiveOffersFilters').LiveOffersFilters },
  SelectPresetModal: { as: 'sheet', screen: () => require('@/modals/market/SelectPresetModal').SelectPresetModal },
  CreatePresetModal: { as: 'modal', screen: () => require('@/modals/market/CreatePreset').CreatePreset },
  FiltersPresetOptions: {
    as: 'modal',
    screen: () => require('@/modals/market/FiltersPresetOptions').FiltersPresetOptions,
  },
};
