import { Currencies } from '@/constants/currencies';
import { hostSnackbar, showSnackbar } from '@/platform/snackbar';
import { pinGame } from '@/store/games/operations';
import { updateDefaultGameNotificationsSubscriptions } from '@/store/notifications/defaultOperations';
import { toggleAllGameNotifications, updateGameNotificationsAction } from '@/store/notifications/gameOperations';
import { toggleMarketNotifications } from '@/store/notifications/operations';
import { createStore } from '@/store/store';
import { updateSecondaryCurrency } from '@/store/user/account';
import { toggleFollowWatchlist } from '@/store/watchlists/operations';
import { setWatchlist } from '@/store/watchlists/watchlistsSlice';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';

testApi();

const gameId = 'f02450000';
const notificationKeyUpdated = 'startingLineups';
test.each([
  ['a setting', () => updateSecondaryCurrency(Currencies.usd)],
  ['a pin', () => pinGame({ gameId, pin: true })],
  ['a follow', () => toggleFollowWatchlist('w1')],
  ['a notification', () => updateGameNotificationsAction(gameId, notificationKeyUpdated, true)],
  ['all notifications of a game', () => toggleAllGameNotifications(gameId)],
  [
    'a notification of every game',
    () => updateDefaultGameNotificationsSubscriptions({ notificationKeyUpdated, subscriptionEnabled: true }),
  ],
  ['notifications of the market', toggleMarketNotifications],
])('whoever changes %s sees no refusal from before', async (_, change) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setWatchlist({ id: 'w1' } as never));
  const draw = jest.fn();
  const end = hostSnackbar(draw);
  jest.spyOn(Date, 'now').mockReturnValueOnce(0);
  showSnackbar({ text: 'Save failed' });
  await store.dispatch(change() as never);
  await until(() => draw.mock.calls.length > 1);
  expect(draw).toHaveBeenLastCalledWith(undefined);
  end();
});
