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

// The gameweek lasts from Friday evening to Sunday, and today is Saturday. All times are local.
const createTime = (date: number, hours: number) => new Date(2026, 4, date, hours).toISOString();
const NOW = createTime(9, 18);
const GAMEWEEK = buildGameweek(10, createTime(8, 20), createTime(10, 23));
const NEXT_GAMEWEEK = buildGameweek(11, createTime(15, 20), createTime(17, 23));

const createGame = (GameId: string, fields: Partial<GameRow> = {}, item: Partial<GamesListItemRecord> = {}) => ({
  game: { GameId, GameTime: createTime(9, 15), Status: GameStatus.played, ...fields },
  ...item,
});
const createPlayer = (PlayerId: string, fields: Partial<PlayerInGameRecord> = {}, JerseyNumber = 1) => ({
  player: { PlayerId, DisplayName: PlayerId, Position: 'Forward', JerseyNumber },
  ...fields,
});

const gamesFetched = (
  games: GamesListItemRecord[],
  playersMap: Record<string, PlayerInGameRecord[]> = {},
  { sport = Sports.VexaloFootball as Sports, gameweek = GAMEWEEK, requestId = '' } = {},
) => fetchGames.fulfilled({ games, gameweek, playersMap, sport, timestamp: NOW }, { arg: undefined, requestId });

const createStoreWithGames = (...args: Parameters<typeof gamesFetched>) => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  store.dispatch(gamesFetched(...args));
  return store;
};
const SATURDAY_INDEX = 1;

beforeEach(() => void jest.useFakeTimers({ now: new Date(NOW) }));
afterAll(() => void jest.useRealTimers());

test('the current gameweek opens on today, and a future gameweek on its first day', () => {
  const store = createStore();
  const shown = () => [selectSelectedDayIndex(store.getState()), selectSelectedDayStatus(store.getState())];
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  expect(selectGameweekDays(store.getState())).toEqual([createTime(8, 20), createTime(9, 20), createTime(10, 20)]);
  expect(shown()).toEqual([SATURDAY_INDEX, SelectedDayStatus.today]);
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  expect(shown()).toEqual([0, SelectedDayStatus.future]);
  store.dispatch(selectedGameweekChanged({ ...NEXT_GAMEWEEK, EndDate: createTime(1, 1) }));
  expect(selectGameweekDays(store.getState())).toEqual([]);
});

test('signing out clears games and filters, but keeps the days of the selected gameweek', () => {
  const store = createStoreWithGames([createGame('g1')]);
  store.dispatch(gamesPreferencesUpdated({ liveOnly: true }));
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  expect(selectGameweekDays(store.getState())).toHaveLength(3);
  expect(selectSelectedDayIndex(store.getState())).toBe(SATURDAY_INDEX);
  expect(selectGamesFiltersNumberEnabled(store.getState())).toBe(0);
  expect(selectGameToDisplayById(store.getState(), 'g1')).toBeUndefined();
});

describe('the user’s players in a game', () => {
  const PLAYERS = [
    createPlayer('unused', { off_lineups: true, vx5_score: 90 }),
    createPlayer('unknown', { vx5_score: 10 }),
    createPlayer('seven', { off_lineups: false, vx5_score: 50 }, 7),
    createPlayer('ten', { off_lineups: false, vx5_score: 50 }, 10),
    createPlayer('sheet', { stats: { OnGameSheet: true }, vx5_score: 5 }),
    createPlayer('ten', { off_lineups: true }),
  ];
  test.each<[Sports, string]>([
    [Sports.VexaloFootball, 'sheet ten seven unknown unused'],
    [Sports.VexaloBasketball, 'ten seven unknown sheet unused'],
    [Sports.VexaloBaseball, 'ten seven unknown sheet unused'],
  ])('are listed once for %s, in the order %s', (sport, order) => {
    const { getState } = createStoreWithGames([createGame('-g')], { '-g': PLAYERS }, { sport });
    const shown = selectGameToDisplayById(getState(), '-g');
    expect(shown?.playersLinedUpIds.join(' ')).toBe(order.replaceAll(/\w+/g, '$&-g'));
    expect(shown).toMatchObject({ hasGalleryPlayers: true, hasPlayersInGame: true, gameweekId: 'vl_football-10' });
  });

  test('don’t count as lined up unless the response says so', () => {
    const { getState } = createStoreWithGames([createGame('g1')], { g1: [createPlayer('unknown')] });
    expect(selectGameToDisplayById(getState(), 'g1')?.hasPlayersInGame).toBe(false);
  });
});

test('points and runs are returned in the same fields as goals', () => {
  const { getState } = createStoreWithGames([createGame('g1', { HomeGoals: 0, HomeScore: 87 })]);
  expect(selectGameToDisplayById(getState(), 'g1')).toMatchObject({ homeGoals: 87, awayGoals: 0 });
});

test('a listed game is updated by live events and by the response for its own page', () => {
  const store = createStoreWithGames(
    [createGame('g1', { HomeScore: 87, AwayScore: 90 })],
    {},
    { sport: Sports.VexaloBasketball },
  );
  const play = { sequence: 400, homeScore: 90, clock: '0:12', quarter: 4 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus: GameStatus.inProgress, play }));
  expect(selectGameToDisplayById(store.getState(), 'g1')).toMatchObject({
    homeGoals: 90,
    awayGoals: 90,
    status: GameStatus.inProgress,
    liveDetails: { lastPlay: play },
  });
  const latePlay = { sequence: 399, homeScore: 87 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: 'g1', gameStatus: GameStatus.inProgress, play: latePlay }));
  expect(selectGameToDisplayById(store.getState(), 'g1')).toMatchObject({ homeGoals: 90 });
  const finalGame = { GameId: 'g1', GameTime: NOW, Status: GameStatus.closed, HomeScore: 91, AwayScore: 0 };
  store.dispatch(getBasketballGame.fulfilled({ game: { game: finalGame } }, { arg: 'g1', requestId: '' }));
  expect(selectGameToDisplayById(store.getState(), 'g1')).toMatchObject({
    homeGoals: 91,
    awayGoals: 0,
    status: 'closed',
  });
});

