import { Sports } from '@/constants/sports';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { countRewardCardsByScarcity } from '@/utils/gamingStats';
import { getTransactionType } from '@/utils/transactions';
import { galleryCards, getGalleryCardsFilterSheet } from './cards';
import { galleryApi, type ManagerStatsQuery } from './galleryApi';
import { resetGalleryState, upsertGallery } from './gallerySlice';
import { rosterPrices, selectRoasterPriceRequestFilters } from './rosterPrice';
import { getLastWeekRange, selectFilteredTransactionCards, transactions } from './transactions';

const api = testApi();
const id = 'user';
const managerSlug = 'marie-orvelin';

const createGalleryStore = () => {
  const store = createStore();
  store.dispatch(upsertGallery({ id, managerSlug }));
  return store;
};
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

describe.each([
  ['cards', galleryCards, 'POST_MANAGER_FILTER_CARDS_ENDPOINT'],
  ['roster prices', rosterPrices, 'POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT'],
  ['transactions', transactions, 'GET_TRANSACTION_WITH_FILTERS_ENDPOINT'],
] as const)("a gallery's %s", (_, list, endpoint) => {
  test('are loaded page by page without duplicates, and refetched up to the last loaded row', async () => {
    const store = createGalleryStore();
    const getList = () => list.of(id).select(store.getState());
    await store.dispatch(list.loadFirst({ id }));
    expect(getList().rows).toHaveLength(20);
    await store.dispatch(list.loadNext({ id }));
    await store.dispatch(list.loadAgain({ id }));
    expect(getList().rows).toHaveLength(40);
    while (!getList().endReached) await store.dispatch(list.loadNext({ id }));
    expect(getList().rows).toHaveLength(getList().total);
  });

  test('are cleared and marked as failed if a page fails, and are loaded from the first page on the next try', async () => {
    const store = createGalleryStore();
    const getList = () => list.of(id).select(store.getState());
    await store.dispatch(list.loadFirst({ id }));
    api.fault(endpoint, '500');
    await store.dispatch(list.loadNext({ id }));
    expect(getList()).toMatchObject({ rows: [], hasFailed: true, endReached: true, isLoadingMore: false });
    await store.dispatch(list.loadAgain({ id }));
    expect(getList()).toMatchObject({ hasFailed: false, endReached: false, rows: { length: 20 } });
  });

  test('are neither stored nor requested once the gallery is closed', async () => {
    const store = createGalleryStore();
    const idsBefore = store.getState().gallery.ids;
    const firstRequest = store.dispatch(list.loadFirst({ id }));
    store.dispatch(resetGalleryState());
    await firstRequest;
    await store.dispatch(list.loadFirst({ id }));
    expect([idsBefore, store.getState().gallery.ids]).toEqual([[id], []]);
    expect(api.requests(endpoint)).toHaveLength(1);
  });
});

test('quick filter changes send one request, and pages for the old filters are ignored', async () => {
  const store = createGalleryStore();
  const { change, select, selectActiveFilters, list } = getGalleryCardsFilterSheet(id);
  const endpoint = 'POST_MANAGER_FILTER_CARDS_ENDPOINT';
  await store.dispatch(list.select(store.getState()) && galleryCards.loadFirst({ id }));
  expect(selectActiveFilters(store.getState())).toBe(1);
  api.delay(endpoint, 1200);
  const oldPageRequest = store.dispatch(galleryCards.loadNext({ id }));
  store.dispatch(change.update({ sport: Sports.VexaloBaseball }));
  for (const scarcity of ['RARE', 'UNIQUE', 'RARE', 'UNIQUE', 'RARE'])
    store.dispatch(change.update({ scarcities: [scarcity] }));
  await new Promise((done) => setTimeout(done, 1050));
  api.delay(endpoint, 0);
  await oldPageRequest;
  while (list.select(store.getState()).loading) await new Promise((done) => setTimeout(done, 10));
  expect(api.requests(endpoint)).toHaveLength(3);
  expect(selectActiveFilters(store.getState())).toBe(2);
  expect(select.sport(store.getState())).toBe(Sports.VexaloBaseball);
  const loadedCards = list.select(store.getState()).rows.map(({ card, player }) => `${player.Sport} ${card.Scarcity}`);
  expect(new Set(loadedCards)).toEqual(new Set(['vl_baseball RARE']));
});

