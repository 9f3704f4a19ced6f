import { POST_PLAYERS_IN_GAMES_ENDPOINT } from '@/api/endpoints';
import { GameStatus } from '@/constants/games';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { pinGame } from '@/store/games/operations';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { updateGame } from '@/store/liveGames/operations';
import { selectFootballLineupsResults } from '@/store/results/lineupsSelectors';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import {
  fetchFullLandingPageData,
  fetchLandingPage,
  fetchLiteLandingPageData,
  fetchPlayersInGames,
  setPreviewViewed,
} from './landingPageOperations';
import {
  selectCurrentGameweekLandingPage,
  selectLandingPageDataLastFetchTime,
  selectLandingPageGames,
  selectLandingPageImpactPlayer,
  selectLandingPagePreviews,
  selectLandingPageShowcasedPlayersIds,
  selectLandingPageTiles,
  selectLandingPageTilesLastFetchTime,
} from './landingPageSelectors';
import { resetLandingPageFetchTimes } from './landingPagesSlice';
import { fetchGameweekTournaments } from './operations';
import { selectedGameweekChanged } from './operationTypes';

const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const openPage = async (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(gameweek));
  await store.dispatch(fetchLandingPage({ gameweek }));
  return store;
};
type Store = Awaited<ReturnType<typeof openPage>>;
const loadTiles = (store: Store) =>
  store.dispatch(fetchFullLandingPageData({ tiles: selectLandingPageTiles(store.getState()) }));

test('the page of a gameweek comes first, then what its tiles show', async () => {
  const store = await openPage();
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: true, tilesUpToDate: true, queryCompleted: false });
  await store.dispatch(
    fetchGameweekTournaments({
      gameweek: LIVE_GAMEWEEK,
      scarcity: TradableUppercaseScarcities.Limited,
      sport: Sports.VexaloFootball,
    }),
  );
  await loadTiles(store);
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: false, queryCompleted: true });
  expect(selectLandingPageImpactPlayer(store.getState())).toHaveLength(3);
  expect(selectFootballLineupsResults(store.getState(), 'marie-orvelin')?.lineupsCount).toBe(8);
  const [game] = selectLandingPageGames(store.getState())?.featuredGames ?? [];
  const statsId = `${game?.playersLinedUpIds?.[0]}${game?.gameId}`;
  expect(selectFootballPlayersStatsByGameById(store.getState(), statsId)?.lineups.length).toBeGreaterThan(0);
  // Players of a gameweek that is on have come with the lineups.
  expect(api.requests('POST_PLAYERS_IN_GAMES_ENDPOINT')).toHaveLength(0);
});

test('before a gameweek begins, the players in its featured games are asked for alone', async () => {
  const store = await openPage(NEXT_GAMEWEEK);
  // One who comes without his record costs only himself.
  changeAnswer(POST_PLAYERS_IN_GAMES_ENDPOINT, (games) => Object.values<object[]>(games)[0]!.push({}));
  await store.dispatch(fetchPlayersInGames({ playersIds: selectLandingPageShowcasedPlayersIds(store.getState()) }));
  const featured = selectLandingPageGames(store.getState())?.featuredGames ?? [];
  const own = featured.flatMap(({ gameId, playersGalleryIds = [] }) => playersGalleryIds.map((id) => id + gameId));
  expect(own.length).toBeGreaterThan(0);
  for (const id of own)
    expect(selectFootballPlayersStatsByGameById(store.getState(), id)).toMatchObject({ didNotPlay: true });
});

test('tiles that fail don’t fail the others, and the page counts as loaded', async () => {
  const store = await openPage();
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  api.fault('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 'notJson');
  await loadTiles(store);
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeDefined();
});

test.each(['500', 'emptyRecord', 'null'] as const)('after "%s" a page stays as it was', async (fault) => {
  const store = await openPage();
  api.fault('GET_LANDING_PAGE', fault);
  const before = selectCurrentGameweekLandingPage(store.getState());
  await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  expect(selectCurrentGameweekLandingPage(store.getState())).toBe(before);
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: true, tilesUpToDate: true });
});

test('the lite data don’t put off the full ones', async () => {
  const store = await openPage();
  await store.dispatch(fetchLiteLandingPageData());
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeUndefined();
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: false, queryCompleted: true });
  expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(0);
});

test('a page that is left keeps its tiles, and forgets when they came', async () => {
  const store = await openPage();
  await loadTiles(store);
  store.dispatch(resetLandingPageFetchTimes(LIVE_GAMEWEEK.Id));
  expect(selectLandingPageTilesLastFetchTime(store.getState())).toBeUndefined();
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeUndefined();
  expect(selectLandingPageTiles(store.getState())).toContain('GAMES');
});

test('pinned games and opened previews change on the page once the server has agreed', async () => {
  const store = await openPage();
  const featured = () => selectLandingPageGames(store.getState())?.featuredGames?.[0];
  const preview = () => selectLandingPagePreviews(store.getState())[0];
  const change = () =>
    Promise.all([
      store.dispatch(pinGame({ gameId: featured()?.gameId ?? '', pin: true })),
      store.dispatch(setPreviewViewed({ previewId: preview()?.id ?? '' })),
    ]);
  api.fault('POST_PIN_GAME', '500');
  api.fault('SET_PREVIEW_VIEWED', '500');
  await change();
  expect([featured()?.pinned, preview()?.viewed]).toEqual([false, false]);
  await change();
  expect([featured()?.pinned, preview()?.viewed]).toEqual([true, true]);
});

test('a featured game stands as its own page has told it since', async () => {
  const store = await openPage();
  const getGames = () => selectLandingPageGames(store.getState())?.featuredGames ?? [];
  const { gameId = '', timeMin = 0 } = getGames().find(({ status }) => status === GameStatus.playing) ?? {};
  api.advance(60_000);
  await store.dispatch(updateGame(gameId, Sports.VexaloFootball));
  expect(getGames().find((game) => game.gameId === gameId)?.timeMin).toBeGreaterThan(timeMin);
});
