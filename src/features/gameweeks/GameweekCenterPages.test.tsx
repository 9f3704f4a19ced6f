import { act, fireEvent, screen } from '@testing-library/react-native';
import { GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT } from '@/api/endpoints';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { logInWithQuillbit } from '@/store/user/signIn';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GameweekCenterScreen } from './GameweekCenterScreen';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));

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

test('out of season a sport without gameweeks tells of no error', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  changeAnswer(GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT, (answer) => void (answer.gameweeks = []));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(screen.getByText('This data will be available soon')).toBeTruthy();
});

test('a pull of the leaderboards asks again for tournaments that could not be had', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500', { times: 2 });
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  fireEvent.press(screen.getByRole('tab', { name: 'Leaderboards' }));
  await screen.findByRole('button', { name: 'Retry' });
  act(() => void screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh());
  // Later the page asks by itself.
  expect(await screen.findByText('Champion Limited', {}, { timeout: 10_000 })).toBeTruthy();
});

test('whoever signs in again after days finds the current gameweek', async () => {
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  await store.dispatch(logInWithQuillbit('marie', 'quillbit'));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(await screen.findByText('GW 561')).toBeTruthy();
});

test('after weeks, the current gameweek shows as soon as the calendar knows it', async () => {
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK]));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(await screen.findByText('GW 560')).toBeTruthy();
  const later = buildGameweek(562, NEXT_GAMEWEEK.EndDate, '2026-12-21T21:30:00Z');
  act(() => void store.dispatch(fullGameweeksReceived([NEXT_GAMEWEEK, later])));
  expect(await screen.findByText('GW 561')).toBeTruthy();
});
