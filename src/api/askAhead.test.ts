import { askAhead, askedAhead } from './askAhead';
import { endSession } from './session';

const fetched = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let time = 0;
  fetched.mockReset().mockImplementation(async () => Response.json({ time: ++time }));
});
const askAndWait = async () => {
  askAhead('profile');
  await new Promise(setImmediate);
};
const answer = async () => (await askedAhead<{ time: number }>('profile')) as object;

test('what was asked ahead answers one question', async () => {
  await askAndWait();
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(await answer()).toMatchObject({ data: { time: 1 } });
  expect(await answer()).toMatchObject({ data: { time: 2 } });
});

test.each([
  ['has waited for long', () => jest.setSystemTime(Date.now() + 10_000)],
  ['is the last manager’s', endSession],
])('an answer that %s is asked for again', async (_, happen) => {
  await askAndWait();
  happen();
  expect(await answer()).toMatchObject({ data: { time: 2 } });
});

test('a sign-in that is refused is renewed by the question itself', async () => {
  fetched.mockResolvedValueOnce(new Response('{}', { status: 401 }));
  await askAndWait();
  expect(await answer()).toMatchObject({ data: { time: 1 } });
});
