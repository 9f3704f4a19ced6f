import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_CREATE_PRICE_ALERT_PARAMS, DEFAULT_PRICE_ALERTS_FILTERS } from '@/constants/priceAlerts';
import { getAllPriceAlerts, searchPlayerToCreatePriceAlert } from '@/store/priceAlerts/operationTypes';
import type { CreatePriceAlertParamsRecord, PriceAlertsFiltersRecord } from '@/store/priceAlerts/records';
import type { AutocompleteResultRecord } from '@/store/scouting/records';

const initialState = {
  /** The form in which an alert is made or changed. */
  createPriceAlertParams: DEFAULT_CREATE_PRICE_ALERT_PARAMS,

  // The manager's list of alerts.
  priceAlertsFilters: DEFAULT_PRICE_ALERTS_FILTERS,
  /** The ids of the last answer, as it had them. Some may be deleted since. */
  priceAlertsOrder: [] as string[],
  priceAlertsAreLoading: true,
  priceAlertsAreRefreshing: false,

  // The search for a player to watch.
  searchPlayerForPriceAlertInput: '',
  searchPlayerLoading: false,
  searchPlayerResults: [] as AutocompleteResultRecord[],
};
export type NotificationsState = typeof initialState;

export const notificationsSlice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    setCreatePriceAlertParams: (state, { payload }: PayloadAction<Partial<CreatePriceAlertParamsRecord>>) => {
      Object.assign(state.createPriceAlertParams, payload);
    },
    setPriceAlertsFilters: (state, { payload }: PayloadAction<Partial<PriceAlertsFiltersRecord>>) => {
      Object.assign(state.priceAlertsFilters, payload);
    },
    setSearchPlayerForPriceAlertInput: (state, { payload }: PayloadAction<string>) => {
      state.searchPlayerForPriceAlertInput = payload;
    },
    cleanSearchPlayerToCreatePriceAlert: (state) => {
      Object.assign(state, {
        searchPlayerForPriceAlertInput: '',
        searchPlayerLoading: false,
        searchPlayerResults: [],
      });
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(getAllPriceAlerts.pending, (state, { meta }) => {
        state.priceAlertsAreLoading = true;
        if (meta.arg.refresh) state.priceAlertsAreRefreshing = true;
      })
      .addCase(getAllPriceAlerts.fulfilled, (state, { payload }) => {
        state.priceAlertsAreLoading = false;
        state.priceAlertsAreRefreshing = false;
        state.priceAlertsOrder = payload.alertConfigs.map(({ alertConfigId }) => alertConfigId);
      })
      .addCase(getAllPriceAlerts.rejected, (state) => {
        state.priceAlertsAreLoading = false;
        state.priceAlertsAreRefreshing = false;
      })
      .addCase(searchPlayerToCreatePriceAlert.pending, (state) => {
        state.searchPlayerLoading = true;
      })
      .addCase(searchPlayerToCreatePriceAlert.fulfilled, (state, { payload }) => {
        state.searchPlayerLoading = false;
        // The search may have been closed meanwhile.
        state.searchPlayerResults = (state.searchPlayerForPriceAlertInput && payload.results.player) || [];
      })
      .addCase(searchPlayerToCreatePriceAlert.rejected, (state) => {
        state.searchPlayerLoading = false;
        state.searchPlayerResults = [];
      });
  },
});

export const {
  setCreatePriceAlertParams,
  setPriceAlertsFilters,
  setSearchPlayerForPriceAlertInput,
  cleanSearchPlayerToCreatePriceAlert,
} = notificationsSlice.actions;
