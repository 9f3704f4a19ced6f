import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import type { AppRoutes } from '@/navigation/routeParameters';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateLineupsOf } from '@/store/results/managersApi';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { comeToFront } from '@/testing/appState';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { ManagerLineupsResults } from './ManagerLineupsResults';
import { RewardOverviewBottomSheet } from './RewardOverviewBottomSheet';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));

const api = testApi();
const manager = { Slug: 'lucas-quincissac-167', Nickname: 'Lucas' };
const start = () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};
const open = (more: Partial<AppRoutes['ManagerLineupsResults']> = {}) => {
  const store = start();
  const params = { managerSlug: manager.Slug, sport: Sports.VexaloFootball, ...more };
  renderScreen('ManagerLineupsResults', ManagerLineupsResults, { params, store });
};
const asked = () => api.requests('GET_VX5_RESULTS_ENDPOINT').length;
const pull = () => act(async () => screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh());

test('another manager’s lineups can be shared but not hidden, and are asked for again after half a minute', async () => {
  open({ manager });
  await screen.findByText('Detailed view');
  expect(screen.getAllByRole('button', { name: 'Share' }).length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', { name: 'Hide lineup' })).toBeNull();
  expect(api.requests('GET_MANAGER_INFO_ENDPOINT')).toEqual([]);
  jest.setSystemTime(TEST_NOW + 30_000);
  await pull();
  expect(asked()).toBe(1);
  jest.setSystemTime(TEST_NOW + 31_000);
  await pull();
  await waitFor(() => expect(asked()).toBe(2));
});

test('who opens himself sees his cards, though his own results never came', async () => {
  open({ managerSlug: 'marie-orvelin', manager: { Slug: 'marie-orvelin', Nickname: 'Marie' } });
  await screen.findByText('Detailed view');
  expect(screen.getAllByText('Full time').length).toBeGreaterThan(0);
});

test('who comes back a day after the gameweek’s end sees the current one', async () => {
  open({ manager });
  await screen.findByText('Detailed view');
  await act(async () => comeToFront(false));
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  await act(async () => comeToFront(true));
  await waitFor(() => expect(api.requests('GET_VX5_RESULTS_ENDPOINT').at(-1)?.path).toContain('/561'));
});

test('what does not come can be asked for at once; his name may come later or never', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  api.fault('GET_MANAGER_INFO_ENDPOINT', '500');
  open();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Detailed view')).toBeTruthy();
});

test('the rewards of a live lineup go on, though the gameweek center shows another gameweek', async () => {
  const store = start();
  await store.dispatch(updateLineupsOf(manager.Slug, LIVE_GAMEWEEK));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  jest.setSystemTime(TEST_NOW + ONE_MINUTE_AS_MS);
  const params = { lineupId: store.getState().footballLineups.ids[0]!, managerSlug: manager.Slug };
  renderScreen('RewardOverview', RewardOverviewBottomSheet, { params, store });
  await waitFor(() => expect(asked()).toBe(2));
  expect(api.requests('GET_VX5_RESULTS_ENDPOINT')[1]?.path).toContain('/560');
});
