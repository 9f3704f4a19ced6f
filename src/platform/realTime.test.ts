/** State of the mocked Pusher client, and the listeners that the app has registered. */
const client = {
  state: 'connecting',
  reportState: (() => {}) as (state: { current: string }) => void,
  deliverEvent: (() => {}) as (event: string) => void,
};
const connection = {
  get state() {
    return client.state;
  },
  bind: (_: string, reportState: typeof client.reportState) => void (client.reportState = reportState),
};
jest.mock('pusher-js', () => ({
  __esModule: true,
  default: class {
    connection = connection;
    subscribe = () => ({
      unbind_global: () => {},
      bind_global: (deliverEvent: typeof client.deliverEvent) => (client.deliverEvent = deliverEvent),
    });
  },
}));
// Loaded here instead of with an import, so that the mock above applies.
const { getPusherState, realTime } = jest.requireActual<typeof import('./realTime')>('./realTime');

test('reports a broken connection if no channel is subscribed within ten seconds, despite reconnecting', () => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  const changeState = (current: string) => {
    client.state = current;
    client.reportState({ current });
  };
  const reconnectFor = (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      changeState('connected');
      jest.advanceTimersByTime(100);
      changeState('connecting');
      jest.advanceTimersByTime(900);
    }
  };
  realTime.connect();
  realTime.subscribe('game', () => {});
  reconnectFor(9);
  expect(getPusherState()).toBe('CONNECTING');
  reconnectFor(1);
  expect(getPusherState()).toBe('RECONNECTING');
  changeState('unavailable');
  changeState('connecting');
  expect(getPusherState()).toBe('RECONNECTING');
  changeState('connected');
  client.deliverEvent('pusher:subscription_succeeded');
  jest.advanceTimersByTime(60_000);
  expect(getPusherState()).toBe('CONNECTED');
  changeState('connecting');
  expect(getPusherState()).toBe('CONNECTING');
  jest.advanceTimersByTime(10_000);
  expect(getPusherState()).toBe('RECONNECTING');
});
