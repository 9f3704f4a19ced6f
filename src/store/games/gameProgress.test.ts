import { GET_GAMES_LIST_ENDPOINT, GET_LANDING_PAGE } from '@/api/endpoints';
import { GAME_LIVE_STATUSES, GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { GameRow } from '@/records/games';
import { selectCurrentGameweekForSport } from '@/store/gameweeks/calendarSelectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { fetchLandingPage } from '@/store/gameweeks/landingPageOperations';
import { selectLandingPageGames } from '@/store/gameweeks/landingPageSelectors';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import { selectedGameweekChanged, updateNextGameweekGames } from '@/store/gameweeks/operationTypes';
import { getBaseballGame, updateGame } from '@/store/liveGames/operations';
import {
  getBasketballGame,
  newBasketballLiveStats,
  newBasketballPlayEventReceived,
  newBaseballLiveEventReceived,
} from '@/store/liveGames/operationTypes';
import { selectLiveFootballGameById } from '@/store/liveGames/selectors';
import { onWebSocketEvent } from '@/store/realTime/channels';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { flushDebouncedCalls } from '@/utils/debounce';
import { selectGameRow } from './gameProgress';
import { fetchGames } from './operations';
import {
  selectAllGamesToDisplay,
  selectBasketballPlayerStatsByGameById,
  selectFilteredGamesToDisplayIds,
  selectGameToDisplayById,
  selectGameweekOfGame,
  selectSelectedDayIndex,
} from './selectors';

// Wait for the momentum requests, which are sent after each football game's request without being awaited.
afterAll(() => new Promise((done) => setTimeout(done, 200)));
const api = testApi();

const { VexaloFootball, VexaloBasketball, VexaloBaseball } = Sports;
const createStoreWithGames = async (sport: Sports) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  await store.dispatch(getAllGameweeksForSport(sport));
  store.dispatch(setGameweekCenterSport({ sport }));
  const gameweek = selectCurrentGameweekForSport(store.getState(), sport);
  store.dispatch(selectedGameweekChanged(gameweek ?? LIVE_GAMEWEEK));
  await store.dispatch(fetchGames());
  if (sport === VexaloFootball) await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  const games = selectLandingPageGames(store.getState())?.featuredGames ?? selectAllGamesToDisplay(store.getState());
  const { gameId = '' } = games.find(({ status }) => GAME_LIVE_STATUSES.includes(status)) ?? {};
  return { store, gameId, find: () => selectGameToDisplayById(store.getState(), gameId) };
};

test.each([
  ['football', VexaloFootball, GET_GAMES_LIST_ENDPOINT],
  ['football', VexaloFootball, GET_LANDING_PAGE],
  ['basketball', VexaloBasketball, GET_GAMES_LIST_ENDPOINT],
  ['baseball', VexaloBaseball, GET_GAMES_LIST_ENDPOINT],
])(
  'the latest data of a %s game isn’t overwritten by an older response that arrives late',
  async (_, sport, endpoint) => {
    const { store, gameId, find } = await createStoreWithGames(sport);
    const gameBefore = find();
    const slowRequest = await new Promise<{ respond: () => void; end: Promise<unknown> }>((resolve) => {
      changeResponse(endpoint, () => new Promise<void>((respond) => resolve({ respond, end })));
      const fetchPage = () => store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
      const end: Promise<unknown> = endpoint === GET_LANDING_PAGE ? fetchPage() : store.dispatch(fetchGames());
    });
    api.advance(15 * ONE_MINUTE_AS_MS);
    await store.dispatch(updateGame(gameId, sport));
    const newestGame = find();
    expect(newestGame).not.toEqual(gameBefore);
    // Compare the game without its players. They come from a separate response, which may be from before or after the
    // 15 minutes.
    const row = () => selectGameRow(store.getState(), gameId);
    const newestRow = row();
    slowRequest.respond();
    await slowRequest.end;
    expect(row()).toEqual(newestRow);
    if (sport !== VexaloFootball) return;
    const { status, timeMin, homeGoals, awayGoals } = newestGame ?? {};
    const progress = { status, timeMin, homeGoals, awayGoals };
    expect(selectLiveFootballGameById(store.getState(), gameId)).toMatchObject(progress);
    const featuredGame = selectLandingPageGames(store.getState())?.featuredGames?.find(
      (game) => game.gameId === gameId,
    );
    expect(featuredGame).toMatchObject(progress);
  },
);

