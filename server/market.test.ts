import { testApi } from '@/testing/testApi';

const api = testApi();

interface MarketRow {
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
const sendRequest = async (path: string, body?: object, headers = {}) => {
  const options = body && { method: 'POST', body: JSON.stringify(body), headers };
  const response = await fetch(`${api.url}apiv2/${path}`, options);
  return { total: Number(response.headers.get('x-qb-paginate-total')), data: (await response.json()) as never };
};
const fetchRows = async (path: string, body: object): Promise<MarketRow[]> => {
  const { data } = await sendRequest(path, { sport: 'vl_football', ...body });
  return Object.values(data as Record<string, MarketRow[]>)[0] ?? [];
};
const fetchAuctions = (body: object = {}) => fetchRows('auctions/filterAuctions', body);
const fetchOffers = (body: object = {}, sort = 'endingAt,asc') => fetchRows(`offers/ongoingOffers?sort=${sort}`, body);

const createScoreFilter = (overrides: object) => ({
  enabled: true,
  average_range: [0, 100],
  decisive_range: [0, 100],
  ...overrides,
});

test.each<[string, object, (row: MarketRow) => boolean]>([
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
  ['prices below the floor price', { under_mp: true }, (row) => row.auction.CurrentPrice < row.bmp],
  ['prices below the average', { under_avg: true }, (row) => row.auction.CurrentPrice < row.r30],
  ['scores', { last_15: createScoreFilter({ average_range: [50, 70] }) }, ({ avg20 }) => avg20 >= 50 && avg20 <= 70],
])('filters auctions by %s', async (_, filters, matches) => {
  const all = await fetchAuctions();
  const filteredAuctions = await fetchAuctions(filters);
  expect(filteredAuctions.length).toBeGreaterThan(0);
  expect(filteredAuctions.map(({ auction }) => auction.AuctionId)).toEqual(
    all.filter(matches).map(({ auction }) => auction.AuctionId),
  );
  expect(filteredAuctions.length).toBeLessThan(all.length);
});

test('returns offers in the requested order, and never below the floor price', async () => {
  const prices = (await fetchOffers({}, 'price,desc')).map(({ offer }) => offer.ReceiveAmountInWei);
  expect(prices).toEqual([...prices].sort((a, b) => b - a));
  const all = await fetchOffers();
  expect(all.every(({ offer, bmp }) => offer.ReceiveAmountInWei >= bmp)).toBe(true);
  const offersAtFloor = await fetchOffers({ bmp: true });
  expect(offersAtFloor.length).toBeGreaterThan(0);
  expect(offersAtFloor.every(({ offer, bmp }) => offer.ReceiveAmountInWei === bmp)).toBe(true);
});

test('marks players in auctions and offers only if they have alerts', async () => {
  const findFlaggedPlayerIds = async (rows: Promise<MarketRow[]>, flag: 'notification_enabled' | 'has_player_alerts') =>
    new Set((await rows).filter((row) => row[flag]).map(({ player }) => player.PlayerId));
  const playerIds = new Set([
    ...(await findFlaggedPlayerIds(fetchAuctions(), 'notification_enabled')),
    ...(await findFlaggedPlayerIds(fetchOffers(), 'has_player_alerts')),
  ]);
  expect([...playerIds].every((id) => ['p00005', 'p00017', 'p00045', 'p00070', 'p00031', 'p00032'].includes(id))).toBe(
    true,
  );
  expect(playerIds.size).toBeGreaterThan(0);
});

test('ends auctions at the winning bid and starts new ones', async () => {
  const fetchDetails = async (id?: string): Promise<Details> => (await sendRequest(`auctions/info/${id}`)).data;
  const [firstAuction] = await fetchAuctions();
  const id = firstAuction?.auction.AuctionId;
  expect(await fetchDetails(id)).toMatchObject({
    auction: { CurrentPrice: firstAuction?.auction.CurrentPrice, EndingDate: null },
    card: { card: { TokenId: firstAuction?.card.TokenId } },
  });
  const { length } = await fetchAuctions();
  api.advance(6 * 60_000);
  const laterAuctions = await fetchAuctions();
  expect(laterAuctions.some(({ auction }) => auction.AuctionId === id)).toBe(false);
  expect(Math.abs(laterAuctions.length - length)).toBeLessThan(5);
  const { auction, bids, next_bid } = await fetchDetails(id);
  expect({ auction, next_bid }).toMatchObject({ auction: { EndingDate: firstAuction?.auction.EndingAt }, next_bid: 0 });
  expect((bids as { bid: object }[])[0]?.bid).toMatchObject({
    Price: (auction as { EndingPrice: number }).EndingPrice,
  });
});

test('still sells in-season cards years later, and returns the details of cards that were sold', async () => {
  api.clock(Date.UTC(2029, 9, 15));
  expect((await fetchAuctions({ seasons: ['IN_SEASON'] })).length).toBeGreaterThan(0);
  const graphQuery = { player_id: 'p00055', scarcity: 'LIMITED', start_date: '2029-09-01', end_date: '2029-10-15' };
  const { data } = await sendRequest('players/price-graph-chart', graphQuery);
  const sales = (data as { prices: { id: string; data: { card: { TokenId: string } }[] }[] }).prices;
  const soldCardId = sales.find(({ id }) => id === 'Auctions')?.data[0]?.card.TokenId;
  expect((await sendRequest(`cards/info/${soldCardId}`)).data).toMatchObject({
    info: { card: { TokenId: soldCardId } },
  });
});

test('returns a card with its player and its owners', async () => {
  const [offer] = await fetchOffers();
  const fetchInfo = async (id?: string) => (await sendRequest(`cards/info/${id}?manager=marie-orvelin`)).data as object;
  expect(await fetchInfo(offer?.card.TokenId)).toMatchObject({
    info: { player: { PlayerId: offer?.player.PlayerId } },
  });
  const { data } = await sendRequest(`offers/newDetails/${offer?.offer.OfferId}`);
  const [latestMove] = ((await fetchInfo(offer?.card.TokenId)) as { moves: { manager_receiving: object }[] }).moves;
  expect((data as { manager_sending: object }).manager_sending).toMatchObject(latestMove?.manager_receiving ?? {});
  expect((await sendRequest('cards/info/0x000000000000')).data).toMatchObject({ errorCode: 'NOT_FOUND' });
});

test('saves filter presets and returns them in another format', async () => {
  const fetchNames = async () =>
    ((await sendRequest('user/filters')).data as { name: string }[]).map(({ name }) => name);
  const namesBefore = await fetchNames();
  const preset = { name: 'Mine', positions: ['Defender'], age_range: [20, 99], vx5_filters: '{"enabled":true}' };
  await sendRequest('user/addFilter', preset);
  expect(((await sendRequest('user/filters')).data as object[]).at(-1)).toMatchObject({
    name: 'Mine',
    defender: true,
    forward: false,
    min_age: 20,
    clubs: 'all',
    vx5_filters: { enabled: true },
  });
  await sendRequest('user/removeFilter', { name: 'Mine' });
  expect(await fetchNames()).toEqual(namesBefore);
});
