import { GameStatus } from '@/constants/games';
import { SelectedDayStatus } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type { GameRow, GamesListItemRecord, PlayerInGameRecord } from '@/records/games';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getBasketballGame, newBasketballPlayEventReceived } from '@/store/liveGames/operationTypes';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { gamesPreferencesUpdated, setPinnedGamesExpanded } from './gamesSlice';
import { fetchGames, pinGame } from './operationTypes';
import {
  selectFilteredGamesToDisplayIds,
  selectFootballGamesToDisplayIds,
  selectGamesFiltersNumberEnabled,
  selectGameToDisplayById,
  selectGameweekDays,
  selectSelectedDayIndex,
  selectSelectedDayStatus,
  selectTotalGamesLength,
} from './selectors';

// Friday evening to Sunday, seen on Saturday: everything in the time zone of whoever runs the tests.
const day = (date: number, hours: number) => new Date(2026, 4, date, hours).toISOString();
const NOW = day(9, 18);
const GAMEWEEK = buildGameweek(10, day(8, 20), day(10, 23));
const LATER = buildGameweek(11, day(15, 20), day(17, 23));

const game = (GameId: string, fields: Partial<GameRow> = {}, item: Partial<GamesListItemRecord> = {}) => ({
  game: { GameId, GameTime: day(9, 15), Status: GameStatus.played, ...fields },
  ...item,
});
const player = (PlayerId: string, fields: Partial<PlayerInGameRecord> = {}, JerseyNumber = 1) => ({
  player: { PlayerId, DisplayName: PlayerId, Position: 'Forward', JerseyNumber },
  ...fields,
});

const answer = (
  games: GamesListItemRecord[],
  playersMap: Record<string, PlayerInGameRecord[]> = {},
  { sport = Sports.VexaloFootball as Sports, gameweek = GAMEWEEK, requestId = '' } = {},
) => fetchGames.fulfilled({ games, gameweek, playersMap, sport, timestamp: NOW }, { arg: undefined, requestId });

const storeWith = (...given: Parameters<typeof answer>) => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  store.dispatch(answer(...given));
  return store;
};
const SATURDAY = 1;

beforeEach(() => void jest.useFakeTimers({ now: new Date(NOW) }));
afterAll(() => void jest.useRealTimers());

test('a gameweek has one entry a day, and opens on today', () => {
  const store = createStore();
  const shown = () => [selectSelectedDayIndex(store.getState()), selectSelectedDayStatus(store.getState())];
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  expect(selectGameweekDays(store.getState())).toEqual([day(8, 20), day(9, 20), day(10, 20)]);
  expect(shown()).toEqual([SATURDAY, SelectedDayStatus.today]);
  store.dispatch(selectedGameweekChanged(LATER));
  expect(shown()).toEqual([0, SelectedDayStatus.future]);
  store.dispatch(selectedGameweekChanged({ ...LATER, EndDate: day(1, 1) }));
  expect(selectGameweekDays(store.getState())).toEqual([]);
});

test('the days stay with the selected gameweek when another manager signs in, and nothing of the first one does', () => {
  const store = storeWith([game('g1')]);
  store.dispatch(gamesPreferencesUpdated({ liveOnly: true }));
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  expect(selectGameweekDays(store.getState())).toHaveLength(3);
  expect(selectSelectedDayIndex(store.getState())).toBe(SATURDAY);
  expect(selectGamesFiltersNumberEnabled(store.getState())).toBe(0);
  expect(selectGameToDisplayById(store.getState(), 'g1')).toBeUndefined();
});

describe('the manager’s players in a game', () => {
  const PLAYERS = [
    player('unused', { off_lineups: true, vx5_score: 90 }),
    player('unknown', { vx5_score: 10 }),
    player('seven', { off_lineups: false, vx5_score: 50 }, 7),
    player('ten', { off_lineups: false, vx5_score: 50 }, 10),
    player('sheet', { stats: { OnGameSheet: true }, vx5_score: 5 }),
    player('ten', { off_lineups: true }),
  ];
  test.each<[Sports, string]>([
    [Sports.VexaloFootball, 'sheet ten seven unknown unused'],
    [Sports.VexaloBasketball, 'ten seven unknown sheet unused'],
    [Sports.VexaloBaseball, 'ten seven unknown sheet unused'],
  ])('of %s come once each, in the order %s', (sport, order) => {
    const { getState } = storeWith([game('-g')], { '-g': PLAYERS }, { sport });
    const shown = selectGameToDisplayById(getState(), '-g');
    expect(shown?.playersLinedUpIds.join(' ')).toBe(order.replaceAll(/\w+/g, '$&-g'));
    expect(shown).toMatchObject({ hasGalleryPlayers: true, hasPlayersInGame: true, gameweekId: 'vl_football-10' });
  });

  test('are in no lineup as long as the answer doesn’t say so', () => {
    const { getState } = storeWith([game('g1')], { g1: [player('unknown')] });
    expect(selectGameToDisplayById(getState(), 'g1')?.hasPlayersInGame).toBe(false);
  });
});

test('goals, points and runs are all shown as goals', () => {
  const { getState } = storeWith([game('g1', { HomeGoals: 0, HomeScore: 87 })]);
  expect(selectGameToDisplayById(getState(), 'g1')).toMatchObject({ homeGoals: 87, awayGoals: 0 });
});

