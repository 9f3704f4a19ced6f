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

test('a page that grew old without a network is new again within a minute of its return', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers({ now: TEST_NOW });
  let isOnline = true;
  let asked = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    if (!isOnline) throw new TypeError('Network request failed');
    if ((url as string).includes('/landing')) asked += 1;
    return Response.json({ tiles: [], games: {} });
  });
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * ONE_MINUTE_AS_MS));

  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie' }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  render(<Page />, store);
  await pass(4.5);
  expect(asked).toBe(1);
  isOnline = false;
  await pass(3);
  isOnline = true;
  await pass(1);
  expect(asked).toBe(2);
});
