import { GET_BASEBALL_GAME_ENDPOINT, GET_BASKETBALL_GAME_ENDPOINT, POST_GAME_DETAILS } from '@/api/endpoints';
import { GameStatus } from '@/constants/games';
import { GameTeams, GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { FootballFullGameRecord, FullGameRecord, PlayerStatsInFormationRecord } from '@/records/liveGames';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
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

// Nobody waits for the momentum, which is asked for after each game.
afterAll(() => new Promise((done) => setTimeout(done, 200)));
const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const FOOTBALL = Sports.VexaloFootball;
const [RESTING, STARTING, LATER] = ['f05608001', 'f05608002', 'f05610000'];
const BASEBALL = 'b02409066';
const asked = () => api.requests('POST_GAME_DETAILS').length;
const open = async (gameId: string, sport: Sports = FOOTBALL) => {
  const store = createStore();
  await store.dispatch(updateGame(gameId, sport));
  return { store, find: () => selectLiveFootballGameById(store.getState(), gameId) };
};

test('an opened game has its events, its players and their figures, as every list then shows them', async () => {
  const { store, find } = await open(RESTING);
  const game = find() as FullGameRecord;
  expect(selectLiveGameName(store.getState(), RESTING, FOOTBALL)).toBe('Liverpool - Chelsea');
  const minutes = game.events.map(({ time }) => Number(time));
  expect(minutes).toEqual([...minutes].sort((a, b) => a - b));
  expect(game.homeTeamIds.lineup?.flat()).toHaveLength(11);
  const best = game.topPerformersIds.map((id) => selectFootballPlayersStatsByGameById(store.getState(), id)?.VX5Score);
  expect(best).toHaveLength(5);
  expect(best).toEqual([...best].sort((a = 0, b = 0) => b - a));
  expect(selectFootballGameById(store.getState(), RESTING)?.game).toMatchObject({ HasLineups: true, HomeGoals: 1 });
});

test('a game opens before its line-ups, and fills in once they are out', async () => {
  changeAnswer(POST_GAME_DETAILS, ({ home }) => delete home.positions);
  const { store, find } = await open(LATER);
  expect([isFootballGameData(find()), find()?.homeDisplayName]).toEqual([false, 'Liverpool']);
  const kickOff = Date.parse(find()?.gameTime ?? '');
  api.clock(kickOff - ONE_HOUR_AS_MS / 2);
  jest.setSystemTime(kickOff - ONE_HOUR_AS_MS / 2);
  await store.dispatch(updateGame(LATER, FOOTBALL));
  expect(isFootballGameData(find())).toBe(true);
});

test('a game is asked for once at a time, and keeps what it shows while that fails', async () => {
  const store = createStore();
  const update = () => store.dispatch(updateGame(RESTING, FOOTBALL));
  await Promise.all([update(), update()]);
  expect(asked()).toBe(1);
  const held = selectLiveFootballGameById(store.getState(), RESTING);
  for (const kind of ['500', 'emptyBody', 'notJson'] as const) {
    jest.setSystemTime(Date.now() + 15_001);
    api.fault('POST_GAME_DETAILS', kind);
    await update();
    expect(selectLiveFootballGameById(store.getState(), RESTING)).toBe(held);
  }
  await update();
  expect(selectLiveFootballGameById(store.getState(), RESTING)).not.toBe(held);
});

test.each([
  ['football', FOOTBALL, RESTING, POST_GAME_DETAILS, ({ home, events }) => [home.positions.lineup[0], events.goals]],
  [
    'basketball',
    Sports.VexaloBasketball,
    'k01209247',
    GET_BASKETBALL_GAME_ENDPOINT,
    ({ home }) => [home.players.bench],
  ],
  ['baseball', Sports.VexaloBaseball, BASEBALL, GET_BASEBALL_GAME_ENDPOINT, ({ away }) => [away.positions.hitters]],
] as [string, Sports, string, string, (answer: any) => unknown[][]][])(
  'a %s game opens without the odd entries of its answer',
  async (_, sport, gameId, endpoint, listsOf) => {
    const store = createStore();
    changeAnswer(endpoint, (answer) =>
      listsOf(answer).forEach((list) => list.push(null, ...(sport === FOOTBALL ? [] : [{}]))),
    );
    await store.dispatch(updateGame(gameId, sport));
    expect(selectLiveGamePage(store.getState(), gameId)?.loadingState).toBe('fulfilled');
    expect(selectLiveGame(store.getState(), gameId, sport)).toBeDefined();
  },
);

test('a baseball game that an event has ended is asked for its last figures', async () => {
  const { store } = await open(BASEBALL, Sports.VexaloBaseball);
  const row = selectLiveBaseballGameById(store.getState(), BASEBALL)!.game.game;
  store.dispatch(newBaseballLiveEventReceived({ ...row, Status: GameStatus.closed }));
  jest.setSystemTime(Date.now() + GAMES_DETAILS_AUTO_REFRESH_COOLDOWN);
  await store.dispatch(updateGame(BASEBALL, Sports.VexaloBaseball, true));
  expect(api.requests('GET_BASEBALL_GAME_ENDPOINT')).toHaveLength(2);
});

test('a game that the server does not know is no failure of the line', async () => {
  const isUnknown = async (id: string) => {
    const { store } = await open(id);
    return selectLiveGamePage(store.getState(), id)?.isUnknown;
  };
  expect(await isUnknown('a/b?c')).toBe(true);
  api.fault('POST_GAME_DETAILS', '500');
  expect(await isUnknown(RESTING)).toBe(false);
});

test('the commentary comes in the manager’s language', async () => {
  const store = createStore();
  store.dispatch(setUser({ locale: Locales.fr }));
  await store.dispatch(updateGame(RESTING, FOOTBALL));
  const { commentary = [] } = store.getState().liveFootballCommentary.entities[RESTING] ?? {};
  expect(commentary.at(-1)?.comment).toBe('Le match commence.');
});

test('the chosen side stays for later, but not for the next manager', async () => {
  const { store } = await open(STARTING);
  const choose = (id: string) => {
    store.dispatch(setLiveGamePageSelectedTab({ id, selectedTab: GameTeams.away }));
    return selectLiveGameSelectedTab(store.getState(), id);
  };
  expect([choose(STARTING), choose('never opened')]).toEqual([GameTeams.away, GameTeams.home]);
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  expect(selectLiveGameSelectedTab(store.getState(), STARTING)).toBe(GameTeams.home);
  expect(selectLiveFootballGameById(store.getState(), STARTING)).toBeUndefined();
});

test.each([
  [false, 15_000, true, false],
  [false, 15_001, true, true],
  [true, 300_000, true, false],
  [true, 300_001, true, true],
  [false, 300_001, false, false],
  [false, -1, false, true],
])('a game that is over: %s, %d ms old, still changing: %s, is asked for: %s', (hasEnded, age, refreshAllowed, due) => {
  const lastFetchTime = new Date(TEST_NOW - age).toISOString();
  expect(getShouldRefreshGameDetails({ lastFetchTime, hasEnded, refreshAllowed })).toBe(due);
});

const player = (PlayerId: string, fields: Partial<PlayerStatsInFormationRecord> = {}) => ({
  PlayerId,
  DisplayName: PlayerId,
  Position: 'Forward',
  GameId: 'g',
  ...fields,
});
const answer = (lineup: PlayerStatsInFormationRecord[][], GameTime = new Date(TEST_NOW).toISOString()) => ({
  game: { game: { GameId: 'g', GameTime, Status: GameStatus.playing } },
  home: { team: { TeamId: 'h' }, positions: { lineup } },
  away: { team: { TeamId: 'a' }, positions: { lineup: null } },
  events: { goals: null, cards: [{ time: 50, period: 2, team_id: 'a' }] },
  game_team_stats: [{ team_id: 'a', shots: 3 }],
});

test('the manager’s own players: those in lineups first, then on the sheet, by score and by shirt', () => {
  const lineups = [{} as never];
  const own = { manager_details: { in_gallery: true } };
  const lined = { manager_details: { lineups }, OnGameSheet: true };
  const players = [
    player('other', { VX5Score: 99 }),
    player('owned', { ...own, OnGameSheet: true, VX5Score: 80 }),
    player('seven', { ...lined, VX5Score: 6, JerseyNumber: 7 }),
    player('ten', { ...lined, VX5Score: 6, JerseyNumber: 10 }),
    player('bench', { manager_details: { lineups } }),
    player('best', { ...lined, VX5Score: 8.5 }),
    player('best', lined),
  ];
  const game = getFootballMatchData(answer([players]), [], players);
  expect(game.linedUpPlayersIds).toEqual(['bestg', 'teng', 'seveng', 'benchg', 'ownedg']);
  expect(game.events).toEqual([expect.objectContaining({ time: 50, isHome: false })]);
  expect(game.teamsStats).toMatchObject({ home: undefined, away: { shots: 3 } });
});

test('events stand in the order of time, also those of added time', () => {
  const at = (time: number | string) => ({ time, period: 1 });
  const events = { goals: [at('45+2'), at(46)], cards: [at(9), at('45+1'), at('30')], substitutions: [at(45)] };
  const { events: sorted } = getFootballMatchData({ ...answer([]), events }, [], []);
  expect(sorted.map(({ time }) => time)).toEqual([9, '30', 45, '45+1', '45+2', 46]);
});

test.each([
  [24, true],
  [24.001, false],
])('%d hours after the kick-off a game may still change: %s', (hours, expected) => {
  const kickOff = new Date(TEST_NOW - hours * ONE_HOUR_AS_MS).toISOString();
  expect(getFootballMatchData(answer([], kickOff) as FootballFullGameRecord, [], []).refreshAllowed).toBe(expected);
});

test.each([
  ['1 4 4 2', '4-4-2', 426],
  ['1 4 2 3 1', '4-2-3-1', 530],
  ['1 5 3 2', '5-3-2', 440],
  ['1 4 1 1 2 2', '4-1-1-2-2', 634],
  ['1 4 1 2 1 2', '4-1-2-1-2', 500],
])('a pitch with lines of %s players in %s is %d high', (lines, homeFormation, height) => {
  const state = createStore().getState();
  const lineup = lines.split(' ').map((count) => Array.from({ length: Number(count) }, () => player('p')));
  const entities = { g: { homeFormation, homeTeamIds: { lineup } } as unknown as FullGameRecord };
  const shown = { ...state, liveFootballGames: { ids: ['g'], entities } };
  expect(selectLiveGameFieldHeights(shown, 'g')).toEqual({ gameFieldHeight: height, containerHeight: height });
});
