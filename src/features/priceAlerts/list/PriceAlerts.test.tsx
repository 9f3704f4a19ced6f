import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { PriceAlerts } from './PriceAlerts';

const api = testApi();
const PATIENT = { timeout: 20_000 }; // a busy machine takes its time

test('a list that does not come is told and asked for again; an alert goes once the server has deleted it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('GET_PRICE_ALERTS_ENDPOINT', '500');
  const store = createStore();
  store.dispatch(setUser({ isConnected: true }));
  renderScreen('ScoutPlayers', () => <PriceAlerts />, { store });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }, PATIENT));
  expect(screen.queryByText('No price alerts set')).toBeNull();

  const alert = { name: 'Elliot Yarvetch' };
  const remove = async () =>
    fireEvent(await screen.findByRole('link', alert, PATIENT), 'accessibilityAction', {
      nativeEvent: { actionName: 'delete' },
    });
  api.fault('PRICE_ALERT_ENDPOINT', '500');
  await remove();
  const getMessage = () => store.getState().utils.snackbarMessage;
  await waitFor(() => expect(getMessage()).toBe('There was an error, please try again'), PATIENT);
  await remove();
  await waitFor(() => expect(screen.queryByRole('link', alert)).toBeNull(), PATIENT);
  screen.getAllByRole('link', { name: 'Riku Fujokabe' });
});
