import type { PlayersInWatchlistFiltersRecord } from '@/records/watchlists';
import { createStore, type RootState } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { getWatchlists } from './listOperations';
import * as watchlistOperations from './operations';
import { getWatchlistPlayersFilterSheet } from './pageFilters';
import * as pageOperations from './pageOperations';
import * as pagePlayers from './pagePlayers';
import { selectPlayersFoundWithAutocomplete } from './pageSelectors';
import { selectWatchlistById } from './selectors';
import { setPlayerForWatchlistSearchQuery } from './watchlistPageSlice';

const { DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS } = pagePlayers;
const operations = { ...pageOperations, ...pagePlayers };

const api = testApi();
let store: ReturnType<typeof createStore>;
const selectFromStore = <Value>(selector: (state: RootState) => Value) => selector(store.getState());
/**
 * Returns functions that read the list of an open page. The route id is the watchlist's id, unless another one was
 * passed to `openPage`.
 */
const getPage = (routeId: string) => {
  const list = pagePlayers.watchlistPlayers.of(routeId);
  return {
    list,
    select: () => selectFromStore(list.select),
    ids: () => selectFromStore(list.select).rows.map(({ player }) => player.PlayerId),
  };
};
const openPage = (id: string, routeId = id) => store.dispatch(operations.openWatchlistPage(routeId, id));
const getWatchlist = (id: string) => selectWatchlistById(store.getState(), id);
const getSearchRequests = () => api.requests('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT');

const EXCHANGE_RATES = { eth: 1, eur: 2000, usd: 2200, gbp: 1800 };
// Watchlists with 7, 95, 0, 18 and 1 players.
const [SMALL_ID, LONG_ID, EMPTY_ID, BASKETBALL_ID, SINGLE_ID] = ['w0001', 'w0002', 'w0003', 'w0005', 'w0006'];

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true, mainCurrency: 'eur' }));
  store.dispatch(setPriceInfo(EXCHANGE_RATES));
  await store.dispatch(getWatchlists());
});

