import type { Clock } from './clock';
import { Fields } from './fields';
import { parseJson, replaceEmptyListsWithNull } from './http';
import { zeroPad } from './numbers';

/** A connection that exchanges text messages with a client. */
interface Socket {
  send: (text: string) => void;
  close: () => void;
}

/** Returns a channel's events later than `after`, up to and including `until`. */
type GetEvents = (channel: string, after: number, until: number) => { event: string; data: object }[];

const PUSH_INTERVAL_MS = 1000;

/**
 * Sends real-time events in the protocol that the app's client uses. Events are only computed for channels with
 * subscribers.
 */
export const createRealTimeServer = (clock: Clock, getEvents: GetEvents, log: (line: string) => void) => {
  const channelsBySocket = new Map<Socket, Set<string>>();
  let sentUntil = clock.now();
  let timer: NodeJS.Timeout | undefined;
  let connectionCount = 0;

  const send = (socket: Socket, event: string, data: object, channel?: string) =>
    socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data, replaceEmptyListsWithNull) }));

  /** Sends all events since the previous call. */
  const pushEvents = () => {
    const [after, until] = [sentUntil, clock.now()];
    sentUntil = until;
    for (const channel of new Set([...channelsBySocket.values()].flatMap((channels) => [...channels]))) {
      const events = until > after ? getEvents(channel, after, until) : [];
      for (const [socket, channels] of channelsBySocket)
        if (channels.has(channel)) for (const { event, data } of events) send(socket, event, data, channel);
    }
  };
  /** Runs the timer only while a channel has subscribers. */
  const updateTimer = () => {
    const isFollowed = [...channelsBySocket.values()].some(({ size }) => size > 0);
    if (isFollowed && !timer) timer = setInterval(pushEvents, PUSH_INTERVAL_MS).unref();
    if (isFollowed || !timer) return;
    clearInterval(timer);
    timer = undefined;
  };

  const subscribe = (socket: Socket, channel: string) => {
    getEvents(channel, clock.now(), clock.now()); // throws if the channel doesn't exist
    if (!timer) sentUntil = clock.now();
    channelsBySocket.get(socket)?.add(channel);
    send(socket, 'pusher_internal:subscription_succeeded', {}, channel);
  };

  const connect = (socket: Socket) => {
    channelsBySocket.set(socket, new Set());
    send(socket, 'pusher:connection_established', {
      socket_id: `1.${zeroPad(++connectionCount)}`,
      activity_timeout: 120,
    });
    return {
      onText: (text: string) => {
        try {
          const message = new Fields(parseJson(text));
          const event = message.text('event');
          const channel = message.record('data').text('channel');
          if (event === 'pusher:ping') send(socket, 'pusher:pong', {});
          if (event === 'pusher:subscribe') subscribe(socket, channel);
          if (event === 'pusher:unsubscribe') channelsBySocket.get(socket)?.delete(channel);
        } catch (error) {
          log(`WebSocket message ${text}: ${String(error)}`);
          send(socket, 'pusher:error', { message: String(error) });
        }
        updateTimer();
      },
      onClose: () => {
        channelsBySocket.delete(socket);
        updateTimer();
      },
    };
  };

  return {
    connect,
    push: pushEvents,
    close: () => {
      for (const socket of channelsBySocket.keys()) socket.close();
      channelsBySocket.clear();
      updateTimer();
    },
  };
};
