import { ONE_DAY_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { setPriceGraphDate } from './choices';
import { getPlayerPriceGraphData, refreshPriceGraph, setPriceGraphDetails } from './operations';
import { removePriceGraph, setPriceGraph, updatePriceGraph, updatePriceGraphShowDirectOffers } from './priceGraphSlice';

const api = testApi();
const getRequests = () => api.requests('POST_PLAYER_PRICE_GRAPH_ENDPOINT');
const getRequestBody = (index: number) => getRequests().at(index)?.body as Record<string, unknown>;
const routeId = 'page';

let store: ReturnType<typeof createStore>;
const getGraph = () => store.getState().priceGraph.entities[routeId];
const fetchPrices = () => store.dispatch(getPlayerPriceGraphData({ routeId }));
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  const player = { playerId: 'p00017', playerName: 'Riku Fujokabe' };
  store.dispatch(setPriceGraph({ id: routeId, ...player, currency: 'eur', scarcity: 'SUPER RARE' }));
});

test('starts with the last month and sends the selected filters', async () => {
  store.dispatch(updatePriceGraph({ id: routeId, changes: { scarcity: 'LIMITED', seasons: ['2026', 'all'] } }));
  await fetchPrices();
  expect(getRequestBody(-1)).toMatchObject({ scarcity: 'Limited', seasons: [2026], currency: 'eur', expired: false });
  expect(String(getRequestBody(-1).start_date)).toMatch(/^2026-11-12/);
  expect(getGraph()).toMatchObject({ loading: false, priceGraphTooltipIndex: -1, floor: expect.any(Number) });
  const seriesIds = getGraph()?.priceGraphData.map(({ id }) => id);
  expect(seriesIds).toContain('Auctions');

  // Hidden offers stay loaded and can be shown again without a request.
  store.dispatch(updatePriceGraphShowDirectOffers({ routeId, value: false }));
  expect(getGraph()).toMatchObject({ priceGraphShowDirectOffers: false, priceGraphTooltipIndex: -1 });
  expect(getRequests()).toHaveLength(1);

  store.dispatch(updatePriceGraph({ id: routeId, changes: { scarcity: 'SUPER RARE' } }));
  await fetchPrices();
  expect(getRequestBody(-1).scarcity).toBe('Super rare');
});

test('shows the last of two periods tapped in quick succession', async () => {
  api.delay('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 60);
  const firstRequest = store.dispatch(setPriceGraphDetails({ timeFrame: 'All', routeId }));
  while (!getRequests().length) await new Promise(setImmediate);
  api.delay('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 0);
  await store.dispatch(setPriceGraphDetails({ timeFrame: '1w', routeId }));
  await firstRequest;
  expect(getRequests().map(({ body }) => (body as { start_date: string }).start_date.slice(0, 10))).toEqual([
    '2019-03-31',
    '2026-12-05',
  ]);
  expect(getGraph()?.priceGraphTimeFrame).toBe('1w');
  const dates = getGraph()?.priceGraphData.flatMap(({ data }) => data?.map(({ x }) => x) ?? []) ?? [];
  expect(dates.every((date) => date >= TEST_NOW - 7 * ONE_DAY_AS_MS)).toBe(true);
});

test('clears the period if an end date is picked while the period is loading', async () => {
  api.delay('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 60);
  const periodRequest = store.dispatch(setPriceGraphDetails({ timeFrame: '1y', routeId }));
  await store.dispatch(setPriceGraphDate(routeId, { priceGraphEndDate: '2026-12-01T00:00:00Z' }));
  await periodRequest;
  expect(getGraph()).toMatchObject({ priceGraphTimeFrame: null, priceGraphEndDate: '2026-12-01T00:00:00Z' });
});

test('shows no prices after a failed request, and sends no request for a closed page', async () => {
  await fetchPrices();
  api.fault('POST_PLAYER_PRICE_GRAPH_ENDPOINT', '500');
  await store.dispatch(setPriceGraphDetails({ timeFrame: '1y', routeId }));
  expect(getGraph()).toMatchObject({ loading: false, priceGraphData: [], priceGraphTimeFrame: '1y' });
  store.dispatch(removePriceGraph(routeId));
  await fetchPrices();
  expect(getRequests()).toHaveLength(2);
  expect(getGraph()).toBeUndefined();
});

test('moves the period to the current date on a refresh, and keeps the old prices if the refresh fails', async () => {
  await fetchPrices();
  const previousPrices = getGraph()?.priceGraphData;
  jest.setSystemTime(TEST_NOW + 2 * ONE_DAY_AS_MS);
  api.fault('POST_PLAYER_PRICE_GRAPH_ENDPOINT', '500');
  await store.dispatch(refreshPriceGraph(routeId));
  expect(getGraph()).toMatchObject({ loading: false, hasFailed: false, priceGraphData: previousPrices });
  await store.dispatch(refreshPriceGraph(routeId));
  expect([getRequestBody(0), getRequestBody(-1)].map((body) => String(body.end_date).slice(0, 10))).toEqual([
    '2026-12-13',
    '2026-12-15',
  ]);

  const customDates = { priceGraphTimeFrame: null, priceGraphEndDate: '2026-12-01T00:00:00Z' };
  store.dispatch(updatePriceGraph({ id: routeId, changes: customDates }));
  await store.dispatch(refreshPriceGraph(routeId));
  expect(getRequestBody(-1).end_date).toBe(customDates.priceGraphEndDate);
});
