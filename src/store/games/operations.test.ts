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
import { changeResponse } from '@/testing/changeResponse';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { fetchGames, pinGame, updateGamesList, updateGamesPreferences } from './operations';
import {
  selectAllGamesToDisplay,
  selectBaseballPlayerStatsByGameById,
  selectFootballGameById,
  selectFootballPlayersStatsByGameById,
  selectGamesPreferences,
  selectHasGamesRequestFailed,
  selectPinnedGamesLength,
  selectSelectedDayIndex,
} from './selectors';

const api = testApi();
beforeEach(() => {
  jest.setSystemTime(TEST_NOW);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

const createStoreWithGames = async (sport: Sports) => {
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

test('football games include the user’s players and their stats', async () => {
  const store = await createStoreWithGames(Sports.VexaloFootball);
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
])('an invalid player doesn’t affect the list of %s games', async (sport, endpoint) => {
  changeResponse(endpoint, (players) => (players[Object.keys(players)[0]!] = [{ vx5_score: 50 }]));
  const store = await createStoreWithGames(sport);
  expect(selectAllGamesToDisplay(store.getState()).length).toBeGreaterThan(20);
});

test('baseball players include the lineups they are in', async () => {
  const store = await createStoreWithGames(Sports.VexaloBaseball);
  const ids = selectAllGamesToDisplay(store.getState()).flatMap(({ playersLinedUpIds }) => playersLinedUpIds);
  const linedUpDetails = ids
    .map((id) => selectBaseballPlayerStatsByGameById(store.getState(), id)?.manager_details)
    .filter((own) => own?.inLineups);
  expect(linedUpDetails.length).toBeGreaterThan(0);
  expect(linedUpDetails.every((own) => own?.lineups?.[0]?.lineup.lineupId)).toBe(true);
});

test('games are refetched after 20 seconds, and one last time after the gameweek has ended', async () => {
  const store = await createStoreWithGames(Sports.VexaloFootball);
  const doesRefetch = async (delay: number) => {
    jest.setSystemTime(Date.now() + delay);
    const before = api.requests('GET_GAMES_LIST_ENDPOINT').length;
    await store.dispatch(updateGamesList());
    expect(store.getState().games).toMatchObject({ areGamesUpToDate: true, loading: false });
    return api.requests('GET_GAMES_LIST_ENDPOINT').length > before;
  };
  expect([await doesRefetch(20_000), await doesRefetch(1)]).toEqual([false, true]);
  api.fault('GET_PLAYERS_IN_GAMES_ENDPOINT', '500');
  const cachedGames = selectAllGamesToDisplay(store.getState());
  expect([await doesRefetch(ONE_MINUTE_AS_MS), await doesRefetch(1)]).toEqual([true, false]);
  expect(selectAllGamesToDisplay(store.getState())).toBe(cachedGames);
  expect([await doesRefetch(10 * ONE_DAY_AS_MS), await doesRefetch(ONE_DAY_AS_MS)]).toEqual([true, false]);
});

test('selecting the same gameweek again doesn’t keep its games loading', async () => {
  const store = await createStoreWithGames(Sports.VexaloFootball);
  const request = store.dispatch(fetchGames());
  store.dispatch(selectedGameweekChanged(selectGameweekCenterSelectedGameWeek(store.getState())!));
  await request;
  expect(store.getState().games).toMatchObject({ areGamesUpToDate: true, loading: false });
});

test('final scores are fetched once, even after another gameweek was opened and a request has failed', async () => {
  const store = await createStoreWithGames(Sports.VexaloFootball);
  const endedGameweek = selectGameweekCenterSelectedGameWeek(store.getState())!;
  const doesRefetch = async (gameweek: GameweekRecord) => {
    jest.setSystemTime(Date.now() + ONE_MINUTE_AS_MS);
    store.dispatch(selectedGameweekChanged(gameweek));
    const before = api.requests('GET_GAMES_LIST_ENDPOINT').length;
    await store.dispatch(updateGamesList());
    return api.requests('GET_GAMES_LIST_ENDPOINT').length > before;
  };
  jest.setSystemTime(Date.now() + 10 * ONE_DAY_AS_MS);
  expect(
    await doesRefetch(selectGameweekByNumber(store.getState(), endedGameweek.GwNumber + 1, endedGameweek.sport)!),
  ).toBe(true);
  api.fault('GET_GAMES_LIST_ENDPOINT', '500');
  expect([
    await doesRefetch(endedGameweek),
    await doesRefetch(endedGameweek),
    await doesRefetch(endedGameweek),
  ]).toEqual([true, true, false]);
});

test('a game isn’t pinned until the server has confirmed it', async () => {
  const store = await createStoreWithGames(Sports.VexaloFootball);
  const countPinnedGames = () => selectPinnedGamesLength(store.getState(), selectSelectedDayIndex(store.getState()));
  const today = new Date().getDate();
  const game = selectAllGamesToDisplay(store.getState()).find(
    ({ gameTime, pinned: isPinned }) => new Date(gameTime).getDate() === today && !isPinned,
  );
  const before = countPinnedGames();
  api.fault('POST_PIN_GAME', '500');
  await store.dispatch(pinGame({ gameId: game?.gameId ?? '', pin: true }));
  expect(countPinnedGames()).toBe(before);
  await store.dispatch(pinGame({ gameId: game?.gameId ?? '', pin: true }));
  expect(countPinnedGames()).toBe(before + 1);
});

test('selected filters are restored after a restart', async () => {
  createStore().dispatch(updateGamesPreferences({ withGalleryPlayersOnly: true }));
  const store = createStore();
  await store.dispatch(hydrateCache());
  expect(selectGamesPreferences(store.getState())).toMatchObject({ liveOnly: false, withGalleryPlayersOnly: true });
});

test.each(['500', 'emptyRecord'] as const)(
  'the fault %s counts as a failure until a request succeeds',
  async (fault) => {
    api.fault('GET_GAMES_LIST_ENDPOINT', fault);
    const store = await createStoreWithGames(Sports.VexaloFootball);
    expect(selectHasGamesRequestFailed(store.getState())).toBe(true);
    await store.dispatch(fetchGames());
    expect(selectHasGamesRequestFailed(store.getState())).toBe(false);
  },
);

test('a game that no longer belongs to the gameweek is removed', async () => {
  const store = await createStoreWithGames(Sports.VexaloFootball);
  const ids = () => selectAllGamesToDisplay(store.getState()).map(({ gameId }) => gameId);
  const before = ids();
  api.restartGame(Sports.VexaloFootball); // Replaces the live game with another game.
  await store.dispatch(fetchGames());
  expect(ids()).toHaveLength(before.length);
  expect(ids()).not.toEqual(expect.arrayContaining(before));
});
