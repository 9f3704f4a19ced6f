import { Sports } from '@/constants/sports';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { countRewardCards } from '@/utils/gamingStats';
import { getTransactionType } from '@/utils/transactions';
import { galleryCards, galleryCardsSheet } from './cards';
import { galleryApi, type ManagerStatsQuestion } from './galleryApi';
import { resetGalleryState, upsertGallery } from './gallerySlice';
import { rosterPrice, selectRoasterPriceFiltersInForce } from './rosterPrice';
import { getLastWeek, selectFilteredTransactionCards, transactions } from './transactions';

const api = testApi();
const id = 'user';
const managerSlug = 'marie-orvelin';

const begin = () => {
  const store = createStore();
  store.dispatch(upsertGallery({ id, managerSlug }));
  return store;
};
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

describe.each([
  ['cards', galleryCards, 'POST_MANAGER_FILTER_CARDS_ENDPOINT'],
  ['roster prices', rosterPrice, 'POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT'],
  ['transactions', transactions, 'GET_TRANSACTION_WITH_FILTERS_ENDPOINT'],
] as const)("a gallery's %s", (_, list, endpoint) => {
  test('come page by page, each row once, and are reloaded as far as they are shown', async () => {
    const store = begin();
    const select = () => list.of(id).select(store.getState());
    await store.dispatch(list.loadFirst({ id }));
    expect(select().rows).toHaveLength(20);
    await store.dispatch(list.loadNext({ id }));
    await store.dispatch(list.loadAgain({ id }));
    expect(select().rows).toHaveLength(40);
    while (!select().endReached) await store.dispatch(list.loadNext({ id }));
    expect(select().rows).toHaveLength(select().total);
  });

  test('are gone and say so when a page fails; the next try begins anew', async () => {
    const store = begin();
    const select = () => list.of(id).select(store.getState());
    await store.dispatch(list.loadFirst({ id }));
    api.fault(endpoint, '500');
    await store.dispatch(list.loadNext({ id }));
    expect(select()).toMatchObject({ rows: [], hasFailed: true, endReached: true, isLoadingMore: false });
    await store.dispatch(list.loadAgain({ id }));
    expect(select()).toMatchObject({ hasFailed: false, endReached: false, rows: { length: 20 } });
  });

  test('are heard of by nobody once the gallery is closed', async () => {
    const store = begin();
    const before = store.getState().gallery.ids;
    const loading = store.dispatch(list.loadFirst({ id }));
    store.dispatch(resetGalleryState());
    await loading;
    await store.dispatch(list.loadFirst({ id }));
    expect([before, store.getState().gallery.ids]).toEqual([[id], []]);
    expect(api.requests(endpoint)).toHaveLength(1);
  });
});

test('quick changes of the filters ask once, and no page of before comes among the new cards', async () => {
  const store = begin();
  const { change, select, selectActiveFilters, list } = galleryCardsSheet(id);
  const endpoint = 'POST_MANAGER_FILTER_CARDS_ENDPOINT';
  await store.dispatch(list.select(store.getState()) && galleryCards.loadFirst({ id }));
  expect(selectActiveFilters(store.getState())).toBe(1);
  api.delay(endpoint, 1200);
  const outdated = store.dispatch(galleryCards.loadNext({ id }));
  store.dispatch(change.update({ sport: Sports.VexaloBaseball }));
  for (const scarcity of ['RARE', 'UNIQUE', 'RARE', 'UNIQUE', 'RARE'])
    store.dispatch(change.update({ scarcities: [scarcity] }));
  await new Promise((done) => setTimeout(done, 1050));
  api.delay(endpoint, 0);
  await outdated;
  while (list.select(store.getState()).loading) await new Promise((done) => setTimeout(done, 10));
  expect(api.requests(endpoint)).toHaveLength(3);
  expect(selectActiveFilters(store.getState())).toBe(2);
  expect(select.sport(store.getState())).toBe(Sports.VexaloBaseball);
  const found = list.select(store.getState()).rows.map(({ card, player }) => `${player.Sport} ${card.Scarcity}`);
  expect(new Set(found)).toEqual(new Set(['vl_baseball RARE']));
});

test('transactions stand in the order of their dates, and a sign-out takes them away', async () => {
  const store = begin();
  await store.dispatch(transactions.loadFirst({ id }));
  const dates = selectFilteredTransactionCards(store.getState(), id).map(({ date }) => date);
  expect(dates).toEqual([...dates].sort().reverse());
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  expect(selectFilteredTransactionCards(store.getState(), id)).toEqual([]);
});

test('a range of transactions begins with a week of whole days', () => {
  const times = Object.values(getLastWeek()).map((moment) => new Date(moment).toTimeString().slice(0, 8));
  expect(times).toEqual(['00:00:00', '23:59:59']);
});

