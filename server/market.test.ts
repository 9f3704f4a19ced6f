import { testApi } from '@/testing/testApi';

const api = testApi();

interface Row {
  auction: { AuctionId: string; CurrentPrice: number; EndingAt: string };
  offer: { OfferId: string; ReceiveAmountInWei: number; EndingAt: string };
  card: { TokenId: string; Scarcity: string; Season: string };
  player: { PlayerId: string; Position: string; Age: number; TeamId: string };
  notification_enabled: boolean;
  has_player_alerts: boolean;
  bmp: number;
  r30: number;
  avg20: number;
}
interface Details {
  auction: { EndingPrice: number };
  next_bid: number;
  bids: { bid: { Price: number } }[];
}
const request = async (path: string, body?: object, headers = {}) => {
  const options = body && { method: 'POST', body: JSON.stringify(body), headers };
  const answer = await fetch(`${api.url}apiv2/${path}`, options);
  return { total: Number(answer.headers.get('x-qb-paginate-total')), data: (await answer.json()) as never };
};
const post = async (path: string, body: object): Promise<Row[]> => {
  const { data } = await request(path, { sport: 'vl_football', ...body });
  return Object.values(data as Record<string, Row[]>)[0] ?? [];
};
const auctions = (body: object = {}) => post('auctions/filterAuctions', body);
const offers = (body: object = {}, sort = 'endingAt,asc') => post(`offers/ongoingOffers?sort=${sort}`, body);

const scores = (rest: object) => ({ enabled: true, average_range: [0, 100], decisive_range: [0, 100], ...rest });

test.each<[string, object, (row: Row) => boolean]>([
  ['scarcities', { scarcity: ['RARE', 'UNIQUE'] }, ({ card }) => ['RARE', 'UNIQUE'].includes(card.Scarcity)],
  ['positions', { position: ['Goalkeeper'] }, ({ player }) => player.Position === 'Goalkeeper'],
  ['ages', { age: [18, 22] }, ({ player }) => player.Age >= 18 && player.Age <= 22],
  ['watchlists', { watchlists: ['w0001'] }, ({ player }) => ['p00045', 'p00120'].includes(player.PlayerId)],
  ['clubs', { teams: ['arsenal-london'] }, ({ player }) => player.TeamId === 'arsenal-london'],
  [
    'prices',
    { current_price: [0.01, 0.1] },
    (row) => row.auction.CurrentPrice >= 0.01 && row.auction.CurrentPrice <= 0.1,
  ],
  ['floor prices', { best_market_price: [0.5, null] }, ({ bmp }) => bmp >= 0.5],
  ['what is under the floor price', { under_mp: true }, (row) => row.auction.CurrentPrice < row.bmp],
  ['what is under its average', { under_avg: true }, (row) => row.auction.CurrentPrice < row.r30],
  ['scores', { last_15: scores({ average_range: [50, 70] }) }, ({ avg20 }) => avg20 >= 50 && avg20 <= 70],
])('auctions can be filtered by %s', async (_, filters, fits) => {
  const all = await auctions();
  const some = await auctions(filters);
  expect(some.length).toBeGreaterThan(0);
  expect(some.map(({ auction }) => auction.AuctionId)).toEqual(
    all.filter(fits).map(({ auction }) => auction.AuctionId),
  );
  expect(some.length).toBeLessThan(all.length);
});

test('offers come in the order that is asked for, and are never under the floor price', async () => {
  const byPrice = (await offers({}, 'price,desc')).map(({ offer }) => offer.ReceiveAmountInWei);
  expect(byPrice).toEqual([...byPrice].sort((a, b) => b - a));
  const all = await offers();
  expect(all.every(({ offer, bmp }) => offer.ReceiveAmountInWei >= bmp)).toBe(true);
  const atFloor = await offers({ bmp: true });
  expect(atFloor.length).toBeGreaterThan(0);
  expect(atFloor.every(({ offer, bmp }) => offer.ReceiveAmountInWei === bmp)).toBe(true);
});

