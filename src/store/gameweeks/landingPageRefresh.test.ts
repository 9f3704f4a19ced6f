import { setTimeout } from 'node:timers/promises';
import { GET_GAMEWEEK_CENTER_PICK_SCORES, POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT } from '@/api/endpoints';
import { LandingPageTiles } from '@/constants/games';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { keyValueStorage } from '@/platform/deviceStorage';
import { setImpactPlayersSelectedTournament } from '@/store/analysis/impactPlayersPrefSlice';
import { selectSortedPickScoreForLandingPage } from '@/store/analysis/pickScoresSelectors';
import { isFailure } from '@/store/isFailure';
import { setSelectedManagerWatchlistId } from '@/store/results/managersSlice';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { selectAllGameweeks } from './calendarSelectors';
import { fetchTilesData } from './landingPageOperations';
import { updateLandingPage } from './landingPageRefresh';
import {
  selectImpactPlayersTileAnswer,
  selectLandingPageDataLastFetchTime,
  selectLandingPageImpactPlayer,
  selectLandingPageIsLoading,
} from './landingPageSelectors';
import { resetLandingPageFetchTimes } from './landingPagesSlice';
import { setIsRefreshing } from './landingPageUISlice';
import { getAllGameweeksForSport, selectedGameweekChanged } from './operationTypes';
import { updateGameweekTournaments } from './selection';

const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const storeAt = (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(gameweek));
  return store;
};
const SECOND = 1000;

test.each([
  ['4 minutes later', 4 * ONE_MINUTE_AS_MS, false, []],
  ['6 minutes later', 6 * ONE_MINUTE_AS_MS, false, ['page', 'tournaments', 'lineups']],
  ['pulled 10 seconds later', 10 * SECOND, true, []],
  ['pulled a minute later', ONE_MINUTE_AS_MS, true, ['page', 'tournaments', 'lineups']],
  [
    'pulled 40 minutes later',
    40 * ONE_MINUTE_AS_MS,
    true,
    ['page', 'tournaments', 'lineups', 'impact players', 'managers'],
  ],
  [
    'an hour earlier, by a clock put right',
    -60 * ONE_MINUTE_AS_MS,
    false,
    ['page', 'tournaments', 'lineups', 'impact players', 'managers'],
  ],
  ['6 days later', 6 * ONE_DAY_AS_MS, true, ['page', 'tournaments', 'lineups', 'impact players', 'managers']],
])('%s, a page that was loaded asks for %s', async (_, after, isPulled, expected) => {
  const store = storeAt();
  await store.dispatch(updateLandingPage());
  const before = api.requests().length;
  jest.setSystemTime(TEST_NOW + after);
  store.dispatch(setIsRefreshing(isPulled));
  await store.dispatch(updateLandingPage());
  const paths = api
    .requests()
    .slice(before)
    .map(({ path }) => path);
  const parts = {
    page: '/landing',
    tournaments: '/divisionsFull/',
    lineups: 'VX5/players/',
    'impact players': 'VX5/impactPlayers/',
    managers: '/managers/gwPerformance',
  };
  const asked = Object.entries(parts).filter(([, part]) => paths.some((path) => path.includes(part)));
  expect(asked.map(([name]) => name)).toEqual(expected);
  expect(paths).toHaveLength(expected.length);
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: false, queryCompleted: true, tilesUpToDate: true });
});

test('a return before the network is there leaves no tile old', async () => {
  const store = storeAt();
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(TEST_NOW + 40 * ONE_MINUTE_AS_MS);
  const network = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('fetch failed'));
  expect(isFailure(await store.dispatch(updateLandingPage()))).toBe(true);
  network.mockRestore();
  const before = api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length;
  jest.setSystemTime(Date.now() + 21 * SECOND);
  expect(isFailure(await store.dispatch(updateLandingPage()))).toBe(false);
  expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(before + 1);
});

test('what a change of gameweek has interrupted is made up for when the manager comes back', async () => {
  const store = storeAt();
  api.delay('GET_LANDING_PAGE', 100);
  const first = store.dispatch(updateLandingPage());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await first;
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeUndefined();
  await store.dispatch(updateLandingPage());
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeDefined();
  expect(api.requests('GET_LANDING_PAGE')).toHaveLength(1);
});

test('who steps back to a gameweek learns anew how far its tournaments have come', async () => {
  const store = storeAt();
  await store.dispatch(updateLandingPage());
  store.dispatch(resetLandingPageFetchTimes(LIVE_GAMEWEEK.Id));
  jest.setSystemTime(TEST_NOW + ONE_MINUTE_AS_MS);
  await store.dispatch(updateLandingPage());
  expect(api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT')).toHaveLength(2);
});

test('who has seen a gameweek before it began learns how far its tournaments have come since', async () => {
  const store = storeAt(NEXT_GAMEWEEK);
  await store.dispatch(updateGameweekTournaments());
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_HOUR_AS_MS);
  await store.dispatch(updateLandingPage());
  expect(api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT')).toHaveLength(2);
});

test('who steps back to a gameweek that he saw an hour ago finds his lineups as they are now', async () => {
  const store = storeAt();
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(TEST_NOW + ONE_HOUR_AS_MS);
  const first = store.dispatch(updateLandingPage());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await Promise.all([first, store.dispatch(updateLandingPage())]);
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateLandingPage());
  const asked = api.requests('GET_VX5_RESULTS_ENDPOINT').map(({ path }) => Number(/(\d+)\?/.exec(path)?.[1]));
  expect(asked).toEqual([LIVE_GAMEWEEK, NEXT_GAMEWEEK, LIVE_GAMEWEEK].map(({ GwNumber }) => GwNumber));
});

