import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import {
  getDefaultGameNotificationsSubscriptions,
  updateDefaultGameNotificationsSubscriptions,
} from './operationTypes';

const initialState = {
  /** By which this phone is registered for notifications; empty while it is not. */
  token: '',
  /** The phone allows them, and is registered for those of games. */
  areNotificationsAllowed: false,
  /** The phone allows them, and is about to be registered. */
  isRegistering: false,
  /** The phone is registered for those of the market. */
  areMarketNotificationsAllowed: false,
  /** The server could not say so: of the registration, and of the market. */
  haveFailed: { registration: false, market: false },

  /** What games notify of unless the manager says otherwise; null until it is known. */
  defaultGameNotifications: null as GameNotificationSettingsRecord | null,
  gameNotificationsLoading: true,
};
type State = typeof initialState;

export const notificationsSlice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    setToken: (state, { payload }: PayloadAction<string>) => {
      state.token = payload;
    },
    setIsRegistering: (state, { payload }: PayloadAction<boolean>) => {
      state.isRegistering = payload;
    },
    setAreNotificationsAllowed: (state, { payload }: PayloadAction<boolean>) => {
      state.areNotificationsAllowed = payload;
      state.haveFailed.registration = false;
    },
    setAreMarketNotificationsAllowed: (state, { payload }: PayloadAction<boolean>) => {
      state.areMarketNotificationsAllowed = payload;
      state.haveFailed.market = false;
    },
    /** What was known stays. */
    notificationsFailed: (state, { payload }: PayloadAction<keyof State['haveFailed']>) => {
      state.haveFailed[payload] = true;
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
      });
  },
});

export const {
  setToken,
  setIsRegistering,
  setAreNotificationsAllowed,
  setAreMarketNotificationsAllowed,
  notificationsFailed,
} = notificationsSlice.actions;