test('what the server tells of a manager adds up', async () => {
  const store = begin();
  const ask = <Answer>(request: Promise<{ data?: Answer }>) => request.then(({ data }) => data as Answer);
  const { endpoints } = galleryApi;
  store.dispatch(rosterPrice.of(id).set({ sport: Sports.All }));
  const filters = selectRoasterPriceFiltersInForce(store.getState(), id);
  const worth = await ask(store.dispatch(endpoints.getRoasterPriceValuation.initiate({ managerSlug, filters })));
  const history = await ask(
    store.dispatch(endpoints.getRoasterPriceFinancialHistory.initiate({ managerSlug, currency: 'eth' })),
  );
  const last = history.items?.at(-1);
  const sports = ['football', 'basketball', 'baseball'] as const;
  const sum = sports.reduce((total, sport) => total + (last?.[`estimated_gallery_value_${sport}`] ?? 0), 0);
  expect(sum).toBeCloseTo(worth.total_price.eth, 2);

  const collections = await ask(store.dispatch(endpoints.getCollections.initiate({ managerSlug })));
  const [first] = [...collections].sort((a, b) => b.totalScore - a.totalScore);
  const { teamId: teamSlug = '', scarcity = '', season = 0 } = first ?? {};
  const detail = await ask(
    store.dispatch(endpoints.getCollectionDetail.initiate({ managerSlug, teamSlug, scarcity, season })),
  );
  expect(detail).toMatchObject({ totalScore: first?.totalScore, bonus: first?.bonus, ownedCards: first?.cardsNb });

  const utility = await ask(store.dispatch(endpoints.getGalleryGamingUtility.initiate({ managerSlug })));
  expect(utility.some(({ won_cards }) => won_cards > 0)).toBe(true);
  expect(utility.every(({ picked, eligible }) => picked <= eligible)).toBe(true);

  const stats = await ask(store.dispatch(endpoints.getGalleryGamingStats.initiate({ managerSlug })));
  const won = countRewardCards(Object.values(stats.rewards_graph ?? {})).reduce((sum, count) => sum + count, 0);
  expect([stats.cards?.length, won]).toEqual([stats.total_rewards, stats.total_rewards]);
  expect(stats.total_rewards_kept).toBeLessThan(stats.total_rewards);
});

test.each([
  ['cards', galleryCards],
  ['roster prices', rosterPrice],
] as const)("what is filtered by in one sport hides none of another's %s", async (_, list) => {
  const store = begin();
  const { set, select } = list.of(id);
  store.dispatch(set({ footballPositions: ['Goalkeeper'], leagues: ['laliga'], sport: Sports.VexaloBasketball }));
  await store.dispatch(list.loadFirst({ id }));
  expect(select(store.getState()).rows).not.toEqual([]);
});

test("a manager's money adds up, in each sport and currency", async () => {
  const store = begin();
  const ask = async (changes: Partial<ManagerStatsQuestion>) => {
    const question = { managerSlug, sports: Sports.All, currency: 'eth', secondaryCurrency: null, ...changes } as const;
    const { data } = await store.dispatch(galleryApi.endpoints.getManagerStats.initiate(question));
    const { key_stats: key, advanced_stats: advanced, financial_history: history } = data ?? {};
    const [worth, bought] = [key?.gallery_value?.primary?.price ?? 0, key?.total_purchases?.primary?.price ?? 0];
    const parts = Object.values(advanced?.gallery_valuation_per_scarcity ?? {});
    expect(parts.reduce((sum, part) => sum + (part.primary?.price ?? 0), 0) / worth).toBeCloseTo(1, 3);
    expect(history?.items?.at(-1)).toMatchObject({ estimated_gallery_value: worth, total_purchases: bought });
    expect(history?.items?.length).toBeGreaterThan(365);
    return { worth, second: key?.gallery_value?.secondary };
  };
  const all = await ask({});
  const inEuros = await ask({ currency: 'eur', secondaryCurrency: 'eth' });
  expect(inEuros.worth).toBeGreaterThan(1000 * all.worth);
  expect([all.second, inEuros.second]).toEqual([undefined, { price: all.worth, currency: 'eth' }]);
  expect((await ask({ sports: Sports.VexaloBaseball })).worth).toBeLessThan(all.worth / 2);
});

test('a figure that a day of the roster lacks stands as on the day before', async () => {
  const items = [{ date: '2026-03-01', cards_owned: 4, estimated_gallery_value: 2 }, { date: '2026-03-02' }];
  const answer = Response.json({ key_stats: {}, roster_history: { items } });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(answer);
  const question = { managerSlug, sports: Sports.All, currency: 'eth', secondaryCurrency: null } as const;
  const { data } = await begin().dispatch(galleryApi.endpoints.getManagerStats.initiate(question));
  expect(data?.roster_history?.items?.[1]).toMatchObject({ cards_owned: 4, estimated_gallery_value: 2 });
});

const card = { card: { TokenId: '0x1', Scarcity: 'RARE' as const }, player: { PlayerId: 'p1' } };
test.each([
  ['trade', { received: 1, sent: 1, isPublicOffer: true, taker: 'other' }],
  ['trade', { received: 0, sent: 2, isPublicOffer: false, taker: 'me' }],
  ['purchase', { received: 0, sent: 1, isPublicOffer: true, taker: 'me' }],
  ['sale', { received: 0, sent: 1, isPublicOffer: true, taker: 'other' }],
  ['sale', { received: 1, sent: 0, isPublicOffer: false, taker: 'me' }],
  ['purchase', { received: 0, sent: 1, isPublicOffer: false, taker: 'me' }],
  ['purchase', { received: 1, sent: 0, isPublicOffer: false, taker: 'other' }],
  ['sale', { received: 0, sent: 1, isPublicOffer: false, taker: 'other' }],
])('it is a %s when an offer is %j', (type, { received, sent, isPublicOffer, taker }) => {
  const cards = (count: number) => Array.from({ length: count }, () => card);
  const offer = { id: '1', kind: 'offer', date: '', isPriceReceived: true, isPublicOffer, takerId: taker } as const;
  expect(getTransactionType({ ...offer, received: cards(received), sent: cards(sent) }, 'me')).toBe(type);
});
