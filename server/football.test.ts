import { GAME_LIVE_STATUSES } from '@/constants/games';
import type { MatchupAnswer } from '@/records/analysis';
import type { LandingPageAnswer } from '@/records/gameweeks';
import type { FootballLineupsAnswer } from '@/records/results';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';

const api = testApi();

const get = async (path: string) => (await (await fetch(`${api.url}apiv2/${path}`)).json()) as never;
const post = (path: string) => fetch(`${api.url}apiv2/${path}`, { method: 'POST' });

interface Row {
  pinned: boolean;
  game: {
    GameId: string;
    GameTime: string;
    Status: string;
    Period: number;
    TimeMin: number;
    HasLineups: boolean;
    HomeCode: string;
    AwayCode: string;
  };
}
const games = (gameweek = 560): Promise<Row[]> => get(`games/gameweek/${gameweek}?sport=vl_football`);
const stage = async () => (await games()).slice(0, 4).map(({ game }) => game);

test('one game runs, one rests, one is about to start and one has ended, whenever one looks', async () => {
  for (const hours of [0, 7, 40, 90, 200]) {
    api.reset();
    api.advance(hours * 3_600_000);
    const list: Row[] = await get(`games/gameweek/${hours > 100 ? 562 : hours > 60 ? 561 : 560}?sport=vl_football`);
    expect(list.slice(0, 4).map(({ game }) => game)).toEqual([
      expect.objectContaining({ Status: 'playing' }),
      expect.objectContaining({ Status: 'playing', Period: 10 }),
      expect.objectContaining({ Status: 'scheduled', HasLineups: true }),
      expect.objectContaining({ Status: 'played' }),
    ]);
  }
});

test('the running game goes on by the minute, and begins anew as another game', async () => {
  const [first] = await stage();
  expect(first).toMatchObject({ TimeMin: 66, Period: 2 });
  api.advance(13_000);
  expect((await stage())[0]).toMatchObject({ GameId: first?.GameId, TimeMin: 67 });

  api.restartGame('vl_football');
  const [next] = await stage();
  expect(next).toMatchObject({ TimeMin: 0, Period: 1 });
  expect(next?.GameId).not.toBe(first?.GameId);
  const pairings = (await games()).map(({ game }) => `${game.HomeCode} ${game.AwayCode}`);
  expect(new Set(pairings).size).toBe(pairings.length);
});

test('a running game that has ended keeps the players of its manager', async () => {
  const [first] = await stage();
  const players = async () => {
    const body = JSON.stringify({ gameId: first?.GameId });
    return (await fetch(`${api.url}apiv2/games/fullGame`, { method: 'POST', body })).text();
  };
  expect(await players()).toContain('"in_gallery":true');
  api.restartGame('vl_football');
  expect(await players()).toContain('"in_gallery":true');
});

test('after midnight, the landing page still counts the games that run', async () => {
  api.clock(new Date(TEST_NOW).setHours(24, 3));
  const { games: tile }: LandingPageAnswer = await get('gw/id/football-gw0560/landing');
  const statuses: readonly string[] = GAME_LIVE_STATUSES;
  const live = (await games()).filter(({ game }) => statuses.includes(game.Status));
  expect(tile?.dailyTotalLiveGames).toBe(live.length);
});

test('when the gameweek has ended, its ordinary games take over', async () => {
  api.advance(3 * 24 * 3_600_000);
  const ids = (await games()).map(({ game }) => game.GameId);
  expect(ids.slice(0, 4)).toEqual(['f05600000', 'f05600001', 'f05600002', 'f05600003']);
  expect((await games()).every(({ game }) => game.Status === 'played')).toBe(true);
});

test('a pinned game stays pinned until it is unpinned', async () => {
  const id = (await stage())[0]?.GameId;
  await post(`games/id/${id}/pin`);
  expect((await games()).filter(({ pinned }) => pinned).map(({ game }) => game.GameId)).toEqual([id]);
  await post(`games/id/${id}/unpin`);
  expect((await games()).some(({ pinned }) => pinned)).toBe(false);
  expect((await post('games/id/f05600999/pin')).status).toBe(404);
});

test('the players in games are those of the manager, with the lineups that hold them', async () => {
  const lists: Record<string, { player: { PlayerId: string }; lineups: object[] | null; off_lineups: boolean }[]> =
    await get('mobile/playersInGames/560/marie-orvelin?sport=vl_football');
  const own = Object.values(lists).flat();
  expect(own.flatMap(({ lineups }) => lineups ?? [])).toHaveLength(40); // eight lineups of five
  expect(own.every(({ lineups, off_lineups }) => off_lineups === !lineups)).toBe(true);
  const counts = (await games()).map(({ game }) => lists[game.GameId]?.length ?? 0);
  expect(counts).toEqual(expect.arrayContaining([0, 4, 5, 7]));

  const [one] = own;
  const some = await fetch(`${api.url}apiv2/mobile/playersInGames/560/marie-orvelin`, {
    method: 'POST',
    body: JSON.stringify({ playerIds: [one?.player.PlayerId] }),
  });
  expect(Object.values((await some.json()) as object).flat()).toEqual([one]);
});

test('a player counts in the match-up of one team alone, also where two national teams meet', async () => {
  const matchups: MatchupAnswer[] = await get('VX5/matchups/560?competitionsEligible=all');
  const players = matchups.flatMap((matchup) => (matchup.players ?? []).map(({ PlayerId }) => PlayerId));
  expect(players).not.toEqual([]);
  expect(players).toEqual([...new Set(players)]);
});

test('the landing page shows what a gameweek is about', async () => {
  const page = (gameweek: string) => get(`gw/id/football-gw${gameweek}/landing?gamesSize=4`);
  expect(await page('0560')).toMatchObject({
    timeline: 'LIVE',
    tiles: expect.arrayContaining(['GAMES', 'FAN_ZONE']),
    games: { featuredGames: { length: 4 } },
    rewards: { level: 'high' },
  });
  expect(await page('0561')).toMatchObject({ timeline: 'NEXT', rewards: { level: 'no_rewards' } });
  const { previews } = (await page('0561')) as { previews: { id: string }[] };
  await post(`gw/previews/id/${previews[0]?.id}/viewed`);
  expect(await page('0561')).toMatchObject({ previews: [{ viewed: true }, { viewed: false }, { viewed: false }] });
});

test('every club has an entry for the next gameweek, also without a game', async () => {
  const map: Record<string, { game: { GameId: string }; nb_of_games: number }> = await get('games/teamMap/561');
  const without = Object.values(map).filter(({ game }) => !game.GameId);
  expect(Object.keys(map)).toHaveLength(64 + 30 + 30);
  expect(Math.max(...Object.values(map).map((entry) => entry.nb_of_games))).toBeGreaterThan(2); // basketball clubs
  expect(without.length).toBeGreaterThan(20);
  expect(without.every(({ nb_of_games }) => nb_of_games === 0)).toBe(true);
});

test('a lineup can fall no lower than the last place of its division', async () => {
  const { lineups }: FootballLineupsAnswer = await get('VX5/players/marie-orvelin/560');
  const superRare = lineups?.find(({ lineup }) => lineup.LineupId.includes('division-2'));
  expect(superRare?.lineup).toMatchObject({ Rank: 3, MinRank: 7 });
});
