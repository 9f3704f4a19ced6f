import {
  GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT,
  POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import type { GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { createQueue } from '@/store/createQueue';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { tellRefusal, withdrawRefusal } from '@/store/utils/tell';
import * as types from './operationTypes';
import { selectDefaultGameNotifications } from './selectors';
import { settingsOf } from './settingsOf';

/** Asks once for each sign-in. */
export const getDefaultGameNotificationsSubscriptions = operation(
  types.getDefaultGameNotificationsSubscriptions,
  async (_, { rejectWithValue }) => {
    const request = { endpoint: GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT };
    const answer = recordOf(await QBApi<Partial<GameNotificationSettingsRecord>>(request));
    if (!answer) return rejectWithValue('No settings');
    return settingsOf((name) => answer[name]);
  },
  {
    condition: (_, { getState }) => !selectDefaultGameNotifications(getState()),
    // Asked twice, they may have been changed between the two answers.
    dependsOn: (_, state) => [selectDefaultGameNotifications(state)],
  },
);

const saveDefault = operation(
  types.updateDefaultGameNotificationsSubscriptions,
  async ({ notificationKeyUpdated, subscriptionEnabled }, { dispatch, getState, rejectWithValue }) => {
    const settings = selectDefaultGameNotifications(getState());
    const body = settings && { ...settings, [notificationKeyUpdated]: subscriptionEnabled };
    const request = { endpoint: POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body };
    const result = body && (await QBApi<string[]>(request));
    if (!result || hasError(result)) {
      dispatch(tellRefusal());
      return rejectWithValue('Refused');
    }
    return { defaultGameNotifications: body, gamesIds: Array.isArray(result.data) ? result.data : [] };
  },
);

const inTurn = createQueue();
/** Switches one kind. It shows once the server has it. */
export const updateDefaultGameNotificationsSubscriptions =
  (change: { notificationKeyUpdated: GameNotification; subscriptionEnabled: boolean }): PlainOperation =>
  async (dispatch) => {
    withdrawRefusal();
    await inTurn(async () => {
      await dispatch(getDefaultGameNotificationsSubscriptions()); // all kinds are saved together
      await dispatch(saveDefault(change));
    });
  };
