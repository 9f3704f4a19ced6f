import { act, screen, waitFor } from '@testing-library/react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { setFavoritePlayer } from '@/store/watchlists/favoritePlayersSlice';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { setAppActive } from '@/testing/appState';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { FavoritePlayerIndicator } from './FavoritePlayerIndicator';
import { PriceAlertIndicator } from './PriceAlertIndicator';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
const api = testApi();
const getCheckedStates = () => screen.getAllByRole('switch').map((toggle) => toggle.props.accessibilityState.checked);

test('hearts only fetch their state if it isn’t in the store, and never after sign-out', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  store.dispatch(setFavoritePlayer({ id: 'not favorite' }));
  store.dispatch(setFavoritePlayer({ id: 'favorite', isFavorite: true }));
  const playerIds = ['not favorite', 'favorite', '', 'p00005', 'p00006'];
  renderScreen(
    'SelectedPlayer',
    () => playerIds.map((id) => <FavoritePlayerIndicator key={id} playerId={id} playerName="" />),
    { store, params: { id: '' } },
  );
  await waitFor(() => expect(getCheckedStates()).toEqual([false, true, undefined, true, false]));
  const requests = () => api.requests('GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT');
  expect(requests()).toHaveLength(2);

  // The deleted watchlist may have been a player's only one, so hearts that were on fetch their state again
  await act(() => store.dispatch(deleteWatchlist('w0003')));
  await waitFor(() => expect(getCheckedStates()).toEqual([false, false, undefined, true, false]));
  expect(requests()).toHaveLength(4);

  await act(() => store.dispatch(userLoggedOut({ skipRequest: true })));
  expect(getCheckedStates()).not.toContain(true);
  expect(requests()).toHaveLength(4);
});

test('hearts and bells stay neutral after a failed request, then retry when the user returns to the app', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  const requests = ['GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT', 'GET_PRICE_ALERTS_ENDPOINT'] as const;
  for (const endpoint of requests) api.fault(endpoint, '500');
  const toggles = (
    <>
      <FavoritePlayerIndicator playerId="p00005" playerName="" />
      <PriceAlertIndicator playerId="p00006" playerName="" />
    </>
  );
  renderScreen('SelectedPlayer', () => toggles, { store, params: { id: '' } });
  await waitFor(() => expect(requests.map((endpoint) => api.requests(endpoint).length)).toEqual([1, 1]));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(getCheckedStates()).toEqual([undefined, undefined]);

  jest.setSystemTime(Date.now() + ONE_MINUTE_AS_MS);
  for (const isActive of [false, true]) act(() => setAppActive(isActive));
  await waitFor(() => expect(getCheckedStates()).toEqual([true, false]));
});
