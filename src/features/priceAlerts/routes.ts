import type { FeaturePageLoaders, Routes } from '@/navigation/route';

export const priceAlerts = {
  PriceAlertsForPlayer: {
    as: 'sheet',
    screen: () => require('./PriceAlertsForPlayer').PriceAlertsForPlayer,
  },
  SearchPlayerToCreatePriceAlert: {
    as: 'sheet',
    screen: () => require('./SearchPlayerToCreatePriceAlert').SearchPlayerToCreatePriceAlert,
  },
  CreatePriceAlertModal: {
    as: 'sheet',
    screen: () => require('./CreatePriceAlert').CreatePriceAlert,
  },
  PriceAlertOptionsModal: {
    as: 'modal',
    screen: () => require('./PriceAlertOptions').PriceAlertOptions,
  },
  DeleteAllPriceAlertsForPlayerModal: {
    as: 'modal',
    screen: () => require('./DeleteAllPriceAlertsForPlayerModal').DeleteAllPriceAlertsForPlayerModal,
  },
  ConfirmDeleteAllPriceAlerts: {
    as: 'modal',
    screen: () => require('./ConfirmDeleteAllPriceAlerts').ConfirmDeleteAllPriceAlerts,
  },
  PriceAlertsFiltersModal: { as: 'sheet', screen: () => require('./list/PriceAlertsFilters').PriceAlertsFilters },
  PriceAlertsSortOrdersModal: {
    as: 'sheet',
    screen: () => require('./list/PriceAlertsSortOrders').PriceAlertsSortOrders,
  },
  PriceAlertsTypePickerModal: {
    as: 'sheet',
    screen: () => require('./list/PriceAlertsTypePicker').PriceAlertsTypePicker,
  },
  AllPriceAlertsOptions: { as: 'modal', screen: () => require('./list/AllPriceAlertsOptions').AllPriceAlertsOptions },
} satisfies Routes;

export const priceAlertsPages = {
  PriceAlerts: () => require('./list/PriceAlerts').PriceAlerts,
} satisfies FeaturePageLoaders;
