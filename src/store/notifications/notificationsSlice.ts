import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import {
  getDefaultGameNotificationsSubscriptions,
  updateDefaultGameNotificationsSubscriptions,
} from './operationTypes';

const initialState = {
  /** Push token that this device is registered with. Empty if the device isn't registered. */
  token: '',
  /** Whether the device is registered for notifications about games. */
  areNotificationsAllowed: false,
  /** Whether a registration is in progress. */
  isRegistering: false,
  /** Whether the device is registered for notifications about the market. */
  areMarketNotificationsAllowed: false,
  /**
   * Whether the last registration failed, and whether the last request for the status of market notifications failed.
   */
  haveFailed: { registration: false, market: false },

  /** Default notification settings for games with players from the user's lineups. `null` until loaded. */
  defaultGameNotifications: null as GameNotificationSettingsRecord | null,
  gameNotificationsLoading: true,
};
type NotificationsState = typeof initialState;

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
    /** Marks a request as failed. The last known status is kept. */
    notificationsFailed: (state, { payload }: PayloadAction<keyof NotificationsState['haveFailed']>) => {
      state.haveFailed[payload] = true;
    },
  },
  extraReducers: (builder) => {
    builder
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
