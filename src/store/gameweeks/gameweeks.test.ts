import { GameweekStatus, type GameweekCenterTab } from '@/constants/gameweeks';
import { Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { buildGameweek } from '@/testing/gameweeks';
import {
  selectCurrentGameweekForSport,
  selectFullGameweekById,
  selectNextFootballGameweeks,
  selectNextFootballGameweeksForFilter,
  selectNextGameweekGame,
  selectPreviousGameweekForSport,
  selectTeamNamesByLogo,
} from './calendarSelectors';
import { fullGameweeksReceived } from './fullGameweeksSlice';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedGameweekFullStatus,
  selectGameweekCenterSelectedGameweekLabelTitle,
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterSelectedGameweekStatus,
  selectGameweekCenterSelectedTab,
  selectGameweeksSorted,
  selectLineupToShare,
  selectNextGameweek,
} from './gameweekCenterSelectors';
import { setGameweekCenterSport, setLineupToShare } from './gameweekCenterSlice';
import { getAllGameweeksForSport, selectedGameweekChanged, updateNextGameweekGames } from './operationTypes';

const football = Sports.VexaloFootball;
// Three gameweeks, with a one-day gap between the first two.
const GAMEWEEK_10 = buildGameweek(10, '2026-03-02T08:00:00Z', '2026-03-05T08:00:00Z');
const GAMEWEEK_11 = buildGameweek(11, '2026-03-06T08:00:00Z', '2026-03-09T08:00:00Z');
const GAMEWEEK_12 = buildGameweek(12, '2026-03-09T08:00:00Z', '2026-03-13T08:00:00Z');

const setTime = (time: string) => jest.setSystemTime(new Date(time));
const createMeta = <Argument>(arg: Argument) => ({ arg, requestId: '' });
const createStoreWithGameweeks = (...gameweeks: ReturnType<typeof buildGameweek>[]) => {
  const store = createStore();
  store.dispatch(fullGameweeksReceived(gameweeks));
  return store;
};
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each([
  ['2026-03-01T00:00:00.000Z', undefined, undefined, []],
  ['2026-03-02T08:00:00.000Z', 10, undefined, [11, 12]],
  ['2026-03-05T07:59:59.999Z', 10, undefined, [11, 12]],
  ['2026-03-05T08:00:00.001Z', 10, 10, [11, 12]],
  ['2026-03-06T08:00:00.000Z', 11, 10, [12]],
  ['2026-03-09T08:00:00.000Z', 12, 10, []],
  ['2026-03-09T08:00:00.001Z', 12, 11, []],
  ['2026-04-01T00:00:00.000Z', 12, 12, []],
])('at %s, the current gameweek is %s, the previous one %s and the next ones %s', (time, current, previous, next) => {
  const { getState } = createStoreWithGameweeks(GAMEWEEK_12, GAMEWEEK_10, GAMEWEEK_11);
  // Call the selector at an earlier time first, to check that it doesn't return a memoized gameweek.
  setTime('2026-02-01T00:00:00Z');
  expect(selectCurrentGameweekForSport(getState(), football)).toBeUndefined();
  setTime(time);
  expect(selectCurrentGameweekForSport(getState(), football)?.GwNumber).toBe(current);
  expect(selectPreviousGameweekForSport(getState(), football)?.GwNumber).toBe(previous);
  expect(selectNextFootballGameweeks(getState()).map(({ GwNumber }) => GwNumber)).toEqual(next);
});

test('merges a fetched gameweek into the stored one, while a restored gameweek replaces it', () => {
  const store = createStoreWithGameweeks({ ...GAMEWEEK_10, GwId: 'old' }, GAMEWEEK_11);
  store.dispatch(
    getAllGameweeksForSport.fulfilled([{ ...GAMEWEEK_10, DisplayName: 'New' }, GAMEWEEK_12], createMeta(football)),
  );
  expect(selectFullGameweekById(store.getState(), 'vl_football-10')).toMatchObject({ GwId: 'old', DisplayName: 'New' });
  store.dispatch(fullGameweeksReceived([GAMEWEEK_10]));
  expect(selectFullGameweekById(store.getState(), 'vl_football-10')).toEqual(GAMEWEEK_10);
  expect(store.getState().fullGameweeks.ids).toHaveLength(3);
});

test('offers the next gameweeks as filter options in the user’s language', () => {
  setTime('2026-03-03T08:00:00Z');
  const store = createStoreWithGameweeks(GAMEWEEK_10, GAMEWEEK_12, GAMEWEEK_11);
  const getFilterOptions = () => selectNextFootballGameweeksForFilter(store.getState());
  expect(getFilterOptions()).toEqual([
    { value: '0', name: 'No gameweek selected' },
    { value: '11', name: 'GW 11 : 6-9 Mar 2026' },
    { value: '12', name: 'GW 12 : 9-13 Mar 2026' },
  ]);
  store.dispatch(setLocale(Locales.fr));
  expect(getFilterOptions()[1]?.name).toBe('GW 11 : 6-9 mars 2026');
});

