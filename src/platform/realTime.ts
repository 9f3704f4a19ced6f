import Pusher, { type Options } from 'pusher-js'; // on phones it loads `@react-native-community/netinfo` by itself
import { config } from './config';

export const PusherConnectionStates = {
  Connecting: 'CONNECTING',
  Connected: 'CONNECTED',
  Disconnected: 'DISCONNECTED',
  Disconnecting: 'DISCONNECTING',
  Reconnecting: 'RECONNECTING',
} as const;
export type PusherConnectionStates = (typeof PusherConnectionStates)[keyof typeof PusherConnectionStates];

const STATES: Record<string, PusherConnectionStates> = {
  connecting: PusherConnectionStates.Connecting,
  connected: PusherConnectionStates.Connected,
  unavailable: PusherConnectionStates.Reconnecting,
};

/** A line can end unsaid, as when a phone leaves its Wi-Fi: after so long without an event it is asked whether it lives. */
const WATCH = { activityTimeout: 20_000, pongTimeout: 10_000 };

/** Without a cluster the API's own host sends the events. */
const optionsOf = (cluster: string): Options => {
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
const tellListeners = () => listeners.forEach((changed) => changed());

/** So long it may take until a channel is followed, however often the connection is made and closed meanwhile. */
const PATIENCE_MS = 10_000;
let isOverdue = false;
let patience: ReturnType<typeof setTimeout> | undefined;
const endPatience = (isBroken: boolean) => {
  clearTimeout(patience);
  patience = undefined;
  isOverdue = isBroken;
  tellListeners();
};
const followState = ({ current }: { current: string }) => {
  if (current !== 'connecting' && current !== 'connected') return endPatience(current === 'unavailable');
  patience ??= setTimeout(endPatience, PATIENCE_MS, true);
  tellListeners();
};

export const getPusherState = (): PusherConnectionStates => {
  const state = STATES[client?.connection.state ?? ''] ?? PusherConnectionStates.Disconnected;
  return isOverdue ? PusherConnectionStates.Reconnecting : state;
};

/** The one connection to the live events. It is made when it is first wanted, and takes its channels up again. */
export const realTime = {
  connect: () => {
    if (client) client.connect();
    else {
      // The package is this class in browsers; on phones it holds it by name.
      const { Pusher: Client = Pusher } = Pusher as typeof Pusher & { Pusher?: typeof Pusher };
      client = new Client(config.realTimeKey, { ...optionsOf(config.realTimeCluster), ...WATCH });
      client.connection.bind('state_change', followState);
      followState({ current: client.connection.state });
    }
  },
  /** Calls back whenever `getPusherState` may tell something else, until the returned function is called. */
  onStateChange: (changed: () => void) => {
    listeners.add(changed);
    return () => void listeners.delete(changed);
  },
  disconnect: () => client?.disconnect(),
  /**
   * Events come with their name and their record. The connection has to be made before. What happened until
   * `onFollowed`, at first and again after each broken connection, never comes.
   */
  subscribe: (
    channel: string,
    onEvent: (name: string, record: unknown) => void,
    onFollowed?: (isAgain: boolean) => void,
  ) => {
    const followed = client?.subscribe(channel);
    // One that was given up before it had begun is handed out again, with its old listener.
    followed?.unbind_global();
    let isAgain = false;
    followed?.bind_global((name: string, record: unknown) => {
      if (!name.startsWith('pusher:')) return onEvent(name, record);
      if (name !== 'pusher:subscription_succeeded') return;
      endPatience(false);
      onFollowed?.(isAgain);
      isAgain = true;
    });
  },
  unsubscribe: (channel: string) => client?.unsubscribe(channel),
};
