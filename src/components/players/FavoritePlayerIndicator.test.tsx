import { act, screen, waitFor } from '@testing-library/react-native';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { setFavoritePlayer } from '@/store/watchlists/favoritePlayersSlice';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { FavoritePlayerIndicator } from './FavoritePlayerIndicator';

const api = testApi();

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
  const marks = () => screen.getAllByRole('switch').map((heart) => heart.props.accessibilityState.checked);
  await waitFor(() => expect(marks()).toEqual([false, true, false, true, false]));
  const asked = () => api.requests('GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT');
  expect(asked()).toHaveLength(2);

  // Those that were on may have been so by a list that is gone.
  await act(() => store.dispatch(deleteWatchlist('w0003')));
  await waitFor(() => expect(marks()).toEqual([false, false, false, true, false]));
  expect(asked()).toHaveLength(4);

  await act(() => store.dispatch(userLoggedOut({ skipRequest: true })));
  expect(marks()).not.toContain(true);
  expect(asked()).toHaveLength(4);
});
