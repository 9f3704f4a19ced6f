import { Locales } from '@/constants/locales';
import { GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { flushDebouncedCalls } from '@/utils/debounce';
import { createNotificationSettings } from './createNotificationSettings';
import {
  getDefaultGameNotificationsSubscriptions,
  updateDefaultGameNotificationsSubscriptions,
} from './defaultOperations';
import { getGameNotifications, toggleAllGameNotifications, updateGameNotificationsAction } from './gameOperations';
import * as types from './operationTypes';
import {
  selectAreGameNotificationsEnabled,
  selectDefaultGameNotificationsEnabled,
  selectDefaultGameNotificationsSubtitle,
  selectGameNotificationsById,
  selectGameNotificationsEnabled,
} from './selectors';

const api = testApi();
const GAME_ID = 'f02450000';
const OTHER_GAME_ID = 'f02450001';

let store: ReturnType<typeof createStore>;
const getEnabledNotifications = (gameId = GAME_ID) => selectGameNotificationsEnabled(store.getState(), gameId);
const getSnackbarMessage = () => store.getState().utils.snackbarMessage;
const countSaves = () => api.requests('SET_GAME_NOTIFICATIONS_ENDPOINT').length;
const changeSetting = (name: GameNotification, isOn: boolean, gameId = GAME_ID) =>
  store.dispatch(updateGameNotificationsAction(gameId, name, isOn));
const isSaved = (gameId: string) => selectGameNotificationsById(store.getState(), gameId)?.notified !== undefined;
/** Fetches a game's settings into a new store, and returns the notifications that are enabled on the server. */
const fetchSavedNotifications = async (gameId = GAME_ID) => {
  store = createStore();
  await store.dispatch(getGameNotifications(gameId));
  return getEnabledNotifications(gameId);
};
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true }));
});

describe('settings of a single game', () => {
  test('show quick changes immediately and save them in one request per game', async () => {
    await changeSetting('startingLineups', true);
    await changeSetting('gameStatusChanges', true);
    await changeSetting('otherPlayersSubstitutions', true, OTHER_GAME_ID);
    await changeSetting('startingLineups', false);
    expect(getEnabledNotifications()).toEqual(['gameStatusChanges']);
    expect(countSaves()).toBe(0);
    await waitUntil(() => [GAME_ID, OTHER_GAME_ID].every(isSaved));
    expect(countSaves()).toBe(2);
    expect(selectAreGameNotificationsEnabled(store.getState(), GAME_ID)).toBe(true);
    expect(await fetchSavedNotifications()).toEqual(['gameStatusChanges']);
    expect(await fetchSavedNotifications(OTHER_GAME_ID)).toEqual(['otherPlayersSubstitutions']);
  });

  test('keep their values when one of them is changed before they have loaded', async () => {
    await store.dispatch(toggleAllGameNotifications(GAME_ID));
    store = createStore();
    await changeSetting('startingLineups', false);
    await waitUntil(() => isSaved(GAME_ID));
    expect(await fetchSavedNotifications()).toEqual(GAME_NOTIFICATIONS.slice(1));
  });

  test('keep and save a pending change when the bottom sheet is reopened', async () => {
    await store.dispatch(getGameNotifications(GAME_ID));
    await changeSetting('startingLineups', true);
    await store.dispatch(getGameNotifications(GAME_ID));
    expect(getEnabledNotifications()).toEqual(['startingLineups']);
    await waitUntil(() => isSaved(GAME_ID));
    expect(await fetchSavedNotifications()).toEqual(['startingLineups']);
  });

  test('ignore a response that was requested before a change was saved but arrives after it', async () => {
    await store.dispatch(getGameNotifications(GAME_ID));
    await changeSetting('startingLineups', true);
    const { responded, arrive } = holdNextResponse();
    const reopenRequest = store.dispatch(getGameNotifications(GAME_ID));
    await responded;
    await waitUntil(() => isSaved(GAME_ID));
    arrive();
    await reopenRequest;
    expect(getEnabledNotifications()).toEqual(['startingLineups']);
  });

  test('revert a refused change and show an error, even if the refetch fails too', async () => {
    await changeSetting('startingLineups', true);
    for (const endpoint of ['SET_GAME_NOTIFICATIONS_ENDPOINT', 'POST_GAME_NOTIFICATIONS_ENDPOINT'] as const)
      api.fault(endpoint, '500');
    await waitUntil(() => getSnackbarMessage() === 'Save failed');
    expect(getEnabledNotifications()).toEqual([]);
  });

  test('are all turned off if any is on, otherwise on, and discard a pending change', async () => {
    await store.dispatch(getGameNotifications(GAME_ID));
    const toggleAll = () => store.dispatch(toggleAllGameNotifications(GAME_ID));
    api.fault('SET_GAME_NOTIFICATIONS_ENDPOINT', '500');
    await toggleAll();
    expect([getEnabledNotifications(), getSnackbarMessage()]).toEqual([[], 'Save failed']);
    await toggleAll();
    expect(getEnabledNotifications()).toEqual(GAME_NOTIFICATIONS);
    await changeSetting('startingLineups', false);
    await toggleAll();
    expect(getEnabledNotifications()).toEqual([]);
    // The pending change has been discarded, so this saves nothing.
    flushDebouncedCalls();
    expect(await fetchSavedNotifications()).toEqual([]);
    expect(countSaves()).toBe(3);
  });

  test('keep a change made while all of them are being turned off', async () => {
    await changeSetting('startingLineups', true);
    await waitUntil(() => isSaved(GAME_ID));
    const { responded, arrive } = holdNextResponse();
    const turnOffRequest = store.dispatch(toggleAllGameNotifications(GAME_ID));
    await changeSetting('gameStatusChanges', true);
    await responded;
    arrive();
    await turnOffRequest;
    expect(getEnabledNotifications()).toEqual(['gameStatusChanges']);
    await waitUntil(() => countSaves() === 3);
    expect(await fetchSavedNotifications()).toEqual(['gameStatusChanges']);
  });
});

