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
  stats: object[];
  average_no_dnp: number;
  games_played: number;
}
const ANY = 'started=true&subbed=true&benched=true&notInSquad=true&home=true&away=true';

test.each([
  ['p00055', 'games'],
  ['p02004', 'minutes'], // in basketball
  ['p03014', 'games'],
])('the scores of %s are those that his averages are made of, with his %s', async (id, unit) => {
  const { averages }: Info = await ask(`players/info/${id}`);
  const scores: Scores = await ask(`players/detailedStats/${id}?position=null&period=L15&${ANY}`);
  expect(scores.stats).toHaveLength(15);
  expect(scores.average_no_dnp).toBe(averages.avg_15);
  const { games_played: games } = scores;
  expect(unit === 'games' ? averages.gms_15 === games : averages.gms_15 > 15).toBe(true);
  const bench: Scores = await ask(
    `players/detailedStats/${id}?period=L15&benched=true&notInSquad=true&home=true&away=true`,
  );
  expect(bench.stats).toHaveLength(15 - scores.games_played);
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
