import { prefetch, takePrefetchedResponse } from './prefetch';
import { endSession } from './session';

const fetchMock = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let time = 0;
  fetchMock.mockReset().mockImplementation(async () => Response.json({ time: ++time }));
});
const prefetchProfile = async () => {
  prefetch('profile');
  await new Promise(setImmediate);
};
const takeProfile = async () => (await takePrefetchedResponse<{ time: number }>('profile')) as object;

test('uses a prefetched response once', async () => {
  await prefetchProfile();
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(await takeProfile()).toMatchObject({ data: { time: 1 } });
  expect(await takeProfile()).toMatchObject({ data: { time: 2 } });
});

test.each([
  ['is too old', () => jest.setSystemTime(Date.now() + 10_000)],
  ['belongs to the previous session', endSession],
])('refetches a response that %s', async (_, expire) => {
  await prefetchProfile();
  expire();
  expect(await takeProfile()).toMatchObject({ data: { time: 2 } });
});

test('refetches if the prefetch returned 401, so that the session is renewed', async () => {
  fetchMock.mockResolvedValueOnce(new Response('{}', { status: 401 }));
  await prefetchProfile();
  expect(await takeProfile()).toMatchObject({ data: { time: 1 } });
});
