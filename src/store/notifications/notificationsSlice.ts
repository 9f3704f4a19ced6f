import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { CreatePriceAlertParamsRecord, PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { DEFAULT_CREATE_PRICE_ALERT_PARAMS, DEFAULT_PRICE_ALERTS_FILTERS } from '@/store/priceAlerts/defaults';
import { getAllPriceAlerts, searchPlayerToCreatePriceAlert } from '@/store/priceAlerts/operationTypes';
import {
  getDefaultGameNotificationsSubscriptions,
  updateDefaultGameNotificationsSubscriptions,
} from './operationTypes';

const initialState = {
  /** By which this phone is registered for notifications; empty while it is not. */
  token: '',
  /** The phone allows them, and is registered for those of games. */
  areNotificationsAllowed: false,
  /** The phone is registered for those of the market. */
  areMarketNotificationsAllowed: false,

  /** What games notify of unless the manager says otherwise; null until it is known. */
  defaultGameNotifications: null as GameNotificationSettingsRecord | null,
  gameNotificationsLoading: true,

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
    setToken: (state, { payload }: PayloadAction<string>) => {
      state.token = payload;
    },
    setAreNotificationsAllowed: (state, { payload }: PayloadAction<boolean>) => {
      state.areNotificationsAllowed = payload;
    },
    setAreMarketNotificationsAllowed: (state, { payload }: PayloadAction<boolean>) => {
      state.areMarketNotificationsAllowed = payload;
    },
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
      .addCase(getDefaultGameNotificationsSubscriptions.pending, (state) => {
        state.gameNotificationsLoading = true;
      })
      .addCase(getDefaultGameNotificationsSubscriptions.fulfilled, (state, { payload }) => {
        state.gameNotificationsLoading = false;
        state.defaultGameNotifications = payload;
      })
      .addCase(getDefaultGameNotificationsSubscriptions.rejected, (state) => {
        state.gameNotificationsLoading = false;
      })
      .addCase(updateDefaultGameNotificationsSubscriptions.fulfilled, (state, { payload }) => {
        state.defaultGameNotifications = payload.defaultGameNotifications;
      })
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
  setToken,
  setAreNotificationsAllowed,
  setAreMarketNotificationsAllowed,
  setCreatePriceAlertParams,
  setPriceAlertsFilters,
  setSearchPlayerForPriceAlertInput,
  cleanSearchPlayerToCreatePriceAlert,
} = notificationsSlice.actions;
