import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import type { RouteParameters } from '@/navigation/routeParameters';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateManagerLineups } from '@/store/results/managersApi';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setAppActive } from '@/testing/appState';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { ManagerLineupsResults } from './ManagerLineupsResults';
import { RewardOverviewBottomSheet } from './RewardOverviewBottomSheet';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));

const api = testApi();
const manager = { Slug: 'lucas-quincissac-167', Nickname: 'Lucas' };
const createTestStore = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};
const openLineups = (extraParams: Partial<RouteParameters['ManagerLineupsResults']> = {}) => {
  const store = createTestStore();
  const params = { managerSlug: manager.Slug, sport: Sports.VexaloFootball, ...extraParams };
  renderScreen('ManagerLineupsResults', ManagerLineupsResults, { params, store });
};
const getRequestCount = () => api.requests('GET_VX5_RESULTS_ENDPOINT').length;
const pullToRefresh = () => act(async () => screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh());

test('lets the user share but not hide another manager’s lineups, and refetches them only after 30 seconds', async () => {
  openLineups({ manager });
  await screen.findByText('Detailed view');
  expect(screen.getAllByRole('button', { name: 'Share' }).length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', { name: 'Hide lineup' })).toBeNull();
  expect(api.requests('GET_MANAGER_INFO_ENDPOINT')).toEqual([]);
  jest.setSystemTime(TEST_NOW + 30_000);
  await pullToRefresh();
  expect(getRequestCount()).toBe(1);
  jest.setSystemTime(TEST_NOW + 31_000);
  await pullToRefresh();
  await waitFor(() => expect(getRequestCount()).toBe(2));
});

test('shows the cards in the user’s own lineups even if these lineups were never loaded before', async () => {
  openLineups({ managerSlug: 'marie-orvelin', manager: { Slug: 'marie-orvelin', Nickname: 'Marie' } });
  await screen.findByText('Detailed view');
  expect(screen.getAllByText('Full time').length).toBeGreaterThan(0);
});

test('switches to the current gameweek when the user returns to the app a day after the selected gameweek has ended', async () => {
  openLineups({ manager });
  await screen.findByText('Detailed view');
  await act(async () => setAppActive(false));
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  await act(async () => setAppActive(true));
  await waitFor(() => expect(api.requests('GET_VX5_RESULTS_ENDPOINT').at(-1)?.path).toContain('/561'));
});

test('lets the user retry immediately after the lineups fail to load, even if the manager’s name is missing', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  api.fault('GET_MANAGER_INFO_ENDPOINT', '500');
  openLineups();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Detailed view')).toBeTruthy();
});

test('keeps refreshing the rewards of a live lineup while another gameweek is selected', async () => {
  const store = createTestStore();
  await store.dispatch(updateManagerLineups(manager.Slug, LIVE_GAMEWEEK));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  jest.setSystemTime(TEST_NOW + ONE_MINUTE_AS_MS);
  const params = { lineupId: store.getState().footballLineups.ids[0]!, managerSlug: manager.Slug };
  renderScreen('RewardOverview', RewardOverviewBottomSheet, { params, store });
  await waitFor(() => expect(getRequestCount()).toBe(2));
  expect(api.requests('GET_VX5_RESULTS_ENDPOINT')[1]?.path).toContain('/560');
});
