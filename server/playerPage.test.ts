import { CardSeasonTypes } from '@/constants/cards';
import type { BasketballCandidatesAnswer } from '@/records/lineupBuilder';
import type { LiveMarketAnswer } from '@/records/playerPage';
import { testApi } from '@/testing/testApi';

const api = testApi();

const ask = async (path: string, body?: object) => {
  const request = body && { method: 'POST', body: JSON.stringify(body) };
  return (await (await fetch(`${api.url}apiv2/${path}`, request)).json()) as never;
};

interface Info {
  averages: { avg_15: number; gms_15: number };
}
interface Scores {
  stats: object[] | null;
  average_no_dnp: number;
  games_played: number;
}
const ANY = 'started=true&subbed=true&benched=true&notInSquad=true&home=true&away=true';

test.each([
  ['p00055', 'games', 15],
  ['p02004', 'minutes', 40], // in basketball
  ['p03014', 'games', 15],
])('the scores of %s are those that his averages are made of, with his %s', async (id, unit, count) => {
  const { averages }: Info = await ask(`players/info/${id}`);
  const scores: Scores = await ask(`players/detailedStats/${id}?position=null&period=L${count}&${ANY}`);
  expect(scores.stats).toHaveLength(count);
  expect(scores.average_no_dnp).toBe(averages.avg_15);
  const { games_played: games } = scores;
  expect(unit === 'games' ? averages.gms_15 === games : averages.gms_15 > 15).toBe(true);
  const bench: Scores = await ask(
    `players/detailedStats/${id}?period=L${count}&benched=true&notInSquad=true&home=true&away=true`,
  );
  expect(bench.stats ?? []).toHaveLength(count - scores.games_played);
});

test('a lineup is filled by the average of a basketball player’s page; without one he makes no difference', async () => {
  const path = 'decision/nbaLineupBuilder?division=contender_limited&gw=121&manager=marie-orvelin';
  const answer = await fetch(`${api.url}decision-api/${path}`);
  const { results = [] } = (await answer.json()) as BasketballCandidatesAnswer;
  const { averages }: { averages: { avg_5: number } } = await ask('players/info/p02193');
  expect(results.find(({ player }) => player.PlayerId === 'p02193')?.average.AverageNoDnp).toBe(averages.avg_5);
  const unknown = results.find(({ average }) => average.AverageNoDnp === -1);
  expect(unknown).toMatchObject({ projectionDiff: 0, minutesDiff: 0 });
});

test('the finder compares and shows what a player’s page tells', async () => {
  interface Found {
    player: { PlayerId: string };
    scores_15: { AverageNoDnp: number; GamesPlayed: number };
    floorPrice: Partial<Record<'IN_SEASON' | 'ALL', { Price: number }>>;
  }
  const bmp = [0.01, 0.02];
  const { players }: { players: Found[] } = await ask('players/search', { sport: 'vl_basketball', bmp });
  const [{ player, scores_15 }] = players as [Found];
  const { averages }: Info = await ask(`players/info/${player.PlayerId}`);
  expect(scores_15).toEqual({ AverageNoDnp: averages.avg_15, GamesPlayed: averages.gms_15 });
  const floors = players.map(({ floorPrice }) => (floorPrice.IN_SEASON ?? floorPrice.ALL)?.Price ?? 0);
  expect(floors.filter((price) => price < 0.01 || price > 0.02)).toEqual([]);
});

test('the heart of a player is empty while no list in use holds him', async () => {
  const { is_favorite }: { is_favorite: boolean } = await ask('players/info/p00714'); // one that is disabled does
  const links: { isItemInWatchlist: boolean }[] = await ask('watchlists/links/player/p00714');
  expect([is_favorite, links.some(({ isItemInWatchlist }) => isItemInWatchlist)]).toEqual([false, false]);
});

test('similar players are as good and as old as was asked for', async () => {
  const body = { player_id: 'p00055', position: 'Defender', league: 'all', age: [25, 27], qb_15_range: [40, 45] };
  const found: { player: { Age: number; Position: string }; scores_15: { AverageNoDnp: number } }[] = await ask(
    'mobile/players/similarPlayers',
    body,
  );
  expect(found.length).toBeGreaterThan(5);
  const fits = ({ player, scores_15 }: (typeof found)[0]) =>
    player.Position === 'Defender' &&
    player.Age >= 25 &&
    player.Age <= 27 &&
    scores_15.AverageNoDnp >= 40 &&
    scores_15.AverageNoDnp <= 45;
  expect(found.filter((one) => !fits(one))).toEqual([]);
});

test.each(['p00055', 'p00056', 'p00057', 'p02004', 'p03014'])('%s is for sale at his floor prices', async (id) => {
  const { floor }: { floor: Record<string, { LIMITED: { eth: number } }> } = await ask(`players/id/${id}/prices`);
  const { cards }: LiveMarketAnswer = await ask(`players/liveMarket/v2?playerId=${id}&scarcity=LIMITED`);
  for (const season of [CardSeasonTypes.InSeason, CardSeasonTypes.Classic]) {
    const sales = cards?.filter((one) => one.real_time_player_average_split?.Split === season) ?? [];
    expect(sales.map(({ price }) => price)).toContain(floor[season]?.LIMITED.eth);
  }
});
