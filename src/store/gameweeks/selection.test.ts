import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { keyValueStorage } from '@/platform/deviceStorage';
import { createStore } from '@/store/store';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { fullGameweeksReceived } from './fullGameweeksSlice';
import { selectGameweekCenterSelectedGameweekNumber, selectGameweekCenterSelectedTab } from './gameweekCenterSelectors';
import { setGameweekCenterTab } from './gameweekCenterSlice';
import { fetchLandingPage } from './landingPageOperations';
import { selectLandingPageTilesLastFetchTime } from './landingPageSelectors';
import { selectedGameweekChanged } from './operationTypes';
import { changeGameweekByNumber, changeGameweekCenterSport, followCalendar, selectGameweekByOffset } from './selection';
import { selectGroupedGameweekTournaments } from './tournamentSelectors';

const api = testApi();

const LATER_GAMEWEEK = buildGameweek(562, NEXT_GAMEWEEK.EndDate, '2026-12-21T21:30:00Z');
const openFootball = () => {
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK, LATER_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};

test.each([
  ['the arrows ask for the page again', selectGameweekByOffset(1), selectGameweekByOffset(-1), undefined],
  ['the picker doesn’t', changeGameweekByNumber(561), changeGameweekByNumber(560), expect.any(String)],
])('whoever comes back to a gameweek: %s', async (_, leave, comeBack, expected) => {
  const store = openFootball();
  await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  store.dispatch(leave);
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(561);
  store.dispatch(comeBack);
  expect(selectLandingPageTilesLastFetchTime(store.getState())).toEqual(expected);
});

test('there is nothing beyond the calendar’s ends', () => {
  const store = openFootball();
  store.dispatch(selectGameweekByOffset(-1));
  store.dispatch(changeGameweekByNumber(570));
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(560);
});

test('another sport opens at its current gameweek and a like tab, with its tournaments', async () => {
  await keyValueStorage.remove(`gameweeks_updated_${Sports.VexaloBasketball}`);
  const store = openFootball();
  store.dispatch(setGameweekCenterTab('footballLeaderboards'));
  // Its calendar could not be had when the app started.
  const opened = store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(-1); // football's is none of its own
  await opened;
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(120);
  expect(selectGameweekCenterSelectedTab(store.getState())).toBe('basketballLeaderboards');
  expect(selectGroupedGameweekTournaments(store.getState()).length).toBeGreaterThan(3);
  const before = api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT').length;
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  expect(api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT')).toHaveLength(before + 1);
});

test('a calendar that comes once more takes nobody back to the current gameweek', async () => {
  const store = createStore();
  const opened = store.dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await opened;
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(561);
});

test('a sport that is open keeps the tab that was chosen before its calendar came', async () => {
  const store = openFootball();
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  store.dispatch(setGameweekCenterTab('basketballManagers'));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  expect(selectGameweekCenterSelectedTab(store.getState())).toBe('basketballManagers');
});

// Gameweek 560 ends after 54 hours.
test.each([
  ['a gameweek that still runs finds it again', 560, 0, 1, 9, 560],
  ['one that has ended since finds the current one', 560, 0, 51, 55, 561],
  ['it just before or after its end sees how it ended', 560, 0, 54, 56, 560],
  ['it so, and looks again and again, finds the current one some hours after the end', 560, 0, 57, 58, 561],
  ['a coming one finds that again', 561, 0, 1, 9, 561],
  ['a coming one finds the current one, once that has ended', 561, 0, 1, 150, 562],
  ['one that was over when he chose it finds that again', 560, 60, 61, 62, 560],
  ['the page for a night, and chosen such a one since, finds that', 560, 70, 61, 70, 560],
  ['such a one for a night finds the current one', 560, 60, 61, 70, 561],
])('whoever has left %s', async (_, chosen, chosenAfter, leftAfter, hours, expected) => {
  const store = openFootball();
  const after = (time: number) => TEST_NOW + time * ONE_HOUR_AS_MS;
  jest.setSystemTime(after(chosenAfter));
  store.dispatch(changeGameweekByNumber(chosen));
  jest.setSystemTime(after(hours));
  await store.dispatch(followCalendar(after(leftAfter)));
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(expected);
});
