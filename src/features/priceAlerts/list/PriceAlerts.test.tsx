import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { PriceAlerts } from './PriceAlerts';

const api = testApi();
const LONG_TIMEOUT = { timeout: 20_000 }; // long enough for a busy machine

test('shows a retry button if the list fails to load, and removes an alert only after the server has deleted it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('GET_PRICE_ALERTS_ENDPOINT', '500');
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  renderScreen('ScoutPlayers', () => <PriceAlerts />, { store });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }, LONG_TIMEOUT));
  expect(screen.queryByText('No price alerts set')).toBeNull();

  const alertLink = { name: 'Elliot Yarvetch' };
  const deleteAlert = async () =>
    fireEvent(await screen.findByRole('link', alertLink, LONG_TIMEOUT), 'accessibilityAction', {
      nativeEvent: { actionName: 'delete' },
    });
  api.fault('PRICE_ALERT_ENDPOINT', '500');
  await deleteAlert();
  const getSnackbarMessage = () => store.getState().utils.snackbarMessage;
  await waitFor(() => expect(getSnackbarMessage()).toBe('There was an error, please try again'), LONG_TIMEOUT);
  await deleteAlert();
  await waitFor(() => expect(screen.queryByRole('link', alertLink)).toBeNull(), LONG_TIMEOUT);
  screen.getAllByRole('link', { name: 'Riku Fujokabe' });
});
