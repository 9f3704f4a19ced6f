import { ONE_HOUR_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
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

// The request cache keeps for a minute what nobody shows. No test waits for that.
const endings: (() => void)[] = [];
afterEach(() => endings.splice(0).forEach((end) => end()));

const LIMITED = 'month-2026-12-limited';
const storeWithLeague = async () => {
  const store = createStore();
  endings.push(() => store.dispatch(longTermLeaderboardsApi.util.resetApiState()));
  store.dispatch(setLongTermLeaderboardsManagerSlug('noah-tressigny'));
  store.dispatch(setLongTermLeaderboardsSelectedLeagueId(LIMITED));
  await store.dispatch(fetchLongTermLeaderboard({}));
  return store;
};

test('the own line and the viewed manager’s stand above the pages, which a pull begins anew', async () => {
  const store = await storeWithLeague();
  const ids = () => selectAllLeagueLeaderboardsIds(store.getState());
  expect(ids().slice(0, 2)).toEqual([`${LIMITED}marie-orvelin`, `${LIMITED}noah-tressigny`]);
  const counts = [ids().length];
  for (const question of [{ addBatch: true }, { addBatch: true }, { refreshing: true }, { addBatch: true }]) {
    await store.dispatch(fetchLongTermLeaderboard(question));
    counts.push(ids().length);
  }
  expect(counts).toEqual([32, 62, 92, 32, 62]);
  // Lines in view come anew by themselves, and the others stay.
  const update = () => store.dispatch(updateLongTermLeaderboard(42));
  await update(); // they have only just come
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  await update();
  await update();
  expect(ids()).toHaveLength(62);
  const asked = api.requests('GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT');
  expect(asked).toHaveLength(6);
});

test('a filter that leaves nobody is no failure', async () => {
  const store = await storeWithLeague();
  changeAnswer('/leaderboard?', (answer) => delete answer.leaderboard);
  const { meta } = await store.dispatch(fetchLongTermLeaderboard({ changeQuery: true }));
  expect(meta.requestStatus).toBe('fulfilled');
});

test('newer lines bring how far the league has come since', async () => {
  const store = await storeWithLeague();
  const { initiate, select } = longTermLeaderboardsApi.endpoints.getLongTermLeaderboardProgress;
  const getProgress = async () => {
    await Promise.all(store.dispatch(longTermLeaderboardsApi.util.getRunningQueriesThunk()));
    return select({ id: LIMITED })(store.getState()).data?.gwProgress ?? 0;
  };
  await store.dispatch(initiate({ id: LIMITED }));
  const before = await getProgress();
  api.advance(3 * ONE_HOUR_AS_MS);
  jest.setSystemTime(Date.now() + 3 * ONE_HOUR_AS_MS);
  await store.dispatch(fetchLongTermLeaderboard({ refreshing: true }));
  expect(await getProgress()).toBeGreaterThan(before);
});

test('another month begins with its first league; what comes late for the old one is dropped', async () => {
  const store = await storeWithLeague();
  const vexaloSlug = 'noah-tressigny';
  await store.dispatch(longTermLeaderboardsApi.endpoints.getAllLongTermLeagues.initiate({ vexaloSlug }));
  expect(selectLongTermLeaderboardsSelectedPeriodSlug(store.getState())).toBe('month-2026-12');
  const late = store.dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  store.dispatch(updateLongTermLeaderboardsSelectedPeriod('month-2026-11'));
  await late;
  await store.dispatch(fetchLongTermLeaderboard({}));
  const ids = selectAllLeagueLeaderboardsIds(store.getState());
  expect(ids.length).toBeGreaterThan(30);
  expect(ids.filter((id) => !id.startsWith('month-2026-11-limited'))).toEqual([]);
});

test('a filter asks anew, and outlives the page, which then asks for nothing more', async () => {
  const store = await storeWithLeague();
  store.dispatch(toggleLongTermLeaderboardsFilter('canBeatMe'));
  expect(selectAllLeagueLeaderboardsIds(store.getState())).toEqual([]);
  await store.dispatch(fetchLongTermLeaderboard({}));
  expect(api.requests('GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT').at(-1)?.path).toMatch(/&canBeatMe=true$/);
  store.dispatch(resetLongTermLeaderboards());
  await store.dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  const left = { selectedLeagueId: '', hasFailed: false, filters: { canBeatMe: true } };
  expect(store.getState().longTermLeaderboards).toMatchObject(left);
});
