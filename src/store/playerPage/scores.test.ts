import { GET_PLAYER_DETAILED_STATS_ENDPOINT } from '@/api/endpoints';
import { GameLocation, InGameStatuses } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { changeResponse } from '@/testing/changeResponse';
import { testApi } from '@/testing/testApi';
import {
  getPlayerStatsScores,
  getVX5ScoresUrlParameters,
  initializePlayerStatsScores,
  updateVX5ScoresFieldPosition,
  updateVX5ScoresFilters,
  updateVX5ScoresPeriod,
} from './scores';
import * as select from './selectors';

const api = testApi();
const PLAYER_ID = 'p00005';
const ROUTE_ID = 'page';

let store: ReturnType<typeof createStore>;
const selectForPage = <Value>(selector: (state: ReturnType<typeof store.getState>, routeId: string) => Value) =>
  selector(store.getState(), ROUTE_ID);
const countScores = () => selectForPage(select.selectVX5Stats).length;
beforeEach(async () => {
  store = createStore();
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: PLAYER_ID, routeId: ROUTE_ID }));
  await store.dispatch(initializePlayerStatsScores(ROUTE_ID, PLAYER_ID));
});
afterEach(() => void store.dispatch(playersApi.util.resetApiState()));

test('sends every filter, even if nothing is selected', () => {
  const filters = selectForPage(select.selectVX5ScoresFilters)!;
  expect(getVX5ScoresUrlParameters({ ...filters, position: null }, undefined, Sports.VexaloBaseball)).toBe(
    '?position=null&teamId=all&comp=all&period=6m&fullPositions=&started=true&subbed=true&benched=true&notInSquad=true&scoring=old&home=true&away=true',
  );
  const selectedFilters = {
    ...filters,
    position: 'Forward',
    selectedFieldPosition: 'Centre/Right Striker',
    inGameStatuses: [InGameStatuses.Benched],
    gameLocation: GameLocation.Home,
  };
  expect(
    Object.fromEntries(new URLSearchParams(getVX5ScoresUrlParameters(selectedFilters, 'L15', Sports.VexaloFootball))),
  ).toEqual({
    position: 'Forward',
    teamId: 'all',
    comp: 'all',
    period: 'L15',
    fullPositions: 'Centre/Right Striker',
    started: 'false',
    subbed: 'false',
    benched: 'true',
    notInSquad: 'false',
    scoring: 'new',
    home: 'true',
    away: 'false',
  });
});

test('omits malformed points from the graph without affecting the others', async () => {
  const countPoints = () => selectForPage(select.selectVX5GraphData).length;
  const previousCount = countPoints();
  changeResponse(GET_PLAYER_DETAILED_STATS_ENDPOINT, ({ stat_chart }) =>
    stat_chart.splice(0, 3, null, {}, { x: null }),
  );
  await store.dispatch(getPlayerStatsScores({ routeId: ROUTE_ID }));
  expect(countPoints()).toBe(previousCount - 3);
});

test('shows the last of two periods tapped in quick succession', async () => {
  await Promise.all([
    store.dispatch(updateVX5ScoresPeriod(ROUTE_ID, 'L40')),
    store.dispatch(updateVX5ScoresPeriod(ROUTE_ID, 'L5')),
  ]);
  expect([countScores(), selectForPage(select.selectVX5ScoresFilters)?.period]).toEqual([5, 'L5']);
});

test('applies both a new period and a filter that is changed while the period is loading', async () => {
  await Promise.all([
    store.dispatch(updateVX5ScoresPeriod(ROUTE_ID, 'L15')),
    store.dispatch(updateVX5ScoresFilters(ROUTE_ID, { gameLocation: GameLocation.Home })),
  ]);
  const { period, gameLocation } = selectForPage(select.selectVX5ScoresFilters)!;
  expect([period, gameLocation]).toEqual(['L15', 'home']);
  expect(countScores()).toBeGreaterThan(0);
  expect(countScores()).toBeLessThan(15);
});

test('keeps the scores if a refresh fails, but clears them if another period fails to load', async () => {
  const previousCount = countScores();
  api.fault('GET_PLAYER_DETAILED_STATS_ENDPOINT', '500', { times: 9 });
  await store.dispatch(getPlayerStatsScores({ routeId: ROUTE_ID }));
  expect([countScores(), selectForPage(select.selectVX5ScoreLoading)]).toEqual([previousCount, false]);
  await store.dispatch(updateVX5ScoresPeriod(ROUTE_ID, 'L5'));
  expect(selectForPage(select.selectVX5ScoreDetailedStats)).toBeNull();
});

test('clears the scores if a refresh that replaces the request for a new filter fails', async () => {
  const filterRequest = store.dispatch(updateVX5ScoresFilters(ROUTE_ID, { gameLocation: GameLocation.Home }));
  api.fault('GET_PLAYER_DETAILED_STATS_ENDPOINT', '500', { times: 9 });
  await Promise.all([filterRequest, store.dispatch(getPlayerStatsScores({ routeId: ROUTE_ID }))]);
  expect(selectForPage(select.selectVX5ScoreDetailedStats)).toBeNull();
});

test('deselects a field position when it is tapped again', async () => {
  const [fieldPosition] = selectForPage(select.selectVX5ScoresFieldPositions);
  await store.dispatch(updateVX5ScoresFieldPosition(ROUTE_ID, fieldPosition!.value));
  expect(selectForPage(select.selectVX5ScoresActiveFilters)).toBe(1);
  await store.dispatch(updateVX5ScoresFieldPosition(ROUTE_ID, fieldPosition!.value));
  expect(selectForPage(select.selectVX5ScoresActiveFilters)).toBe(0);
});
