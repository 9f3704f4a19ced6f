import { GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT, POST_VX5_RANKINGS_ENDPOINT } from '@/api/endpoints';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { fetchGameweekTournaments } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { changeGameweekCenterSport, updateGameweekTournaments } from '@/store/gameweeks/selection';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { setScarcity } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import {
  addNextLeaderboardBatch,
  toggleLeaderboardDetails,
  fetchLeaderboard,
  refreshRankings,
  updateRankings,
  updateRankingsTournament,
} from './leaderboardsOperations';
import {
  selectFilteredLeaderboardData,
  selectLeaderboardsData,
  selectLeaderboardsSelectedTournament,
  selectLeaderboardsSelectedTournamentFullObject,
  selectSearchedEntryCount,
} from './leaderboardsSelectors';
import {
  setLeaderboardsSelectedTournament,
  setSearchByNameInput,
  toggleUnfinishedLineupsOnly,
} from './leaderboardsSlice';

const api = testApi();

const RARE = '-global-all_star-division-4';

const createStoreWithTournaments = async () => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloFootball }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const scarcity = TradableUppercaseScarcities.Limited;
  await store.dispatch(fetchGameweekTournaments({ gameweek: LIVE_GAMEWEEK, sport: Sports.VexaloFootball, scarcity }));
  return store;
};
type Store = Awaited<ReturnType<typeof createStoreWithTournaments>>;
const getRequestedRankRanges = () =>
  api.requests('POST_VX5_RANKINGS_ENDPOINT').map(({ body }) => {
    const { from, to } = body as Record<string, number>;
    return `${from}-${to}`;
  });
const countEntries = (store: Store) => selectLeaderboardsData(store.getState()).length;
/** Selects another tournament and waits for its entries, so that the request isn't counted in the next test. */
const selectTournament = async (store: Store) => {
  store.dispatch(updateRankingsTournament(RARE));
  await waitUntil(() => countEntries(store) > 0);
};

test('keeps the selected tournament when the tournaments of a gameweek that the user has left arrive', async () => {
  const store = await createStoreWithTournaments();
  await selectTournament(store);
  changeResponse(GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT, (divisions) => divisions.splice(1));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  const lateRequest = store.dispatch(updateGameweekTournaments());
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await lateRequest;
  expect(selectLeaderboardsSelectedTournament(store.getState())).toBe(RARE);
});

test('shows no error when the tournaments of a gameweek that the user has left fail to load', async () => {
  const store = await createStoreWithTournaments();
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  const lateRequest = store.dispatch(updateGameweekTournaments());
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await lateRequest;
  expect(store.getState().leaderboards).toMatchObject({ loading: true, hasFailed: false });
});

test('loads batches until one is empty, and lists each lineup only once', async () => {
  const store = await createStoreWithTournaments();
  // After eight hours, Marie's two lineups are in different batches.
  api.advance(8 * ONE_HOUR_AS_MS);
  await store.dispatch(fetchLeaderboard());
  expect(countEntries(store)).toBe(50);
  for (let i = 0; i < 6; i++) await store.dispatch(addNextLeaderboardBatch());
  expect(getRequestedRankRanges()).toEqual(['1-50', '51-101', '102-152', '153-203', '204-254']);
  const entries = selectLeaderboardsData(store.getState());
  expect(entries.map(({ lineup }) => lineup && 'Rank' in lineup && lineup.Rank)).toEqual(entries.map((_, i) => i + 1));
  expect(entries.filter(({ manager }) => manager.Slug === 'marie-orvelin')).toHaveLength(2);
});

test('loads no batches during a search, except when the user retries a failed one', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(fetchLeaderboard());
  store.dispatch(setSearchByNameInput('marie'));
  await store.dispatch(addNextLeaderboardBatch());
  expect(getRequestedRankRanges()).toEqual(['1-50']);

  store.dispatch(setSearchByNameInput(''));
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await store.dispatch(addNextLeaderboardBatch());
  store.dispatch(setSearchByNameInput('marie'));
  for (let i = 0; i < 2; i++) await store.dispatch(addNextLeaderboardBatch());
  expect(getRequestedRankRanges()).toEqual(['1-50', '51-101', '51-101']);
});

