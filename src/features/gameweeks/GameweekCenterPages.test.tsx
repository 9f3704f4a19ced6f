import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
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

test('whoever signs in again after days finds the current gameweek', async () => {
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(await screen.findByText('GW 561')).toBeTruthy();
});
