import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GameweekCenterScreen } from './GameweekCenterScreen';

const api = testApi();

test('a sport whose calendar could not be had asks for it again, and keeps the tab that was chosen since', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  api.fault('GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '500');
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBaseball));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  fireEvent.press(screen.getByRole('tab', { name: 'Lineups' }));
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByText(/^GW 240/);
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  screen.getByRole('tab', { name: 'Lineups', selected: true });
});
