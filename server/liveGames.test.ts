import Pusher from 'pusher-js';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { testApi } from '@/testing/testApi';
import { getChannelEvents } from './views/liveEvents';
import { getWorld } from './world/sports';

const api = testApi();

interface GameRow {
  game: { GameId: string; Status: string; HomeScore: number; AwayScore: number; LiveDetails: { inning: number } };
}
const fetchGames = async (sport: string, gameweek: number): Promise<GameRow[]> =>
  (await (await fetch(`${api.url}apiv2/games/gameweek/${gameweek}?sport=${sport}`)).json()) as GameRow[];

test.each([
  ['vl_basketball', 120, ['inprogress', 'halftime', 'scheduled', 'closed']],
  ['vl_baseball', 240, ['inprogress', 'inprogress', 'scheduled', 'closed']],
])(
  '%s has one live game, one at a break, one about to start and one that has ended',
  async (sport, gameweek, statuses) => {
    expect((await fetchGames(sport, gameweek)).slice(0, 4).map(({ game }) => game.Status)).toEqual(statuses);
  },
);

/** Connects with the same client library as the app. */
const connectClient = async () => {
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
    await new Promise((resolve) => subscription.bind('pusher:subscription_succeeded', resolve));
    subscription.bind_global((name: string, data: Record<string, never>) => void events.push({ name, data }));
    return events;
  };
  return { client, follow };
};
const waitForEvents = () => new Promise((resolve) => setTimeout(resolve, 50));

test("sends a game's events to its subscribers, with the same scores as in the list of games", async () => {
  const { client, follow } = await connectClient();
  const [basketballGames, baseballGames] = await Promise.all([
    fetchGames('vl_basketball', 120),
    fetchGames('vl_baseball', 240),
  ]);
  const [basketballId, baseballId] = [basketballGames[0]?.game.GameId, baseballGames[0]?.game.GameId];
  const plays = await follow(`nba_games_${basketballId}`);
  const pitches = await follow(`mlb_games_${baseballId}`);
  expect([plays, pitches]).toEqual([[], []]);

  api.advance(60_000);
  await waitForEvents();
  const gameAfter = (await fetchGames('vl_basketball', 120))[0]?.game;
  const lastEvent = plays.findLast(({ name }) => name === 'nba_live_event')?.data as unknown as {
    play: Record<string, number>;
  };
  expect(plays.length).toBeGreaterThan(10);
  expect(lastEvent.play).toMatchObject({ homeScore: gameAfter?.HomeScore, awayScore: gameAfter?.AwayScore });
  const baseballGame = (await fetchGames('vl_baseball', 240))[0]?.game;
  expect(pitches.findLast(({ name }) => name === 'mlb_live_event')?.data).toEqual(baseballGame);

  const { length } = plays;
  client.unsubscribe(`nba_games_${basketballId}`);
  await waitForEvents();
  api.advance(60_000);
  await waitForEvents();
  expect(plays).toHaveLength(length);
  client.disconnect();
});

test("reports when a basketball game's half-time begins and ends", () => {
  const [game] = getWorld(Sports.VexaloBasketball).schedule(119);
  const { id = '', kickOff = 0 } = game ?? {};
  const getEventAfter = (minutes: number) => {
    const until = kickOff + minutes * ONE_MINUTE_AS_MS;
    const events = getChannelEvents(`nba_games_${id}`, until - 2 * ONE_MINUTE_AS_MS, until);
    return events.findLast(({ event }) => event === 'nba_live_event')?.data;
  };
  expect([59, 61, 77, 135].map(getEventAfter)).toMatchObject(
    ['inprogress', 'halftime', 'inprogress', 'closed'].map((gameStatus) => ({ gameStatus })),
  );
});
