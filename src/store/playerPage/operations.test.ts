import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { getLiveMarketData, getPlayerNextGames, openPlayerPageFromCache } from './operations';
import { removePlayerStatsPage, setOverviewCardScarcity, setPlayerMarketScarcity } from './playerStatsPageSlice';
import * as select from './selectors';
import { getPostSimilarPlayersBody, getSimilarPlayers, updateSimilarPlayersFilters } from './similarPlayers';

const api = testApi();
const PLAYER_ID = 'p00002';
const pageKey = { routeId: 'page' };

let store: ReturnType<typeof createStore>;
const selectForPage = <Value>(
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
  expect(selectForPage(select.selectPlayerNextGames)?.games?.length).toBeGreaterThan(1);

  await store.dispatch(getLiveMarketData(pageKey));
  store.dispatch(setPlayerMarketScarcity({ id: 'page', marketScarcity: 'SUPER RARE' }));
  await store.dispatch(getLiveMarketData(pageKey));
  const scarcities = selectForPage(select.selectLiveTransactions).map(({ card }) => card.Scarcity);
  expect(new Set(scarcities)).toEqual(new Set(['SUPER RARE']));

  const previousGames = selectForPage(select.selectPlayerNextGames);
  api.fault('GET_PLAYER_NEXT_GAMES_ENDPOINT', '500');
  await store.dispatch(getPlayerNextGames(pageKey));
  expect(selectForPage(select.selectPlayerNextGames)).toBe(previousGames);
});

test('never shows cards of the previous scarcity after a request has failed', async () => {
  await store.dispatch(getLiveMarketData(pageKey));
  expect(selectForPage(select.selectLiveMarketLoadingState)).toBe('fulfilled');
  api.fault('GET_LIVE_MARKET_ENDPOINT', '500');
  store.dispatch(setPlayerMarketScarcity({ id: 'page', marketScarcity: 'RARE' }));
  await store.dispatch(getLiveMarketData(pageKey));
  expect(selectForPage(select.selectLiveMarketLoadingState)).toBe('rejected');
  const retryRequest = store.dispatch(getLiveMarketData(pageKey));
  expect(selectForPage(select.selectLiveMarketLoadingState)).toBe('pending');
  await retryRequest;
  expect(selectForPage(select.selectLiveMarketLoadingState)).toBe('fulfilled');

  // A failed refetch in the same scarcity keeps the cards.
  const loadedTransactions = selectForPage(select.selectLiveTransactions);
  api.fault('GET_LIVE_MARKET_ENDPOINT', '500');
  await store.dispatch(getLiveMarketData(pageKey));
  expect(selectForPage(select.selectLiveMarketLoadingState)).toBe('fulfilled');
  expect(selectForPage(select.selectLiveTransactions)).toBe(loadedTransactions);
});

test('treats a response without cards for sale as an empty list', async () => {
  api.fault('GET_LIVE_MARKET_ENDPOINT', 'emptyRecord');
  await store.dispatch(getLiveMarketData(pageKey));
  expect(selectForPage(select.selectLiveMarketLoadingState)).toBe('fulfilled');
  expect(selectForPage(select.selectLiveTransactions)).toEqual([]);
});

test('shows similar players for the last of two quick filter changes', async () => {
  const changeFilters = (newFilters: object) => {
    store.dispatch(updateSimilarPlayersFilters({ id: 'page', newFilters }));
    return store.dispatch(getSimilarPlayers(pageKey));
  };
  await Promise.all([changeFilters({ age: [15, 45] }), changeFilters({ age: [15, 15] })]);
  expect(selectForPage(select.selectSimilarPlayersLoading)).toBe(false);
  expect(selectForPage(select.selectSimilarPlayers)).toEqual([]);
  await changeFilters({ age: [15, 45] });
  expect(selectForPage(select.selectSimilarPlayersNumber)).toBeGreaterThan(0);
});

test('searches for similar players using only the ranges of the selected average', () => {
  const filters = { ...selectForPage(select.selectSimilarPlayersFilters)!, averageFilter: 'L40' as const };
  const body = getPostSimilarPlayersBody(filters, { player: { PlayerId: PLAYER_ID } });
  expect(body).toMatchObject({ player_id: PLAYER_ID, games_played_5: [], games_played_15: [], qb_5_range: [] });
  expect([body.games_played_40, body.qb_40_range]).toEqual([filters.gamesPlayed40, filters.qb40Range]);
});

test('opens the page of a cached player before the response arrives, and keeps selections made in the meantime', async () => {
  store.dispatch(openPlayerPageFromCache({ playerId: PLAYER_ID, routeId: 'second' }));
  expect(selectForPage(select.selectPlayerId, 'second')).toBe(PLAYER_ID);
  store.dispatch(setOverviewCardScarcity({ id: 'second', overviewCardScarcity: 'UNIQUE' }));
  await fetchPlayerInfo('second');
  expect(selectForPage(select.selectOverviewCardScarcity, 'second')).toBe('UNIQUE');

  store.dispatch(openPlayerPageFromCache({ playerId: 'nobody', routeId: 'third' }));
  expect(selectForPage(select.selectPlayerId, 'third')).toBeUndefined();
  store.dispatch(removePlayerStatsPage('second'));
  expect(selectForPage(select.selectPlayerId, 'second')).toBeUndefined();
});
