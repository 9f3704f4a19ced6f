import { createSelector } from '@reduxjs/toolkit';
import { GAME_NOTIFICATIONS, TOTAL_DEFAULT_GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import { write } from '@/i18n/translate';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { gameNotificationsAdapter } from './gameNotificationsSlice';
import { settingsOf } from './settingsOf';

export const selectNotificationsToken = (state: RootState) => state.notifications.token;
/** The phone shows notifications. */
export const selectAreNotificationsAllowed = (state: RootState) => state.notifications.areNotificationsAllowed;
export const selectMarketNotificationsEnabled = (state: RootState) => state.notifications.areMarketNotificationsAllowed;
export const selectCanCreateMarketNotifications = (state: RootState) =>
  selectMarketNotificationsEnabled(state) && selectAreNotificationsAllowed(state);

const NONE: readonly GameNotification[] = [];
const keysOn = (settings?: GameNotificationSettingsRecord | null) =>
  settings ? GAME_NOTIFICATIONS.filter((name) => settings[name]) : NONE;

// Of one game.
export const selectGameNotificationsById = (state: RootState, gameId: string) =>
  gameNotificationsAdapter.selectById(state.gameNotifications, gameId);
const selectSettings = (state: RootState, gameId: string) => {
  const { gameNotifications, unsaved = gameNotifications } = selectGameNotificationsById(state, gameId) ?? {};
  return unsaved;
};

/** What is on; nothing until the settings are there. */
export const selectGameNotificationsEnabled = createSelector([selectSettings], keysOn);
/** Whether any is on, so that one press can switch all of them off. */
export const selectAllGameNotificationsEnabled = (state: RootState, gameId: string) =>
  selectGameNotificationsEnabled(state, gameId).length > 0;
/** For bells: lists of games say it before the settings are there. */
export const selectAreGameNotificationsEnabled = (state: RootState, gameId: string) =>
  !!selectGameNotificationsById(state, gameId)?.notified || selectAllGameNotificationsEnabled(state, gameId);
export const selectSafeGameNotificationsById = createSelector([selectSettings], (settings) =>
  settingsOf((name) => settings?.[name]),
);

// Of every game for which the manager says nothing else.
export const selectDefaultGameNotifications = (state: RootState) => state.notifications.defaultGameNotifications;
export const selectDefaultGameNotificationsLoading = (state: RootState) => state.notifications.gameNotificationsLoading;
export const selectDefaultGameNotificationsEnabled = createSelector([selectDefaultGameNotifications], keysOn);
export const selectDefaultGameNotificationsNumberEnabled = (state: RootState) =>
  selectDefaultGameNotificationsEnabled(state).length;
/** Nothing while it is unknown. */
export const selectDefaultGameNotificationsCount = (state: RootState) =>
  selectDefaultGameNotifications(state) ? selectDefaultGameNotificationsNumberEnabled(state) : undefined;
/** "None", "7 active notifications", "All notifications"; empty while it is unknown. */
export const selectDefaultGameNotificationsSubtitle = (state: RootState) => {
  if (!selectDefaultGameNotifications(state)) return '';
  const count = selectDefaultGameNotificationsNumberEnabled(state);
  const areAllOn = count === TOTAL_DEFAULT_GAME_NOTIFICATIONS;
  const key = areAllOn ? 'notifications.allNotifications' : 'notifications.activeNotifications';
  return write(key, { count }, selectLocale(state));
};
