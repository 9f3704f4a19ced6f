import { GET_BASEBALL_GAME_ENDPOINT, GET_BASKETBALL_GAME_ENDPOINT, POST_GAME_DETAILS } from '@/api/endpoints';
import { GameStatus } from '@/constants/games';
import { GameTeams, GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type {
  FootballFullGameRecord,
  FootballGameWithLineupsRecord,
  PlayerStatsInFormationRecord,
} from '@/records/liveGames';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { getFootballMatchData, isFootballGameData } from './footballMatchData';
import { setLiveGamePageSelectedTab } from './liveGamePageSlice';
import { getShouldRefreshGameDetails, updateGame } from './operations';
import { newBaseballLiveEventReceived } from './operationTypes';
import {
  selectLiveBaseballGameById,
  selectLiveFootballGameById,
  selectLiveGame,
  selectLiveGameFieldHeights,
  selectLiveGameName,
  selectLiveGamePage,
  selectLiveGameSelectedTab,
} from './selectors';

// Wait for the momentum requests that each game triggers without awaiting them.
afterAll(() => new Promise((resolve) => setTimeout(resolve, 200)));
const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const FOOTBALL = Sports.VexaloFootball;
const [HALFTIME_GAME_ID, UPCOMING_GAME_ID, GAME_WITHOUT_LINEUPS_ID] = ['f05608001', 'f05608002', 'f05610000'];
const BASEBALL_GAME_ID = 'b02409066';
const countRequests = () => api.requests('POST_GAME_DETAILS').length;
const openGame = async (gameId: string, sport: Sports = FOOTBALL) => {
  const store = createStore();
  await store.dispatch(updateGame(gameId, sport));
  return { store, find: () => selectLiveFootballGameById(store.getState(), gameId) };
};

test("loads a game's events, players and statistics, and updates the records that lists show", async () => {
  const { store, find } = await openGame(HALFTIME_GAME_ID);
  const game = find() as FootballGameWithLineupsRecord;
  expect(selectLiveGameName(store.getState(), HALFTIME_GAME_ID, FOOTBALL)).toBe('Liverpool - Chelsea');
  const minutes = game.events.map(({ time }) => Number(time));
  expect(minutes).toEqual([...minutes].sort((a, b) => a - b));
  expect(game.homeTeamIds.lineup?.flat()).toHaveLength(11);
  const topScores = game.topPerformersIds.map(
    (id) => selectFootballPlayersStatsByGameById(store.getState(), id)?.VX5Score,
  );
  expect(topScores).toHaveLength(5);
  expect(topScores).toEqual([...topScores].sort((a = 0, b = 0) => b - a));
  expect(selectFootballGameById(store.getState(), HALFTIME_GAME_ID)?.game).toMatchObject({
    HasLineups: true,
    HomeGoals: 1,
  });
});

test('shows a game before its lineups are published, and adds them later', async () => {
  changeResponse(POST_GAME_DETAILS, ({ home }) => delete home.positions);
  const { store, find } = await openGame(GAME_WITHOUT_LINEUPS_ID);
  expect([isFootballGameData(find()), find()?.homeDisplayName]).toEqual([false, 'Liverpool']);
  const kickOff = Date.parse(find()?.gameTime ?? '');
  api.clock(kickOff - ONE_HOUR_AS_MS / 2);
  jest.setSystemTime(kickOff - ONE_HOUR_AS_MS / 2);
  await store.dispatch(updateGame(GAME_WITHOUT_LINEUPS_ID, FOOTBALL));
  expect(isFootballGameData(find())).toBe(true);
});

test('sends one request per game at a time, and keeps the previous data if a request fails', async () => {
  const store = createStore();
  const update = () => store.dispatch(updateGame(HALFTIME_GAME_ID, FOOTBALL));
  await Promise.all([update(), update()]);
  expect(countRequests()).toBe(1);
  const previousGame = selectLiveFootballGameById(store.getState(), HALFTIME_GAME_ID);
  for (const fault of ['500', 'emptyBody', 'notJson'] as const) {
    jest.setSystemTime(Date.now() + 15_001);
    api.fault('POST_GAME_DETAILS', fault);
    await update();
    expect(selectLiveFootballGameById(store.getState(), HALFTIME_GAME_ID)).toBe(previousGame);
  }
  await update();
  expect(selectLiveFootballGameById(store.getState(), HALFTIME_GAME_ID)).not.toBe(previousGame);
});

test.each([
  [
    'football',
    FOOTBALL,
    HALFTIME_GAME_ID,
    POST_GAME_DETAILS,
    ({ home, events }) => [home.positions.lineup[0], events.goals],
  ],
  [
    'basketball',
    Sports.VexaloBasketball,
    'k01209247',
    GET_BASKETBALL_GAME_ENDPOINT,
    ({ home }) => [home.players.bench],
  ],
  [
    'baseball',
    Sports.VexaloBaseball,
    BASEBALL_GAME_ID,
    GET_BASEBALL_GAME_ENDPOINT,
    ({ away }) => [away.positions.hitters],
  ],
] as [string, Sports, string, string, (response: any) => unknown[][]][])(
  'opens a %s game even if the response contains invalid entries',
  async (_, sport, gameId, endpoint, getLists) => {
    const store = createStore();
    changeResponse(endpoint, (response) =>
      getLists(response).forEach((list) => list.push(null, ...(sport === FOOTBALL ? [] : [{}]))),
    );
    await store.dispatch(updateGame(gameId, sport));
    expect(selectLiveGamePage(store.getState(), gameId)?.loadingState).toBe('fulfilled');
    expect(selectLiveGame(store.getState(), gameId, sport)).toBeDefined();
  },
);

test('fetches a baseball game once more after an event has ended it', async () => {
  const { store } = await openGame(BASEBALL_GAME_ID, Sports.VexaloBaseball);
  const game = selectLiveBaseballGameById(store.getState(), BASEBALL_GAME_ID)!.game.game;
  store.dispatch(newBaseballLiveEventReceived({ ...game, Status: GameStatus.closed }));
  jest.setSystemTime(Date.now() + GAMES_DETAILS_AUTO_REFRESH_COOLDOWN);
  await store.dispatch(updateGame(BASEBALL_GAME_ID, Sports.VexaloBaseball, true));
  expect(api.requests('GET_BASEBALL_GAME_ENDPOINT')).toHaveLength(2);
});

test('distinguishes an unknown game from a failed request', async () => {
  const isUnknown = async (id: string) => {
    const { store } = await openGame(id);
    return selectLiveGamePage(store.getState(), id)?.isUnknown;
  };
  expect(await isUnknown('a/b?c')).toBe(true);
  api.fault('POST_GAME_DETAILS', '500');
  expect(await isUnknown(HALFTIME_GAME_ID)).toBe(false);
});

test('requests the commentary in the user’s language', async () => {
  const store = createStore();
  store.dispatch(setUser({ locale: Locales.fr }));
  await store.dispatch(updateGame(HALFTIME_GAME_ID, FOOTBALL));
  const { commentary = [] } = store.getState().liveFootballCommentary.entities[HALFTIME_GAME_ID] ?? {};
  expect(commentary.at(-1)?.comment).toBe('Le match commence.');
});

test('keeps the selected team until the user signs out', async () => {
  const { store } = await openGame(UPCOMING_GAME_ID);
  const selectAwayTeam = (id: string) => {
    store.dispatch(setLiveGamePageSelectedTab({ id, selectedTab: GameTeams.away }));
    return selectLiveGameSelectedTab(store.getState(), id);
  };
  expect([selectAwayTeam(UPCOMING_GAME_ID), selectAwayTeam('never opened')]).toEqual([GameTeams.away, GameTeams.home]);
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  expect(selectLiveGameSelectedTab(store.getState(), UPCOMING_GAME_ID)).toBe(GameTeams.home);
  expect(selectLiveFootballGameById(store.getState(), UPCOMING_GAME_ID)).toBeUndefined();
});

test.each([
  [false, 15_000, true, false],
  [false, 15_001, true, true],
  [true, 300_000, true, false],
  [true, 300_001, true, true],
  [false, 300_001, false, false],
  [false, -1, false, true],
])(
  'refetches a game if necessary (ended: %s, fetched %d ms ago, still changing: %s): %s',
  (hasEnded, ageMs, refreshAllowed, shouldRefresh) => {
    const lastFetchTime = new Date(TEST_NOW - ageMs).toISOString();
    expect(getShouldRefreshGameDetails({ lastFetchTime, hasEnded, refreshAllowed })).toBe(shouldRefresh);
  },
);

const buildPlayer = (PlayerId: string, fields: Partial<PlayerStatsInFormationRecord> = {}) => ({
  PlayerId,
  DisplayName: PlayerId,
  Position: 'Forward',
  GameId: 'g',
  ...fields,
});
const response = (lineup: PlayerStatsInFormationRecord[][], GameTime = new Date(TEST_NOW).toISOString()) => ({
  game: { game: { GameId: 'g', GameTime, Status: GameStatus.playing } },
  home: { team: { TeamId: 'h' }, positions: { lineup } },
  away: { team: { TeamId: 'a' }, positions: { lineup: null } },
  events: { goals: null, cards: [{ time: 50, period: 2, team_id: 'a' }] },
  game_team_stats: [{ team_id: 'a', shots: 3 }],
});

test('sorts the user’s players by lineups, team sheet, score and shirt number', () => {
  const lineups = [{} as never];
  const ownedFields = { manager_details: { in_gallery: true } };
  const linedUpFields = { manager_details: { lineups }, OnGameSheet: true };
  const players = [
    buildPlayer('other', { VX5Score: 99 }),
    buildPlayer('owned', { ...ownedFields, OnGameSheet: true, VX5Score: 80 }),
    buildPlayer('seven', { ...linedUpFields, VX5Score: 6, JerseyNumber: 7 }),
    buildPlayer('ten', { ...linedUpFields, VX5Score: 6, JerseyNumber: 10 }),
    buildPlayer('bench', { manager_details: { lineups } }),
    buildPlayer('best', { ...linedUpFields, VX5Score: 8.5 }),
    buildPlayer('best', linedUpFields),
  ];
  const game = getFootballMatchData(response([players]), [], players);
  expect(game.linedUpPlayersIds).toEqual(['bestg', 'teng', 'seveng', 'benchg', 'ownedg']);
  expect(game.events).toEqual([expect.objectContaining({ time: 50, isHome: false })]);
  expect(game.teamsStats).toMatchObject({ home: undefined, away: { shots: 3 } });
});

test('sorts events by time, including stoppage time', () => {
  const buildEvent = (time: number | string) => ({ time, period: 1 });
  const events = {
    goals: [buildEvent('45+2'), buildEvent(46)],
    cards: [buildEvent(9), buildEvent('45+1'), buildEvent('30')],
    substitutions: [buildEvent(45)],
  };
  const { events: sortedEvents } = getFootballMatchData({ ...response([]), events }, [], []);
  expect(sortedEvents.map(({ time }) => time)).toEqual([9, '30', 45, '45+1', '45+2', 46]);
});

test.each([
  [24, true],
  [24.001, false],
])('allows a refresh %d hours after kickoff: %s', (hours, expected) => {
  const kickOff = new Date(TEST_NOW - hours * ONE_HOUR_AS_MS).toISOString();
  expect(getFootballMatchData(response([], kickOff) as FootballFullGameRecord, [], []).refreshAllowed).toBe(expected);
});

test.each([
  ['1 4 4 2', '4-4-2', 426],
  ['1 4 2 3 1', '4-2-3-1', 530],
  ['1 5 3 2', '5-3-2', 440],
  ['1 4 1 1 2 2', '4-1-1-2-2', 634],
  ['1 4 1 2 1 2', '4-1-2-1-2', 500],
])(
  'calculates the height of a pitch with lines of %s players in a %s formation: %d',
  (playersPerLine, homeFormation, height) => {
    const state = createStore().getState();
    const lineup = playersPerLine
      .split(' ')
      .map((count) => Array.from({ length: Number(count) }, () => buildPlayer('p')));
    const entities = { g: { homeFormation, homeTeamIds: { lineup } } as unknown as FootballGameWithLineupsRecord };
    const stateWithGame = { ...state, liveFootballGames: { ids: ['g'], entities } };
    expect(selectLiveGameFieldHeights(stateWithGame, 'g')).toEqual({
      gameFieldHeight: height,
      containerHeight: height,
    });
  },
);
