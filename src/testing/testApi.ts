import { endSession } from '@/api/session';
import { startServer, type ApiServer, type ServerOptions } from '../../server/server';
import { TEST_NOW } from './testNow';

// Only the date stands still: requests, timers and promises go their way.
const MOVING = [
  ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate', 'clearImmediate'] as const),
  ...(['nextTick', 'queueMicrotask', 'hrtime', 'performance'] as const),
  ...(['requestAnimationFrame', 'cancelAnimationFrame', 'requestIdleCallback', 'cancelIdleCallback'] as const),
];

/**
 * Gives a test file a local API of its own, at `TEST_NOW`, on which whoever sends no token is Marie. After each test it
 * is as it was at first, and everything that was asked must have been served. `advance` moves the server's clock alone,
 * and `jest.setSystemTime` the device's.
 */
export const testApi = (options: ServerOptions = {}): ApiServer => {
  let api: ApiServer;
  beforeAll(async () => {
    jest.useFakeTimers({ now: TEST_NOW, doNotFake: MOVING });
    api = await startServer({ as: 'marie', now: TEST_NOW, ...options });
    process.env.EXPO_PUBLIC_API_URL = api.url;
  });
  afterEach(() => {
    const unserved = api.unserved();
    api.reset();
    endSession(); // new records get the ids of earlier ones again
    jest.setSystemTime(TEST_NOW);
    expect(unserved).toEqual([]);
  });
  afterAll(async () => {
    await api.close();
    jest.useRealTimers();
  });
  return new Proxy({} as ApiServer, { get: (_, name: keyof ApiServer) => api[name] });
};