test.each([
  [LONG_ID, [30, 60, 90, 95]],
  [SMALL_ID, [7]],
  [EMPTY_ID, [0]],
])('watchlist %s shows %j players after each batch', async (id, expected) => {
  await openPage(id);
  const { list, select } = getPage(id);
  const shown: number[] = [];
  while (!select().endReached) {
    shown.push(selectFromStore(list.selectVisibleRows).length);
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
])('sends the filters %j as %j and counts %i as active', async (filters, body, count) => {
  const allFilters = { ...DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS, localCurrency: 'eur' as const, ...filters };
  expect(operations.getPostPlayersInWatchlistBody(allFilters, EXCHANGE_RATES)).toMatchObject(body);
  await openPage(SMALL_ID);
  const { list, selectActiveFilters } = getWatchlistPlayersFilterSheet(SMALL_ID);
  store.dispatch(list.set(filters));
  expect(selectFromStore(selectActiveFilters)).toBe(count);
});

test('shows only the players who match the filters, in the selected order', async () => {
  await openPage(LONG_ID);
  const { list, select } = getPage(LONG_ID);
  const allRows = select().rows;
  store.dispatch(list.set({ footballPositions: ['Forward'], sortBy: 'l15 desc' }));
  await store.dispatch(operations.getWatchlistPlayers({ routeId: LONG_ID }));
  const forwards = allRows.filter(({ player }) => player.Position === 'Forward');
  const getAverage = (row: (typeof allRows)[number]) => row.scores_15!.AverageNoDnp;
  expect(select().rows.map(getAverage)).toEqual(forwards.map(getAverage).sort((a, b) => b - a));
  // The filters don't change the watchlist itself.
  expect(getWatchlist(LONG_ID)?.playersIds).toHaveLength(95);
});

test('keeps the players and filters of each page while another page is open on top of it', async () => {
  api.delay('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', 60);
  const firstOpening = openPage(LONG_ID);
  await waitUntil(() => getSearchRequests().length === 1);
  api.delay('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', 0);
  await openPage(BASKETBALL_ID);
  await openPage(LONG_ID, 'second page');
  store.dispatch(getPage('second page').list.set({ u23Only: true }));
  await firstOpening;
  const shown = (routeId: string) => {
    const { rows, loading, filters } = getPage(routeId).select();
    const { characteristics, status } = store.getState().watchlistPage.pages[routeId]!;
    return [rows.length, loading, filters.u23Only, status, !!characteristics?.positions?.length];
  };
  expect([LONG_ID, BASKETBALL_ID, 'second page'].map(shown)).toEqual([
    [95, false, false, 'succeeded', true],
    [18, false, false, 'succeeded', true],
    [95, false, true, 'succeeded', true],
  ]);
  store.dispatch(operations.closeWatchlistPage('second page'));
  store.dispatch(operations.closeWatchlistPage(BASKETBALL_ID));
  expect(shown(LONG_ID)).toEqual([95, false, false, 'succeeded', true]);
  expect([getPage(BASKETBALL_ID).ids(), getSearchRequests().length]).toEqual([[], 3]);
});

test('searches a moment after the filters change, unless the page has closed', async () => {
  await openPage(SMALL_ID);
  const { list, select } = getPage(SMALL_ID);
  let runTimer = () => {};
  const changeFilters = (filters: Partial<PlayersInWatchlistFiltersRecord>) => {
    jest.spyOn(globalThis, 'setTimeout').mockImplementationOnce((run) => {
      runTimer = run as () => void;
      return 0 as never;
    });
    store.dispatch(list.change(filters));
  };
  changeFilters({ footballPositions: ['Forward'] });
  expect(getSearchRequests()).toHaveLength(1);
  runTimer();
  while (select().loading) await new Promise(setImmediate);
  expect(getSearchRequests().at(-1)?.body).toMatchObject({ position: ['Forward'] });
  changeFilters({ footballPositions: [] });
  store.dispatch(operations.closeWatchlistPage(SMALL_ID));
  runTimer();
  expect(getSearchRequests()).toHaveLength(2);
});

test('removes a player from the page and the favorites only if the server accepts the change', async () => {
  await openPage(SMALL_ID);
  const { ids } = getPage(SMALL_ID);
  const [firstPlayerId = ''] = ids();
  const togglePlayer = () => store.dispatch(watchlistOperations.togglePlayerInWatchlist(firstPlayerId, SMALL_ID));
  api.fault('POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT', '500');
  expect(await togglePlayer()).toBe(false);
  expect(ids()).toContain(firstPlayerId);
  expect([await togglePlayer(), ids().includes(firstPlayerId)]).toEqual([true, false]);
  while (store.getState().favoritePlayers.records[firstPlayerId.slice(-2)]?.[firstPlayerId]?.isFavorite)
    await new Promise(setImmediate);
  expect(getWatchlist(SMALL_ID)?.nbItems).toBe(6);
  await togglePlayer();
  while (!ids().includes(firstPlayerId)) await new Promise(setImmediate);
  expect(getWatchlist(SMALL_ID)?.nbItems).toBe(7);
});

test('removes the last player from the page even if its players fail to reload', async () => {
  await openPage(SINGLE_ID);
  const { ids } = getPage(SINGLE_ID);
  const [playerId = ''] = ids();
  api.fault('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', '500');
  await store.dispatch(watchlistOperations.removePlayerFromWatchlist(playerId, SINGLE_ID));
  expect(ids()).toEqual([]);
});

test('knows all players of a watchlist if one was added before the page opened, even after a late response', async () => {
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(getWatchlists());
  await responded;
  await store.dispatch(watchlistOperations.addPlayerToWatchlist('p00006', SMALL_ID));
  await openPage(SMALL_ID);
  arrive();
  await lateRequest;
  expect(getWatchlist(SMALL_ID)?.playersIds).toHaveLength(8);
});

test('counts a player who was added while the watchlist was loading', async () => {
  await store.dispatch(getWatchlists());
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(operations.getWatchlist(SMALL_ID));
  await responded;
  await store.dispatch(watchlistOperations.addPlayerToWatchlist('p00006', SMALL_ID));
  arrive();
  await lateRequest;
  expect(getWatchlist(SMALL_ID)?.nbItems).toBe(8);
});

test('lets a page close if its watchlist is deleted while it is loading', async () => {
  await openPage(SMALL_ID);
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(operations.getWatchlist(SMALL_ID));
  await responded;
  await store.dispatch(watchlistOperations.deleteWatchlist(SMALL_ID));
  arrive();
  await lateRequest;
  // The page closes if its watchlist has loaded but is missing.
  expect([store.getState().watchlistPage.pages[SMALL_ID]?.status, getWatchlist(SMALL_ID)]).toEqual([
    'succeeded',
    undefined,
  ]);
});

test('suggests players for the latest search text', async () => {
  const searchFor = (text: string) => {
    store.dispatch(setPlayerForWatchlistSearchQuery(text));
    return store.dispatch(operations.searchPlayerForWatchlist());
  };
  const getSuggestedNames = () =>
    (selectFromStore(selectPlayersFoundWithAutocomplete) ?? []).map(({ item_name }) => item_name);
  await Promise.all([searchFor('a'), searchFor("o'")]);
  expect(getSuggestedNames().length).toBeGreaterThan(0);
  expect(getSuggestedNames().filter((name) => !name.toLowerCase().includes("o'"))).toEqual([]);
  api.fault('GET_AUTOCOMPLETE_SEARCH_ENDPOINT', '500');
  await searchFor("o'd");
  expect(selectFromStore(selectPlayersFoundWithAutocomplete)).toBeNull();
  await searchFor('');
  expect([getSuggestedNames(), api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').length]).toEqual([[], 3]);
});
