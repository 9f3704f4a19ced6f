import type { PlayersInWatchlistFiltersRecord } from '@/records/watchlists';
import { createStore, type RootState } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { getWatchlists } from './listOperations';
import * as changes from './operations';
import { watchlistPlayersSheet } from './pageFilters';
import * as page from './pageOperations';
import * as players from './pagePlayers';
import { selectPlayersFoundWithAutocomplete } from './pageSelectors';
import { selectWatchlistById } from './selectors';
import { setPlayerForWatchlistSearchQuery } from './watchlistPageSlice';

const { DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS } = players;
const operations = { ...page, ...players };

const api = testApi();
let store: ReturnType<typeof createStore>;
const now = <Value>(selector: (state: RootState) => Value) => selector(store.getState());
/** Each test opens its list under the list's own id, unless it needs two pages of it. */
const pageOf = (routeId: string) => {
  const list = players.watchlistPlayers.of(routeId);
  return {
    list,
    select: () => now(list.select),
    ids: () => now(list.select).rows.map(({ player }) => player.PlayerId),
  };
};
const open = (id: string, routeId = id) => store.dispatch(operations.openWatchlistPage(routeId, id));
const watchlist = (id: string) => selectWatchlistById(store.getState(), id);
const searches = () => api.requests('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT');

const PRICES = { eth: 1, eur: 2000, usd: 2200, gbp: 1800 };
// With 7, 95, no and 18 players.
const [SMALL, LONG, EMPTY, BASKETBALL] = ['w0001', 'w0002', 'w0003', 'w0005'];

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true, mainCurrency: 'eur' }));
  store.dispatch(setPriceInfo(PRICES));
  await store.dispatch(getWatchlists());
});

test.each([
  [LONG, [30, 60, 90, 95]],
  [SMALL, [7]],
  [EMPTY, [0]],
])('%s shows %j players until all are there', async (id, expected) => {
  await open(id);
  const { list, select } = pageOf(id);
  const shown: number[] = [];
  while (!select().endReached) {
    shown.push(now(list.selectShown).length);
    store.dispatch(list.showMore());
  }
  expect(shown).toEqual(expected);
});

const ALL_AGES = { ageRange: [15, 99], u23: false };
const ALL_PRICES = { bmpRange: [], avgRange: [] };
test.each<[Partial<PlayersInWatchlistFiltersRecord>, object, number]>([
  [{}, { ...ALL_AGES, ...ALL_PRICES, gwFilter: false, gwNumber: 0, limit: 0, sortBy: 'added desc' }, 0],
  [{ ageRange: [20, 30] }, { ageRange: [20, 30] }, 1],
  [{ ageRange: [18, 45], u23Only: true }, { ageRange: [18, 99], u23: true }, 1],
  [{ gameweekFilterValue: '561' }, { gwFilter: true, gwNumber: 561 }, 1],
  [{ floorPriceRange: ['1', '2'] }, ALL_PRICES, 0],
  [{ floorPriceRange: ['0', '3000'], floorPriceFilterActivated: true }, { bmpRange: [0, 1.5] }, 1],
  [
    { averagePriceRange: ['0,5', '1'], averagePriceFilterActivated: true, localCurrency: 'eth' },
    { avgRange: [0.5, 1] },
    1,
  ],
  [{ averagePriceRange: ['-', '1'], averagePriceFilterActivated: true }, ALL_PRICES, 1],
  [
    { footballTeams: ['a'], baseballTeams: ['b'], footballPositions: ['Forward'] },
    { teams: ['a', 'b'], position: ['Forward'] },
    2,
  ],
])('the filters %j send %j, and %i of them count', async (filters, body, count) => {
  const own = { ...DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS, localCurrency: 'eur' as const, ...filters };
  expect(operations.getPostPlayersInWatchlistBody(own, PRICES)).toMatchObject(body);
  await open(SMALL);
  const { list, selectActiveFilters } = watchlistPlayersSheet(SMALL);
  store.dispatch(list.set(filters));
  expect(now(selectActiveFilters)).toBe(count);
});

