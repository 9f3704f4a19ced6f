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
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { selectAllGameweeks } from './calendarSelectors';
import { fetchTileData } from './landingPageOperations';
import { updateLandingPage } from './landingPageRefresh';
import {
  selectImpactPlayersTileStatus,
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

const createStoreForGameweek = (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(gameweek));
  return store;
};
const ONE_SECOND_AS_MS = 1000;

test.each([
  ['4 minutes later', 4 * ONE_MINUTE_AS_MS, false, []],
  ['6 minutes later', 6 * ONE_MINUTE_AS_MS, false, ['page', 'tournaments', 'lineups']],
  ['on pull-to-refresh 10 seconds later', 10 * ONE_SECOND_AS_MS, true, []],
  ['on pull-to-refresh a minute later', ONE_MINUTE_AS_MS, true, ['page', 'tournaments', 'lineups']],
  [
    'on pull-to-refresh 40 minutes later',
    40 * ONE_MINUTE_AS_MS,
    true,
    ['page', 'tournaments', 'lineups', 'impact players', 'managers'],
  ],
  [
    'an hour earlier, after the clock was corrected',
    -60 * ONE_MINUTE_AS_MS,
    false,
    ['page', 'tournaments', 'lineups', 'impact players', 'managers'],
  ],
  ['6 days later', 6 * ONE_DAY_AS_MS, true, ['page', 'tournaments', 'lineups', 'impact players', 'managers']],
])('%s, updating a loaded page requests %s', async (_, elapsedMs, isPullToRefresh, expected) => {
  const store = createStoreForGameweek();
  await store.dispatch(updateLandingPage());
  const requestCountBefore = api.requests().length;
  jest.setSystemTime(TEST_NOW + elapsedMs);
  store.dispatch(setIsRefreshing(isPullToRefresh));
  await store.dispatch(updateLandingPage());
  const paths = api
    .requests()
    .slice(requestCountBefore)
    .map(({ path }) => path);
  const pathParts = {
    page: '/landing',
    tournaments: '/divisionsFull/',
    lineups: 'VX5/players/',
    'impact players': 'VX5/impactPlayers/',
    managers: '/managers/gwPerformance',
  };
  const requested = Object.entries(pathParts).filter(([, part]) => paths.some((path) => path.includes(part)));
  expect(requested.map(([name]) => name)).toEqual(expected);
  expect(paths).toHaveLength(expected.length);
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: false, queryCompleted: true, tilesUpToDate: true });
});

test('refetches outdated tiles after an update failed offline', async () => {
  const store = createStoreForGameweek();
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(TEST_NOW + 40 * ONE_MINUTE_AS_MS);
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('fetch failed'));
  expect(isFailure(await store.dispatch(updateLandingPage()))).toBe(true);
  fetchMock.mockRestore();
  const requestCountBefore = api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length;
  jest.setSystemTime(Date.now() + 21 * ONE_SECOND_AS_MS);
  expect(isFailure(await store.dispatch(updateLandingPage()))).toBe(false);
  expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(requestCountBefore + 1);
});

test('loads the tile data when the user returns to a gameweek that they left while it was loading', async () => {
  const store = createStoreForGameweek();
  api.delay('GET_LANDING_PAGE', 100);
  const firstUpdate = store.dispatch(updateLandingPage());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await firstUpdate;
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeUndefined();
  await store.dispatch(updateLandingPage());
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeDefined();
  expect(api.requests('GET_LANDING_PAGE')).toHaveLength(1);
});

test('refetches the tournaments when the user returns to a gameweek', async () => {
  const store = createStoreForGameweek();
  await store.dispatch(updateLandingPage());
  store.dispatch(resetLandingPageFetchTimes(LIVE_GAMEWEEK.Id));
  jest.setSystemTime(TEST_NOW + ONE_MINUTE_AS_MS);
  await store.dispatch(updateLandingPage());
  expect(api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT')).toHaveLength(2);
});

test('refetches the tournaments after a gameweek starts, even if they were loaded before', async () => {
  const store = createStoreForGameweek(NEXT_GAMEWEEK);
  await store.dispatch(updateGameweekTournaments());
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate) + ONE_HOUR_AS_MS);
  await store.dispatch(updateLandingPage());
  expect(api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT')).toHaveLength(2);
});

test('refetches the lineups when the user returns to a gameweek loaded an hour ago', async () => {
  const store = createStoreForGameweek();
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(TEST_NOW + ONE_HOUR_AS_MS);
  const firstUpdate = store.dispatch(updateLandingPage());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await Promise.all([firstUpdate, store.dispatch(updateLandingPage())]);
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateLandingPage());
  const requested = api.requests('GET_VX5_RESULTS_ENDPOINT').map(({ path }) => Number(/(\d+)\?/.exec(path)?.[1]));
  expect(requested).toEqual([LIVE_GAMEWEEK, NEXT_GAMEWEEK, LIVE_GAMEWEEK].map(({ GwNumber }) => GwNumber));
});

