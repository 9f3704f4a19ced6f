import { act, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { setUser } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { useLeagues } from './useLeagues';
import { usePriceInfo } from './usePriceInfo';
import { useUserStatus } from './useUserStatus';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const ACCESS_TOKEN = `e30.${btoa(JSON.stringify({ sub: 'marie', exp: 4e9 }))}.`;
const ANSWERS: Record<string, unknown> = {
  'auth/profile': { user: { TermsAccepted: true }, vexaloUser: { VexaloId: 'm1', Slug: 'marie' }, currency: 'gbp' },
  'stats/ethPrice': { eth: { gbp: 2000 } },
};
const Root = () => {
  useUserStatus();
  usePriceInfo();
  return null;
};

test('who starts without a network has his profile and the rates soon after its return', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers();
  let isOnline = false;
  const asked: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const path = (url as string).split('/apiv2/')[1] ?? '';
    asked.push(path);
    if (!isOnline) throw new TypeError('Network request failed');
    return Response.json(ANSWERS[path]);
  });
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * ONE_MINUTE_AS_MS));
  await setSecureStoreKey(SecureStoreKeys.AccessToken, ACCESS_TOKEN);

  const { store } = render(<Root />);
  await pass(1.5);
  expect(store.getState()).toMatchObject({ user: { isConnected: true, vexaloId: '' }, utils: { priceInfo: null } });
  isOnline = true;
  await pass(1);
  expect(store.getState()).toMatchObject({
    user: { vexaloId: 'm1', mainCurrency: 'gbp' },
    utils: { priceInfo: ANSWERS['stats/ethPrice'] },
  });
  asked.length = 0;
  await pass(5);
  expect(asked).toEqual([]);
});

test('who is refused his profile at the start has it at the second try', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let tries = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const path = (url as string).split('/apiv2/')[1] ?? '';
    if (path === 'auth/profile' && ++tries === 1) return Response.json({}, { status: 500 });
    return Response.json(ANSWERS[path]);
  });
  await setSecureStoreKey(SecureStoreKeys.AccessToken, ACCESS_TOKEN);
  const { store } = render(<Root />);
  await waitFor(() => expect(store.getState().user.mainCurrency).toBe('gbp'));
});

test('what filters offer is asked for at the next sign-in if it was refused as the last one ended', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}, { status: 400 }));
  const Lists = () => {
    useLeagues();
    return null;
  };
  const { store } = render(<Lists />);
  const calendar = { arg: Sports.VexaloFootball, requestId: '' };
  act(() => void store.dispatch(getAllGameweeksForSport.rejected(undefined, calendar)));
  for (const isConnected of [true, false, true]) {
    ask.mockClear();
    await act(async () => void store.dispatch(setUser({ isConnected })));
  }
  expect(ask).toHaveBeenCalledTimes(3);
});
