import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { getLiveMarketData, getPlayerNextGames, openPageEarly } from './operations';
import { removePlayerStatsPage, setOverviewCardScarcity, setPlayerMarketScarcity } from './playerStatsPageSlice';
import * as select from './selectors';
import { getPostSimilarPlayersBody, getSimilarPlayers, updateSimilarPlayersFilters } from './similarPlayers';

const api = testApi();
const PLAYER = 'p00002';
const page = { routeId: 'page' };

let store: ReturnType<typeof createStore>;
const now = <Value>(selector: (state: ReturnType<typeof store.getState>, routeId: string) => Value, routeId = 'page') =>
  selector(store.getState(), routeId);
const ask = (routeId = 'page') =>
  store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: PLAYER, routeId }));
beforeEach(async () => {
  store = createStore();
  await ask();
});
afterEach(() => void store.dispatch(playersApi.util.resetApiState()));

test('a page asks for its player’s next games, and for his cards on sale in the chosen scarcity', async () => {
  await store.dispatch(getPlayerNextGames(page));
  expect(now(select.selectPlayerNextGames)?.games?.length).toBeGreaterThan(1);

  await store.dispatch(getLiveMarketData(page));
  store.dispatch(setPlayerMarketScarcity({ id: 'page', marketScarcity: 'SUPER RARE' }));
  await store.dispatch(getLiveMarketData(page));
  const scarcities = now(select.selectLiveTransactions).map(({ card }) => card.Scarcity);
  expect(new Set(scarcities)).toEqual(new Set(['SUPER RARE']));

  const before = now(select.selectPlayerNextGames);
  api.fault('GET_PLAYER_NEXT_GAMES_ENDPOINT', '500');
  await store.dispatch(getPlayerNextGames(page));
  expect(now(select.selectPlayerNextGames)).toBe(before);
});

test('cards in one scarcity never stand for those in another that could not be had', async () => {
  await store.dispatch(getLiveMarketData(page));
  expect(now(select.selectLiveMarketState)).toBe('fulfilled');
  api.fault('GET_LIVE_MARKET_ENDPOINT', '500');
  store.dispatch(setPlayerMarketScarcity({ id: 'page', marketScarcity: 'RARE' }));
  await store.dispatch(getLiveMarketData(page));
  expect(now(select.selectLiveMarketState)).toBe('rejected');
  const again = store.dispatch(getLiveMarketData(page));
  expect(now(select.selectLiveMarketState)).toBe('pending');
  await again;
  expect(now(select.selectLiveMarketState)).toBe('fulfilled');

  // Asked for once more in the same scarcity, they stay.
  const known = now(select.selectLiveTransactions);
  api.fault('GET_LIVE_MARKET_ENDPOINT', '500');
  await store.dispatch(getLiveMarketData(page));
  expect(now(select.selectLiveMarketState)).toBe('fulfilled');
  expect(now(select.selectLiveTransactions)).toBe(known);
});

test('cards on sale that an answer leaves out are none', async () => {
  api.fault('GET_LIVE_MARKET_ENDPOINT', 'emptyRecord');
  await store.dispatch(getLiveMarketData(page));
  expect(now(select.selectLiveMarketState)).toBe('fulfilled');
  expect(now(select.selectLiveTransactions)).toEqual([]);
});

test('similar players follow the newest filters, however late an older answer comes', async () => {
  const change = (newFilters: object) => {
    store.dispatch(updateSimilarPlayersFilters({ id: 'page', newFilters }));
    return store.dispatch(getSimilarPlayers(page));
  };
  await Promise.all([change({ age: [15, 45] }), change({ age: [15, 15] })]);
  expect(now(select.selectSimilarPlayersLoading)).toBe(false);
  expect(now(select.selectSimilarPlayers)).toEqual([]);
  await change({ age: [15, 45] });
  expect(now(select.selectSimilarPlayersNumber)).toBeGreaterThan(0);
});

test('the search for similar players takes the ranges of one length of time', () => {
  const filters = { ...now(select.selectSimilarPlayersFilters)!, averageFilter: 'L40' as const };
  const body = getPostSimilarPlayersBody(filters, { player: { PlayerId: PLAYER } });
  expect(body).toMatchObject({ player_id: PLAYER, games_played_5: [], games_played_15: [], qb_5_range: [] });
  expect([body.games_played_40, body.qb_40_range]).toEqual([filters.gamesPlayed40, filters.qb40Range]);
});

test('a page of a player who is known opens before its answer, which leaves what was chosen meanwhile', async () => {
  store.dispatch(openPageEarly({ playerId: PLAYER, routeId: 'second' }));
  expect(now(select.selectPlayerId, 'second')).toBe(PLAYER);
  store.dispatch(setOverviewCardScarcity({ id: 'second', overviewCardScarcity: 'UNIQUE' }));
  await ask('second');
  expect(now(select.selectOverviewCardScarcity, 'second')).toBe('UNIQUE');

  store.dispatch(openPageEarly({ playerId: 'nobody', routeId: 'third' }));
  expect(now(select.selectPlayerId, 'third')).toBeUndefined();
  store.dispatch(removePlayerStatsPage('second'));
  expect(now(select.selectPlayerId, 'second')).toBeUndefined();
});
