import { act, screen, waitFor } from '@testing-library/react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { setFavoritePlayer } from '@/store/watchlists/favoritePlayersSlice';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { comeToFront } from '@/testing/appState';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { FavoritePlayerIndicator } from './FavoritePlayerIndicator';
import { PriceAlertIndicator } from './PriceAlertIndicator';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
const api = testApi();
const marks = () => screen.getAllByRole('switch').map((toggle) => toggle.props.accessibilityState.checked);

test('hearts ask once for whom nobody has told of yet, and for nobody after signing out', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  store.dispatch(setFavoritePlayer({ id: 'told' }));
  store.dispatch(setFavoritePlayer({ id: 'told too', isFavorite: true }));
  const players = ['told', 'told too', '', 'p00005', 'p00006'];
  renderScreen(
    'SelectedPlayer',
    () => players.map((id) => <FavoritePlayerIndicator key={id} playerId={id} playerName="" />),
    { store, params: { id: '' } },
  );
  await waitFor(() => expect(marks()).toEqual([false, true, undefined, true, false]));
  const asked = () => api.requests('GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT');
  expect(asked()).toHaveLength(2);

  // Those that were on may have been so by a list that is gone.
  await act(() => store.dispatch(deleteWatchlist('w0003')));
  await waitFor(() => expect(marks()).toEqual([false, false, undefined, true, false]));
  expect(asked()).toHaveLength(4);

  await act(() => store.dispatch(userLoggedOut({ skipRequest: true })));
  expect(marks()).not.toContain(true);
  expect(asked()).toHaveLength(4);
});

test('a failure tells nothing of hearts and bells, which ask again', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  const asked = ['GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT', 'GET_PRICE_ALERTS_ENDPOINT'] as const;
  for (const endpoint of asked) api.fault(endpoint, '500');
  const toggles = (
    <>
      <FavoritePlayerIndicator playerId="p00005" playerName="" />
      <PriceAlertIndicator playerId="p00006" playerName="" />
    </>
  );
  renderScreen('SelectedPlayer', () => toggles, { store, params: { id: '' } });
  await waitFor(() => expect(asked.map((endpoint) => api.requests(endpoint).length)).toEqual([1, 1]));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(marks()).toEqual([undefined, undefined]);

  jest.setSystemTime(Date.now() + ONE_MINUTE_AS_MS);
  for (const isActive of [false, true]) act(() => comeToFront(isActive));
  await waitFor(() => expect(marks()).toEqual([true, false]));
});
