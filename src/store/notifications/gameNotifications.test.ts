import { Locales } from '@/constants/locales';
import { GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { runDebounced } from '@/utils/debounced';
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
import { settingsOf } from './settingsOf';

const api = testApi();
const GAME = 'f02450000';
const OTHER_GAME = 'f02450001';

let store: ReturnType<typeof createStore>;
const shown = (game = GAME) => selectGameNotificationsEnabled(store.getState(), game);
const told = () => store.getState().utils.snackbarMessage;
const saves = () => api.requests('SET_GAME_NOTIFICATIONS_ENDPOINT').length;
const change = (name: GameNotification, isOn: boolean, game = GAME) =>
  store.dispatch(updateGameNotificationsAction(game, name, isOn));
const isAccepted = (game: string) => selectGameNotificationsById(store.getState(), game)?.notified !== undefined;
/** What the server has, as the next start finds it. */
const saved = async (game = GAME) => {
  store = createStore();
  await store.dispatch(getGameNotifications(game));
  return shown(game);
};
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true }));
});

describe('of one game', () => {
  test('quick changes show at once and are saved together, those of another game as well', async () => {
    await change('startingLineups', true);
    await change('gameStatusChanges', true);
    await change('otherPlayersSubstitutions', true, OTHER_GAME);
    await change('startingLineups', false);
    expect(shown()).toEqual(['gameStatusChanges']);
    expect(saves()).toBe(0);
    await until(() => [GAME, OTHER_GAME].every(isAccepted));
    expect(saves()).toBe(2);
    expect(selectAreGameNotificationsEnabled(store.getState(), GAME)).toBe(true);
    expect(await saved()).toEqual(['gameStatusChanges']);
    expect(await saved(OTHER_GAME)).toEqual(['otherPlayersSubstitutions']);
  });

  test('a change before the settings are there switches off none of them', async () => {
    await store.dispatch(toggleAllGameNotifications(GAME));
    store = createStore();
    await change('startingLineups', false);
    await until(() => isAccepted(GAME));
    expect(await saved()).toEqual(GAME_NOTIFICATIONS.slice(1));
  });

  test('whoever opens the sheet again before a change is saved finds it there, and it is saved', async () => {
    await store.dispatch(getGameNotifications(GAME));
    await change('startingLineups', true);
    await store.dispatch(getGameNotifications(GAME));
    expect(shown()).toEqual(['startingLineups']);
    await until(() => isAccepted(GAME));
    expect(await saved()).toEqual(['startingLineups']);
  });

  test('settings that were asked for before a change was saved, and come late, take nothing back', async () => {
    await store.dispatch(getGameNotifications(GAME));
    await change('startingLineups', true);
    const { given, arrive } = holdNextAnswer();
    const reopened = store.dispatch(getGameNotifications(GAME));
    await given;
    await until(() => isAccepted(GAME));
    arrive();
    await reopened;
    expect(shown()).toEqual(['startingLineups']);
  });

  test('a refused change is told, and taken back, also where nothing more can be asked', async () => {
    await change('startingLineups', true);
    for (const endpoint of ['SET_GAME_NOTIFICATIONS_ENDPOINT', 'POST_GAME_NOTIFICATIONS_ENDPOINT'] as const)
      api.fault(endpoint, '500');
    await until(() => told() === 'Save failed');
    expect(shown()).toEqual([]);
  });

  test('one press switches all of them, off as soon as any is on, and wins over a change just before', async () => {
    await store.dispatch(getGameNotifications(GAME));
    const toggleAll = () => store.dispatch(toggleAllGameNotifications(GAME));
    api.fault('SET_GAME_NOTIFICATIONS_ENDPOINT', '500');
    await toggleAll();
    expect([shown(), told()]).toEqual([[], 'Save failed']);
    await toggleAll();
    expect(shown()).toEqual(GAME_NOTIFICATIONS);
    await change('startingLineups', false);
    await toggleAll();
    expect(shown()).toEqual([]);
    // Nothing is left of that change to be saved, or refused.
    runDebounced();
    expect(await saved()).toEqual([]);
    expect(saves()).toBe(3);
  });

  test('what is switched while all of them are being switched off stays on', async () => {
    await change('startingLineups', true);
    await until(() => isAccepted(GAME));
    const { given, arrive } = holdNextAnswer();
    const off = store.dispatch(toggleAllGameNotifications(GAME));
    await change('gameStatusChanges', true);
    await given;
    arrive();
    await off;
    expect(shown()).toEqual(['gameStatusChanges']);
    await until(() => saves() === 3);
    expect(await saved()).toEqual(['gameStatusChanges']);
  });
});

describe('by default', () => {
  const tick = (notificationKeyUpdated: GameNotification, subscriptionEnabled = true) =>
    store.dispatch(updateDefaultGameNotificationsSubscriptions({ notificationKeyUpdated, subscriptionEnabled }));
  const defaults = () => selectDefaultGameNotificationsEnabled(store.getState());

  test('two quick ticks both count, also for the games to come', async () => {
    await Promise.all([tick('startingLineups', false), tick('otherPlayersSubstitutions')]);
    expect(defaults()).toEqual(['gameStatusChanges', 'otherPlayersSubstitutions']);
    const [game = ''] = Object.values(store.getState().gameNotifications.records).flatMap(Object.keys);
    expect(shown(game)).toEqual(defaults());
    expect(await saved(game)).toEqual(['gameStatusChanges', 'otherPlayersSubstitutions']);
  });

  test('a refused tick is told, and the next one starts from what is saved', async () => {
    api.fault('POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT', '500');
    await Promise.all([tick('startingLineups', false), tick('otherPlayersSubstitutions')]);
    expect(told()).toBe('Save failed');
    expect(defaults()).toEqual(['startingLineups', 'gameStatusChanges', 'otherPlayersSubstitutions']);
  });

  test('they are asked for until they are there, and then no more', async () => {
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
  ])('%i of them are called %p, in French %p', (count, english, french) => {
    const settings = settingsOf((name) => GAME_NOTIFICATIONS.indexOf(name) < count);
    const meta = { arg: undefined, requestId: '' };
    store.dispatch(types.getDefaultGameNotificationsSubscriptions.fulfilled(settings, meta));
    expect(selectDefaultGameNotificationsSubtitle(store.getState())).toBe(english);
    store.dispatch(setUser({ locale: Locales.fr }));
    expect(selectDefaultGameNotificationsSubtitle(store.getState())).toBe(french);
  });
});
