import { GET_PLAYER_DETAILED_STATS_ENDPOINT } from '@/api/endpoints';
import { GameLocation, InGameStatuses } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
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
const PLAYER = 'p00005';
const ID = 'page';

let store: ReturnType<typeof createStore>;
const now = <Value>(selector: (state: ReturnType<typeof store.getState>, routeId: string) => Value) =>
  selector(store.getState(), ID);
const shown = () => now(select.selectVX5Stats).length;
beforeEach(async () => {
  store = createStore();
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: PLAYER, routeId: ID }));
  await store.dispatch(initializePlayerStatsScores(ID, PLAYER));
});
afterEach(() => void store.dispatch(playersApi.util.resetApiState()));

test('the question names every filter, and what is not chosen as well', () => {
  const filters = now(select.selectVX5ScoresFilters)!;
  expect(getVX5ScoresUrlParameters({ ...filters, position: null }, undefined, Sports.VexaloBaseball)).toBe(
    '?position=null&teamId=all&comp=all&period=6m&fullPositions=&started=true&subbed=true&benched=true&notInSquad=true&scoring=old&home=true&away=true',
  );
  const chosen = {
    ...filters,
    position: 'Forward',
    selectedFieldPosition: 'Centre/Right Striker',
    inGameStatuses: [InGameStatuses.Benched],
    gameLocation: GameLocation.Home,
  };
  expect(
    Object.fromEntries(new URLSearchParams(getVX5ScoresUrlParameters(chosen, 'L15', Sports.VexaloFootball))),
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

test('a point that has no place costs the graph only itself', async () => {
  const points = () => now(select.selectVX5GraphData).length;
  const before = points();
  changeAnswer(GET_PLAYER_DETAILED_STATS_ENDPOINT, ({ stat_chart }) => stat_chart.splice(0, 3, null, {}, { x: null }));
  await store.dispatch(getPlayerStatsScores({ routeId: ID }));
  expect(points()).toBe(before - 3);
});

test('of two periods pressed one after the other the last one counts', async () => {
  await Promise.all([
    store.dispatch(updateVX5ScoresPeriod(ID, 'L40')),
    store.dispatch(updateVX5ScoresPeriod(ID, 'L5')),
  ]);
  expect([shown(), now(select.selectVX5ScoresFilters)?.period]).toEqual([5, 'L5']);
});

test('a filter changed while a period is asked for leaves the scores of both', async () => {
  await Promise.all([
    store.dispatch(updateVX5ScoresPeriod(ID, 'L15')),
    store.dispatch(updateVX5ScoresFilters(ID, { gameLocation: GameLocation.Home })),
  ]);
  const { period, gameLocation } = now(select.selectVX5ScoresFilters)!;
  expect([period, gameLocation]).toEqual(['L15', 'home']);
  expect(shown()).toBeGreaterThan(0);
  expect(shown()).toBeLessThan(15);
});

test('scores stay when they cannot be refreshed, but never stand for others', async () => {
  const before = shown();
  api.fault('GET_PLAYER_DETAILED_STATS_ENDPOINT', '500', { times: 9 });
  await store.dispatch(getPlayerStatsScores({ routeId: ID }));
  expect([shown(), now(select.selectVX5ScoreLoading)]).toEqual([before, false]);
  await store.dispatch(updateVX5ScoresPeriod(ID, 'L5'));
  expect(now(select.selectVX5ScoreDetailedStats)).toBeNull();
});

test('the chosen field position is let go by a second press', async () => {
  const [place] = now(select.selectVX5ScoresFieldPositions);
  await store.dispatch(updateVX5ScoresFieldPosition(ID, place!.value));
  expect(now(select.selectVX5ScoresActiveFilters)).toBe(1);
  await store.dispatch(updateVX5ScoresFieldPosition(ID, place!.value));
  expect(now(select.selectVX5ScoresActiveFilters)).toBe(0);
});
