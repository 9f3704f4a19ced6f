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
import { changeResponse } from '@/testing/changeResponse';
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

const openLandingPage = async (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(gameweek));
  await store.dispatch(fetchLandingPage({ gameweek }));
  return store;
};
type Store = Awaited<ReturnType<typeof openLandingPage>>;
const loadTiles = (store: Store) =>
  store.dispatch(fetchFullLandingPageData({ tiles: selectLandingPageTiles(store.getState()) }));

test('loads the landing page first, then the data of its tiles', async () => {
  const store = await openLandingPage();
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
  // No separate request is needed, because the players of a gameweek in progress arrive with the lineups.
  expect(api.requests('POST_PLAYERS_IN_GAMES_ENDPOINT')).toHaveLength(0);
});

test('fetches the players in featured games separately before a gameweek begins', async () => {
  const store = await openLandingPage(NEXT_GAMEWEEK);
  // Adds a row without a `player` record, which must be skipped without losing the others.
  changeResponse(POST_PLAYERS_IN_GAMES_ENDPOINT, (games) => Object.values<object[]>(games)[0]!.push({}));
  await store.dispatch(fetchPlayersInGames({ playersIds: selectLandingPageShowcasedPlayersIds(store.getState()) }));
  const featured = selectLandingPageGames(store.getState())?.featuredGames ?? [];
  const statsIds = featured.flatMap(({ gameId, playersGalleryIds = [] }) => playersGalleryIds.map((id) => id + gameId));
  expect(statsIds.length).toBeGreaterThan(0);
  for (const id of statsIds)
    expect(selectFootballPlayersStatsByGameById(store.getState(), id)).toMatchObject({ didNotPlay: true });
});

test('counts the page as loaded even if some tiles fail', async () => {
  const store = await openLandingPage();
  api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
  api.fault('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', 'notJson');
  await loadTiles(store);
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeDefined();
});

test.each(['500', 'emptyRecord', 'null'] as const)('keeps the stored page when the response is "%s"', async (fault) => {
  const store = await openLandingPage();
  api.fault('GET_LANDING_PAGE', fault);
  const pageBefore = selectCurrentGameweekLandingPage(store.getState());
  await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  expect(selectCurrentGameweekLandingPage(store.getState())).toBe(pageBefore);
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: true, tilesUpToDate: true });
});

test('doesn’t count fetching the lite data as fetching the full data', async () => {
  const store = await openLandingPage();
  await store.dispatch(fetchLiteLandingPageData());
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeUndefined();
  expect(store.getState().landingPageUI).toMatchObject({ isLoading: false, queryCompleted: true });
  expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(0);
});

test('keeps a page’s tiles when its fetch times are reset', async () => {
  const store = await openLandingPage();
  await loadTiles(store);
  store.dispatch(resetLandingPageFetchTimes(LIVE_GAMEWEEK.Id));
  expect(selectLandingPageTilesLastFetchTime(store.getState())).toBeUndefined();
  expect(selectLandingPageDataLastFetchTime(store.getState())).toBeUndefined();
  expect(selectLandingPageTiles(store.getState())).toContain('GAMES');
});

test('pins games and marks previews as viewed only after the server confirms it', async () => {
  const store = await openLandingPage();
  const featured = () => selectLandingPageGames(store.getState())?.featuredGames?.[0];
  const getPreview = () => selectLandingPagePreviews(store.getState())[0];
  const pinAndMarkAsViewed = () =>
    Promise.all([
      store.dispatch(pinGame({ gameId: featured()?.gameId ?? '', pin: true })),
      store.dispatch(setPreviewViewed({ previewId: getPreview()?.id ?? '' })),
    ]);
  api.fault('POST_PIN_GAME', '500');
  api.fault('SET_PREVIEW_VIEWED', '500');
  await pinAndMarkAsViewed();
  expect([featured()?.pinned, getPreview()?.viewed]).toEqual([false, false]);
  await pinAndMarkAsViewed();
  expect([featured()?.pinned, getPreview()?.viewed]).toEqual([true, true]);
});

test('updates a featured game when the game itself is refetched', async () => {
  const store = await openLandingPage();
  const getGames = () => selectLandingPageGames(store.getState())?.featuredGames ?? [];
  const { gameId = '', timeMin = 0 } = getGames().find(({ status }) => status === GameStatus.playing) ?? {};
  api.advance(60_000);
  await store.dispatch(updateGame(gameId, Sports.VexaloFootball));
  expect(getGames().find((game) => game.gameId === gameId)?.timeMin).toBeGreaterThan(timeMin);
});
