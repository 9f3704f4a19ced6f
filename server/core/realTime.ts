import type { Clock } from './clock';
import { Fields } from './fields';
import { parseJson, writeList } from './http';
import { padded } from './numbers';

/** One that follows: it carries texts both ways. */
interface Socket {
  send: (text: string) => void;
  close: () => void;
}

/** What happens on a channel after an instant, until another. */
type EventsOf = (channel: string, after: number, until: number) => { event: string; data: object }[];

const TICK = 1000;

/**
 * Real-time events in the protocol that the app's client speaks. Nothing is worked out for a channel that nobody
 * follows.
 */
export const createRealTime = (clock: Clock, eventsOf: EventsOf, log: (line: string) => void) => {
  const followers = new Map<Socket, Set<string>>();
  let sent = clock.now();
  let timer: NodeJS.Timeout | undefined;
  let count = 0;

  const send = (socket: Socket, event: string, data: object, channel?: string) =>
    socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data, writeList) }));

  /** Sends what has happened since the last time. */
  const push = () => {
    const [after, until] = [sent, clock.now()];
    sent = until;
    for (const channel of new Set([...followers.values()].flatMap((channels) => [...channels]))) {
      const events = until > after ? eventsOf(channel, after, until) : [];
      for (const [socket, channels] of followers)
        if (channels.has(channel)) for (const { event, data } of events) send(socket, event, data, channel);
    }
  };
  /** Runs only while somebody follows something. */
  const keepTime = () => {
    const isFollowed = [...followers.values()].some(({ size }) => size > 0);
    if (isFollowed && !timer) timer = setInterval(push, TICK).unref();
    if (isFollowed || !timer) return;
    clearInterval(timer);
    timer = undefined;
  };

  const follow = (socket: Socket, channel: string) => {
    eventsOf(channel, clock.now(), clock.now()); // refuses a channel that nobody can follow
    if (!timer) sent = clock.now();
    followers.get(socket)?.add(channel);
    send(socket, 'pusher_internal:subscription_succeeded', {}, channel);
  };

  const connect = (socket: Socket) => {
    followers.set(socket, new Set());
    send(socket, 'pusher:connection_established', { socket_id: `1.${padded(++count)}`, activity_timeout: 120 });
    return {
      onText: (text: string) => {
        try {
          const message = new Fields(parseJson(text));
          const event = message.text('event');
          const channel = message.record('data').text('channel');
          if (event === 'pusher:ping') send(socket, 'pusher:pong', {});
          if (event === 'pusher:subscribe') follow(socket, channel);
          if (event === 'pusher:unsubscribe') followers.get(socket)?.delete(channel);
        } catch (error) {
          log(`${text}: ${String(error)}`);
          send(socket, 'pusher:error', { message: String(error) });
        }
        keepTime();
      },
      onClose: () => {
        followers.delete(socket);
        keepTime();
      },
    };
  };

  return {
    connect,
    push,
    close: () => {
      for (const socket of followers.keys()) socket.close();
      followers.clear();
      keepTime();
    },
  };
};