test('a game that ends while its page is open is no longer live in the list', async () => {
  const { store, gameId } = await createStoreWithGames(VexaloFootball);
  const getListedStatus = () =>
    selectFilteredGamesToDisplayIds(store.getState(), selectSelectedDayIndex(store.getState())).find(
      ({ id }) => id === gameId,
    )?.gameStatus;
  expect(getListedStatus()).toBe(GameStatus.playing);
  api.advance(130 * ONE_MINUTE_AS_MS);
  await store.dispatch(updateGame(gameId, VexaloFootball));
  expect(getListedStatus()).toBe(GameStatus.played);
});

const { inProgress, closed } = GameStatus;
const createBaseballGame = (Status: GameStatus, inning: number, half: 'T' | 'B', HomeScore: number): GameRow => ({
  GameId: 'g1',
  GameTime: '',
  Status,
  HomeScore,
  LiveDetails: { inning, half },
});
test.each([
  ['an earlier half-inning', createBaseballGame(inProgress, 5, 'B', 3), createBaseballGame(inProgress, 5, 'T', 3)],
  ['fewer runs', createBaseballGame(inProgress, 5, 'B', 3), createBaseballGame(inProgress, 5, 'B', 2)],
  ['a game in progress', createBaseballGame(closed, 9, 'B', 3), createBaseballGame(inProgress, 9, 'B', 3)],
])('a late baseball event that reports %s doesn’t revert the game', (_, currentGame, lateEvent) => {
  const store = createStore();
  for (const row of [currentGame, lateEvent]) store.dispatch(newBaseballLiveEventReceived(row));
  expect(selectGameRow(store.getState(), 'g1')).toEqual(currentGame);
});

test('the clubs’ next games don’t reset basketball and baseball games that have already started', () => {
  const store = createStore();
  const game = (GameId: string, Status: GameStatus): GameRow => ({ GameId, GameTime: '', Status });
  const nextGames = { a: { game: game('k1', GameStatus.scheduled) }, b: { game: game('b1', GameStatus.scheduled) } };
  const response = { requestedAt: 0, gameweekNumber: 561, nextGames };
  store.dispatch(updateNextGameweekGames.fulfilled(response as never, { arg: 561, requestId: '' }));
  const gameResponse = { game: { game: game('k1', inProgress) } };
  store.dispatch(getBasketballGame.fulfilled(gameResponse as never, { arg: 'k1', requestId: '' }));
  store.dispatch(newBaseballLiveEventReceived(game('b1', inProgress)));
  expect(['k1', 'b1'].map((id) => selectGameRow(store.getState(), id)?.Status)).toEqual([inProgress, inProgress]);
});

test('late basketball events revert neither the end of a game nor a player’s points', () => {
  const store = createStore();
  const play = { sequence: 400, homeScore: 90, awayScore: 88 };
  const game = { GameId: 'g1', GameTime: '', Status: closed, HomeScore: 91, LiveDetails: { lastPlay: play } };
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'Guard' };
  const response = { game: { game }, home: { players: { starters: [{ player }] } } };
  store.dispatch(getBasketballGame.fulfilled(response as never, { arg: 'g1', requestId: '' }));
  store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus: inProgress, play }));
  expect(selectGameRow(store.getState(), 'g1')).toMatchObject({ Status: closed, HomeScore: 91 });
  const receive = (minutes: number, points: number, assists = 0, score = points + assists) => {
    const stats: BasketballStatsRecord = { gameId: 'g1', playerId: 'p', minutes, points, assists, score };
    store.dispatch(newBasketballLiveStats(stats));
    return selectBasketballPlayerStatsByGameById(store.getState(), 'pg1')?.stats?.score;
  };
  expect([receive(30, 20), receive(30, 18), receive(29, 22), receive(31, 19)]).toEqual([20, 20, 20, 19]);
  // Two assists within a minute, then a late event with only the first assist, then a turnover, which lowers the score.
  expect([receive(31, 19, 2), receive(31, 19, 1), receive(31, 19, 2, 19)]).toEqual([21, 21, 19]);
});

