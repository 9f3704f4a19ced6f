import { POST_VX5_RANKINGS_ENDPOINT } from '@/api/endpoints';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { fetchGameweekTournaments } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { changeGameweekCenterSport, updateGameweekTournaments } from '@/store/gameweeks/selection';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import {
  addNextLeaderboardBatch,
  changeShowDetails,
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
  selectSearchedLines,
} from './leaderboardsSelectors';
import {
  setLeaderboardsSelectedTournament,
  setSearchByNameInput,
  toggleUnfinishedLineupsOnly,
} from './leaderboardsSlice';

const api = testApi();

const RARE = '-global-all_star-division-4';

const storeWithTournaments = async () => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloFootball }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const scarcity = TradableUppercaseScarcities.Limited;
  await store.dispatch(fetchGameweekTournaments({ gameweek: LIVE_GAMEWEEK, sport: Sports.VexaloFootball, scarcity }));
  return store;
};
type Store = Awaited<ReturnType<typeof storeWithTournaments>>;
const ranks = () =>
  api.requests('POST_VX5_RANKINGS_ENDPOINT').map(({ body }) => {
    const { from, to } = body as Record<string, number>;
    return `${from}-${to}`;
  });
const count = (store: Store) => selectLeaderboardsData(store.getState()).length;
/** Shows the other tournament. Its lines are waited for, or the next test would count their question. */
const choose = async (store: Store) => {
  store.dispatch(updateRankingsTournament(RARE));
  await until(() => count(store) > 0);
};

test('a ranking grows by batches until an empty one, and lists each lineup once', async () => {
  const store = await storeWithTournaments();
  // By then Marie's two lineups stand in different batches.
  api.advance(8 * ONE_HOUR_AS_MS);
  await store.dispatch(fetchLeaderboard());
  expect(count(store)).toBe(50);
  for (let i = 0; i < 6; i++) await store.dispatch(addNextLeaderboardBatch());
  expect(ranks()).toEqual(['1-50', '51-101', '102-152', '153-203', '204-254']);
  const entries = selectLeaderboardsData(store.getState());
  expect(entries.map(({ lineup }) => lineup && 'Rank' in lineup && lineup.Rank)).toEqual(entries.map((_, i) => i + 1));
  expect(entries.filter(({ manager }) => manager.Slug === 'marie-orvelin')).toHaveLength(2);
});

test('a search asks for nothing, but "Retry" below what it finds does, once', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(fetchLeaderboard());
  store.dispatch(setSearchByNameInput('marie'));
  await store.dispatch(addNextLeaderboardBatch());
  expect(ranks()).toEqual(['1-50']);

  store.dispatch(setSearchByNameInput(''));
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await store.dispatch(addNextLeaderboardBatch());
  store.dispatch(setSearchByNameInput('marie'));
  for (let i = 0; i < 2; i++) await store.dispatch(addNextLeaderboardBatch());
  expect(ranks()).toEqual(['1-50', '51-101', '51-101']);
});

test('a search has seen every line once a batch is not full', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(fetchLeaderboard());
  expect(selectSearchedLines(store.getState())).toBe(50);
  changeAnswer(POST_VX5_RANKINGS_ENDPOINT, ({ rankings }) => rankings.splice(50));
  await store.dispatch(addNextLeaderboardBatch());
  expect([count(store), selectSearchedLines(store.getState())]).toEqual([100, 0]);
});

test('a batch that fails is asked for again', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(fetchLeaderboard());
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await store.dispatch(addNextLeaderboardBatch());
  expect(count(store)).toBe(50);
  expect(store.getState().leaderboards.hasMoreFailed).toBe(true);
  await store.dispatch(addNextLeaderboardBatch());
  expect(store.getState().leaderboards.hasMoreFailed).toBe(false);
  expect(ranks()).toEqual(['1-50', '51-101', '51-101']);
  expect(count(store)).toBeGreaterThan(90);
});