test("considers a search complete once a batch isn't full", async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(fetchLeaderboard());
  expect(selectSearchedEntryCount(store.getState())).toBe(50);
  changeResponse(POST_VX5_RANKINGS_ENDPOINT, ({ rankings }) => rankings.splice(50));
  await store.dispatch(addNextLeaderboardBatch());
  expect([countEntries(store), selectSearchedEntryCount(store.getState())]).toEqual([100, 0]);
});

test('requests a failed batch again', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(fetchLeaderboard());
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await store.dispatch(addNextLeaderboardBatch());
  expect(countEntries(store)).toBe(50);
  expect(store.getState().leaderboards.hasMoreFailed).toBe(true);
  await store.dispatch(addNextLeaderboardBatch());
  expect(store.getState().leaderboards.hasMoreFailed).toBe(false);
  expect(getRequestedRankRanges()).toEqual(['1-50', '51-101', '51-101']);
  expect(countEntries(store)).toBeGreaterThan(90);
});

test('ignores late responses for a previous tournament or gameweek', async () => {
  const store = await createStoreWithTournaments();
  api.delay('POST_VX5_RANKINGS_ENDPOINT', 300);
  const lateRequest = store.dispatch(fetchLeaderboard());
  api.delay('POST_VX5_RANKINGS_ENDPOINT', 0);
  store.dispatch(setLeaderboardsSelectedTournament(RARE));
  await store.dispatch(fetchLeaderboard());
  await lateRequest;
  const [firstEntry] = selectLeaderboardsData(store.getState());
  expect(firstEntry?.lineup).toMatchObject({ DivisionId: expect.stringContaining(RARE) as string });

  const nextBatch = store.dispatch(addNextLeaderboardBatch());
  store.dispatch(selectedGameweekChanged({ ...LIVE_GAMEWEEK, Id: 'football-gw0560', GwNumber: 560 }));
  await nextBatch;
  expect(store.getState().leaderboards).toMatchObject({ leaderboardData: [], loading: true, isLoadingMore: false });
});

test('fetches the ranking of a gameweek only once, and again after another gameweek was shown', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(updateRankings(() => true));
  await store.dispatch(updateRankings(() => true));
  expect(getRequestedRankRanges()).toHaveLength(1);
  store.dispatch(selectedGameweekChanged({ ...LIVE_GAMEWEEK, Id: 'football-gw0560', GwNumber: 560 }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateRankings(() => true));
  expect(getRequestedRankRanges()).toHaveLength(2);
});

test('refreshes the first batch during the gameweek, unless the user has scrolled down or is searching', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(updateRankings(() => true));
  await store.dispatch(addNextLeaderboardBatch());
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  await store.dispatch(updateRankings(() => false));
  store.dispatch(setSearchByNameInput('a'));
  await store.dispatch(updateRankings(() => true));
  store.dispatch(setSearchByNameInput(''));
  expect([countEntries(store), getRequestedRankRanges().length]).toEqual([101, 2]);

  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await store.dispatch(updateRankings(() => true));
  let isAtTop = true;
  const pendingUpdate = store.dispatch(updateRankings(() => isAtTop));
  isAtTop = false;
  await pendingUpdate;
  expect(countEntries(store)).toBe(101);
  await store.dispatch(updateRankings(() => true));
  expect(countEntries(store)).toBe(50);
  await store.dispatch(addNextLeaderboardBatch());
  expect(getRequestedRankRanges()).toEqual(['1-50', '51-101', '1-50', '1-50', '1-50', '51-101']);
});