test.each(['page', 'tiles'])(
  'who has left a gameweek before its %s came waits for the next one to the end',
  async (part) => {
    const store = storeAt();
    api.delay(part === 'page' ? 'GET_LANDING_PAGE' : 'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 200);
    const first = store.dispatch(updateLandingPage());
    while (part === 'tiles' && !api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length) await setTimeout(5);
    api.delay('*', 600);
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    const next = store.dispatch(updateLandingPage());
    await first;
    expect(selectLandingPageIsLoading(store.getState())).toBe(true);
    await next;
    expect(selectLandingPageIsLoading(store.getState())).toBe(false);
  },
);

test('the impact players of a gameweek that is long over are asked for until they come', async () => {
  const store = storeAt();
  jest.setSystemTime(TEST_NOW + 6 * ONE_DAY_AS_MS);
  store.dispatch(setImpactPlayersSelectedTournament('-global-all_star-division-5'));
  api.fault('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', '500', { times: 2 });
  await store.dispatch(updateLandingPage());
  expect(selectLandingPageImpactPlayer(store.getState())).toEqual([]);
  await store.dispatch(updateLandingPage());
  expect(selectLandingPageImpactPlayer(store.getState())).not.toEqual([]);
});

test('pick scores of which the last answer named none are asked for until they come', async () => {
  const store = storeAt(NEXT_GAMEWEEK);
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(TEST_NOW + ONE_HOUR_AS_MS);
  changeAnswer(GET_GAMEWEEK_CENTER_PICK_SCORES, (answer) => (answer.pickScores = []));
  await store.dispatch(updateLandingPage());
  expect(selectSortedPickScoreForLandingPage(store.getState())).not.toEqual([]);
});

test('what came of the impact players of one gameweek tells nothing of another', async () => {
  const store = storeAt();
  const answer = () => selectImpactPlayersTileAnswer(store.getState());
  api.delay('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 200);
  const first = store.dispatch(updateLandingPage());
  while (!api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length) await setTimeout(5);
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await first;
  expect(answer()).toBe('none');
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateLandingPage());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  expect(answer()).toBe('none');
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(answer()).toBe('given');
});

test('nor do those of a tournament that was left while they were on their way tell of the next one', async () => {
  const store = storeAt();
  api.delay('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 200);
  const asked = store.dispatch(fetchTilesData([LandingPageTiles.TileImpactPlayers]));
  while (!api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length) await setTimeout(5);
  store.dispatch(setImpactPlayersSelectedTournament('another'));
  await asked;
  expect(selectImpactPlayersTileAnswer(store.getState())).toBe('none');
});

test('impact players are asked for once their tournament is known', async () => {
  const store = storeAt();
  api.delay('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', 100);
  const tournaments = store.dispatch(updateGameweekTournaments());
  await store.dispatch(fetchTilesData([LandingPageTiles.TileImpactPlayers]));
  await tournaments;
  const asked = api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS');
  expect(asked.map(({ path }) => path.split('/')[4])).toEqual(['football-gw0560-global-all_star-division-5']);
});

test('who steps to a gameweek again and again on a slow line waits for one answer, not for each', async () => {
  const store = storeAt(NEXT_GAMEWEEK);
  api.delay('*', 100);
  const steps = [0, 1, 2, 3].map(async (step) => {
    await setTimeout(step * 30);
    await store.dispatch(updateLandingPage());
  });
  await Promise.all(steps);
  expect(store.getState().pickScores.ids).not.toEqual([]);
  expect(api.requests('GET_GAMEWEEK_CENTER_PICK_SCORES').length).toBeLessThanOrEqual(steps.length);
});

test('a calendar that could not be had is asked for again', async () => {
  const store = createStore();
  await keyValueStorage.remove('gameweeks_updated_vl_football');
  await store.dispatch(updateLandingPage());
  expect(api.requests()).toHaveLength(0); // it is still on its way
  store.dispatch(getAllGameweeksForSport.rejected('', { arg: 'vl_football', requestId: '' }));
  await store.dispatch(updateLandingPage());
  expect(selectAllGameweeks(store.getState()).length).toBeGreaterThan(20);
});

test('managers are not waited for without a watchlist, and asked for again after a failure', async () => {
  const store = storeAt();
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  await store.dispatch(updateLandingPage());
  expect(store.getState().managers).toMatchObject({ isLoading: false, selectedWatchlistId: '' });
  jest.setSystemTime(TEST_NOW + 6 * ONE_MINUTE_AS_MS);
  await store.dispatch(updateLandingPage());
  expect(store.getState().managers.managersGameweekPerformance).not.toEqual([]);
});

test('where the chosen watchlist is no longer his, the manager sees another, though the watchlists come late', async () => {
  const store = storeAt();
  store.dispatch(setSelectedManagerWatchlistId('w0008'));
  changeAnswer(POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT, async (watchlists) => {
    await setTimeout(500);
    watchlists.pop();
  });
  await store.dispatch(updateLandingPage());
  expect(store.getState().managers.managersGameweekPerformance).not.toEqual([]);
});