describe('default settings', () => {
  const changeDefault = (notificationKeyUpdated: GameNotification, subscriptionEnabled = true) =>
    store.dispatch(updateDefaultGameNotificationsSubscriptions({ notificationKeyUpdated, subscriptionEnabled }));
  const getDefaults = () => selectDefaultGameNotificationsEnabled(store.getState());

  test('keep both of two quick changes and apply to upcoming games', async () => {
    await Promise.all([changeDefault('startingLineups', false), changeDefault('otherPlayersSubstitutions')]);
    expect(getDefaults()).toEqual(['gameStatusChanges', 'otherPlayersSubstitutions']);
    const [gameId = ''] = Object.values(store.getState().gameNotifications.records).flatMap(Object.keys);
    expect(getEnabledNotifications(gameId)).toEqual(getDefaults());
    expect(await fetchSavedNotifications(gameId)).toEqual(['gameStatusChanges', 'otherPlayersSubstitutions']);
  });

  test('keep their values after a refused change, which shows an error, and accept the next change', async () => {
    api.fault('POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT', '500');
    await Promise.all([changeDefault('startingLineups', false), changeDefault('otherPlayersSubstitutions')]);
    expect(getSnackbarMessage()).toBe('Save failed');
    expect(getDefaults()).toEqual(['startingLineups', 'gameStatusChanges', 'otherPlayersSubstitutions']);
  });

  test('are fetched until a request succeeds, then not again', async () => {
    api.fault('GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT', '500');
    for (const subtitle of ['', '2 active notifications', '2 active notifications']) {
      await store.dispatch(getDefaultGameNotificationsSubscriptions());
      expect(selectDefaultGameNotificationsSubtitle(store.getState())).toBe(subtitle);
    }
    expect(api.requests('GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT')).toHaveLength(2);
  });

  test.each([
    [0, 'None', 'Notifications désactivées'],
    [1, '1 active notification', '1 notification active'],
    [7, '7 active notifications', '7 notifications actives'],
    [8, 'All notifications', 'Toutes les notifications'],
  ])('with %i of them on are summarized as %p, in French as %p', (count, english, french) => {
    const settings = createNotificationSettings((name) => GAME_NOTIFICATIONS.indexOf(name) < count);
    const meta = { arg: undefined, requestId: '' };
    store.dispatch(types.getDefaultGameNotificationsSubscriptions.fulfilled(settings, meta));
    expect(selectDefaultGameNotificationsSubtitle(store.getState())).toBe(english);
    store.dispatch(setUser({ locale: Locales.fr }));
    expect(selectDefaultGameNotificationsSubtitle(store.getState())).toBe(french);
  });
});
