import { act, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { setUser } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { useFetchFilterOptions } from './useFetchFilterOptions';
import { usePriceInfo } from './usePriceInfo';
import { useUserStatus } from './useUserStatus';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const ACCESS_TOKEN = `e30.${btoa(JSON.stringify({ sub: 'marie', exp: 4e9 }))}.`;
const RESPONSES_BY_PATH: Record<string, unknown> = {
  'auth/profile': { user: { TermsAccepted: true }, vexaloUser: { VexaloId: 'm1', Slug: 'marie' }, currency: 'gbp' },
  'stats/ethPrice': { eth: { gbp: 2000 } },
};
const Root = () => {
  useUserStatus();
  usePriceInfo();
  return null;
};

test('fetches the profile and exchange rates soon after the network comes back', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers();
  let isOnline = false;
  const requests: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const path = (url as string).split('/apiv2/')[1] ?? '';
    requests.push(path);
    if (!isOnline) throw new TypeError('Network request failed');
    return Response.json(RESPONSES_BY_PATH[path]);
  });
  const advanceMinutes = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * ONE_MINUTE_AS_MS));
  await setSecureStoreKey(SecureStoreKeys.AccessToken, ACCESS_TOKEN);

  const { store } = render(<Root />);
  await advanceMinutes(1.5);
  expect(store.getState()).toMatchObject({ user: { isConnected: true, vexaloId: '' }, utils: { priceInfo: null } });
  isOnline = true;
  await advanceMinutes(1);
  expect(store.getState()).toMatchObject({
    user: { vexaloId: 'm1', mainCurrency: 'gbp' },
    utils: { priceInfo: RESPONSES_BY_PATH['stats/ethPrice'] },
  });
  requests.length = 0;
  await advanceMinutes(5);
  expect(requests).toEqual([]);
});

test('retries the profile request immediately if it fails at startup', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let attempts = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const path = (url as string).split('/apiv2/')[1] ?? '';
    if (path === 'auth/profile' && ++attempts === 1) return Response.json({}, { status: 500 });
    return Response.json(RESPONSES_BY_PATH[path]);
  });
  await setSecureStoreKey(SecureStoreKeys.AccessToken, ACCESS_TOKEN);
  const { store } = render(<Root />);
  await waitFor(() => expect(store.getState().user.mainCurrency).toBe('gbp'));
});

test('refetches the filter lists at the next sign-in if they failed to load before signing out', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}, { status: 400 }));
  const FilterOptionsLoader = () => {
    useFetchFilterOptions();
    return null;
  };
  const { store } = render(<FilterOptionsLoader />);
  const gameweeksRequest = { arg: Sports.VexaloFootball, requestId: '' };
  act(() => void store.dispatch(getAllGameweeksForSport.rejected(undefined, gameweeksRequest)));
  for (const isConnected of [true, false, true]) {
    fetchMock.mockClear();
    await act(async () => void store.dispatch(setUser({ isConnected })));
  }
  expect(fetchMock).toHaveBeenCalledTimes(3);
});