test('a corrected run is applied with the next response, while the rest of each event is shown immediately', async () => {
  const store = createStore();
  const gameId = 'b02409066';
  await store.dispatch(updateGame(gameId, VexaloBaseball));
  const getCurrent = () => selectGameRow(store.getState(), gameId)!;
  const { HomeScore = 0, LiveDetails } = getCurrent();
  const receive = (atBat: string, fields: Partial<GameRow>) =>
    store.dispatch(
      newBaseballLiveEventReceived({ ...getCurrent(), LiveDetails: { ...LiveDetails, atBat }, ...fields }),
    );
  receive('a', { HomeScore: HomeScore + 1 });
  receive('b', { HomeScore });
  expect(getCurrent()).toMatchObject({ HomeScore: HomeScore + 1, LiveDetails: { atBat: 'b' } });
  receive('c', { HomeScore: undefined });
  expect(getCurrent()).toMatchObject({ HomeScore: HomeScore + 1, LiveDetails: { atBat: 'c' } });

  api.delay('GET_BASEBALL_GAME_ENDPOINT', 200);
  const request = store.dispatch(getBaseballGame(gameId));
  receive('d', { HomeScore });
  await request;
  expect(getCurrent().HomeScore).toBe(HomeScore);
});

test('corrected points trigger a request, while the rest of the event is shown immediately', async () => {
  const store = createStore();
  const gameId = 'k01209247';
  await store.dispatch(updateGame(gameId, VexaloBasketball));
  const records = Object.values(store.getState().basketballPlayersStatsByGame.records).flatMap((group) =>
    Object.values(group),
  );
  const { id, stats } = records.find((record) => record.stats?.gameId === gameId && record.stats.points)!;
  const { points = 0 } = stats ?? {};
  const getCurrent = () => selectBasketballPlayerStatsByGameById(store.getState(), id)?.stats;
  const receive = (newPoints: number, totalRebounds: number) =>
    store.dispatch(onWebSocketEvent('nba_live_stats', { ...stats, points: newPoints, totalRebounds }));
  receive(points + 1, 20);
  receive(points, 21);
  receive(points, 20);
  expect(getCurrent()).toMatchObject({ points: points + 1, totalRebounds: 21 });
  const requestCount = api.requests('GET_BASKETBALL_GAME_ENDPOINT').length;
  flushDebouncedCalls();
  while (getCurrent()?.points !== points) await new Promise((done) => setTimeout(done, 20));
  expect(api.requests('GET_BASKETBALL_GAME_ENDPOINT')).toHaveLength(requestCount + 1);

  // After a failed request, the page's next refresh fetches the correction, even though an earlier request makes the
  // game look up to date.
  receive(points + 1, 20);
  api.fault('GET_BASKETBALL_GAME_ENDPOINT', '500');
  await store.dispatch(updateGame(gameId, VexaloBasketball));
  await store.dispatch(updateGame(gameId, VexaloBasketball, true));
  expect(getCurrent()?.points).toBe(points);
});

test('a game belongs to the selected gameweek if two gameweeks overlap', async () => {
  const { store, gameId } = await createStoreWithGames(VexaloFootball);
  store.dispatch(fullGameweeksReceived([buildGameweek(559, '2026-12-07T21:30:00Z', '2026-12-13T12:00:00Z')]));
  expect(selectGameweekOfGame(store.getState(), VexaloFootball, gameId)?.GwNumber).toBe(560);
});