test('what comes late for a tournament or a gameweek that was left changes nothing', async () => {
  const store = await storeWithTournaments();
  api.delay('POST_VX5_RANKINGS_ENDPOINT', 300);
  const late = store.dispatch(fetchLeaderboard());
  api.delay('POST_VX5_RANKINGS_ENDPOINT', 0);
  store.dispatch(setLeaderboardsSelectedTournament(RARE));
  await store.dispatch(fetchLeaderboard());
  await late;
  const [first] = selectLeaderboardsData(store.getState());
  expect(first?.lineup).toMatchObject({ DivisionId: expect.stringContaining(RARE) as string });

  const other = store.dispatch(addNextLeaderboardBatch());
  store.dispatch(selectedGameweekChanged({ ...LIVE_GAMEWEEK, Id: 'football-gw0560', GwNumber: 560 }));
  await other;
  expect(store.getState().leaderboards).toMatchObject({ leaderboardData: [], loading: true, isLoadingMore: false });
});

test('a gameweek is asked for once, and anew after another one was shown', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(updateRankings(() => true));
  await store.dispatch(updateRankings(() => true));
  expect(ranks()).toHaveLength(1);
  store.dispatch(selectedGameweekChanged({ ...LIVE_GAMEWEEK, Id: 'football-gw0560', GwNumber: 560 }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateRankings(() => true));
  expect(ranks()).toHaveLength(2);
});

test('while the gameweek is played the first lines come anew, unless somebody has gone on to others', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(updateRankings(() => true));
  await store.dispatch(addNextLeaderboardBatch());
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  await store.dispatch(updateRankings(() => false));
  store.dispatch(setSearchByNameInput('a'));
  await store.dispatch(updateRankings(() => true));
  store.dispatch(setSearchByNameInput(''));
  expect([count(store), ranks().length]).toEqual([101, 2]);

  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await store.dispatch(updateRankings(() => true));
  let isAtTop = true;
  const visit = store.dispatch(updateRankings(() => isAtTop));
  isAtTop = false;
  await visit;
  expect(count(store)).toBe(101);
  await store.dispatch(updateRankings(() => true));
  expect(count(store)).toBe(50);
  await store.dispatch(addNextLeaderboardBatch());
  expect(ranks()).toEqual(['1-50', '51-101', '1-50', '1-50', '1-50', '51-101']);
});

test('who has gone on to other lines gets those around him anew, in their places', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(updateRankings(() => true));
  for (const _ of [1, 2]) await store.dispatch(addNextLeaderboardBatch());
  const lines = () => selectLeaderboardsData(store.getState());
  const before = lines();
  const update = () =>
    store.dispatch(
      updateRankings(
        () => false,
        () => lines()[100], // the last of its batch
      ),
    );
  await update(); // it has only just come
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  api.advance(ONE_HOUR_AS_MS);
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  await update();
  expect(lines()).toBe(before);
  await update();
  expect(ranks()).toEqual(['1-50', '51-101', '102-152', '76-125', '76-125']);
  expect(lines()).toHaveLength(before.length);
  const seen = lines().slice(90, 110);
  expect(seen.map(({ lineup }) => lineup && 'Rank' in lineup && lineup.Rank)).toEqual(seen.map((_, i) => 91 + i));
  expect(lines()[100]).not.toEqual(before[100]);
  const listed = lines().map(({ manager, details = [] }) =>
    [manager.Slug, ...details.map(({ avatar }) => avatar)].join(),
  );
  expect(new Set(listed).size).toBe(listed.length);
});

test('lines that come after a failure stay, though what failed were the tournaments', async () => {
  const store = await storeWithTournaments();
  const lines = store.dispatch(updateRankings(() => true));
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await store.dispatch(updateGameweekTournaments(LIVE_GAMEWEEK, true));
  await lines;
  const update = store.dispatch(updateRankings(() => false));
  expect(count(store)).toBe(50);
  await update;
});

test('a ranking that is on its way is asked for once, also after another one', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(updateRankings(() => true));
  jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
  store.dispatch(updateRankingsTournament(RARE));
  await store.dispatch(updateRankings(() => true));
  while (!count(store)) await new Promise((done) => setTimeout(done, 20));
  expect(ranks()).toHaveLength(2);
});

test('a pull asks again after 20 seconds, and keeps the lines meanwhile', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(fetchLeaderboard());
  const asks = async (after: number) => {
    const before = ranks().length;
    jest.setSystemTime(Date.parse(store.getState().leaderboards.lastFetchData!.time) + after);
    const pull = store.dispatch(refreshRankings(() => true));
    expect(count(store)).toBe(50);
    await pull;
    expect(store.getState().leaderboards.refreshing).toBe(false);
    return ranks().length - before;
  };
  expect([await asks(20_000), await asks(20_001)]).toEqual([0, 1]);
  api.fault('POST_VX5_RANKINGS_ENDPOINT', '500');
  expect([await asks(20_001), count(store)]).toEqual([1, 50]);

  const pull = store.dispatch(refreshRankings(() => true));
  const chosen = choose(store);
  expect(count(store)).toBe(0); // those lines were of another tournament
  await Promise.all([pull, chosen]);
});

