import type { PlayersInWatchlistFiltersRecord } from '@/records/watchlists';
import { createStore, type RootState } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { getWatchlists } from './listOperations';
import * as changes from './operations';
import * as filters from './pageFilters';
import * as page from './pageOperations';
import * as players from './pagePlayers';
import * as selectors from './pageSelectors';
import { setPlayerForWatchlistSearchQuery } from './watchlistPageSlice';

const { DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS, setWatchlistFilters } = players;
const operations = { ...page, ...players };
const select = { ...selectors, ...players, ...filters };

const api = testApi();
let store: ReturnType<typeof createStore>;
const now = <Value>(selector: (state: RootState) => Value) => selector(store.getState());
const ids = () => now(select.selectWatchlistPlayers).map(({ player }) => player.PlayerId);
const open = (id: string) => store.dispatch(operations.initializeWatchlistFilters(id));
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
  const shown: number[] = [];
  while (!now(select.selectWatchlistPlayersEndReached)) {
    shown.push(now(select.selectWatchlistPlayersToDisplay).length);
    store.dispatch(operations.addWatchlistPlayersNextBatch());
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
  store.dispatch(setWatchlistFilters(filters));
  expect(now(select.selectPlayersInWatchlistActiveFilters)).toBe(count);
});

test('what is filtered is what the server leaves', async () => {
  await open(LONG);
  const all = now(select.selectWatchlistPlayers);
  store.dispatch(setWatchlistFilters({ footballPositions: ['Forward'], sortBy: 'l15 desc' }));
  await store.dispatch(operations.getWatchlistPlayers());
  const forwards = all.filter(({ player }) => player.Position === 'Forward');
  const average = (one: (typeof all)[number]) => one.scores_15!.AverageNoDnp;
  expect(now(select.selectWatchlistPlayers).map(average)).toEqual(forwards.map(average).sort((a, b) => b - a));
  // Known all the same
  expect(now(select.selectDisplayedWatchlistPlayersIds)).toHaveLength(95);
});

test('a page over another has its own players, and each begins anew when it is shown again', async () => {
  api.delay('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', 60);
  const below = [open(LONG), store.dispatch(operations.getWatchlist(LONG))];
  await until(() => searches().length === 1);
  api.delay('POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT', 0);
  await open(BASKETBALL);
  await store.dispatch(operations.getWatchlist(BASKETBALL));
  const shown = () => ({
    characteristics: store.getState().watchlistPage.characteristics,
    players: ids(),
    isLoading: now(select.selectWatchlistPlayersAreLoading),
  });
  const { characteristics, players } = shown();
  expect(players).toHaveLength(18);
  expect(characteristics?.positions).toContainEqual(expect.objectContaining({ amount: expect.any(Number) }));
  await Promise.all(below);
  store.dispatch(operations.leaveWatchlistPage(LONG));
  expect(shown()).toEqual({ characteristics, players, isLoading: false });

  store.dispatch(operations.leaveWatchlistPage(BASKETBALL));
  expect(ids()).toEqual([]);
  await open(LONG);
  await open(LONG);
  expect([ids().length, searches().length]).toEqual([95, 3]);
});

test('filters search once they rest, unless their page is gone', async () => {
  await open(SMALL);
  let rest = () => {};
  const change = (filters: Partial<PlayersInWatchlistFiltersRecord>) => {
    jest.spyOn(globalThis, 'setTimeout').mockImplementationOnce((run) => {
      rest = run as () => void;
      return 0 as never;
    });
    store.dispatch(operations.updatePlayersInWatchlistFilters(filters));
  };
  change({ footballPositions: ['Forward'] });
  expect(searches()).toHaveLength(1);
  rest();
  while (now(select.selectWatchlistPlayersAreLoading)) await new Promise(setImmediate);
  expect(searches().at(-1)?.body).toMatchObject({ position: ['Forward'] });
  change({ footballPositions: [] });
  store.dispatch(operations.leaveWatchlistPage(SMALL));
  rest();
  expect(searches()).toHaveLength(2);
});

test('a player who leaves the open list leaves its page, and is no favourite any more', async () => {
  await open(SMALL);
  const [first = ''] = ids();
  const toggle = () => store.dispatch(changes.togglePlayerInWatchlist(first));
  api.fault('POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT', '500');
  expect(await toggle()).toBe(false);
  expect(ids()).toContain(first);
  expect(await toggle()).toBe(true);
  while (ids().includes(first) || store.getState().favoritePlayers.records[first.slice(-2)]?.[first]?.isFavorite)
    await new Promise(setImmediate);
  expect(now(select.selectWatchlistPageWatchlist)?.nbItems).toBe(6);
  await toggle();
  while (!ids().includes(first)) await new Promise(setImmediate);
  expect(now(select.selectWatchlistPageWatchlist)?.nbItems).toBe(7);
});

test('of the players to add, those are offered whose name was typed last', async () => {
  const type = (text: string) => {
    store.dispatch(setPlayerForWatchlistSearchQuery(text));
    return store.dispatch(operations.searchPlayerForWatchlist());
  };
  const found = () => (now(select.selectPlayersFoundWithAutocomplete) ?? []).map(({ item_name }) => item_name);
  await Promise.all([type('a'), type("o'")]);
  expect(found().length).toBeGreaterThan(0);
  expect(found().filter((name) => !name.toLowerCase().includes("o'"))).toEqual([]);
  api.fault('GET_AUTOCOMPLETE_SEARCH_ENDPOINT', '500');
  await type("o'd");
  expect(now(select.selectPlayersFoundWithAutocomplete)).toBeNull();
  await type('');
  expect([found(), api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').length]).toEqual([[], 3]);
});
