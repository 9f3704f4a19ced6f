import { createSelector } from '@reduxjs/toolkit';
import { GAME_NOTIFICATIONS, TOTAL_DEFAULT_GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import { t } from '@/i18n/translate';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { createNotificationSettings } from './createNotificationSettings';
import { gameNotificationsAdapter } from './gameNotificationsSlice';

export const selectNotificationsToken = (state: RootState) => state.notifications.token;
/** Whether the device is registered for notifications about games. */
export const selectAreNotificationsAllowed = (state: RootState) => state.notifications.areNotificationsAllowed;
export const selectMarketNotificationsEnabled = (state: RootState) => state.notifications.areMarketNotificationsAllowed;
export const selectCanCreateMarketNotifications = (state: RootState) =>
  selectMarketNotificationsEnabled(state) && selectAreNotificationsAllowed(state);

const NONE: readonly GameNotification[] = [];
const getEnabledNotifications = (settings?: GameNotificationSettingsRecord | null) =>
  settings ? GAME_NOTIFICATIONS.filter((name) => settings[name]) : NONE;

// Settings of a single game
export const selectGameNotificationsById = (state: RootState, gameId: string) =>
  gameNotificationsAdapter.selectById(state.gameNotifications, gameId);
const selectDisplayedGameSettings = (state: RootState, gameId: string) => {
  const { gameNotifications, unsaved = gameNotifications } = selectGameNotificationsById(state, gameId) ?? {};
  return unsaved;
};

/** The game's enabled notifications. Empty until the settings have loaded. */
export const selectGameNotificationsEnabled = createSelector([selectDisplayedGameSettings], getEnabledNotifications);
/** Whether any notification is on, in which case toggling all turns them off. */
export const selectAllGameNotificationsEnabled = (state: RootState, gameId: string) =>
  selectGameNotificationsEnabled(state, gameId).length > 0;
/**
 * Whether to highlight the game's bell icon. `notified` is part of the games lists, so it is available before the
 * settings.
 */
export const selectAreGameNotificationsEnabled = (state: RootState, gameId: string) =>
  !!selectGameNotificationsById(state, gameId)?.notified || selectAllGameNotificationsEnabled(state, gameId);
export const selectSafeGameNotificationsById = createSelector([selectDisplayedGameSettings], (settings) =>
  createNotificationSettings((name) => settings?.[name]),
);

// Default notification settings for games with players from the user's lineups
export const selectDefaultGameNotifications = (state: RootState) => state.notifications.defaultGameNotifications;
export const selectDefaultGameNotificationsLoading = (state: RootState) => state.notifications.gameNotificationsLoading;
export const selectDefaultGameNotificationsEnabled = createSelector(
  [selectDefaultGameNotifications],
  getEnabledNotifications,
);
export const selectDefaultGameNotificationsNumberEnabled = (state: RootState) =>
  selectDefaultGameNotificationsEnabled(state).length;
/** The number of enabled notifications, or `undefined` until the settings have loaded. */
export const selectEnabledDefaultNotificationCount = (state: RootState) =>
  selectDefaultGameNotifications(state) ? selectDefaultGameNotificationsNumberEnabled(state) : undefined;
/**
 * Returns "None", "7 active notifications" or "All notifications", or an empty string until the settings have loaded.
 */
export const selectDefaultGameNotificationsSubtitle = (state: RootState) => {
  if (!selectDefaultGameNotifications(state)) return '';
  const count = selectDefaultGameNotificationsNumberEnabled(state);
  const areAllOn = count === TOTAL_DEFAULT_GAME_NOTIFICATIONS;
  const key = areAllOn ? 'notifications.allNotifications' : 'notifications.activeNotifications';
  return t(key, { count }, selectLocale(state));
};
