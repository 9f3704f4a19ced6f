interface States {
  previous: string;
  current: string;
}
/** The client as it is while sockets open and are closed at once. */
const client = { state: 'connecting', tell: (() => {}) as (states: States) => void };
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
  },
}));
// Not imported: it takes the client above.
const { getPusherState, realTime } = jest.requireActual<typeof import('./realTime')>('./realTime');

test('a connection that is tried again and again counts as broken after ten seconds', () => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  const go = (current: string) => {
    const previous = client.state;
    client.state = current;
    client.tell({ previous, current });
  };
  const told: string[] = [];
  realTime.onStateChange(() => told.push(getPusherState()));
  realTime.connect();
  jest.advanceTimersByTime(9999);
  expect(told).toEqual(['CONNECTING']);
  jest.advanceTimersByTime(1);
  expect(told).toEqual(['CONNECTING', 'RECONNECTING']);
  go('unavailable');
  go('connecting');
  expect(getPusherState()).toBe('RECONNECTING');
  go('connected');
  go('connecting');
  expect(getPusherState()).toBe('CONNECTING');
  jest.advanceTimersByTime(10_000);
  expect(getPusherState()).toBe('RECONNECTING');
});
