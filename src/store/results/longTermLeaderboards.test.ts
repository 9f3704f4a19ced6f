import { ONE_HOUR_AS_MS } from '@/constants/time';
import { createStore } from '@/store/store';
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

const LIMITED = 'month-2026-12-limited';
const storeWithLeague = async () => {
  const store = createStore();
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

test('a filter asks anew, and outlives the page', async () => {
  const store = await storeWithLeague();
  store.dispatch(toggleLongTermLeaderboardsFilter('canBeatMe'));
  expect(selectAllLeagueLeaderboardsIds(store.getState())).toEqual([]);
  await store.dispatch(fetchLongTermLeaderboard({}));
  expect(api.requests('GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT').at(-1)?.path).toMatch(/&canBeatMe=true$/);
  store.dispatch(resetLongTermLeaderboards());
  expect(store.getState().longTermLeaderboards).toMatchObject({ selectedLeagueId: '', filters: { canBeatMe: true } });
});
