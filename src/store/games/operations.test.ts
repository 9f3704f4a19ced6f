import { GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT, GET_PLAYERS_IN_GAMES_ENDPOINT } from '@/api/endpoints';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { keyValueStorage } from '@/platform/deviceStorage';
import type { GameweekRecord } from '@/records/gameweeks';
import { selectCurrentGameweekForSport, selectGameweekByNumber } from '@/store/gameweeks/calendarSelectors';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { fetchGames, pinGame, updateGamesList, updateGamesPreferences } from './operations';
import {
  selectAllGamesToDisplay,
  selectBaseballPlayerStatsByGameById,
  selectFootballGameById,
  selectFootballPlayersStatsByGameById,
  selectGamesPreferences,
  selectHaveGamesFailed,
  selectPinnedGamesLength,
  selectSelectedDayIndex,
} from './selectors';

const api = testApi();
beforeEach(() => {
  jest.setSystemTime(TEST_NOW);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

const openGames = async (sport: Sports) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  await keyValueStorage.remove(`gameweeks_updated_${sport}`);
  await store.dispatch(getAllGameweeksForSport(sport));
  store.dispatch(setGameweekCenterSport({ sport }));
  const gameweek = selectCurrentGameweekForSport(store.getState(), sport);
  if (!gameweek) throw new Error(`No gameweek of ${sport}`);
  store.dispatch(selectedGameweekChanged(gameweek));
  await store.dispatch(updateGamesList());
  return store;
};

test('football games come with the manager’s players and their figures', async () => {
  const store = await openGames(Sports.VexaloFootball);
  const games = selectAllGamesToDisplay(store.getState());
  const own = games.find(({ hasPlayersInGame }) => hasPlayersInGame);
  expect(games.length).toBeGreaterThan(20);
  const [statsId = ''] = own?.playersLinedUpIds ?? [];
  expect(selectFootballPlayersStatsByGameById(store.getState(), statsId)?.gameId).toBe(own?.gameId);
  expect(selectFootballGameById(store.getState(), own?.gameId ?? '')?.home_team).toBe(own?.homeTeam);
});

test.each([
  [Sports.VexaloFootball, GET_PLAYERS_IN_GAMES_ENDPOINT],
  [Sports.VexaloBasketball, GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT],
])('the only player in a game who comes without his record costs no game of %s', async (sport, endpoint) => {
  changeAnswer(endpoint, (players) => (players[Object.keys(players)[0]!] = [{ vx5_score: 50 }]));
  const store = await openGames(sport);
  expect(selectAllGamesToDisplay(store.getState()).length).toBeGreaterThan(20);
});

test('baseball players come with the lineups that hold them', async () => {
  const store = await openGames(Sports.VexaloBaseball);
  const ids = selectAllGamesToDisplay(store.getState()).flatMap(({ playersLinedUpIds }) => playersLinedUpIds);
  const linedUp = ids
    .map((id) => selectBaseballPlayerStatsByGameById(store.getState(), id)?.manager_details)
    .filter((own) => own?.inLineups);
  expect(linedUp.length).toBeGreaterThan(0);
  expect(linedUp.every((own) => own?.lineups?.[0]?.lineup.lineupId)).toBe(true);
});

test('games are asked for again after 20 seconds, and a last time once the gameweek is long over', async () => {
  const store = await openGames(Sports.VexaloFootball);
  const asks = async (after: number) => {
    jest.setSystemTime(Date.now() + after);
    const before = api.requests('GET_GAMES_LIST_ENDPOINT').length;
    await store.dispatch(updateGamesList());
    expect(store.getState().games).toMatchObject({ areGamesUpToDate: true, loading: false });
    return api.requests('GET_GAMES_LIST_ENDPOINT').length > before;
  };
  expect([await asks(20_000), await asks(1)]).toEqual([false, true]);
  api.fault('GET_PLAYERS_IN_GAMES_ENDPOINT', '500');
  const held = selectAllGamesToDisplay(store.getState());
  expect([await asks(ONE_MINUTE_AS_MS), await asks(1)]).toEqual([true, false]);
  expect(selectAllGamesToDisplay(store.getState())).toBe(held);
  expect([await asks(10 * ONE_DAY_AS_MS), await asks(ONE_DAY_AS_MS)]).toEqual([true, false]);
});

test('the final scores come once, though another gameweek was opened before and the first try fails', async () => {
  const store = await openGames(Sports.VexaloFootball);
  const ended = selectGameweekCenterSelectedGameWeek(store.getState())!;
  const asks = async (gameweek: GameweekRecord) => {
    jest.setSystemTime(Date.now() + ONE_MINUTE_AS_MS);
    store.dispatch(selectedGameweekChanged(gameweek));
    const before = api.requests('GET_GAMES_LIST_ENDPOINT').length;
    await store.dispatch(updateGamesList());
    return api.requests('GET_GAMES_LIST_ENDPOINT').length > before;
  };
  jest.setSystemTime(Date.now() + 10 * ONE_DAY_AS_MS);
  expect(await asks(selectGameweekByNumber(store.getState(), ended.GwNumber + 1, ended.sport)!)).toBe(true);
  api.fault('GET_GAMES_LIST_ENDPOINT', '500');
  expect([await asks(ended), await asks(ended), await asks(ended)]).toEqual([true, true, false]);
});

test('a game is pinned once the server has agreed', async () => {
  const store = await openGames(Sports.VexaloFootball);
  const pinned = () => selectPinnedGamesLength(store.getState(), selectSelectedDayIndex(store.getState()));
  const today = new Date().getDate();
  const game = selectAllGamesToDisplay(store.getState()).find(
    ({ gameTime, pinned: isPinned }) => new Date(gameTime).getDate() === today && !isPinned,
  );
  const before = pinned();
  api.fault('POST_PIN_GAME', '500');
  await store.dispatch(pinGame({ gameId: game?.gameId ?? '', pin: true }));
  expect(pinned()).toBe(before);
  await store.dispatch(pinGame({ gameId: game?.gameId ?? '', pin: true }));
  expect(pinned()).toBe(before + 1);
});

test('chosen filters are there again at the next start', async () => {
  createStore().dispatch(updateGamesPreferences({ withGalleryPlayersOnly: true }));
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(selectGamesPreferences(store.getState())).toMatchObject({ liveOnly: false, withGalleryPlayersOnly: true });
});

test.each(['500', 'emptyRecord'] as const)(
  'games whose answer is of the kind %s have failed, until they come',
  async (kind) => {
    api.fault('GET_GAMES_LIST_ENDPOINT', kind);
    const store = await openGames(Sports.VexaloFootball);
    expect(selectHaveGamesFailed(store.getState())).toBe(true);
    await store.dispatch(fetchGames());
    expect(selectHaveGamesFailed(store.getState())).toBe(false);
  },
);

test('a game that has left the gameweek is no longer shown', async () => {
  const store = await openGames(Sports.VexaloFootball);
  const ids = () => selectAllGamesToDisplay(store.getState()).map(({ gameId }) => gameId);
  const before = ids();
  api.restartGame(Sports.VexaloFootball); // the running one begins as another game
  await store.dispatch(fetchGames());
  expect(ids()).toHaveLength(before.length);
  expect(ids()).not.toEqual(expect.arrayContaining(before));
});