test.each(['page', 'tiles'])(
  'a late response for the %s of the previous gameweek doesn’t end the loading state of the next one',
  async (part) => {
    const store = createStoreForGameweek();
    api.delay(part === 'page' ? 'GET_LANDING_PAGE' : 'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 200);
    const firstUpdate = store.dispatch(updateLandingPage());
    while (part === 'tiles' && !api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length) await setTimeout(5);
    api.delay('*', 600);
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    const nextUpdate = store.dispatch(updateLandingPage());
    await firstUpdate;
    expect(selectLandingPageIsLoading(store.getState())).toBe(true);
    await nextUpdate;
    expect(selectLandingPageIsLoading(store.getState())).toBe(false);
  },
);

test('retries a failed request for impact players even days after the gameweek ended', async () => {
  const store = createStoreForGameweek();
  jest.setSystemTime(TEST_NOW + 6 * ONE_DAY_AS_MS);
  store.dispatch(setImpactPlayersSelectedTournament('-global-all_star-division-5'));
  api.fault('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', '500', { times: 2 });
  await store.dispatch(updateLandingPage());
  expect(selectLandingPageImpactPlayer(store.getState())).toEqual([]);
  await store.dispatch(updateLandingPage());
  expect(selectLandingPageImpactPlayer(store.getState())).not.toEqual([]);
});

test('refetches pick scores after an empty response', async () => {
  const store = createStoreForGameweek(NEXT_GAMEWEEK);
  await store.dispatch(updateLandingPage());
  jest.setSystemTime(TEST_NOW + ONE_HOUR_AS_MS);
  changeResponse(GET_GAMEWEEK_CENTER_PICK_SCORES, (result) => (result.pickScores = []));
  await store.dispatch(updateLandingPage());
  expect(selectSortedPickScoreForLandingPage(store.getState())).not.toEqual([]);
});

test('keeps the status of the impact players separate for each gameweek', async () => {
  const store = createStoreForGameweek();
  const result = () => selectImpactPlayersTileStatus(store.getState());
  api.delay('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 200);
  const firstUpdate = store.dispatch(updateLandingPage());
  while (!api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length) await setTimeout(5);
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await firstUpdate;
  expect(result()).toBe('idle');
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateLandingPage());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  expect(result()).toBe('idle');
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(result()).toBe('succeeded');
});

test('ignores impact players that arrive after another tournament was selected', async () => {
  const store = createStoreForGameweek();
  api.delay('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 200);
  const requested = store.dispatch(fetchTileData([LandingPageTiles.TileImpactPlayers]));
  while (!api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length) await setTimeout(5);
  store.dispatch(setImpactPlayersSelectedTournament('another'));
  await requested;
  expect(selectImpactPlayersTileStatus(store.getState())).toBe('idle');
});

test('waits for the tournaments before it requests impact players', async () => {
  const store = createStoreForGameweek();
  api.delay('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', 100);
  const tournamentsUpdate = store.dispatch(updateGameweekTournaments());
  await store.dispatch(fetchTileData([LandingPageTiles.TileImpactPlayers]));
  await tournamentsUpdate;
  const requested = api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS');
  expect(requested.map(({ path }) => path.split('/')[4])).toEqual(['football-gw0560-global-all_star-division-5']);
});

test('sends no more than one pick score request per update when updates overlap on a slow connection', async () => {
  const store = createStoreForGameweek(NEXT_GAMEWEEK);
  api.delay('*', 100);
  const updates = [0, 1, 2, 3].map(async (index) => {
    await setTimeout(index * 30);
    await store.dispatch(updateLandingPage());
  });
  await Promise.all(updates);
  expect(store.getState().pickScores.ids).not.toEqual([]);
  expect(api.requests('GET_GAMEWEEK_CENTER_PICK_SCORES').length).toBeLessThanOrEqual(updates.length);
});

test('refetches the calendar after it failed to load', async () => {
  const store = createStore();
  await keyValueStorage.remove('gameweeks_updated_vl_football');
  await store.dispatch(updateLandingPage());
  expect(api.requests()).toHaveLength(0); // the calendar is still loading
  store.dispatch(getAllGameweeksForSport.rejected('', { arg: 'vl_football', requestId: '' }));
  await store.dispatch(updateLandingPage());
  expect(selectAllGameweeks(store.getState()).length).toBeGreaterThan(20);
});

test('stops loading managers if the watchlists fail to load, and retries later', async () => {
  const store = createStoreForGameweek();
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  await store.dispatch(updateLandingPage());
  expect(store.getState().managers).toMatchObject({ isLoading: false, selectedWatchlistId: '' });
  jest.setSystemTime(TEST_NOW + 6 * ONE_MINUTE_AS_MS);
  await store.dispatch(updateLandingPage());
  expect(store.getState().managers.managersGameweekPerformance).not.toEqual([]);
});

test('shows another watchlist if the selected one no longer exists, even if the watchlists arrive late', async () => {
  const store = createStoreForGameweek();
  store.dispatch(setSelectedManagerWatchlistId('w0008'));
  changeResponse(POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT, async (watchlists) => {
    await setTimeout(500);
    watchlists.pop();
  });
  await store.dispatch(updateLandingPage());
  expect(store.getState().managers.managersGameweekPerformance).not.toEqual([]);
});