test('what is filtered is what the server leaves', async () => {
  await open(LONG);
  const { list, select } = pageOf(LONG);
  const all = select().rows;
  store.dispatch(list.set({ footballPositions: ['Forward'], sortBy: 'l15 desc' }));
  await store.dispatch(operations.getWatchlistPlayers({ routeId: LONG }));
  const forwards = all.filter(({ player }) => player.Position === 'Forward');
  const average = (one: (typeof all)[number]) => one.scores_15!.AverageNoDnp;
  expect(select().rows.map(average)).toEqual(forwards.map(average).sort((a, b) => b - a));
  // Known all the same
  expect(watchlist(LONG)?.playersIds).toHaveLength(95);
});

test('each page keeps its own players and filters, whatever opens above it', async () => {
  api.delay('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', 60);
  const below = open(LONG);
  await until(() => searches().length === 1);
  api.delay('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', 0);
  await open(BASKETBALL);
  await open(LONG, 'once more');
  store.dispatch(pageOf('once more').list.set({ u23Only: true }));
  await below;
  const shown = (routeId: string) => {
    const { rows, loading, filters } = pageOf(routeId).select();
    const { characteristics, answer } = store.getState().watchlistPage.pages[routeId]!;
    return [rows.length, loading, filters.u23Only, answer, !!characteristics?.positions?.length];
  };
  expect([LONG, BASKETBALL, 'once more'].map(shown)).toEqual([
    [95, false, false, 'given', true],
    [18, false, false, 'given', true],
    [95, false, true, 'given', true],
  ]);
  store.dispatch(operations.closeWatchlistPage('once more'));
  store.dispatch(operations.closeWatchlistPage(BASKETBALL));
  expect(shown(LONG)).toEqual([95, false, false, 'given', true]);
  expect([pageOf(BASKETBALL).ids(), searches().length]).toEqual([[], 3]);
});

test('filters search once they rest, unless their page is gone', async () => {
  await open(SMALL);
  const { list, select } = pageOf(SMALL);
  let rest = () => {};
  const change = (filters: Partial<PlayersInWatchlistFiltersRecord>) => {
    jest.spyOn(globalThis, 'setTimeout').mockImplementationOnce((run) => {
      rest = run as () => void;
      return 0 as never;
    });
    store.dispatch(list.change(filters));
  };
  change({ footballPositions: ['Forward'] });
  expect(searches()).toHaveLength(1);
  rest();
  while (select().loading) await new Promise(setImmediate);
  expect(searches().at(-1)?.body).toMatchObject({ position: ['Forward'] });
  change({ footballPositions: [] });
  store.dispatch(operations.closeWatchlistPage(SMALL));
  rest();
  expect(searches()).toHaveLength(2);
});

test('a player who leaves the open list leaves its page, and is no favourite any more', async () => {
  await open(SMALL);
  const { ids } = pageOf(SMALL);
  const [first = ''] = ids();
  const toggle = () => store.dispatch(changes.togglePlayerInWatchlist(first, SMALL));
  api.fault('POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT', '500');
  expect(await toggle()).toBe(false);
  expect(ids()).toContain(first);
  expect(await toggle()).toBe(true);
  while (ids().includes(first) || store.getState().favoritePlayers.records[first.slice(-2)]?.[first]?.isFavorite)
    await new Promise(setImmediate);
  expect(watchlist(SMALL)?.nbItems).toBe(6);
  await toggle();
  while (!ids().includes(first)) await new Promise(setImmediate);
  expect(watchlist(SMALL)?.nbItems).toBe(7);
});

test('of the players to add, those are offered whose name was typed last', async () => {
  const type = (text: string) => {
    store.dispatch(setPlayerForWatchlistSearchQuery(text));
    return store.dispatch(operations.searchPlayerForWatchlist());
  };
  const found = () => (now(selectPlayersFoundWithAutocomplete) ?? []).map(({ item_name }) => item_name);
  await Promise.all([type('a'), type("o'")]);
  expect(found().length).toBeGreaterThan(0);
  expect(found().filter((name) => !name.toLowerCase().includes("o'"))).toEqual([]);
  api.fault('GET_AUTOCOMPLETE_SEARCH_ENDPOINT', '500');
  await type("o'd");
  expect(now(selectPlayersFoundWithAutocomplete)).toBeNull();
  await type('');
  expect([found(), api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').length]).toEqual([[], 3]);
});
