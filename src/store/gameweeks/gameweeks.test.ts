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
// Three gameweeks; between the first two lies a day without any.
const FIRST = buildGameweek(10, '2026-03-02T08:00:00Z', '2026-03-05T08:00:00Z');
const SECOND = buildGameweek(11, '2026-03-06T08:00:00Z', '2026-03-09T08:00:00Z');
const THIRD = buildGameweek(12, '2026-03-09T08:00:00Z', '2026-03-13T08:00:00Z');

const at = (time: string) => jest.setSystemTime(new Date(time));
const meta = <Argument>(arg: Argument) => ({ arg, requestId: '' });
const storeWith = (...gameweeks: ReturnType<typeof buildGameweek>[]) => {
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
])('at %s the current gameweek is %s, the previous %s and the next ones %s', (time, current, previous, next) => {
  const { getState } = storeWith(THIRD, FIRST, SECOND);
  // Read before as well: the state stays the same while the time passes.
  at('2026-02-01T00:00:00Z');
  expect(selectCurrentGameweekForSport(getState(), football)).toBeUndefined();
  at(time);
  expect(selectCurrentGameweekForSport(getState(), football)?.GwNumber).toBe(current);
  expect(selectPreviousGameweekForSport(getState(), football)?.GwNumber).toBe(previous);
  expect(selectNextFootballGameweeks(getState()).map(({ GwNumber }) => GwNumber)).toEqual(next);
});

test('a kept gameweek is replaced whole, an answer is laid over it, and none is lost', () => {
  const store = storeWith({ ...FIRST, GwId: 'old' }, SECOND);
  store.dispatch(getAllGameweeksForSport.fulfilled([{ ...FIRST, DisplayName: 'New' }, THIRD], meta(football)));
  expect(selectFullGameweekById(store.getState(), 'vl_football-10')).toMatchObject({ GwId: 'old', DisplayName: 'New' });
  store.dispatch(fullGameweeksReceived([FIRST]));
  expect(selectFullGameweekById(store.getState(), 'vl_football-10')).toEqual(FIRST);
  expect(store.getState().fullGameweeks.ids).toHaveLength(3);
});

test('filters offer the coming gameweeks in the language of the manager', () => {
  at('2026-03-03T08:00:00Z');
  const store = storeWith(FIRST, THIRD, SECOND);
  const options = () => selectNextFootballGameweeksForFilter(store.getState());
  expect(options()).toEqual([
    { value: '0', name: 'No gameweek selected' },
    { value: '11', name: 'GW 11 : 6-9 Mar 2026' },
    { value: '12', name: 'GW 12 : 9-13 Mar 2026' },
  ]);
  store.dispatch(setLocale(Locales.fr));
  expect(options()[1]?.name).toBe('GW 11 : 6-9 mars 2026');
});

test('what a player plays next is his club’s game, else his national team’s', () => {
  const store = createStore();
  expect(selectNextGameweekGame(store.getState(), 'club', 'nation')).toBeNull();
  const idle = { game: { GameId: '' }, nb_of_games: 0 };
  const nextGames = { club: idle, nation: { game: { GameId: 'g1' } } } as never;
  store.dispatch(updateNextGameweekGames.fulfilled({ gameweekNumber: 11, nextGames }, meta(11)));
  expect(selectNextGameweekGame(store.getState(), 'club', 'nation')?.game.GameId).toBe('g1');
  expect(selectNextGameweekGame(store.getState(), 'club')).toBeUndefined();
  expect(selectNextGameweekGame(store.getState())).toBeUndefined();
});

test('a club of which nothing is told takes no name from the others', () => {
  const store = createStore();
  const nextGames = { nobody: undefined, club: { home_team: 'Club', home_team_logo: 'logo' } } as never;
  store.dispatch(updateNextGameweekGames.fulfilled({ gameweekNumber: 11, nextGames }, meta(11)));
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
])('a change to %s leads from %s to %s', (sport, tab, expected) => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport, tab }));
  expect(selectGameweekCenterSelectedTab(store.getState())).toBe(expected);
});

test('without a selection there is no number, the status is current and nothing can be picked', () => {
  const state = storeWith(FIRST).getState();
  expect(selectGameweekCenterSelectedGameweekNumber(state)).toBe(-1);
  expect(selectGameweekCenterSelectedGameweekFullStatus(state)).toBe(GameweekStatus.current);
  expect(selectGameweeksSorted(state)).toEqual([]);
});

test('the picker offers the selected gameweek and up to four on each side', () => {
  const all = [...Array(20).keys()].map((number) => buildGameweek(20 - number, FIRST.StartDate, FIRST.EndDate));
  const store = storeWith(...all, buildGameweek(9, '', '', { sport: Sports.VexaloBaseball }));
  const offered = () => selectGameweeksSorted(store.getState()).map(({ GwNumber }) => GwNumber);
  store.dispatch(selectedGameweekChanged(all[10] as typeof FIRST));
  expect(offered()).toEqual([6, 7, 8, 9, 10, 11, 12, 13, 14]);
  store.dispatch(selectedGameweekChanged(all[19] as typeof FIRST));
  expect(offered()).toEqual([1, 2, 3, 4, 5]);
});

test('the status of the selected gameweek follows the time, its title the language', () => {
  at('2026-03-03T08:00:00Z');
  const store = storeWith(FIRST, SECOND, THIRD);
  store.dispatch(selectedGameweekChanged(SECOND));
  const { getState } = store;
  expect(selectGameweekCenterSelectedGameweekStatus(getState())).toBe(GameweekStatus.future);
  expect(selectGameweekCenterSelectedGameweekLabelTitle(getState())).toBe('Next gameweek');
  at('2026-03-06T08:00:00Z');
  expect(selectGameweekCenterSelectedGameweekStatus(getState())).toBe(GameweekStatus.current);
  expect(selectGameweekCenterSelectedGameweekLabelTitle(getState())).toBe('Live gameweek');
  at('2026-03-09T08:00:00.001Z');
  expect(selectGameweekCenterSelectedGameweekFullStatus(getState())).toBe(GameweekStatus.previous);
});

test('with no gameweek in progress, the one that ended last is shown as current', () => {
  at('2026-03-05T18:00:00Z');
  const store = storeWith(FIRST, SECOND);
  store.dispatch(selectedGameweekChanged(FIRST));
  expect(selectCurrentGameweek(store.getState())).toEqual(FIRST);
  expect(selectNextGameweek(store.getState())).toEqual(SECOND);
  expect(selectGameweekCenterSelectedGameweekFullStatus(store.getState())).toBe(GameweekStatus.current);
});

test('signing out keeps the calendar and the choice, and forgets what the manager was about to share', () => {
  const store = storeWith(FIRST);
  store.dispatch(selectedGameweekChanged(FIRST));
  store.dispatch(setLineupToShare('l1'));
  store.dispatch(userLoggedOut.fulfilled(undefined, meta({})));
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(10);
  expect(selectLineupToShare(store.getState())).toBeNull();
  expect(selectFullGameweekById(store.getState(), FIRST.id)).toEqual(FIRST);
});
