import Pusher from 'pusher-js';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { testApi } from '@/testing/testApi';
import { channelEvents } from './views/liveEvents';
import { worldOf } from './world/sports';

const api = testApi();

interface Row {
  game: { GameId: string; Status: string; HomeScore: number; AwayScore: number; LiveDetails: { inning: number } };
}
const games = async (sport: string, gameweek: number): Promise<Row[]> =>
  (await (await fetch(`${api.url}apiv2/games/gameweek/${gameweek}?sport=${sport}`)).json()) as Row[];

test.each([
  ['vl_basketball', 120, ['inprogress', 'halftime', 'scheduled', 'closed']],
  ['vl_baseball', 240, ['inprogress', 'inprogress', 'scheduled', 'closed']],
])('in %s, one game runs, one rests, one is about to start and one has ended', async (sport, gameweek, statuses) => {
  expect((await games(sport, gameweek)).slice(0, 4).map(({ game }) => game.Status)).toEqual(statuses);
});

/** A client of the kind that the app has. */
const connect = async () => {
  const client = new Pusher('key', {
    cluster: '',
    wsHost: '127.0.0.1',
    wsPort: Number(new URL(api.url).port),
    forceTLS: false,
    enabledTransports: ['ws'],
    enableStats: false,
  });
  const follow = async (channel: string) => {
    const events: { name: string; data: Record<string, never> }[] = [];
    const subscription = client.subscribe(channel);
    await new Promise((done) => subscription.bind('pusher:subscription_succeeded', done));
    subscription.bind_global((name: string, data: Record<string, never>) => void events.push({ name, data }));
    return events;
  };
  return { client, follow };
};
const settled = () => new Promise((done) => setTimeout(done, 50));

test('whoever follows a game hears what happens, and its end fits the list', async () => {
  const { client, follow } = await connect();
  const [basketball, baseball] = await Promise.all([games('vl_basketball', 120), games('vl_baseball', 240)]);
  const [first, second] = [basketball[0]?.game.GameId, baseball[0]?.game.GameId];
  const plays = await follow(`nba_games_${first}`);
  const pitches = await follow(`mlb_games_${second}`);
  expect([plays, pitches]).toEqual([[], []]);

  api.advance(60_000);
  await settled();
  const after = (await games('vl_basketball', 120))[0]?.game;
  const last = plays.findLast(({ name }) => name === 'nba_live_event')?.data as unknown as {
    play: Record<string, number>;
  };
  expect(plays.length).toBeGreaterThan(10);
  expect(last.play).toMatchObject({ homeScore: after?.HomeScore, awayScore: after?.AwayScore });
  const row = (await games('vl_baseball', 240))[0]?.game;
  expect(pitches.findLast(({ name }) => name === 'mlb_live_event')?.data).toEqual(row);

  const { length } = plays;
  client.unsubscribe(`nba_games_${first}`);
  await settled();
  api.advance(60_000);
  await settled();
  expect(plays).toHaveLength(length);
  client.disconnect();
});

test('a basketball game tells when its break begins, and when it goes on', () => {
  const [game] = worldOf(Sports.VexaloBasketball).schedule(119);
  const { id = '', kickOff = 0 } = game ?? {};
  const statusAfter = (minutes: number) => {
    const until = kickOff + minutes * ONE_MINUTE_AS_MS;
    const events = channelEvents(`nba_games_${id}`, until - 2 * ONE_MINUTE_AS_MS, until);
    return events.findLast(({ event }) => event === 'nba_live_event')?.data;
  };
  expect([59, 61, 77, 135].map(statusAfter)).toMatchObject(
    ['inprogress', 'halftime', 'inprogress', 'closed'].map((gameStatus) => ({ gameStatus })),
  );
});
