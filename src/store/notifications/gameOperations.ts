import { shallowEqual } from 'react-redux';
import { POST_GAME_NOTIFICATIONS_ENDPOINT, SET_GAME_NOTIFICATIONS_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import type { GameNotification } from '@/constants/notifications';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { showMessage, showSaveError, hideSaveError } from '@/store/utils/messages';
import { debounce } from '@/utils/debounce';
import { createNotificationSettings } from './createNotificationSettings';
import { setUnsaved } from './gameNotificationsSlice';
import * as types from './operationTypes';
import {
  selectAllGameNotificationsEnabled,
  selectGameNotificationsById,
  selectSafeGameNotificationsById,
} from './selectors';

const enqueueSave = createQueue();

/**
 * Fetches a game's notification settings. The response is dropped if other settings have been stored in the meantime.
 */
export const getGameNotifications = createOperation(
  types.getGameNotifications,
  async (gameId, { rejectWithValue }) => {
    const request = { endpoint: POST_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body: { gameId } };
    const response = getData(await QBApi<Partial<GameNotificationSettingsRecord>>(request));
    if (!response) return rejectWithValue('No settings');
    return { id: gameId, gameNotifications: createNotificationSettings((name) => response[name]) };
  },
  { dependsOn: (gameId, state) => [selectGameNotificationsById(state, gameId)?.gameNotifications] },
);

const saveNotificationSettings = async (gameId: string, settings: GameNotificationSettingsRecord) => {
  const body = { ...settings, gameId };
  return !hasError(await QBApi({ endpoint: SET_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body }));
};

const setAllGameNotifications = createOperation(
  types.toggleAllGameNotifications,
  async ({ gameId, shouldEnable, shown }, { dispatch, getState, rejectWithValue }) => {
    const sessionId = getSessionId();
    const gameNotifications = createNotificationSettings(() => shouldEnable);
    if (await saveNotificationSettings(gameId, gameNotifications)) {
      const latestUnsavedSettings = selectGameNotificationsById(getState(), gameId)?.unsaved;
      // Keeps changes made after the tap, which are saved next.
      const unsaved =
        latestUnsavedSettings && !shallowEqual(latestUnsavedSettings, shown)
          ? createNotificationSettings((name) =>
              latestUnsavedSettings[name] === shown[name] ? shouldEnable : latestUnsavedSettings[name],
            )
          : undefined;
      return { id: gameId, gameNotifications, notified: shouldEnable, unsaved };
    }
    dispatch(showSaveError(sessionId));
    return rejectWithValue('Refused');
  },
);
/**
 * Turns off all notifications for a game if any are on, or turns on all of them if none are. The UI updates after the
 * server has saved the change.
 */
export const toggleAllGameNotifications =
  (gameId: string): AppThunk =>
  async (dispatch, getState) => {
    hideSaveError();
    const shouldEnable = !selectAllGameNotificationsEnabled(getState(), gameId);
    const shown = selectSafeGameNotificationsById(getState(), gameId);
    await enqueueSave(() => dispatch(setAllGameNotifications({ gameId, shouldEnable, shown })));
  };

/** Saves settings that the UI already shows. If the server refuses them, the UI reverts to the server's settings. */
export const updateGameNotifications = createOperation(
  types.updateGameNotifications,
  async ({ gameId, gameNotifications }, { dispatch, getState, rejectWithValue }) => {
    const isAccepted = await saveNotificationSettings(gameId, gameNotifications);
    const latestUnsavedSettings = selectGameNotificationsById(getState(), gameId)?.unsaved;
    const isLatest = latestUnsavedSettings === gameNotifications;
    if (isAccepted) {
      const notified = Object.values(gameNotifications).includes(true);
      return { id: gameId, gameNotifications, notified, unsaved: isLatest ? undefined : latestUnsavedSettings };
    }
    // If a newer change is pending, saving it includes this one, so nothing is reverted.
    if (isLatest) {
      dispatch(showMessage('errors.saveFailed'));
      dispatch(setUnsaved({ id: gameId, unsaved: undefined }));
      void dispatch(getGameNotifications(gameId)); // the server may have saved the change despite the error
    }
    return rejectWithValue('Refused');
  },
);

const debouncedSaveSettings = debounce(
  (gameId: string, dispatch: AppDispatch, getState: () => RootState) =>
    void enqueueSave(async () => {
      // There are no unsaved settings if all notifications have been toggled in the meantime.
      const gameNotifications = selectGameNotificationsById(getState(), gameId)?.unsaved;
      if (gameNotifications) await dispatch(updateGameNotifications({ gameId, gameNotifications }));
    }),
  DEBOUNCE_FILTER_TIME,
  (gameId) => gameId,
);
// Android runs no timers in the background, so a change made just before leaving the app would be saved late or never.
onAppStateChange(() => {
  if (!isAppActive()) debouncedSaveSettings.now();
});

/** Saves a game's settings once the user has stopped changing them. */
export const debouncedUpdateGameNotification =
  (gameId: string): AppThunk<void> =>
  (dispatch, getState) =>
    debouncedSaveSettings(gameId, dispatch, getState);

/** Turns one kind of notification on or off for a game. The UI updates before the change is saved. */
export const updateGameNotificationsAction =
  (gameId: string, name: GameNotification, isOn: boolean): AppThunk =>
  async (dispatch, getState) => {
    hideSaveError();
    const sessionId = getSessionId();
    const areLoaded = () => !!selectGameNotificationsById(getState(), gameId)?.gameNotifications;
    // All settings are saved together, so settings that haven't loaded would be turned off.
    if (!areLoaded()) await dispatch(getGameNotifications(gameId));
    if (!areLoaded()) return dispatch(showSaveError(sessionId));
    const unsaved = { ...selectSafeGameNotificationsById(getState(), gameId), [name]: isOn };
    dispatch(setUnsaved({ id: gameId, unsaved }));
    dispatch(debouncedUpdateGameNotification(gameId));
  };
