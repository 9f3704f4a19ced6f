import {
  GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT,
  POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import type { GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import type { AppThunk } from '@/store/store';
import { showSaveError, hideSaveError } from '@/store/utils/messages';
import { createNotificationSettings } from './createNotificationSettings';
import * as types from './operationTypes';
import { selectDefaultGameNotifications } from './selectors';

/** Fetches the default notification settings unless they have already been loaded. */
export const getDefaultGameNotificationsSubscriptions = createOperation(
  types.getDefaultGameNotificationsSubscriptions,
  async (_, { rejectWithValue }) => {
    const request = { endpoint: GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT };
    const response = getData(await QBApi<Partial<GameNotificationSettingsRecord>>(request));
    if (!response) return rejectWithValue('No settings');
    return createNotificationSettings((name) => response[name]);
  },
  {
    condition: (_, { getState }) => !selectDefaultGameNotifications(getState()),
    // Drops the second of two overlapping responses, because the user may have changed the settings after the first.
    dependsOn: (_, state) => [selectDefaultGameNotifications(state)],
  },
);

const saveDefaultNotificationSetting = createOperation(
  types.updateDefaultGameNotificationsSubscriptions,
  async ({ notificationKeyUpdated, subscriptionEnabled }, { dispatch, getState, rejectWithValue }) => {
    const sessionId = getSessionId();
    const settings = selectDefaultGameNotifications(getState());
    const body = settings && { ...settings, [notificationKeyUpdated]: subscriptionEnabled };
    const request = { endpoint: POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body };
    const result = body && (await QBApi<string[]>(request));
    if (!result || hasError(result)) {
      dispatch(showSaveError(sessionId));
      return rejectWithValue('Refused');
    }
    return { defaultGameNotifications: body, gamesIds: Array.isArray(result.data) ? result.data : [] };
  },
);

const enqueueSave = createQueue();
/** Turns one kind of notification on or off by default. The UI updates after the server has saved the change. */
export const updateDefaultGameNotificationsSubscriptions =
  (change: { notificationKeyUpdated: GameNotification; subscriptionEnabled: boolean }): AppThunk =>
  async (dispatch) => {
    hideSaveError();
    await enqueueSave(async () => {
      // saving sends all settings, so they have to be loaded
      await dispatch(getDefaultGameNotificationsSubscriptions());
      await dispatch(saveDefaultNotificationSetting(change));
    });
  };
