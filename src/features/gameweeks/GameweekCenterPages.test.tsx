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
import { changeResponse } from '@/testing/changeResponse';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GameweekCenterScreen } from './GameweekCenterScreen';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));

const api = testApi();

test('retries a failed calendar request and keeps the tab that was selected in the meantime', async () => {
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

test("doesn't show an error for a sport without gameweeks", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  changeResponse(GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT, (response) => void (response.gameweeks = []));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(screen.getByText('This data will be available soon')).toBeTruthy();
});

test('refetches tournaments that failed to load when the leaderboards are pulled to refresh', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500', { times: 2 });
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  fireEvent.press(screen.getByRole('tab', { name: 'Leaderboards' }));
  await screen.findByRole('button', { name: 'Retry' });
  act(() => void screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh());
  // Within this timeout, only the pull to refresh can load the tournaments, not the page's automatic retry.
  expect(await screen.findByText('Champion Limited', {}, { timeout: 10_000 })).toBeTruthy();
});

test('shows the current gameweek when the user signs in again days later', async () => {
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  await store.dispatch(logInWithQuillbit('marie', 'quillbit'));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(await screen.findByText('GW 561')).toBeTruthy();
});

test('shows the current gameweek as soon as the calendar contains it', async () => {
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK]));
  renderScreen('GameweekCenter', GameweekCenterScreen, { store });
  expect(await screen.findByText('GW 560')).toBeTruthy();
  const laterGameweek = buildGameweek(562, NEXT_GAMEWEEK.EndDate, '2026-12-21T21:30:00Z');
  act(() => void store.dispatch(fullGameweeksReceived([NEXT_GAMEWEEK, laterGameweek])));
  expect(await screen.findByText('GW 561')).toBeTruthy();
});
