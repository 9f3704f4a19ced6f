import { act } from '@testing-library/react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { render } from '@/testing/render';
import { TEST_NOW } from '@/testing/testNow';
import { useLandingPageRefresh } from './useLandingPageRefresh';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const Page = () => {
  useLandingPageRefresh();
  return null;
};

test('refreshes an outdated page within a minute after the network is back', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers({ now: TEST_NOW });
  let isOnline = true;
  let requestCount = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    if (!isOnline) throw new TypeError('Network request failed');
    if ((url as string).includes('/landing')) requestCount += 1;
    return Response.json({ tiles: [], games: {} });
  });
  const advanceMinutes = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * ONE_MINUTE_AS_MS));

  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie' }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  render(<Page />, store);
  await advanceMinutes(4.5);
  expect(requestCount).toBe(1);
  isOnline = false;
  await advanceMinutes(3);
  isOnline = true;
  await advanceMinutes(1);
  expect(requestCount).toBe(2);
});
