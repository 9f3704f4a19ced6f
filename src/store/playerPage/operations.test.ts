import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { getLiveMarketData, getPlayerNextGames, openCachedPlayerPage } from './operations';
import { removePlayerStatsPage, setOverviewCardScarcity, setPlayerMarketScarcity } from './playerStatsPageSlice';
import * as select from './selectors';
import { getPostSimilarPlayersBody, getSimilarPlayers, updateSimilarPlayersFilters } from './similarPlayers';

const api = testApi();
const PLAYER_ID = 'p00002';
const pageKey = { routeId: 'page' };

let store: ReturnType<typeof createStore>;
const read = <Value>(
  selector: (state: ReturnType<typeof store.getState>, routeId: string) => Value,
  routeId = 'page',
) => selector(store.getState(), routeId);
const fetchPlayerInfo = (routeId = 'page') =>
  store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: PLAYER_ID, routeId }));
beforeEach(async () => {
  store = createStore();
  await fetchPlayerInfo();
});
afterEach(() => void store.dispatch(playersApi.util.resetApiState()));

test("loads the player's next games, and the cards for sale in the selected scarcity", async () => {
  await store.dispatch(getPlayerNextGames(pageKey));
  expect(read(select.selectPlayerNextGames)?.games?.length).toBeGreaterThan(1);

  await store.dispatch(getLiveMarketData(pageKey));
  store.dispatch(setPlayerMarketScarcity({ id: 'page', marketScarcity: 'SUPER RARE' }));
  await store.dispatch(getLiveMarketData(pageKey));
  const scarcities = read(select.selectLiveTransactions).map(({ card }) => card.Scarcity);
  expect(new Set(scarcities)).toEqual(new Set(['SUPER RARE']));

  const previousGames = read(select.selectPlayerNextGames);
  api.fault('GET_PLAYER_NEXT_GAMES_ENDPOINT', '500');
  await store.dispatch(getPlayerNextGames(pageKey));
  expect(read(select.selectPlayerNextGames)).toBe(previousGames);
});

test('never shows cards of the previous scarcity after a request has failed', async () => {
  await store.dispatch(getLiveMarketData(pageKey));
  expect(read(select.selectLiveMarketState)).toBe('fulfilled');
  api.fault('GET_LIVE_MARKET_ENDPOINT', '500');
  store.dispatch(setPlayerMarketScarcity({ id: 'page', marketScarcity: 'RARE' }));
  await store.dispatch(getLiveMarketData(pageKey));
  expect(read(select.selectLiveMarketState)).toBe('rejected');
  const retryRequest = store.dispatch(getLiveMarketData(pageKey));
  expect(read(select.selectLiveMarketState)).toBe('pending');
  await retryRequest;
  expect(read(select.selectLiveMarketState)).toBe('fulfilled');

  // A failed refetch in the same scarcity keeps the cards.
  const loadedTransactions = read(select.selectLiveTransactions);
  api.fault('GET_LIVE_MARKET_ENDPOINT', '500');
  await store.dispatch(getLiveMarketData(pageKey));
  expect(read(select.selectLiveMarketState)).toBe('fulfilled');
  expect(read(select.selectLiveTransactions)).toBe(loadedTransactions);
});

test('treats a response without cards for sale as an empty list', async () => {
  api.fault('GET_LIVE_MARKET_ENDPOINT', 'emptyRecord');
  await store.dispatch(getLiveMarketData(pageKey));
  expect(read(select.selectLiveMarketState)).toBe('fulfilled');
  expect(read(select.selectLiveTransactions)).toEqual([]);
});

test('shows similar players for the newest filters, even if an older response arrives last', async () => {
  const changeFilters = (newFilters: object) => {
    store.dispatch(updateSimilarPlayersFilters({ id: 'page', newFilters }));
    return store.dispatch(getSimilarPlayers(pageKey));
  };
  await Promise.all([changeFilters({ age: [15, 45] }), changeFilters({ age: [15, 15] })]);
  expect(read(select.selectSimilarPlayersLoading)).toBe(false);
  expect(read(select.selectSimilarPlayers)).toEqual([]);
  await changeFilters({ age: [15, 45] });
  expect(read(select.selectSimilarPlayersNumber)).toBeGreaterThan(0);
});

test('searches for similar players using only the ranges of the selected average', () => {
  const filters = { ...read(select.selectSimilarPlayersFilters)!, averageFilter: 'L40' as const };
  const body = getPostSimilarPlayersBody(filters, { player: { PlayerId: PLAYER_ID } });
  expect(body).toMatchObject({ player_id: PLAYER_ID, games_played_5: [], games_played_15: [], qb_5_range: [] });
  expect([body.games_played_40, body.qb_40_range]).toEqual([filters.gamesPlayed40, filters.qb40Range]);
});

test('opens the page of a cached player before the response arrives, and keeps selections made in the meantime', async () => {
  store.dispatch(openCachedPlayerPage({ playerId: PLAYER_ID, routeId: 'second' }));
  expect(read(select.selectPlayerId, 'second')).toBe(PLAYER_ID);
  store.dispatch(setOverviewCardScarcity({ id: 'second', overviewCardScarcity: 'UNIQUE' }));
  await fetchPlayerInfo('second');
  expect(read(select.selectOverviewCardScarcity, 'second')).toBe('UNIQUE');

  store.dispatch(openCachedPlayerPage({ playerId: 'nobody', routeId: 'third' }));
  expect(read(select.selectPlayerId, 'third')).toBeUndefined();
  store.dispatch(removePlayerStatsPage('second'));
  expect(read(select.selectPlayerId, 'second')).toBeUndefined();
});