test('transactions are sorted by date, newest first, and cleared on sign-out', async () => {
  const store = createGalleryStore();
  await store.dispatch(transactions.loadFirst({ id }));
  const dates = selectFilteredTransactionCards(store.getState(), id).map(({ date }) => date);
  expect(dates).toEqual([...dates].sort().reverse());
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  expect(selectFilteredTransactionCards(store.getState(), id)).toEqual([]);
});

test('the default transaction range consists of full days', () => {
  const times = Object.values(getLastWeekRange()).map((timestamp) => new Date(timestamp).toTimeString().slice(0, 8));
  expect(times).toEqual(['00:00:00', '23:59:59']);
});

test('the totals returned for a manager are consistent', async () => {
  const store = createGalleryStore();
  const fetchData = <Data>(request: Promise<{ data?: Data }>) => request.then(({ data }) => data as Data);
  const { endpoints } = galleryApi;
  store.dispatch(rosterPrices.of(id).set({ sport: Sports.All }));
  const filters = selectRoasterPriceRequestFilters(store.getState(), id);
  const galleryValue = await fetchData(
    store.dispatch(endpoints.getRoasterPriceValuation.initiate({ managerSlug, filters })),
  );
  const history = await fetchData(
    store.dispatch(endpoints.getRoasterPriceFinancialHistory.initiate({ managerSlug, currency: 'eth' })),
  );
  const latestItem = history.items?.at(-1);
  const sports = ['football', 'basketball', 'baseball'] as const;
  const sum = sports.reduce((total, sport) => total + (latestItem?.[`estimated_gallery_value_${sport}`] ?? 0), 0);
  expect(sum).toBeCloseTo(galleryValue.total_price.eth, 2);

  const collections = await fetchData(store.dispatch(endpoints.getCollections.initiate({ managerSlug })));
  const [topCollection] = [...collections].sort((a, b) => b.totalScore - a.totalScore);
  const { teamId: teamSlug = '', scarcity = '', season = 0 } = topCollection ?? {};
  const detail = await fetchData(
    store.dispatch(endpoints.getCollectionDetail.initiate({ managerSlug, teamSlug, scarcity, season })),
  );
  expect(detail).toMatchObject({
    totalScore: topCollection?.totalScore,
    bonus: topCollection?.bonus,
    ownedCards: topCollection?.cardsNb,
  });

  const utility = await fetchData(store.dispatch(endpoints.getGalleryGamingUtility.initiate({ managerSlug })));
  expect(utility.some(({ won_cards }) => won_cards > 0)).toBe(true);
  expect(utility.every(({ picked, eligible }) => picked <= eligible)).toBe(true);

  const stats = await fetchData(store.dispatch(endpoints.getGalleryGamingStats.initiate({ managerSlug })));
  const rewardCardCount = countRewardCardsByScarcity(Object.values(stats.rewards_graph ?? {})).reduce(
    (sum, count) => sum + count,
    0,
  );
  expect([stats.cards?.length, rewardCardCount]).toEqual([stats.total_rewards, stats.total_rewards]);
  expect(stats.total_rewards_kept).toBeLessThan(stats.total_rewards);
});

test.each([
  ['cards', galleryCards],
  ['roster prices', rosterPrices],
] as const)("filters of one sport don't hide another sport's %s", async (_, list) => {
  const store = createGalleryStore();
  const { set, select } = list.of(id);
  store.dispatch(set({ footballPositions: ['Goalkeeper'], leagues: ['laliga'], sport: Sports.VexaloBasketball }));
  await store.dispatch(list.loadFirst({ id }));
  expect(select(store.getState()).rows).not.toEqual([]);
});