test('refreshes the entries around the visible one in place if the user has scrolled down', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(updateRankings(() => true));
  for (const _ of [1, 2]) await store.dispatch(addNextLeaderboardBatch());
  const ranking = () => selectLeaderboardsData(store.getState());
  const before = ranking();
  const update = () =>
    store.dispatch(
      updateRankings(
        () => false,
        () => ranking()[100], // the last entry of the second batch
      ),
    );
  await update(); // sends no request, because the entry has only just been fetched
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  api.advance(ONE_HOUR_AS_MS);
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await update();
  expect(ranking()).toBe(before);
  await update();
  expect(getRequestedRankRanges()).toEqual(['1-50', '51-101', '102-152', '76-125', '76-125']);
  expect(ranking()).toHaveLength(before.length);
  const visibleEntries = ranking().slice(90, 110);
  expect(visibleEntries.map(({ lineup }) => lineup && 'Rank' in lineup && lineup.Rank)).toEqual(
    visibleEntries.map((_, i) => 91 + i),
  );
  expect(ranking()[100]).not.toEqual(before[100]);
  const lineupKeys = ranking().map(({ manager, details = [] }) =>
    [manager.Slug, ...details.map(({ avatar }) => avatar)].join(),
  );
  expect(new Set(lineupKeys).size).toBe(lineupKeys.length);
});

test('keeps entries that arrive after the tournaments have failed to load', async () => {
  const store = await createStoreWithTournaments();
  const ranking = store.dispatch(updateRankings(() => true));
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await store.dispatch(updateGameweekTournaments(LIVE_GAMEWEEK, true));
  await ranking;
  const update = store.dispatch(updateRankings(() => false));
  expect(countEntries(store)).toBe(50);
  await update;
});

test('requests a ranking only once while it is loading, even if another ranking was shown before', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(updateRankings(() => true));
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  store.dispatch(updateRankingsTournament(RARE));
  await store.dispatch(updateRankings(() => true));
  while (!countEntries(store)) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(getRequestedRankRanges()).toHaveLength(2);
});

test('refetches the ranking on pull to refresh after 20 seconds, and keeps the entries visible meanwhile', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(fetchLeaderboard());
  const countRequests = async (elapsedMs: number) => {
    const before = getRequestedRankRanges().length;
    jest.setSystemTime(Date.parse(store.getState().leaderboards.lastFetchData!.time) + elapsedMs);
    const refresh = store.dispatch(refreshRankings(() => true));
    expect(countEntries(store)).toBe(50);
    await refresh;
    expect(store.getState().leaderboards.refreshing).toBe(false);
    return getRequestedRankRanges().length - before;
  };
  expect([await countRequests(20_000), await countRequests(20_001)]).toEqual([0, 1]);
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  expect([await countRequests(20_001), countEntries(store)]).toEqual([1, 50]);

  const refresh = store.dispatch(refreshRankings(() => true));
  const selection = selectTournament(store);
  expect(countEntries(store)).toBe(0); // the previous entries belong to another tournament
  await Promise.all([refresh, selection]);
});

test('keeps all loaded batches on pull to refresh while the user is searching', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(fetchLeaderboard());
  await store.dispatch(addNextLeaderboardBatch());
  const before = countEntries(store);
  const match = selectLeaderboardsData(store.getState())[60]!;
  store.dispatch(setSearchByNameInput(match.manager.Slug));
  jest.setSystemTime(Date.now() + 20_001);
  const refresh = refreshRankings(
    () => true,
    () => match,
  );
  await store.dispatch(refresh);
  expect([getRequestedRankRanges().at(-1), countEntries(store)]).toEqual(['36-85', before]);
});

test('searches by slug and by name, ignoring case and accents', async () => {
  const store = await createStoreWithTournaments();
  await store.dispatch(fetchLeaderboard());
  const match = (text: string) => {
    store.dispatch(setSearchByNameInput(text));
    return selectFilteredLeaderboardData(store.getState()).map(({ manager }) => manager.Slug);
  };
  for (const text of ['MARIE-orv', 'Marie Orvelin', 'marië orv '])
    expect(new Set(match(text))).toEqual(new Set(['marie-orvelin']));
});

