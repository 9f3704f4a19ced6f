import { ONE_HOUR_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
import { changeResponse } from '@/testing/changeResponse';
import { testApi } from '@/testing/testApi';
import { longTermLeaderboardsApi } from './longTermLeaderboardsApi';
import {
  fetchLongTermLeaderboard,
  toggleLongTermLeaderboardsFilter,
  updateLongTermLeaderboard,
  updateLongTermLeaderboardsSelectedPeriod,
} from './longTermLeaderboardsOperations';
import {
  selectAllLeagueLeaderboardsIds,
  selectLongTermLeaderboardsSelectedPeriodSlug,
} from './longTermLeaderboardsSelectors';
import {
  resetLongTermLeaderboards,
  setLongTermLeaderboardsManagerSlug,
  setLongTermLeaderboardsSelectedLeagueId,
} from './longTermLeaderboardsSlice';

const api = testApi();

// RTK Query keeps unused responses for a minute. The cache is reset after each test, so that the tests don't wait for
// that.
const cleanups: (() => void)[] = [];
afterEach(() => cleanups.splice(0).forEach((cleanUp) => cleanUp()));

const LIMITED = 'month-2026-12-limited';
const createStoreWithLeague = async () => {
  const store = createStore();
  cleanups.push(() => store.dispatch(longTermLeaderboardsApi.util.resetApiState()));
  store.dispatch(setLongTermLeaderboardsManagerSlug('noah-tressigny'));
  store.dispatch(setLongTermLeaderboardsSelectedLeagueId(LIMITED));
  await store.dispatch(fetchLongTermLeaderboard({}));
  return store;
};

test('pins the entries of the user and the viewed manager at the top, and starts over on pull to refresh', async () => {
  const store = await createStoreWithLeague();
  const entryIds = () => selectAllLeagueLeaderboardsIds(store.getState());
  expect(entryIds().slice(0, 2)).toEqual([`${LIMITED}marie-orvelin`, `${LIMITED}noah-tressigny`]);
  const entryCounts = [entryIds().length];
  for (const options of [{ addBatch: true }, { addBatch: true }, { refreshing: true }, { addBatch: true }]) {
    await store.dispatch(fetchLongTermLeaderboard(options));
    entryCounts.push(entryIds().length);
  }
  expect(entryCounts).toEqual([32, 62, 92, 32, 62]);
  // Refreshing the visible entries keeps the others.
  const update = () => store.dispatch(updateLongTermLeaderboard(42));
  await update(); // sends no request, because the entries have only just been fetched
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  await update();
  await update();
  expect(entryIds()).toHaveLength(62);
  const requests = api.requests('GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT');
  expect(requests).toHaveLength(6);
});

test("doesn't report a failure if a filter leaves the ranking empty", async () => {
  const store = await createStoreWithLeague();
  changeResponse('/leaderboard?', (response) => delete response.leaderboard);
  const { meta } = await store.dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  expect(meta.requestStatus).toBe('fulfilled');
});

test("refetching the entries also updates the league's progress", async () => {
  const store = await createStoreWithLeague();
  const { initiate, select } = longTermLeaderboardsApi.endpoints.getLongTermLeaderboardProgress;
  const getProgress = async () => {
    await Promise.all(store.dispatch(longTermLeaderboardsApi.util.getRunningQueriesThunk()));
    return select({ id: LIMITED })(store.getState()).data?.gwProgress ?? 0;
  };
  await store.dispatch(initiate({ id: LIMITED }));
  const previousProgress = await getProgress();
  api.advance(3 * ONE_HOUR_AS_MS);
  jest.setSystemTime(Date.now() + 3 * ONE_HOUR_AS_MS);
  await store.dispatch(fetchLongTermLeaderboard({ refreshing: true }));
  expect(await getProgress()).toBeGreaterThan(previousProgress);
});

test('selects the first league of another month, and drops a late response for the previous month', async () => {
  const store = await createStoreWithLeague();
  const vexaloSlug = 'noah-tressigny';
  await store.dispatch(longTermLeaderboardsApi.endpoints.getAllLongTermLeagues.initiate({ vexaloSlug }));
  expect(selectLongTermLeaderboardsSelectedPeriodSlug(store.getState())).toBe('month-2026-12');
  const lateRequest = store.dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  store.dispatch(updateLongTermLeaderboardsSelectedPeriod('month-2026-11'));
  await lateRequest;
  await store.dispatch(fetchLongTermLeaderboard({}));
  const entryIds = selectAllLeagueLeaderboardsIds(store.getState());
  expect(entryIds.length).toBeGreaterThan(30);
  expect(entryIds.filter((id) => !id.startsWith('month-2026-11-limited'))).toEqual([]);
});

test('refetches the ranking when a filter changes, and keeps the filter after the page has closed', async () => {
  const store = await createStoreWithLeague();
  store.dispatch(toggleLongTermLeaderboardsFilter('canBeatMe'));
  expect(selectAllLeagueLeaderboardsIds(store.getState())).toEqual([]);
  await store.dispatch(fetchLongTermLeaderboard({}));
  expect(api.requests('GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT').at(-1)?.path).toMatch(/&canBeatMe=true$/);
  store.dispatch(resetLongTermLeaderboards());
  await store.dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  const expectedState = { selectedLeagueId: '', hasFailed: false, filters: { canBeatMe: true } };
  expect(store.getState().longTermLeaderboards).toMatchObject(expectedState);
});
