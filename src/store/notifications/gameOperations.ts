import { shallowEqual } from 'react-redux';
import { POST_GAME_NOTIFICATIONS_ENDPOINT, SET_GAME_NOTIFICATIONS_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import type { GameNotification } from '@/constants/notifications';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { showSaveError, hideSaveError } from '@/store/utils/messages';
import { debounce } from '@/utils/debounce';
import { createSettings } from './createSettings';
import { setUnsaved } from './gameNotificationsSlice';
import * as types from './operationTypes';
import {
  selectAllGameNotificationsEnabled,
  selectGameNotificationsById,
  selectSafeGameNotificationsById,
} from './selectors';

const enqueue = createQueue();

/** Fetches a game's settings. The response is dropped if other settings have been stored in the meantime. */
export const getGameNotifications = createOperation(
  types.getGameNotifications,
  async (gameId, { rejectWithValue }) => {
    const request = { endpoint: POST_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body: { gameId } };
    const response = getData(await QBApi<Partial<GameNotificationSettingsRecord>>(request));
    if (!response) return rejectWithValue('No settings');
    return { id: gameId, gameNotifications: createSettings((name) => response[name]) };
  },
  { dependsOn: (gameId, state) => [selectGameNotificationsById(state, gameId)?.gameNotifications] },
);

const saveSettings = async (gameId: string, settings: GameNotificationSettingsRecord) => {
  const body = { ...settings, gameId };
  return !hasError(await QBApi({ endpoint: SET_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body }));
};

const toggleAll = createOperation(
  types.toggleAllGameNotifications,
  async ({ gameId, areOn, shown }, { dispatch, getState, rejectWithValue }) => {
    const gameNotifications = createSettings(() => areOn);
    if (await saveSettings(gameId, gameNotifications)) {
      const latestUnsaved = selectGameNotificationsById(getState(), gameId)?.unsaved;
      // Keeps changes made after the tap, which are saved next.
      const unsaved =
        latestUnsaved && !shallowEqual(latestUnsaved, shown)
          ? createSettings((name) => (latestUnsaved[name] === shown[name] ? areOn : latestUnsaved[name]))
          : undefined;
      return { id: gameId, gameNotifications, notified: areOn, unsaved };
    }
    dispatch(showSaveError());
    return rejectWithValue('Refused');
  },
);
/**
 * Turns all of a game's notifications off if any is on, otherwise on. The UI updates after the server has saved the
 * change.
 */
export const toggleAllGameNotifications =
  (gameId: string): AppThunk =>
  async (dispatch, getState) => {
    hideSaveError();
    const areOn = !selectAllGameNotificationsEnabled(getState(), gameId);
    const shown = selectSafeGameNotificationsById(getState(), gameId);
    await enqueue(() => dispatch(toggleAll({ gameId, areOn, shown })));
  };

/** Saves settings that the UI already shows. If the server refuses them, the UI reverts to the server's settings. */
export const updateGameNotifications = createOperation(
  types.updateGameNotifications,
  async ({ gameId, gameNotifications }, { dispatch, getState, rejectWithValue }) => {
    const isAccepted = await saveSettings(gameId, gameNotifications);
    const latestUnsaved = selectGameNotificationsById(getState(), gameId)?.unsaved;
    const isLatest = latestUnsaved === gameNotifications;
    if (isAccepted) {
      const notified = Object.values(gameNotifications).includes(true);
      return { id: gameId, gameNotifications, notified, unsaved: isLatest ? undefined : latestUnsaved };
    }
    // If a newer change is pending, saving it includes this one, so nothing is reverted.
    if (isLatest) {
      dispatch(showSaveError());
      dispatch(setUnsaved({ id: gameId, unsaved: undefined }));
      void dispatch(getGameNotifications(gameId)); // the server may have saved the change despite the error
    }
    return rejectWithValue('Refused');
  },
);

const saveSettingsDebounced = debounce(
  (gameId: string, dispatch: AppDispatch, getState: () => RootState) =>
    void enqueue(async () => {
      // There are no unsaved settings if all notifications have been toggled in the meantime.
      const gameNotifications = selectGameNotificationsById(getState(), gameId)?.unsaved;
      if (gameNotifications) await dispatch(updateGameNotifications({ gameId, gameNotifications }));
    }),
  DEBOUNCE_FILTER_TIME,
  (gameId) => gameId,
);
// Android runs no timers in the background, so a change made just before leaving the app would be saved late or never.
onAppStateChange(() => {
  if (!isAppActive()) saveSettingsDebounced.now();
});

/** Saves a game's settings once the user has stopped changing them. */
export const debouncedUpdateGameNotification =
  (gameId: string): AppThunk<void> =>
  (dispatch, getState) =>
    saveSettingsDebounced(gameId, dispatch, getState);

/** Turns one kind of a game's notifications on or off. The UI updates immediately. */
export const updateGameNotificationsAction =
  (gameId: string, name: GameNotification, isOn: boolean): AppThunk =>
  async (dispatch, getState) => {
    hideSaveError();
    const areLoaded = () => !!selectGameNotificationsById(getState(), gameId)?.gameNotifications;
    // All settings are saved together, so settings that haven't loaded would be turned off.
    if (!areLoaded()) await dispatch(getGameNotifications(gameId));
    if (!areLoaded()) return dispatch(showSaveError());
    const unsaved = { ...selectSafeGameNotificationsById(getState(), gameId), [name]: isOn };
    dispatch(setUnsaved({ id: gameId, unsaved }));
    dispatch(debouncedUpdateGameNotification(gameId));
  };
