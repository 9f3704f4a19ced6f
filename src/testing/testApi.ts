import { endSession } from '@/api/session';
import { startServer, type ApiServer, type ServerOptions } from '../../server/server';
import { TEST_NOW } from './testNow';

// Timer functions that Jest doesn't fake, so that requests, timers and promises run as usual. Only the date is faked.
const REAL_TIMER_FUNCTIONS = [
  ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate', 'clearImmediate'] as const),
  ...(['nextTick', 'queueMicrotask', 'hrtime', 'performance'] as const),
  ...(['requestAnimationFrame', 'cancelAnimationFrame', 'requestIdleCallback', 'cancelIdleCallback'] as const),
];

/**
 * Starts a local API for a test file, with its clock set to `TEST_NOW`. Requests without a token are handled as
 * Marie's. After each test, the API is reset, and the test fails if the app has sent a request or field that the API
 * doesn't support. `advance` only changes the server's clock, and `jest.setSystemTime` only the device's.
 *
 * What the device stores isn't reset. Another store in the same file restores it with `hydrateCache()`, and may have no
 * gameweeks without that.
 */
export const testApi = (options: ServerOptions = {}): ApiServer => {
  let api: ApiServer;
  beforeAll(async () => {
    jest.useFakeTimers({ now: TEST_NOW, doNotFake: REAL_TIMER_FUNCTIONS });
    api = await startServer({ as: 'marie', now: TEST_NOW, ...options });
    process.env.EXPO_PUBLIC_API_URL = api.url;
  });
  afterEach(() => {
    const unservedRequests = api.unserved();
    api.reset();
    endSession(); // the API reuses ids after a reset, so data stored by id must be cleared
    jest.setSystemTime(TEST_NOW);
    expect(unservedRequests).toEqual([]);
  });
  afterAll(async () => {
    await api.close();
    jest.useRealTimers();
  });
  return new Proxy({} as ApiServer, { get: (_, name: keyof ApiServer) => api[name] });
};