test('a listed game follows what its own page hears', () => {
  const store = storeWith([game('g1', { HomeScore: 87, AwayScore: 90 })], {}, { sport: Sports.VexaloBasketball });
  const play = { sequence: 400, homeScore: 90, clock: '0:12', quarter: 4 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus: GameStatus.inProgress, play }));
  expect(selectGameToDisplayById(store.getState(), 'g1')).toMatchObject({
    homeGoals: 90,
    awayGoals: 90,
    status: GameStatus.inProgress,
    liveDetails: { lastPlay: play },
  });
  const corrected = { sequence: 399, homeScore: 87 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus: GameStatus.inProgress, play: corrected }));
  expect(selectGameToDisplayById(store.getState(), 'g1')).toMatchObject({ homeGoals: 90 });
  const later = { GameId: 'g1', GameTime: NOW, Status: GameStatus.closed, HomeScore: 91, AwayScore: 0 };
  store.dispatch(getBasketballGame.fulfilled({ game: { game: later } }, { arg: 'g1', requestId: '' }));
  expect(selectGameToDisplayById(store.getState(), 'g1')).toMatchObject({
    homeGoals: 91,
    awayGoals: 0,
    status: 'closed',
  });
});

test('games of the day come by kick-off, then by id as text; pinned ones stand above as well', () => {
  const store = storeWith([
    game('9', {}, { pinned: true }),
    game('late', { GameTime: day(9, 21) }),
    game('10'),
    game('sunday', { GameTime: day(10, 15) }),
  ]);
  const rows = () =>
    selectFootballGamesToDisplayIds(store.getState(), SATURDAY).map((row) => (typeof row === 'string' ? row : row.id));
  expect(rows()).toEqual(['pinnedGames', '9', 'allGames', '10', '9', 'late']);
  store.dispatch(
    pinGame.fulfilled({ gameId: '10', gameweekId: '', pin: true }, { arg: { gameId: '10', pin: true }, requestId: '' }),
  );
  store.dispatch(setPinnedGamesExpanded(false));
  expect(rows()).toEqual(['pinnedGames', 'allGames', '10', '9', 'late']);
  // A list that was asked for before the game was pinned.
  store.dispatch(answer([game('10')], {}, { requestId: '1' }));
  expect(selectGameToDisplayById(store.getState(), '10')?.pinned).toBe(true);
  expect(selectFootballGamesToDisplayIds(store.getState(), 0)).toEqual([]);
});

test('an answer for a gameweek that the manager has left is kept, and ends nothing of the new one', () => {
  const store = createStore();
  const begin = (requestId: string) => store.dispatch(fetchGames.pending(undefined, { arg: undefined, requestId }));
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  begin('first');
  store.dispatch(selectedGameweekChanged(LATER));
  begin('second');
  store.dispatch(answer([game('g1')], {}, { requestId: 'first' }));
  expect(store.getState().games).toMatchObject({ areGamesUpToDate: false, lastFetchTime: '', loading: true });
  expect(selectGameToDisplayById(store.getState(), 'g1')?.gameweekId).toBe(GAMEWEEK.id);
  expect(selectTotalGamesLength(store.getState(), 0)).toBe(0);
  store.dispatch(fetchGames.rejected(NOW, { arg: undefined, requestId: 'second' }));
  expect(store.getState().games).toMatchObject({ areGamesUpToDate: true, lastFetchTime: NOW, loading: false });
});

describe('filters', () => {
  const { playing, scheduled, played, closed } = GameStatus;
  const GAMES = [
    game('lined', { Status: playing }),
    game('owned', { Status: scheduled }),
    game('empty', { Status: played }),
    game('other', { Status: closed }),
  ];
  const PLAYERS = { lined: [player('a', { off_lineups: false })], owned: [player('b', { off_lineups: true })] };
  const [today, tomorrow] = [NOW, day(10, 8)];

  test.each([
    ['none but the one without effect', {}, today, 'empty lined other owned', 0],
    ['live and upcoming ones', { liveOnly: true }, today, 'lined owned', 1],
    [
      'live ones of a day that has passed since it was selected',
      { liveOnly: true },
      tomorrow,
      'empty lined other owned',
      0,
    ],
    ['the manager’s', { withGalleryPlayersOnly: true, withLinedUpPlayersOnly: false }, today, 'lined owned', 1],
    ['those of his lineups', { withGalleryPlayersOnly: true }, today, 'lined', 2],
  ])('for %s', (_, preferences, now, left, count) => {
    const store = storeWith(GAMES, PLAYERS, { sport: Sports.VexaloBaseball });
    store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBaseball }));
    store.dispatch(gamesPreferencesUpdated(preferences));
    jest.setSystemTime(new Date(now));
    const ids = selectFilteredGamesToDisplayIds(store.getState(), SATURDAY).map(({ id }) => id);
    expect(ids.join(' ')).toBe(left);
    expect(selectGamesFiltersNumberEnabled(store.getState())).toBe(count);
  });

  test('before a gameweek no lineup is known, and none filters', () => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(LATER));
    const games = GAMES.map(({ game: row }) => ({ game: { ...row, GameTime: LATER.StartDate } }));
    store.dispatch(answer(games, PLAYERS, { gameweek: LATER }));
    store.dispatch(gamesPreferencesUpdated({ withGalleryPlayersOnly: true }));
    expect(selectTotalGamesLength(store.getState(), 0)).toBe(2);
  });
});

test('a refresh that changes nothing gives the same rows', () => {
  const store = storeWith([game('g1'), game('g2')]);
  const rows = () => selectFootballGamesToDisplayIds(store.getState(), SATURDAY);
  const before = rows();
  store.dispatch(answer([game('g1'), game('g2', { HasLineups: true })]));
  expect(rows()[1]).toBe(before[1]);
  expect(rows()[2]).not.toBe(before[2]);
});
