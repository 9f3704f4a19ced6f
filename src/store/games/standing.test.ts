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
import { changeAnswer } from '@/testing/changeAnswer';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { runDebounced } from '@/utils/debounced';
import { fetchGames } from './operations';
import {
  selectAllGamesToDisplay,
  selectBasketballPlayerStatsByGameById,
  selectFilteredGamesToDisplayIds,
  selectGameToDisplayById,
  selectGameweekOfGame,
  selectSelectedDayIndex,
} from './selectors';
import { selectGameRow } from './standing';

// Nobody waits for the momentum, which is asked for after each football game.
afterAll(() => new Promise((done) => setTimeout(done, 200)));
const api = testApi();

const { VexaloFootball, VexaloBasketball, VexaloBaseball } = Sports;
const openGames = async (sport: Sports) => {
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
])('what the page of a game of %s has told stays when an older answer comes late', async (_, sport, endpoint) => {
  const { store, gameId, find } = await openGames(sport);
  const before = find();
  const slow = await new Promise<{ answer: () => void; end: Promise<unknown> }>((isHeldUp) => {
    changeAnswer(endpoint, () => new Promise<void>((answer) => isHeldUp({ answer, end })));
    const askForPage = () => store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
    const end: Promise<unknown> = endpoint === GET_LANDING_PAGE ? askForPage() : store.dispatch(fetchGames());
  });
  api.advance(15 * ONE_MINUTE_AS_MS);
  await store.dispatch(updateGame(gameId, sport));
  const seen = find();
  expect(seen).not.toEqual(before);
  // Not the players beside it: they are asked for by themselves, and may be told before or after the 15 minutes.
  const row = () => selectGameRow(store.getState(), gameId);
  const told = row();
  slow.answer();
  await slow.end;
  expect(row()).toEqual(told);
  if (sport !== VexaloFootball) return;
  const { status, timeMin, homeGoals, awayGoals } = seen ?? {};
  const standing = { status, timeMin, homeGoals, awayGoals };
  expect(selectLiveFootballGameById(store.getState(), gameId)).toMatchObject(standing);
  const featured = selectLandingPageGames(store.getState())?.featuredGames?.find((game) => game.gameId === gameId);
  expect(featured).toMatchObject(standing);
});

test('a game that has ended on its page leaves the live ones of the list', async () => {
  const { store, gameId } = await openGames(VexaloFootball);
  const listed = () =>
    selectFilteredGamesToDisplayIds(store.getState(), selectSelectedDayIndex(store.getState())).find(
      ({ id }) => id === gameId,
    )?.gameStatus;
  expect(listed()).toBe(GameStatus.playing);
  api.advance(130 * ONE_MINUTE_AS_MS);
  await store.dispatch(updateGame(gameId, VexaloFootball));
  expect(listed()).toBe(GameStatus.played);
});

const { inProgress, closed } = GameStatus;
const baseball = (Status: GameStatus, inning: number, half: 'T' | 'B', HomeScore: number): GameRow => ({
  GameId: 'g1',
  GameTime: '',
  Status,
  HomeScore,
  LiveDetails: { inning, half },
});
test.each([
  ['an earlier half-inning', baseball(inProgress, 5, 'B', 3), baseball(inProgress, 5, 'T', 3)],
  ['fewer runs', baseball(inProgress, 5, 'B', 3), baseball(inProgress, 5, 'B', 2)],
  ['a game that still ran', baseball(closed, 9, 'B', 3), baseball(inProgress, 9, 'B', 3)],
])('a baseball event that comes late and tells of %s changes nothing', (_, heard, late) => {
  const store = createStore();
  for (const row of [heard, late]) store.dispatch(newBaseballLiveEventReceived(row));
  expect(selectGameRow(store.getState(), 'g1')).toEqual(heard);
});

test('what every club plays next hides no game of basketball or baseball that has begun since', () => {
  const store = createStore();
  const game = (GameId: string, Status: GameStatus): GameRow => ({ GameId, GameTime: '', Status });
  const nextGames = { a: { game: game('k1', GameStatus.scheduled) }, b: { game: game('b1', GameStatus.scheduled) } };
  const answer = { askedAt: 0, gameweekNumber: 561, nextGames };
  store.dispatch(updateNextGameweekGames.fulfilled(answer as never, { arg: 561, requestId: '' }));
  const page = { game: { game: game('k1', inProgress) } };
  store.dispatch(getBasketballGame.fulfilled(page as never, { arg: 'k1', requestId: '' }));
  store.dispatch(newBaseballLiveEventReceived(game('b1', inProgress)));
  expect(['k1', 'b1'].map((id) => selectGameRow(store.getState(), id)?.Status)).toEqual([inProgress, inProgress]);
});

