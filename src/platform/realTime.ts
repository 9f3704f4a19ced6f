import Pusher, { type Options } from 'pusher-js'; // requires `@react-native-community/netinfo` on native
import { config } from './config';

export const PusherConnectionStates = {
  Connecting: 'CONNECTING',
  Connected: 'CONNECTED',
  Disconnected: 'DISCONNECTED',
  Disconnecting: 'DISCONNECTING',
  Reconnecting: 'RECONNECTING',
} as const;
export type PusherConnectionStates = (typeof PusherConnectionStates)[keyof typeof PusherConnectionStates];

const CONNECTION_STATES_BY_CLIENT_STATE: Record<string, PusherConnectionStates> = {
  connecting: PusherConnectionStates.Connecting,
  connected: PusherConnectionStates.Connected,
  unavailable: PusherConnectionStates.Reconnecting,
};

/**
 * If no event arrives for `activityTimeout`, the client checks the connection, which can be lost without notice, for
 * example when the device leaves its Wi-Fi. The server must reply within `pongTimeout`.
 */
const TIMEOUT_OPTIONS = { activityTimeout: 20_000, pongTimeout: 10_000 };

/** Returns the options of the Pusher client. Without a cluster, events come from the API's host. */
const getClientOptions = (cluster: string): Options => {
  if (cluster) return { cluster };
  const { protocol, hostname, port } = new URL(config.apiUrl());
  return {
    cluster,
    wsHost: hostname,
    wsPort: Number(port || 80),
    wssPort: Number(port || 443),
    forceTLS: protocol === 'https:',
    enabledTransports: ['ws'],
    enableStats: false,
  };
};

let client: Pusher | undefined;
const listeners = new Set<() => void>();
const notifyListeners = () => listeners.forEach((listener) => listener());

/**
 * If no channel is subscribed within this time, the connection counts as broken, even if it is reopened several times.
 */
const SUBSCRIBE_TIMEOUT_MS = 10_000;
let isConnectionBroken = false;
let subscribeTimer: ReturnType<typeof setTimeout> | undefined;
const setConnectionBroken = (isBroken: boolean) => {
  clearTimeout(subscribeTimer);
  subscribeTimer = undefined;
  isConnectionBroken = isBroken;
  notifyListeners();
};
const handleStateChange = ({ current }: { current: string }) => {
  if (current !== 'connecting' && current !== 'connected') return setConnectionBroken(current === 'unavailable');
  subscribeTimer ??= setTimeout(setConnectionBroken, SUBSCRIBE_TIMEOUT_MS, true);
  notifyListeners();
};

export const getPusherState = (): PusherConnectionStates => {
  const state =
    CONNECTION_STATES_BY_CLIENT_STATE[client?.connection.state ?? ''] ?? PusherConnectionStates.Disconnected;
  return isConnectionBroken ? PusherConnectionStates.Reconnecting : state;
};

/**
 * The app's only connection for real-time events. It is opened when first needed, and subscribes to its channels again
 * after an interruption.
 */
export const realTime = {
  connect: () => {
    if (client) client.connect();
    else {
      // On web, the import is the class itself. On native, it is an object that contains the class.
      const { Pusher: Client = Pusher } = Pusher as typeof Pusher & { Pusher?: typeof Pusher };
      client = new Client(config.realTimeKey, { ...getClientOptions(config.realTimeCluster), ...TIMEOUT_OPTIONS });
      client.connection.bind('state_change', handleStateChange);
      handleStateChange({ current: client.connection.state });
    }
  },
  /**
   * Calls the listener when the result of `getPusherState` may have changed. Returns a function that removes the
   * listener.
   */
  onStateChange: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  disconnect: () => client?.disconnect(),
  /**
   * Subscribes to a channel and passes the name and data of each event to `onEvent`. `connect` must be called first.
   * `onSubscribed` is called once the subscription succeeds, and again after each interruption. Events that are sent
   * before that are lost.
   */
  subscribe: (
    channel: string,
    onEvent: (name: string, data: unknown) => void,
    onSubscribed?: (isResubscribed: boolean) => void,
  ) => {
    const subscription = client?.subscribe(channel);
    // If a channel is unsubscribed while its subscription is pending, the client later returns the same channel with
    // its old listener.
    subscription?.unbind_global();
    let isResubscribed = false;
    subscription?.bind_global((name: string, data: unknown) => {
      if (!name.startsWith('pusher:')) return onEvent(name, data);
      if (name !== 'pusher:subscription_succeeded') return;
      setConnectionBroken(false);
      onSubscribed?.(isResubscribed);
      isResubscribed = true;
    });
  },
  unsubscribe: (channel: string) => client?.unsubscribe(channel),
};
