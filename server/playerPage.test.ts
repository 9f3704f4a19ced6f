import { CardSeasonTypes } from '@/constants/cards';
import type { BasketballCandidatesResponse } from '@/records/lineupBuilder';
import type { LiveMarketResponse } from '@/records/playerPage';
import { testApi } from '@/testing/testApi';

const api = testApi();

const fetchJson = async (path: string, body?: object) => {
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
const ALL_GAMES_QUERY = 'started=true&subbed=true&benched=true&notInSquad=true&home=true&away=true';

test.each([
  ['p00055', 'games', 15],
  ['p02004', 'minutes', 40], // basketball
  ['p03014', 'games', 15],
])("returns the scores of %s that make up the player's average, and the player's %s", async (id, unit, count) => {
  const { averages }: Info = await fetchJson(`players/info/${id}`);
  const scores: Scores = await fetchJson(
    `players/detailedStats/${id}?position=null&period=L${count}&${ALL_GAMES_QUERY}`,
  );
  expect(scores.stats).toHaveLength(count);
  expect(scores.average_no_dnp).toBe(averages.avg_15);
  const { games_played: games } = scores;
  expect(unit === 'games' ? averages.gms_15 === games : averages.gms_15 > 15).toBe(true);
  const benchScores: Scores = await fetchJson(
    `players/detailedStats/${id}?period=L${count}&benched=true&notInSquad=true&home=true&away=true`,
  );
  expect(benchScores.stats ?? []).toHaveLength(count - scores.games_played);
});

test('returns lineup candidates with the average from their player page, and without differences if they have no average', async () => {
  const path = 'decision/nbaLineupBuilder?division=contender_limited&gw=121&manager=marie-orvelin';
  const response = await fetch(`${api.url}decision-api/${path}`);
  const { results = [] } = (await response.json()) as BasketballCandidatesResponse;
  const { averages }: { averages: { avg_5: number } } = await fetchJson('players/info/p02193');
  expect(results.find(({ player }) => player.PlayerId === 'p02193')?.average.AverageNoDnp).toBe(averages.avg_5);
  const playerWithoutAverage = results.find(({ average }) => average.AverageNoDnp === -1);
  expect(playerWithoutAverage).toMatchObject({ projectionDiff: 0, minutesDiff: 0 });
});

test('filters the player search by floor price, and returns the averages from the player page', async () => {
  interface SearchResult {
    player: { PlayerId: string };
    scores_15: { AverageNoDnp: number; GamesPlayed: number };
    floorPrice: Partial<Record<'IN_SEASON' | 'ALL', { Price: number }>>;
  }
  const bmp = [0.01, 0.02];
  const { players }: { players: SearchResult[] } = await fetchJson('players/search', { sport: 'vl_basketball', bmp });
  const [{ player, scores_15 }] = players as [SearchResult];
  const { averages }: Info = await fetchJson(`players/info/${player.PlayerId}`);
  expect(scores_15).toEqual({ AverageNoDnp: averages.avg_15, GamesPlayed: averages.gms_15 });
  const floorPrices = players.map(({ floorPrice }) => (floorPrice.IN_SEASON ?? floorPrice.ALL)?.Price ?? 0);
  expect(floorPrices.filter((price) => price < 0.01 || price > 0.02)).toEqual([]);
});

test("doesn't mark a player who is only in a disabled watchlist as a favorite", async () => {
  const { is_favorite }: { is_favorite: boolean } = await fetchJson('players/info/p00714');
  const links: { isItemInWatchlist: boolean }[] = await fetchJson('watchlists/links/player/p00714');
  expect([is_favorite, links.some(({ isItemInWatchlist }) => isItemInWatchlist)]).toEqual([false, false]);
});

test('finds similar players with the requested position, age and score', async () => {
  const body = { player_id: 'p00055', position: 'Defender', league: 'all', age: [25, 27], qb_15_range: [40, 45] };
  const similarPlayers: { player: { Age: number; Position: string }; scores_15: { AverageNoDnp: number } }[] =
    await fetchJson('mobile/players/similarPlayers', body);
  expect(similarPlayers.length).toBeGreaterThan(5);
  const matches = ({ player, scores_15 }: (typeof similarPlayers)[0]) =>
    player.Position === 'Defender' &&
    player.Age >= 25 &&
    player.Age <= 27 &&
    scores_15.AverageNoDnp >= 40 &&
    scores_15.AverageNoDnp <= 45;
  expect(similarPlayers.filter((item) => !matches(item))).toEqual([]);
});

test.each(['p00055', 'p00056', 'p00057', 'p02004', 'p03014'])('sells cards of %s at the floor prices', async (id) => {
  const { floor }: { floor: Record<string, { LIMITED: { eth: number } }> } = await fetchJson(`players/id/${id}/prices`);
  const { cards }: LiveMarketResponse = await fetchJson(`players/liveMarket/v2?playerId=${id}&scarcity=LIMITED`);
  for (const season of [CardSeasonTypes.InSeason, CardSeasonTypes.Classic]) {
    const sales = cards?.filter((item) => item.real_time_player_average_split?.Split === season) ?? [];
    expect(sales.map(({ price }) => price)).toContain(floor[season]?.LIMITED.eth);
  }
});