test('returns the next game of a player’s club, or of their national team if the club has none', () => {
  const store = createStore();
  expect(selectNextGameweekGame(store.getState(), 'club', 'nation')).toBeNull();
  const recordWithoutGame = { game: { GameId: '' }, nb_of_games: 0 };
  const nextGames = { club: recordWithoutGame, nation: { game: { GameId: 'g1' } } } as never;
  store.dispatch(updateNextGameweekGames.fulfilled({ gameweekNumber: 11, nextGames }, createMeta(11)));
  expect(selectNextGameweekGame(store.getState(), 'club', 'nation')?.game.GameId).toBe('g1');
  expect(selectNextGameweekGame(store.getState(), 'club')).toBeUndefined();
  expect(selectNextGameweekGame(store.getState())).toBeUndefined();
});

test('finds a team’s name by its logo even if another team has no next game', () => {
  const store = createStore();
  const nextGames = { nobody: undefined, club: { home_team: 'Club', home_team_logo: 'logo' } } as never;
  store.dispatch(updateNextGameweekGames.fulfilled({ gameweekNumber: 11, nextGames }, createMeta(11)));
  expect(selectTeamNamesByLogo(store.getState()).get('logo')).toBe('Club');
});

test.each<[Sports, GameweekCenterTab, GameweekCenterTab]>([
  [Sports.VexaloFootball, 'basketballLeaderboards', 'footballLeaderboards'],
  [Sports.VexaloFootball, 'footballLineups', 'footballGames'],
  [Sports.VexaloBasketball, 'footballPlayers', 'basketballGames'],
  [Sports.VexaloBasketball, 'baseballLineups', 'basketballLineups'],
  [Sports.VexaloBaseball, 'footballLineups', 'baseballLineups'],
  [Sports.VexaloBaseball, 'basketballManagers', 'baseballGames'],
  [Sports.All, 'basketballLineups', 'footballGames'],
])('switching to %s changes the tab from %s to %s', (sport, tab, expected) => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport, tab }));
  expect(selectGameweekCenterSelectedTab(store.getState())).toBe(expected);
});

test('without a selected gameweek, the number is -1, the status is current and the picker is empty', () => {
  const state = createStoreWithGameweeks(GAMEWEEK_10).getState();
  expect(selectGameweekCenterSelectedGameweekNumber(state)).toBe(-1);
  expect(selectGameweekCenterSelectedGameweekFullStatus(state)).toBe(GameweekStatus.current);
  expect(selectGameweeksSorted(state)).toEqual([]);
});

test('the picker offers the selected gameweek and up to four on each side', () => {
  const allGameweeks = [...Array(20).keys()].map((number) =>
    buildGameweek(20 - number, GAMEWEEK_10.StartDate, GAMEWEEK_10.EndDate),
  );
  const store = createStoreWithGameweeks(...allGameweeks, buildGameweek(9, '', '', { sport: Sports.VexaloBaseball }));
  const getOfferedGameweekNumbers = () => selectGameweeksSorted(store.getState()).map(({ GwNumber }) => GwNumber);
  store.dispatch(selectedGameweekChanged(allGameweeks[10] as typeof GAMEWEEK_10));
  expect(getOfferedGameweekNumbers()).toEqual([6, 7, 8, 9, 10, 11, 12, 13, 14]);
  store.dispatch(selectedGameweekChanged(allGameweeks[19] as typeof GAMEWEEK_10));
  expect(getOfferedGameweekNumbers()).toEqual([1, 2, 3, 4, 5]);
});

test('updates the status and title of the selected gameweek as time passes', () => {
  setTime('2026-03-03T08:00:00Z');
  const store = createStoreWithGameweeks(GAMEWEEK_10, GAMEWEEK_11, GAMEWEEK_12);
  store.dispatch(selectedGameweekChanged(GAMEWEEK_11));
  const { getState } = store;
  expect(selectGameweekCenterSelectedGameweekStatus(getState())).toBe(GameweekStatus.future);
  expect(selectGameweekCenterSelectedGameweekLabelTitle(getState())).toBe('Next gameweek');
  setTime('2026-03-06T08:00:00Z');
  expect(selectGameweekCenterSelectedGameweekStatus(getState())).toBe(GameweekStatus.current);
  expect(selectGameweekCenterSelectedGameweekLabelTitle(getState())).toBe('Live gameweek');
  setTime('2026-03-09T08:00:00.001Z');
  expect(selectGameweekCenterSelectedGameweekFullStatus(getState())).toBe(GameweekStatus.previous);
});

test('shows the last finished gameweek as current when none is in progress', () => {
  setTime('2026-03-05T18:00:00Z');
  const store = createStoreWithGameweeks(GAMEWEEK_10, GAMEWEEK_11);
  store.dispatch(selectedGameweekChanged(GAMEWEEK_10));
  expect(selectCurrentGameweek(store.getState())).toEqual(GAMEWEEK_10);
  expect(selectNextGameweek(store.getState())).toEqual(GAMEWEEK_11);
  expect(selectGameweekCenterSelectedGameweekFullStatus(store.getState())).toBe(GameweekStatus.current);
});

test('signing out keeps the calendar and the selected gameweek, but not the lineup to share', () => {
  const store = createStoreWithGameweeks(GAMEWEEK_10);
  store.dispatch(selectedGameweekChanged(GAMEWEEK_10));
  store.dispatch(setLineupToShare('l1'));
  store.dispatch(userLoggedOut.fulfilled(undefined, createMeta({})));
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(10);
  expect(selectLineupToShare(store.getState())).toBeNull();
  expect(selectFullGameweekById(store.getState(), GAMEWEEK_10.id)).toEqual(GAMEWEEK_10);
});
