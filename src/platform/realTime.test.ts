/** The client as it is while sockets open and are closed at once. */
const client = {
  state: 'connecting',
  tell: (() => {}) as (state: { current: string }) => void,
  hear: (() => {}) as (event: string) => void,
};
const connection = {
  get state() {
    return client.state;
  },
  bind: (_: string, tell: typeof client.tell) => void (client.tell = tell),
};
jest.mock('pusher-js', () => ({
  __esModule: true,
  default: class {
    connection = connection;
    subscribe = () => ({ unbind_global: () => {}, bind_global: (hear: typeof client.hear) => (client.hear = hear) });
  },
}));
// Not imported: it takes the client above.
const { getPusherState, realTime } = jest.requireActual<typeof import('./realTime')>('./realTime');

test('a connection counts as broken that has brought no channel in ten seconds, however often it is made', () => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  const go = (current: string) => {
    client.state = current;
    client.tell({ current });
  };
  const flicker = (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      go('connected');
      jest.advanceTimersByTime(100);
      go('connecting');
      jest.advanceTimersByTime(900);
    }
  };
  realTime.connect();
  realTime.subscribe('game', () => {});
  flicker(9);
  expect(getPusherState()).toBe('CONNECTING');
  flicker(1);
  expect(getPusherState()).toBe('RECONNECTING');
  go('unavailable');
  go('connecting');
  expect(getPusherState()).toBe('RECONNECTING');
  go('connected');
  client.hear('pusher:subscription_succeeded');
  jest.advanceTimersByTime(60_000);
  expect(getPusherState()).toBe('CONNECTED');
  go('connecting');
  expect(getPusherState()).toBe('CONNECTING');
  jest.advanceTimersByTime(10_000);
  expect(getPusherState()).toBe('RECONNECTING');
});
