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
import {
  changeGameweekByNumber,
  changeGameweekCenterSport,
  leaveFinishedGameweek,
  selectGameweekByOffset,
} from './selection';
import { selectGroupedGameweekTournaments } from './tournamentSelectors';

const api = testApi();

const LATER_GAMEWEEK = buildGameweek(562, NEXT_GAMEWEEK.EndDate, '2026-12-21T21:30:00Z');
const createFootballStore = () => {
  const store = createStore();
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK, LATER_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};

test.each([
  ['with the arrows, its page is refetched', selectGameweekByOffset(1), selectGameweekByOffset(-1), undefined],
  ['with the picker, its page is kept', changeGameweekByNumber(561), changeGameweekByNumber(560), expect.any(String)],
])('when the user returns to a gameweek %s', async (_, leaveAction, returnAction, expected) => {
  const store = createFootballStore();
  await store.dispatch(fetchLandingPage({ gameweek: LIVE_GAMEWEEK }));
  store.dispatch(leaveAction);
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(561);
  store.dispatch(returnAction);
  expect(selectLandingPageTilesLastFetchTime(store.getState())).toEqual(expected);
});

test('ignores gameweeks beyond the ends of the calendar', () => {
  const store = createFootballStore();
  store.dispatch(selectGameweekByOffset(-1));
  store.dispatch(changeGameweekByNumber(570));
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(560);
});

test('changing the sport opens the equivalent tab and the sport’s current gameweek, and loads its tournaments', async () => {
  await keyValueStorage.remove(`gameweeks_updated_${Sports.VexaloBasketball}`);
  const store = createFootballStore();
  store.dispatch(setGameweekCenterTab('footballLeaderboards'));
  // The basketball calendar isn't loaded yet, as after a failure at launch.
  const sportChange = store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  // The football gameweek is no longer selected.
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(-1);
  await sportChange;
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(120);
  expect(selectGameweekCenterSelectedTab(store.getState())).toBe('basketballLeaderboards');
  expect(selectGroupedGameweekTournaments(store.getState()).length).toBeGreaterThan(3);
  const requestCountBefore = api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT').length;
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  expect(api.requests('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT')).toHaveLength(requestCountBefore + 1);
});

test('a late calendar response doesn’t take the user back to the current gameweek', async () => {
  const store = createStore();
  const sportChange = store.dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await sportChange;
  expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(561);
});

test('selecting the open sport again keeps its tab', async () => {
  const store = createFootballStore();
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  store.dispatch(setGameweekCenterTab('basketballManagers'));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloBasketball));
  expect(selectGameweekCenterSelectedTab(store.getState())).toBe('basketballManagers');
});

// The columns contain the gameweek that the user selects, the hours after `TEST_NOW` at which they select it, leave and
// return, and the gameweek that is selected after their return. Gameweek 560 ends after 54 hours.
test.each([
  ['a gameweek in progress stays selected', 560, 0, 1, 9, 560],
  ['the current gameweek replaces one that ended during a long absence', 560, 0, 51, 55, 561],
  ['a gameweek that ended during a short absence stays selected', 560, 0, 54, 56, 560],
  ['the current gameweek replaces one that ended hours ago, even after a short absence', 560, 0, 57, 58, 561],
  ['an upcoming gameweek stays selected', 561, 0, 1, 9, 561],
  ['the current gameweek replaces one that was upcoming and has ended since', 561, 0, 1, 150, 562],
  ['a past gameweek that was selected recently stays selected', 560, 60, 61, 62, 560],
  ['a past gameweek that was selected after a long absence stays selected', 560, 70, 61, 70, 560],
  ['the current gameweek replaces a past one after a long absence', 560, 60, 61, 70, 561],
])(
  'when the user returns, %s',
  async (_, selectedNumber, selectedAfterHours, leftAfterHours, returnedAfterHours, expected) => {
    const store = createFootballStore();
    const getTimeAfter = (hours: number) => TEST_NOW + hours * ONE_HOUR_AS_MS;
    jest.setSystemTime(getTimeAfter(selectedAfterHours));
    store.dispatch(changeGameweekByNumber(selectedNumber));
    jest.setSystemTime(getTimeAfter(returnedAfterHours));
    await store.dispatch(leaveFinishedGameweek(getTimeAfter(leftAfterHours)));
    expect(selectGameweekCenterSelectedGameweekNumber(store.getState())).toBe(expected);
  },
);
