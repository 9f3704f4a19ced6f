import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { createStore } from '@/store/store';
import { changeResponse } from '@/testing/changeResponse';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { getTrendingPlayers, updateScoutOverview } from './operations';
import { selectTrendingPlayersStatus } from './selectors';

const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const createScoutStore = () => {
  const store = createStore();
  const previousGameweek = buildGameweek(559, '2026-12-08T12:00:00Z', '2026-12-11T12:00:00Z');
  store.dispatch(fullGameweeksReceived([previousGameweek, LIVE_GAMEWEEK]));
  return store;
};
const getRequestedGameweeks = () =>
  api.requests('GET_ALL_PERFORMERS_ENDPOINT').map(({ path }) => Number(/false\/(\d+)/.exec(path)?.[1]));

test.each([
  [
    'has too few performers',
    () => changeResponse('Forward/false/560', (performers: unknown[]) => performers.splice(4)),
  ],
  ['is refused by the server', () => api.fault('GET_ALL_PERFORMERS_ENDPOINT', 'errorBody')],
])('shows the previous gameweek for all positions if one position %s', async (_, breakResponse) => {
  const store = createScoutStore();
  breakResponse();
  await store.dispatch(updateScoutOverview());
  expect(getRequestedGameweeks().toSorted((a, b) => a - b)).toEqual([559, 559, 559, 559, 560, 560, 560, 560]);
  expect(store.getState().scoutPlayers.performers.map(({ length }) => length)).toEqual([5, 5, 5, 5]);
});

test('keeps the performers if the server refuses them for both gameweeks', async () => {
  const store = createScoutStore();
  await store.dispatch(updateScoutOverview());
  jest.setSystemTime(TEST_NOW + 20 * 60_000);
  api.fault('GET_ALL_PERFORMERS_ENDPOINT', 'errorBody', { times: 8 });
  await store.dispatch(updateScoutOverview());
  expect(store.getState().scoutPlayers.performers).toHaveLength(4);
});

test('refetches the overview after 15 minutes and the trending players after a few hours', async () => {
  const store = createScoutStore();
  api.fault('GET_TRENDING_PLAYERS_ENDPOINT', '500');
  const requestCount = async (minutes: number) => {
    jest.setSystemTime(TEST_NOW + minutes * 60_000);
    await store.dispatch(updateScoutOverview());
    return [getRequestedGameweeks().length / 4, api.requests('GET_TRENDING_PLAYERS_ENDPOINT').length];
  };
  expect(await requestCount(0)).toEqual([1, 1]);
  expect(await requestCount(1)).toEqual([2, 2]); // the trending players were missing
  expect(await requestCount(15)).toEqual([2, 2]);
  expect(await requestCount(16)).toEqual([3, 2]);
  expect(await requestCount(9 * 60)).toEqual([4, 3]);
});

test("doesn't count a lack of trending players or performers as a failure", async () => {
  const store = createScoutStore();
  await store.dispatch(updateScoutOverview());
  jest.setSystemTime(TEST_NOW + 20 * 60_000);
  api.fault('GET_ALL_PERFORMERS_ENDPOINT', 'null', { times: 8 });
  await store.dispatch(updateScoutOverview());
  expect(store.getState().scoutPlayers.performers).toEqual([]);

  const otherStore = createScoutStore();
  api.fault('GET_TRENDING_PLAYERS_ENDPOINT', 'null');
  await otherStore.dispatch(getTrendingPlayers());
  expect(selectTrendingPlayersStatus(otherStore.getState())).toBe('succeeded');
});

test('keeps the old data if a refetch fails', async () => {
  const store = createScoutStore();
  await store.dispatch(updateScoutOverview());
  const { performers } = store.getState().scoutPlayers;
  jest.setSystemTime(TEST_NOW + 20 * 60_000);
  api.fault('GET_ALL_PERFORMERS_ENDPOINT', '500');
  await store.dispatch(updateScoutOverview());
  expect(store.getState().scoutPlayers).toMatchObject({ performers, overviewStatuses: { performers: 'failed' } });
  const requestCount = getRequestedGameweeks().length;
  await store.dispatch(updateScoutOverview()); // stale until a request succeeds
  expect(getRequestedGameweeks()).toHaveLength(requestCount + 4);
});
