import type { Routes } from '@/navigation/route';

export const priceAlerts: Routes = {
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
};
