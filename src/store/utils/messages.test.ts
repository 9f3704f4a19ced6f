import { Currencies } from '@/constants/currencies';
import { setSnackbarRenderer, showSnackbar } from '@/platform/snackbar';
import { pinGame } from '@/store/games/operations';
import { createPreset } from '@/store/market/presets';
import { updateDefaultGameNotificationsSubscriptions } from '@/store/notifications/defaultOperations';
import { toggleAllGameNotifications, updateGameNotificationsAction } from '@/store/notifications/gameOperations';
import { toggleMarketNotifications } from '@/store/notifications/operations';
import { createStore } from '@/store/store';
import { updateFavoriteScarcity, updateSecondaryCurrency } from '@/store/user/account';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { toggleFollowWatchlist } from '@/store/watchlists/operations';
import { setWatchlist } from '@/store/watchlists/watchlistsSlice';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';

testApi();

const gameId = 'f02450000';
const notificationKeyUpdated = 'startingLineups';
test.each([
  ['a setting', () => updateSecondaryCurrency(Currencies.usd)],
  ['a pin', () => pinGame({ gameId, pin: true })],
  ['whether a watchlist is followed', () => toggleFollowWatchlist('w1')],
  ['a game notification', () => updateGameNotificationsAction(gameId, notificationKeyUpdated, true)],
  ['all notifications of a game', () => toggleAllGameNotifications(gameId)],
  [
    'a notification for all games',
    () => updateDefaultGameNotificationsSubscriptions({ notificationKeyUpdated, subscriptionEnabled: true }),
  ],
  ['market notifications', toggleMarketNotifications],
])('changing %s hides an earlier error message', async (_, createAction) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setWatchlist({ id: 'w1' } as never));
  const render = jest.fn();
  const removeRenderer = setSnackbarRenderer(render);
  jest.spyOn(Date, 'now').mockReturnValueOnce(0);
  showSnackbar({ text: 'Save failed' });
  await store.dispatch(createAction() as never);
  await waitUntil(() => render.mock.calls.length > 1);
  expect(render).toHaveBeenLastCalledWith(undefined);
  removeRenderer();
});

test.each([
  ['an account setting', () => updateFavoriteScarcity('RARE')],
  ['a pin', () => pinGame({ gameId, pin: true })],
  ['a filter preset', () => createPreset({ forAuctions: true, presetName: 'Mine' })],
  ['all notifications of a game', () => toggleAllGameNotifications(gameId)],
])('a late response to a change of %s shows no error to the next user', async (_, createAction) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  const { responded, arrive } = holdNextResponse();
  const change = store.dispatch(createAction() as never) as Promise<unknown>;
  await responded;
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  store.dispatch(setUser({ isConnected: true }));
  arrive();
  await change;
  expect(store.getState().utils.snackbarMessage).toBe('');
});
