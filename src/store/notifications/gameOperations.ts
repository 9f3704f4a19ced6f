import { shallowEqual } from 'react-redux';
import { POST_GAME_NOTIFICATIONS_ENDPOINT, SET_GAME_NOTIFICATIONS_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import type { GameNotification } from '@/constants/notifications';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { createQueue } from '@/store/createQueue';
import { operation } from '@/store/operation';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { tellRefusal, withdrawRefusal } from '@/store/utils/tell';
import { debounced } from '@/utils/debounced';
import { setUnsaved } from './gameNotificationsSlice';
import * as types from './operationTypes';
import {
  selectAllGameNotificationsEnabled,
  selectGameNotificationsById,
  selectSafeGameNotificationsById,
} from './selectors';
import { settingsOf } from './settingsOf';

const inTurn = createQueue();

/** For whoever opens the sheet of a game. What has been saved since is not taken back. */
export const getGameNotifications = operation(
  types.getGameNotifications,
  async (gameId, { rejectWithValue }) => {
    const request = { endpoint: POST_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body: { gameId } };
    const answer = recordOf(await QBApi<Partial<GameNotificationSettingsRecord>>(request));
    if (!answer) return rejectWithValue('No settings');
    return { id: gameId, gameNotifications: settingsOf((name) => answer[name]) };
  },
  { dependsOn: (gameId, state) => [selectGameNotificationsById(state, gameId)?.gameNotifications] },
);

const isSaved = async (gameId: string, settings: GameNotificationSettingsRecord) => {
  const body = { ...settings, gameId };
  return !hasError(await QBApi({ endpoint: SET_GAME_NOTIFICATIONS_ENDPOINT, method: RestMethods.Post, body }));
};

const toggleAll = operation(
  types.toggleAllGameNotifications,
  async ({ gameId, areOn, shown }, { dispatch, getState, rejectWithValue }) => {
    const gameNotifications = settingsOf(() => areOn);
    if (await isSaved(gameId, gameNotifications)) {
      const latest = selectGameNotificationsById(getState(), gameId)?.unsaved;
      // What he has switched since the press stays so, and is saved next.
      const unsaved =
        latest && !shallowEqual(latest, shown)
          ? settingsOf((name) => (latest[name] === shown[name] ? areOn : latest[name]))
          : undefined;
      return { id: gameId, gameNotifications, notified: areOn, unsaved };
    }
    dispatch(tellRefusal());
    return rejectWithValue('Refused');
  },
);
/** Switches everything off, or everything on where nothing is. It shows once the server has it. */
export const toggleAllGameNotifications =
  (gameId: string): PlainOperation =>
  async (dispatch, getState) => {
    withdrawRefusal();
    const areOn = !selectAllGameNotificationsEnabled(getState(), gameId);
    const shown = selectSafeGameNotificationsById(getState(), gameId);
    await inTurn(() => dispatch(toggleAll({ gameId, areOn, shown })));
  };

/** Saves what shows already. After a refusal it shows again what the server has. */
export const updateGameNotifications = operation(
  types.updateGameNotifications,
  async ({ gameId, gameNotifications }, { dispatch, getState, rejectWithValue }) => {
    const isAccepted = await isSaved(gameId, gameNotifications);
    const latest = selectGameNotificationsById(getState(), gameId)?.unsaved;
    const isLatest = latest === gameNotifications;
    if (isAccepted) {
      const notified = Object.values(gameNotifications).includes(true);
      return { id: gameId, gameNotifications, notified, unsaved: isLatest ? undefined : latest };
    }
    // Else there is a newer change, whose save brings this one along.
    if (isLatest) {
      dispatch(tellRefusal());
      dispatch(setUnsaved({ id: gameId, unsaved: undefined }));
      void dispatch(getGameNotifications(gameId)); // the server may have done it all the same
    }
    return rejectWithValue('Refused');
  },
);

const saveSoon = debounced(
  (gameId: string, dispatch: AppDispatch, getState: () => RootState) =>
    void inTurn(async () => {
      // There is none where a press on "all" has been accepted since.
      const gameNotifications = selectGameNotificationsById(getState(), gameId)?.unsaved;
      if (gameNotifications) await dispatch(updateGameNotifications({ gameId, gameNotifications }));
    }),
  DEBOUNCE_FILTER_TIME,
  (gameId) => gameId,
);
// Out of sight Android runs no timers: what was switched just before would be saved at the return, if at all.
onAppStateChange(() => {
  if (!isAppActive()) saveSoon.now();
});

/** Saves what shows of a game, once the manager has stopped changing it. */
export const debouncedUpdateGameNotification =
  (gameId: string): PlainOperation<void> =>
  (dispatch, getState) =>
    saveSoon(gameId, dispatch, getState);

/** Switches one kind of a game's notifications. It shows at once. */
export const updateGameNotificationsAction =
  (gameId: string, name: GameNotification, isOn: boolean): PlainOperation =>
  async (dispatch, getState) => {
    withdrawRefusal();
    const areKnown = () => !!selectGameNotificationsById(getState(), gameId)?.gameNotifications;
    // All kinds are saved together: the unknown ones would be switched off.
    if (!areKnown()) await dispatch(getGameNotifications(gameId));
    if (!areKnown()) return dispatch(tellRefusal());
    const unsaved = { ...selectSafeGameNotificationsById(getState(), gameId), [name]: isOn };
    dispatch(setUnsaved({ id: gameId, unsaved }));
    dispatch(debouncedUpdateGameNotification(gameId));
  };