test('the day’s games are sorted by kick-off, then by id, and pinned ones are also listed at the top', () => {
  const store = createStoreWithGames([
    createGame('9', {}, { pinned: true }),
    createGame('late', { GameTime: createTime(9, 21) }),
    createGame('10'),
    createGame('sunday', { GameTime: createTime(10, 15) }),
  ]);
  const getRows = () =>
    selectFootballGamesToDisplayIds(store.getState(), SATURDAY_INDEX).map((row) =>
      typeof row === 'string' ? row : row.id,
    );
  expect(getRows()).toEqual(['pinnedGames', '9', 'allGames', '10', '9', 'late']);
  store.dispatch(
    pinGame.fulfilled({ gameId: '10', gameweekId: '', pin: true }, { arg: { gameId: '10', pin: true }, requestId: '' }),
  );
  store.dispatch(setPinnedGamesExpanded(false));
  expect(getRows()).toEqual(['pinnedGames', 'allGames', '10', '9', 'late']);
  // This response was requested before the game was pinned, so it must not unpin the game.
  store.dispatch(gamesFetched([createGame('10')], {}, { requestId: '1' }));
  expect(selectGameToDisplayById(store.getState(), '10')?.pinned).toBe(true);
  expect(selectFootballGamesToDisplayIds(store.getState(), 0)).toEqual([]);
});

test('a late response for the previous gameweek is stored, but doesn’t end loading for the new one', () => {
  const store = createStore();
  const startRequest = (requestId: string) =>
    store.dispatch(fetchGames.pending(undefined, { arg: undefined, requestId }));
  store.dispatch(selectedGameweekChanged(GAMEWEEK));
  startRequest('first');
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  startRequest('second');
  store.dispatch(gamesFetched([createGame('g1')], {}, { requestId: 'first' }));
  expect(store.getState().games).toMatchObject({ areGamesUpToDate: false, lastFetchTime: '', loading: true });
  expect(selectGameToDisplayById(store.getState(), 'g1')?.gameweekId).toBe(GAMEWEEK.id);
  expect(selectTotalGamesLength(store.getState(), 0)).toBe(0);
  store.dispatch(fetchGames.rejected(NOW, { arg: undefined, requestId: 'second' }));
  expect(store.getState().games).toMatchObject({ areGamesUpToDate: true, lastFetchTime: NOW, loading: false });
});

describe('filters', () => {
  const { playing, scheduled, played, closed } = GameStatus;
  const GAMES = [
    createGame('lined', { Status: playing }),
    createGame('owned', { Status: scheduled }),
    createGame('empty', { Status: played }),
    createGame('other', { Status: closed }),
  ];
  const PLAYERS = {
    lined: [createPlayer('a', { off_lineups: false })],
    owned: [createPlayer('b', { off_lineups: true })],
  };
  const [today, tomorrow] = [NOW, createTime(10, 8)];

  test.each([
    ['the default preferences', {}, today, 'empty lined other owned', 0],
    ['`liveOnly`', { liveOnly: true }, today, 'lined owned', 1],
    ['`liveOnly` after the selected day has passed', { liveOnly: true }, tomorrow, 'empty lined other owned', 0],
    [
      'games with the user’s players',
      { withGalleryPlayersOnly: true, withLinedUpPlayersOnly: false },
      today,
      'lined owned',
      1,
    ],
    ['games with players in the user’s lineups', { withGalleryPlayersOnly: true }, today, 'lined', 2],
  ])('list the matching games for %s', (_, preferences, now, expectedIds, filterCount) => {
    const store = createStoreWithGames(GAMES, PLAYERS, { sport: Sports.VexaloBaseball });
    store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloBaseball }));
    store.dispatch(gamesPreferencesUpdated(preferences));
    jest.setSystemTime(new Date(now));
    const ids = selectFilteredGamesToDisplayIds(store.getState(), SATURDAY_INDEX).map(({ id }) => id);
    expect(ids.join(' ')).toBe(expectedIds);
    expect(selectGamesFiltersNumberEnabled(store.getState())).toBe(filterCount);
  });

  test('ignore lineups before the gameweek starts', () => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    const games = GAMES.map(({ game: row }) => ({ game: { ...row, GameTime: NEXT_GAMEWEEK.StartDate } }));
    store.dispatch(gamesFetched(games, PLAYERS, { gameweek: NEXT_GAMEWEEK }));
    store.dispatch(gamesPreferencesUpdated({ withGalleryPlayersOnly: true }));
    expect(selectTotalGamesLength(store.getState(), 0)).toBe(2);
  });
});

test('a refresh keeps the row objects of unchanged games', () => {
  const store = createStoreWithGames([createGame('g1'), createGame('g2')]);
  const getRows = () => selectFootballGamesToDisplayIds(store.getState(), SATURDAY_INDEX);
  const rowsBefore = getRows();
  store.dispatch(gamesFetched([createGame('g1'), createGame('g2', { HasLineups: true })]));
  expect(getRows()[1]).toBe(rowsBefore[1]);
  expect(getRows()[2]).not.toBe(rowsBefore[2]);
});
