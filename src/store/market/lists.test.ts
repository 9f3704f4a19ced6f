import { POST_FILTERED_AUCTIONS_ENDPOINT, POST_FILTERED_OFFERS_ENDPOINT } from '@/api/endpoints';
import { createStore, type RootState } from '@/store/store';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { changeResponse } from '@/testing/changeResponse';
import { testApi } from '@/testing/testApi';
import * as auctionsModule from './auctions';
import * as offersModule from './offers';

const { getAuctionId, selectUniqueLiveAuctions, setMarketPageLiveAuctionsFilters } = auctionsModule;
const { setLiveOffersFilters } = offersModule;
const operations = { ...auctionsModule, ...offersModule };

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
  const createStoreWithRates = () => {
    const store = createStore();
    store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
    return { store, list: () => read(store.getState()) };
  };
  /** Waits until the server has received this number of requests. */
  const waitForRequests = async (count: number) => {
    while (api.requests(endpoint).length < count) await new Promise((done) => setTimeout(done, 1));
  };

  test('are loaded in growing pages without duplicates', async () => {
    const { store, list } = createStoreWithRates();
    await store.dispatch(getFirst());
    expect(list()).toMatchObject({ loading: false, endReached: false, hasTooMany: false });
    expect(list().ids).toHaveLength(20);
    await store.dispatch(getNext());
    expect(list().ids).toHaveLength(60);
    while (!list().endReached) await store.dispatch(getNext());
    expect(new Set(list().ids).size).toBe(list().total);
    expect(list().ids).toHaveLength(list().total);
  });

  test('continue after a page that contains only duplicates, because new items have pushed them back', async () => {
    const { store, list } = createStoreWithRates();
    let firstResponse = {};
    changeResponse(path, (response) => (firstResponse = { ...response }));
    await store.dispatch(getFirst());
    changeResponse(path, (response) => Object.assign(response, firstResponse));
    await store.dispatch(getNext());
    expect(list().ids).toHaveLength(20);
    await store.dispatch(getNext());
    expect(list().ids).toHaveLength(80); // the page starts at offset 40, so 20 rows are still missing
    await store.dispatch(refetch());
    expect(list().ids).toHaveLength(100); // the refresh also loads the missing rows
  });

  test('match the latest filters, whichever response arrives first', async () => {
    const { store, list } = createStoreWithRates();
    await store.dispatch(getFirst());
    api.delay(endpoint, 60);
    const outdatedRequests = [store.dispatch(getFirst()), store.dispatch(getNext()), store.dispatch(refetch())];
    await waitForRequests(4);
    api.delay(endpoint, 120);
    store.dispatch(filter({ scarcities: ['UNIQUE'] }));
    const latestRequest = store.dispatch(getFirst());
    await Promise.all(outdatedRequests);
    expect(list()).toMatchObject({ ids: [], loading: true, isLoadingMore: false });
    await latestRequest;
    expect(list()).toMatchObject({ loading: false, scarcities: new Set(['UNIQUE']) });
  });

  test('keep a page that arrives during a refresh', async () => {
    const { store, list } = createStoreWithRates();
    await store.dispatch(getFirst());
    api.delay(endpoint, 60);
    const refetchRequest = store.dispatch(refetch());
    await waitForRequests(2);
    api.delay(endpoint, 0);
    await store.dispatch(getNext());
    await refetchRequest;
    expect(list()).toMatchObject({ loading: false });
    expect(list().ids).toHaveLength(60);
  });

  test('stay unchanged if a request fails, unless it is for the first page', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const { store, list } = createStoreWithRates();
    await store.dispatch(getFirst());
    const previousIds = list().ids;
    for (const request of [getNext, refetch]) {
      api.fault(endpoint, '500');
      await store.dispatch(request());
      // A refresh doesn't load the next page, so `hasMoreFailed` stays true.
      const state = { loading: false, isLoadingMore: false, hasFailed: false, hasMoreFailed: true };
      expect(list()).toMatchObject({ ids: previousIds, ...state });
    }
    await store.dispatch(getNext());
    expect(list()).toMatchObject({ ids: { length: 60 }, hasMoreFailed: false });
    api.fault(endpoint, '500');
    await store.dispatch(getFirst());
    expect(list()).toMatchObject({ ids: [], loading: false, hasFailed: true });
    await store.dispatch(refetch());
    expect(list()).toMatchObject({ hasFailed: false, endReached: false });
    expect(list().total).toBeGreaterThan(previousIds.length);
  });

  test('no longer report a failed page once everything is loaded', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const { store, list } = createStoreWithRates();
    await store.dispatch(getFirst());
    api.fault(endpoint, '500');
    await store.dispatch(getNext());
    store.dispatch(filter({ scarcities: ['UNIQUE'] }));
    await store.dispatch(refetch());
    expect(list()).toMatchObject({ endReached: true, hasMoreFailed: false });
  });

  test('are not requested without exchange rates', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    api.fault('GET_PRICE_INFO_ENDPOINT', '500', { times: 3 });
    const store = createStore();
    for (const request of [getFirst, getNext, refetch]) await store.dispatch(request());
    expect(api.requests(endpoint)).toEqual([]);
  });
});

test('keeps the objects of unchanged auctions in a refresh so that they are not rendered again', async () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1 }));
  await store.dispatch(operations.getMarketPageLiveAuctions());
  const previousAuctions = selectUniqueLiveAuctions(store.getState());
  api.advance(Date.parse(previousAuctions[0]?.auction.EndingAt ?? '') - Date.now() + 1);
  await store.dispatch(operations.refetchLiveAuctions());
  const refreshedAuctions = selectUniqueLiveAuctions(store.getState());
  expect(refreshedAuctions.filter((auction) => previousAuctions.includes(auction)).length).toBeGreaterThan(0);
  expect(refreshedAuctions).not.toContain(previousAuctions[0]);
});
