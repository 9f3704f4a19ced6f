import { ONE_DAY_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { setPriceGraphDate } from './choices';
import { getPlayerPriceGraphData, refreshPriceGraph, setPriceGraphDetails } from './operations';
import { removePriceGraph, setPriceGraph, updatePriceGraph, updatePriceGraphShowDirectOffers } from './priceGraphSlice';

const api = testApi();
const asked = () => api.requests('POST_PLAYER_PRICE_GRAPH_ENDPOINT');
const bodyAt = (place: number) => asked().at(place)?.body as Record<string, unknown>;
const routeId = 'page';

let store: ReturnType<typeof createStore>;
const graph = () => store.getState().priceGraph.entities[routeId];
const load = () => store.dispatch(getPlayerPriceGraphData({ routeId }));
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  const player = { playerId: 'p00017', playerName: 'Riku Fujokabe' };
  store.dispatch(setPriceGraph({ id: routeId, ...player, currency: 'eur', scarcity: 'SUPER RARE' }));
});

test('begins with the last month, and asks for what the filters say', async () => {
  store.dispatch(updatePriceGraph({ id: routeId, changes: { scarcity: 'LIMITED', seasons: ['2026', 'all'] } }));
  await load();
  expect(bodyAt(-1)).toMatchObject({ scarcity: 'Limited', seasons: [2026], currency: 'eur', expired: false });
  expect(String(bodyAt(-1).start_date)).toMatch(/^2026-11-12/);
  expect(graph()).toMatchObject({ loading: false, priceGraphTooltipIndex: -1, floor: expect.any(Number) });
  const series = graph()?.priceGraphData.map(({ id }) => id);
  expect(series).toContain('Auctions');

  // Hidden offers are still there, and shown again without a question.
  store.dispatch(updatePriceGraphShowDirectOffers({ routeId, value: false }));
  expect(graph()).toMatchObject({ priceGraphShowDirectOffers: false, priceGraphTooltipIndex: -1 });
  expect(asked()).toHaveLength(1);

  store.dispatch(updatePriceGraph({ id: routeId, changes: { scarcity: 'SUPER RARE' } }));
  await load();
  expect(bodyAt(-1).scarcity).toBe('Super rare');
});

test('of two periods that are pressed quickly, the last one is shown', async () => {
  api.delay('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 60);
  const first = store.dispatch(setPriceGraphDetails({ timeFrame: 'All', routeId }));
  while (!asked().length) await new Promise(setImmediate);
  api.delay('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 0);
  await store.dispatch(setPriceGraphDetails({ timeFrame: '1w', routeId }));
  await first;
  expect(asked().map(({ body }) => (body as { start_date: string }).start_date.slice(0, 10))).toEqual([
    '2019-03-31',
    '2026-12-05',
  ]);
  expect(graph()?.priceGraphTimeFrame).toBe('1w');
  const dates = graph()?.priceGraphData.flatMap(({ data }) => data?.map(({ x }) => x) ?? []) ?? [];
  expect(dates.every((date) => date >= TEST_NOW - 7 * ONE_DAY_AS_MS)).toBe(true);
});

test('a last day that is picked while a period is on its way belongs to none', async () => {
  api.delay('POST_PLAYER_PRICE_GRAPH_ENDPOINT', 60);
  const period = store.dispatch(setPriceGraphDetails({ timeFrame: '1y', routeId }));
  await store.dispatch(setPriceGraphDate(routeId, { priceGraphEndDate: '2026-12-01T00:00:00Z' }));
  await period;
  expect(graph()).toMatchObject({ priceGraphTimeFrame: null, priceGraphEndDate: '2026-12-01T00:00:00Z' });
});

test('shows nothing after a refusal, and a page that was left asks nobody', async () => {
  await load();
  api.fault('POST_PLAYER_PRICE_GRAPH_ENDPOINT', '500');
  await store.dispatch(setPriceGraphDetails({ timeFrame: '1y', routeId }));
  expect(graph()).toMatchObject({ loading: false, priceGraphData: [], priceGraphTimeFrame: '1y' });
  store.dispatch(removePriceGraph(routeId));
  await load();
  expect(asked()).toHaveLength(2);
  expect(graph()).toBeUndefined();
});

test('two days later the period ends two days later; its prices stay until the new ones come', async () => {
  await load();
  const before = graph()?.priceGraphData;
  jest.setSystemTime(TEST_NOW + 2 * ONE_DAY_AS_MS);
  api.fault('POST_PLAYER_PRICE_GRAPH_ENDPOINT', '500');
  await store.dispatch(refreshPriceGraph(routeId));
  expect(graph()).toMatchObject({ loading: false, hasFailed: false, priceGraphData: before });
  await store.dispatch(refreshPriceGraph(routeId));
  expect([bodyAt(0), bodyAt(-1)].map((body) => String(body.end_date).slice(0, 10))).toEqual([
    '2026-12-13',
    '2026-12-15',
  ]);

  const chosen = { priceGraphTimeFrame: null, priceGraphEndDate: '2026-12-01T00:00:00Z' };
  store.dispatch(updatePriceGraph({ id: routeId, changes: chosen }));
  await store.dispatch(refreshPriceGraph(routeId));
  expect(bodyAt(-1).end_date).toBe(chosen.priceGraphEndDate);
});
