import { act, screen, waitFor } from '@testing-library/react-native';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setAppActive } from '@/testing/appState';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GameweekCenterRewards } from './GameweekCenterRewards';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));

const api = testApi();

test('loads the rewards of the new gameweek when it changes while the page is open', async () => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  renderScreen('GameweekCenterRewards', GameweekCenterRewards, { store });
  await screen.findByText('Total rewards');
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(screen.queryByText('Total rewards')).toBeNull();
  expect(await screen.findByText('Total rewards')).toBeTruthy();
});

test('refetches the rewards of a past gameweek when the user returns to the app a day later', async () => {
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_DAY_AS_MS);
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  renderScreen('GameweekCenterRewards', GameweekCenterRewards, { store });
  await screen.findByText('Total rewards');
  await act(async () => setAppActive(false));
  jest.setSystemTime(Date.now() + ONE_DAY_AS_MS);
  await act(async () => setAppActive(true));
  const getRewardRequests = () => api.requests('GET_GAMEWEEK_CENTER_REWARDS');
  await waitFor(() => expect(getRewardRequests()).toHaveLength(4));
  expect(getRewardRequests().at(-1)?.path).toContain(LIVE_GAMEWEEK.Id);
});
