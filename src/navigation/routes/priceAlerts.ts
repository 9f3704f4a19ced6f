import type { Routes } from '@/navigation/route';

export const priceAlerts: Routes = {
  PriceAlertsForPlayer: {
    as: 'sheet',
    screen: () => require('@/modals/priceAlerts/PriceAlertsForPlayer').PriceAlertsForPlayer,
  },
  CreatePriceAlertModal: {
    as: 'sheet',
    screen: () => require('@/modals/priceAlerts/CreatePriceAlert').CreatePriceAlert,
  },
  PriceAlertOptionsModal: {
    as: 'modal',
    screen: () => require('@/modals/priceAlerts/PriceAlertOptions').PriceAlertOptions,
  },
  DeleteAllPriceAlertsForPlayerModal: {
    as: 'modal',
    screen: () => require('@/modals/priceAlerts/DeleteAllPriceAlertsForPlayerModal').DeleteAllPriceAlertsForPlayerModal,
  },
  ConfirmDeleteAllPriceAlerts: {
    as: 'modal',
    screen: () => require('@/modals/priceAlerts/ConfirmDeleteAllPriceAlerts').ConfirmDeleteAllPriceAlerts,
  },
};
