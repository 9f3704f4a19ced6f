import { POST_FILTERED_AUCTIONS_ENDPOINT, POST_FILTERED_OFFERS_ENDPOINT } from '@/api/endpoints';
import { createStore, type RootState } from '@/store/store';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';
import * as ofAuctions from './auctions';
import * as ofOffers from './offers';

const { getAuctionId, selectUniqueLiveAuctions, setMarketPageLiveAuctionsFilters } = ofAuctions;
const { setLiveOffersFilters } = ofOffers;
const operations = { ...ofAuctions, ...ofOffers };

const api = testApi();

const auctions = {
  endpoint: 'POST_FILTERED_AUCTIONS_ENDPOINT',
  path: POST_FILTERED_AUCTIONS_ENDPOINT,
  getFirst: operations.getMarketPageLiveAuctions,
  getNext: operations.loadMoreLiveAuctions,
  refetch: operations.refetchLiveAuctions,
  filter: setMarketPageLiveAuctionsFilters,
  read: ({ liveAuctions: { rows, total, ...rest } }: RootState) => ({
    ...rest,
    ids: rows.map(getAuctionId),
    scarcities: new Set(rows.map(({ card }) => card.Scarcity)),
    total,
  }),
} as const;
const offers = {
  endpoint: 'POST_FILTERED_OFFERS_ENDPOINT',
  path: POST_FILTERED_OFFERS_ENDPOINT,
  getFirst: operations.getMarketPageLiveOffers,
  getNext: operations.loadMoreLiveOffers,
  refetch: operations.refetchLiveOffers,
  filter: setLiveOffersFilters,
  read: ({ liveOffers: { rows, total, ...rest } }: RootState) => ({
    ...rest,
    ids: rows.map(({ offer }) => offer.OfferId),
    scarcities: new Set(rows.map(({ card }) => card.Scarcity)),
    total,
  }),
} as const;

describe.each([
  ['auctions', auctions],
  ['offers', offers],
])('the live %s', (_, { endpoint, path, getFirst, getNext, refetch, filter, read }) => {
  const begin = () => {
    const store = createStore();
    store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
    return { store, list: () => read(store.getState()) };
  };
  /** Lets the server have a question before the next one is asked. */
  const arrived = async (count: number) => {
    while (api.requests(endpoint).length < count) await new Promise((done) => setTimeout(done, 1));
  };

  test('come in growing pages, each of them once', async () => {
    const { store, list } = begin();
    await store.dispatch(getFirst());
    expect(list()).toMatchObject({ loading: false, endReached: false, hasTooMany: false });
    expect(list().ids).toHaveLength(20);
    await store.dispatch(getNext());
    expect(list().ids).toHaveLength(60);
    while (!list().endReached) await store.dispatch(getNext());
    expect(new Set(list().ids).size).toBe(list().total);
    expect(list().ids).toHaveLength(list().total);
  });

  test('go on behind a page of known ones, which new ones have pushed there', async () => {
    const { store, list } = begin();
    let first = {};
    changeAnswer(path, (answer) => (first = { ...answer }));
    await store.dispatch(getFirst());
    changeAnswer(path, (answer) => Object.assign(answer, first));
    await store.dispatch(getNext());
    expect(list().ids).toHaveLength(20);
    await store.dispatch(getNext());
    expect(list().ids).toHaveLength(80); // those from the 40th on
    await store.dispatch(refetch());
    expect(list().ids).toHaveLength(100); // with the new ones
  });

  test('show what the latest filters find, whichever answer comes first', async () => {
    const { store, list } = begin();
    await store.dispatch(getFirst());
    api.delay(endpoint, 60);
    const outdated = [store.dispatch(getFirst()), store.dispatch(getNext()), store.dispatch(refetch())];
    await arrived(4);
    api.delay(endpoint, 120);
    store.dispatch(filter({ scarcities: ['UNIQUE'] }));
    const latest = store.dispatch(getFirst());
    await Promise.all(outdated);
    expect(list()).toMatchObject({ ids: [], loading: true, isLoadingMore: false });
    await latest;
    expect(list()).toMatchObject({ loading: false, scarcities: new Set(['UNIQUE']) });
  });

  test('lose no page that comes while they are asked for once more', async () => {
    const { store, list } = begin();
    await store.dispatch(getFirst());
    api.delay(endpoint, 60);
    const refetched = store.dispatch(refetch());
    await arrived(2);
    api.delay(endpoint, 0);
    await store.dispatch(getNext());
    await refetched;
    expect(list()).toMatchObject({ loading: false });
    expect(list().ids).toHaveLength(60);
  });

  test('stay as they were when an answer fails, but for the first page', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const { store, list } = begin();
    await store.dispatch(getFirst());
    const held = list().ids;
    for (const ask of [getNext, refetch]) {
      api.fault(endpoint, '500');
      await store.dispatch(ask());
      // The next page is still missing after a refresh.
      const state = { loading: false, isLoadingMore: false, hasFailed: false, hasMoreFailed: true };
      expect(list()).toMatchObject({ ids: held, ...state });
    }
    await store.dispatch(getNext());
    expect(list()).toMatchObject({ ids: { length: 60 }, hasMoreFailed: false });
    api.fault(endpoint, '500');
    await store.dispatch(getFirst());
    expect(list()).toMatchObject({ ids: [], loading: false, hasFailed: true });
    await store.dispatch(refetch());
    expect(list()).toMatchObject({ hasFailed: false, endReached: false });
    expect(list().total).toBeGreaterThan(held.length);
  });

  test('miss no next page once they are whole', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const { store, list } = begin();
    await store.dispatch(getFirst());
    api.fault(endpoint, '500');
    await store.dispatch(getNext());
    store.dispatch(filter({ scarcities: ['UNIQUE'] }));
    await store.dispatch(refetch());
    expect(list()).toMatchObject({ endReached: true, hasMoreFailed: false });
  });

  test('are not asked for without rates', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const store = createStore();
    for (const ask of [getFirst, getNext, refetch]) await store.dispatch(ask());
    expect(api.requests(endpoint)).toEqual([]);
  });
});

test('an auction that comes again as it was is not drawn again', async () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1 }));
  await store.dispatch(operations.getMarketPageLiveAuctions());
  const before = selectUniqueLiveAuctions(store.getState());
  api.advance(Date.parse(before[0]?.auction.EndingAt ?? '') - Date.now() + 1);
  await store.dispatch(operations.refetchLiveAuctions());
  const after = selectUniqueLiveAuctions(store.getState());
  expect(after.filter((auction) => before.includes(auction)).length).toBeGreaterThan(0);
  expect(after).not.toContain(before[0]);
});