test('a pull takes no lines from whoever searches among several batches', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(fetchLeaderboard());
  await store.dispatch(addNextLeaderboardBatch());
  const before = count(store);
  const found = selectLeaderboardsData(store.getState())[60]!;
  store.dispatch(setSearchByNameInput(found.manager.Slug));
  jest.setSystemTime(Date.now() + 20_001);
  const pull = refreshRankings(
    () => true,
    () => found,
  );
  await store.dispatch(pull);
  expect([ranks().at(-1), count(store)]).toEqual(['36-85', before]);
});

test('the search looks for the name, however it is typed, and for the slug', async () => {
  const store = await storeWithTournaments();
  await store.dispatch(fetchLeaderboard());
  const found = (text: string) => {
    store.dispatch(setSearchByNameInput(text));
    return selectFilteredLeaderboardData(store.getState()).map(({ manager }) => manager.Slug);
  };
  for (const text of ['MARIE-orv', 'Marie Orvelin', 'marië orv '])
    expect(new Set(found(text))).toEqual(new Set(['marie-orvelin']));
});

test('the tournament and the players are shown again after a restart, also when they were switched off', async () => {
  const store = await storeWithTournaments();
  await choose(store);
  store.dispatch(changeShowDetails(true));
  const restart = async () => {
    const restarted = createStore();
    await restarted.dispatch(hydrateCache());
    return restarted.getState().leaderboards;
  };
  expect(await restart()).toMatchObject({ selectedTournamentShortId: RARE, showLineups: true });
  store.dispatch(changeShowDetails(false));
  expect(await restart()).toMatchObject({ showLineups: false });
});

test('a look at another sport leaves the tournament that was chosen', async () => {
  const store = await storeWithTournaments();
  await choose(store);
  const sport = Sports.VexaloBasketball;
  const gameweek = { ...LIVE_GAMEWEEK, sport, Id: 'basketball-gw0120', GwId: 'basketball-week0120', GwNumber: 120 };
  await store.dispatch(fetchGameweekTournaments({ gameweek, sport, scarcity: TradableUppercaseScarcities.Limited }));
  expect(selectLeaderboardsSelectedTournament(store.getState())).toBe(RARE);
});

test('basketball knows no filters', async () => {
  const store = createStore();
  const sport = Sports.VexaloBasketball;
  const gameweek = { ...LIVE_GAMEWEEK, sport, Id: 'basketball-gw0120', GwId: 'basketball-week0120', GwNumber: 120 };
  store.dispatch(setGameweekCenterSport({ sport }));
  store.dispatch(selectedGameweekChanged(gameweek));
  await store.dispatch(fetchGameweekTournaments({ gameweek, sport, scarcity: TradableUppercaseScarcities.Limited }));
  store.dispatch(toggleUnfinishedLineupsOnly());
  await store.dispatch(fetchLeaderboard());
  const id = selectLeaderboardsSelectedTournamentFullObject(store.getState())?.divisionId;
  const [asked] = api.requests('GET_BASKETBALL_RANKINGS_ENDPOINT');
  expect(asked?.path).toContain(`?divisionId=${id}&to=50&from=1&unfinished=false`);
  expect(count(store)).toBeGreaterThan(0);
});

test('what follows a short ranking is asked for once, however often that comes anew', async () => {
  const store = createStore();
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  const from = () => api.requests('GET_BASKETBALL_RANKINGS_ENDPOINT').map(({ path }) => /from=(\d+)/.exec(path)?.[1]);
  await store.dispatch(updateRankings(() => true));
  expect(count(store)).toBeLessThan(50);
  for (const _ of [1, 2]) {
    await store.dispatch(addNextLeaderboardBatch());
    jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
    await store.dispatch(updateRankings(() => true));
  }
  expect(from()).toEqual(['1', '51', '1', '1']);
  await store.dispatch(fetchLeaderboard()); // perhaps of another tournament
  await store.dispatch(addNextLeaderboardBatch());
  expect(from().slice(4)).toEqual(['1', '51']);
});