test('after a restart, restores the selected tournament and whether players are shown', async () => {
  const store = await createStoreWithTournaments();
  await selectTournament(store);
  store.dispatch(toggleLeaderboardDetails(true));
  const restart = async () => {
    const restartedStore = createStore();
    await restartedStore.dispatch(hydrateCache());
    return restartedStore.getState().leaderboards;
  };
  expect(await restart()).toMatchObject({ selectedTournamentShortId: RARE, showLineups: true });
  store.dispatch(toggleLeaderboardDetails(false));
  expect(await restart()).toMatchObject({ showLineups: false });
});

test('keeps the selected tournament when the user views another sport', async () => {
  const store = await createStoreWithTournaments();
  await selectTournament(store);
  const sport = Sports.VexaloBasketball;
  const gameweek = { ...LIVE_GAMEWEEK, sport, Id: 'basketball-gw0120', GwId: 'basketball-week0120', GwNumber: 120 };
  await store.dispatch(fetchGameweekTournaments({ gameweek, sport, scarcity: TradableUppercaseScarcities.Limited }));
  expect(selectLeaderboardsSelectedTournament(store.getState())).toBe(RARE);
});

const createStoreWithBasketball = async () => {
  const store = createStore();
  const sport = Sports.VexaloBasketball;
  const gameweek = { ...LIVE_GAMEWEEK, sport, Id: 'basketball-gw0120', GwId: 'basketball-week0120', GwNumber: 120 };
  store.dispatch(setGameweekCenterSport({ sport }));
  store.dispatch(selectedGameweekChanged(gameweek));
  await store.dispatch(fetchGameweekTournaments({ gameweek, sport, scarcity: TradableUppercaseScarcities.Limited }));
  return store;
};

test('fetches another ranking if a new favorite scarcity changes which tournament is shown', async () => {
  const store = await createStoreWithBasketball();
  for (const scarcity of [TradableUppercaseScarcities.Limited, TradableUppercaseScarcities.Rare]) {
    store.dispatch(setScarcity(scarcity));
    await store.dispatch(updateRankings(() => true));
  }
  const requestedPaths = api.requests('GET_BASKETBALL_RANKINGS_ENDPOINT').map(({ path }) => path);
  expect(requestedPaths).toEqual([expect.stringContaining('limited&'), expect.stringContaining('rare&')]);
});

test('ignores the filters in basketball', async () => {
  const store = await createStoreWithBasketball();
  store.dispatch(toggleUnfinishedLineupsOnly());
  await store.dispatch(fetchLeaderboard());
  const id = selectLeaderboardsSelectedTournamentFullObject(store.getState())?.divisionId;
  const [request] = api.requests('GET_BASKETBALL_RANKINGS_ENDPOINT');
  expect(request?.path).toContain(`?divisionId=${id}&to=50&from=1&unfinished=false`);
  expect(countEntries(store)).toBeGreaterThan(0);
});

test('requests the batch after a short ranking only once, no matter how often the ranking is refreshed', async () => {
  const store = createStore();
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  const getStartRanks = () =>
    api.requests('GET_BASKETBALL_RANKINGS_ENDPOINT').map(({ path }) => /from=(\d+)/.exec(path)?.[1]);
  await store.dispatch(updateRankings(() => true));
  expect(countEntries(store)).toBeLessThan(50);
  for (const _ of [1, 2]) {
    await store.dispatch(addNextLeaderboardBatch());
    jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
    await store.dispatch(updateRankings(() => true));
  }
  expect(getStartRanks()).toEqual(['1', '51', '1', '1']);
  await store.dispatch(fetchLeaderboard()); // unlike a refresh, this resets `endReached`
  await store.dispatch(addNextLeaderboardBatch());
  expect(getStartRanks().slice(4)).toEqual(['1', '51']);
});