test("a manager's financial stats are consistent for each sport and currency", async () => {
  const store = createGalleryStore();
  const fetchData = async (changes: Partial<ManagerStatsQuery>) => {
    const queryArg = { managerSlug, sports: Sports.All, currency: 'eth', secondaryCurrency: null, ...changes } as const;
    const { data } = await store.dispatch(galleryApi.endpoints.getManagerStats.initiate(queryArg));
    const { key_stats: keyStats, advanced_stats: advancedStats, financial_history: history } = data ?? {};
    const [galleryValue, totalPurchases] = [
      keyStats?.gallery_value?.primary?.price ?? 0,
      keyStats?.total_purchases?.primary?.price ?? 0,
    ];
    const scarcityValues = Object.values(advancedStats?.gallery_valuation_per_scarcity ?? {});
    expect(
      scarcityValues.reduce((sum, scarcityValue) => sum + (scarcityValue.primary?.price ?? 0), 0) / galleryValue,
    ).toBeCloseTo(1, 3);
    expect(history?.items?.at(-1)).toMatchObject({
      estimated_gallery_value: galleryValue,
      total_purchases: totalPurchases,
    });
    expect(history?.items?.length).toBeGreaterThan(365);
    return { worth: galleryValue, second: keyStats?.gallery_value?.secondary };
  };
  const allSportsStats = await fetchData({});
  const euroStats = await fetchData({ currency: 'eur', secondaryCurrency: 'eth' });
  expect(euroStats.worth).toBeGreaterThan(1000 * allSportsStats.worth);
  expect([allSportsStats.second, euroStats.second]).toEqual([
    undefined,
    { price: allSportsStats.worth, currency: 'eth' },
  ]);
  expect((await fetchData({ sports: Sports.VexaloBaseball })).worth).toBeLessThan(allSportsStats.worth / 2);
});

test('a value missing from the roster history is taken from the day before', async () => {
  const items = [{ date: '2026-03-01', cards_owned: 4, estimated_gallery_value: 2 }, { date: '2026-03-02' }];
  const response = Response.json({ key_stats: {}, roster_history: { items } });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(response);
  const queryArg = { managerSlug, sports: Sports.All, currency: 'eth', secondaryCurrency: null } as const;
  const { data } = await createGalleryStore().dispatch(galleryApi.endpoints.getManagerStats.initiate(queryArg));
  expect(data?.roster_history?.items?.[1]).toMatchObject({ cards_owned: 4, estimated_gallery_value: 2 });
});

const cardWithPlayer = { card: { TokenId: '0x1', Scarcity: 'RARE' as const }, player: { PlayerId: 'p1' } };
test.each([
  ['trade', { received: 1, sent: 1, isPublicOffer: true, taker: 'other' }],
  ['trade', { received: 0, sent: 2, isPublicOffer: false, taker: 'me' }],
  ['purchase', { received: 0, sent: 1, isPublicOffer: true, taker: 'me' }],
  ['sale', { received: 0, sent: 1, isPublicOffer: true, taker: 'other' }],
  ['sale', { received: 1, sent: 0, isPublicOffer: false, taker: 'me' }],
  ['purchase', { received: 0, sent: 1, isPublicOffer: false, taker: 'me' }],
  ['purchase', { received: 1, sent: 0, isPublicOffer: false, taker: 'other' }],
  ['sale', { received: 0, sent: 1, isPublicOffer: false, taker: 'other' }],
])('the transaction type is %s for the offer %j', (type, { received, sent, isPublicOffer, taker }) => {
  const createCards = (count: number) => Array.from({ length: count }, () => cardWithPlayer);
  const offer = { id: '1', kind: 'offer', date: '', isPriceReceived: true, isPublicOffer, takerId: taker } as const;
  expect(getTransactionType({ ...offer, received: createCards(received), sent: createCards(sent) }, 'me')).toBe(type);
});