test('the bell of a player rings in both lists', async () => {
  const flagged = async (rows: Promise<Row[]>, flag: 'notification_enabled' | 'has_player_alerts') =>
    new Set((await rows).filter((row) => row[flag]).map(({ player }) => player.PlayerId));
  const watched = new Set([
    ...(await flagged(auctions(), 'notification_enabled')),
    ...(await flagged(offers(), 'has_player_alerts')),
  ]);
  expect([...watched].every((id) => ['p00005', 'p00017', 'p00045', 'p00070', 'p00031', 'p00032'].includes(id))).toBe(
    true,
  );
  expect(watched.size).toBeGreaterThan(0);
});

test('an auction ends with a winner, and the next one begins', async () => {
  const details = async (id?: string): Promise<Details> => (await request(`auctions/info/${id}`)).data;
  const [first] = await auctions();
  const id = first?.auction.AuctionId;
  expect(await details(id)).toMatchObject({
    auction: { CurrentPrice: first?.auction.CurrentPrice, EndingDate: null },
    card: { card: { TokenId: first?.card.TokenId } },
  });
  const { length } = await auctions();
  api.advance(6 * 60_000);
  const later = await auctions();
  expect(later.some(({ auction }) => auction.AuctionId === id)).toBe(false);
  expect(Math.abs(later.length - length)).toBeLessThan(5);
  const { auction, bids, next_bid } = await details(id);
  expect({ auction, next_bid }).toMatchObject({ auction: { EndingDate: first?.auction.EndingAt }, next_bid: 0 });
  expect((bids as { bid: object }[])[0]?.bid).toMatchObject({
    Price: (auction as { EndingPrice: number }).EndingPrice,
  });
});

test('years later, cards of the season are still for sale, and those that were sold can be opened', async () => {
  api.clock(Date.UTC(2029, 9, 15));
  expect((await auctions({ seasons: ['IN_SEASON'] })).length).toBeGreaterThan(0);
  const graph = { player_id: 'p00055', scarcity: 'LIMITED', start_date: '2029-09-01', end_date: '2029-10-15' };
  const { data } = await request('players/price-graph-chart', graph);
  const sales = (data as { prices: { id: string; data: { card: { TokenId: string } }[] }[] }).prices;
  const sold = sales.find(({ id }) => id === 'Auctions')?.data[0]?.card.TokenId;
  expect((await request(`cards/info/${sold}`)).data).toMatchObject({ info: { card: { TokenId: sold } } });
});

test('a card that was opened shows who has had it', async () => {
  const [offer] = await offers();
  const info = async (id?: string) => (await request(`cards/info/${id}?manager=marie-orvelin`)).data as object;
  expect(await info(offer?.card.TokenId)).toMatchObject({ info: { player: { PlayerId: offer?.player.PlayerId } } });
  const { data } = await request(`offers/newDetails/${offer?.offer.OfferId}`);
  const [last] = ((await info(offer?.card.TokenId)) as { moves: { manager_receiving: object }[] }).moves;
  expect((data as { manager_sending: object }).manager_sending).toMatchObject(last?.manager_receiving ?? {});
  expect((await request('cards/info/0x000000000000')).data).toMatchObject({ errorCode: 'NOT_FOUND' });
});

test('filters are saved under a name, and listed in another form', async () => {
  const names = async () => ((await request('user/filters')).data as { name: string }[]).map(({ name }) => name);
  const before = await names();
  const preset = { name: 'Mine', positions: ['Defender'], age_range: [20, 99], vx5_filters: '{"enabled":true}' };
  await request('user/addFilter', preset);
  expect(((await request('user/filters')).data as object[]).at(-1)).toMatchObject({
    name: 'Mine',
    defender: true,
    forward: false,
    min_age: 20,
    clubs: 'all',
    vx5_filters: { enabled: true },
  });
  await request('user/removeFilter', { name: 'Mine' });
  expect(await names()).toEqual(before);
});