test('basketball events that come late take back neither the end nor a player’s points', () => {
  const store = createStore();
  const play = { sequence: 400, homeScore: 90, awayScore: 88 };
  const game = { GameId: 'g1', GameTime: '', Status: closed, HomeScore: 91, LiveDetails: { lastPlay: play } };
  const player = { PlayerId: 'p', DisplayName: 'P', Position: 'Guard' };
  const answer = { game: { game }, home: { players: { starters: [{ player }] } } };
  store.dispatch(getBasketballGame.fulfilled(answer as never, { arg: 'g1', requestId: '' }));
  store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus: inProgress, play }));
  expect(selectGameRow(store.getState(), 'g1')).toMatchObject({ Status: closed, HomeScore: 91 });
  const hear = (minutes: number, points: number, assists = 0, score = points + assists) => {
    const stats: BasketballStatsRecord = { gameId: 'g1', playerId: 'p', minutes, points, assists, score };
    store.dispatch(newBasketballLiveStats(stats));
    return selectBasketballPlayerStatsByGameById(store.getState(), 'pg1')?.stats?.score;
  };
  expect([hear(30, 20), hear(30, 18), hear(29, 22), hear(31, 19)]).toEqual([20, 20, 20, 19]);
  // Of two assists in a minute the first is heard again, then he loses the ball.
  expect([hear(31, 19, 2), hear(31, 19, 1), hear(31, 19, 2, 19)]).toEqual([21, 21, 19]);
});

test('a run that is taken back is shown with the next answer, however many events come meanwhile, and the rest at once', async () => {
  const store = createStore();
  const gameId = 'b02409066';
  await store.dispatch(updateGame(gameId, VexaloBaseball));
  const shown = () => selectGameRow(store.getState(), gameId)!;
  const { HomeScore = 0, LiveDetails } = shown();
  const hear = (atBat: string, fields: Partial<GameRow>) =>
    store.dispatch(newBaseballLiveEventReceived({ ...shown(), LiveDetails: { ...LiveDetails, atBat }, ...fields }));
  hear('a', { HomeScore: HomeScore + 1 });
  hear('b', { HomeScore });
  expect(shown()).toMatchObject({ HomeScore: HomeScore + 1, LiveDetails: { atBat: 'b' } });
  hear('c', { HomeScore: undefined });
  expect(shown()).toMatchObject({ HomeScore: HomeScore + 1, LiveDetails: { atBat: 'c' } });

  api.delay('GET_BASEBALL_GAME_ENDPOINT', 200);
  const answer = store.dispatch(getBaseballGame(gameId));
  hear('d', { HomeScore });
  await answer;
  expect(shown().HomeScore).toBe(HomeScore);
});

test('points that are taken back are asked for, and the rest of the event is shown at once', async () => {
  const store = createStore();
  const gameId = 'k01209247';
  await store.dispatch(updateGame(gameId, VexaloBasketball));
  const records = Object.values(store.getState().basketballPlayersStatsByGame.records).flatMap((group) =>
    Object.values(group),
  );
  const { id, stats } = records.find((one) => one.stats?.gameId === gameId && one.stats.points)!;
  const { points = 0 } = stats ?? {};
  const shown = () => selectBasketballPlayerStatsByGameById(store.getState(), id)?.stats;
  const hear = (scored: number, totalRebounds: number) =>
    store.dispatch(onWebSocketEvent('nba_live_stats', { ...stats, points: scored, totalRebounds }));
  hear(points + 1, 20);
  hear(points, 21);
  hear(points, 20);
  expect(shown()).toMatchObject({ points: points + 1, totalRebounds: 21 });
  const asked = api.requests('GET_BASKETBALL_GAME_ENDPOINT').length;
  runDebounced();
  while (shown()?.points !== points) await new Promise((done) => setTimeout(done, 20));
  expect(api.requests('GET_BASKETBALL_GAME_ENDPOINT')).toHaveLength(asked + 1);

  // Asked for in vain, they come with the page's next question, though the plays let the game pass for fresh.
  hear(points + 1, 20);
  api.fault('GET_BASKETBALL_GAME_ENDPOINT', '500');
  await store.dispatch(updateGame(gameId, VexaloBasketball));
  await store.dispatch(updateGame(gameId, VexaloBasketball, true));
  expect(shown()?.points).toBe(points);
});

test('where two gameweeks overlap, a game belongs to the selected one', async () => {
  const { store, gameId } = await openGames(VexaloFootball);
  store.dispatch(fullGameweeksReceived([buildGameweek(559, '2026-12-07T21:30:00Z', '2026-12-13T12:00:00Z')]));
  expect(selectGameweekOfGame(store.getState(), VexaloFootball, gameId)?.GwNumber).toBe(560);
});
