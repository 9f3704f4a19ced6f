import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { getTrendingPlayers, updateScoutOverview } from './operations';
import { selectTrendingPlayersAnswer } from './selectors';

const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const begin = () => {
  const store = createStore();
  const lastWeek = buildGameweek(559, '2026-12-08T12:00:00Z', '2026-12-11T12:00:00Z');
  store.dispatch(fullGameweeksReceived([lastWeek, LIVE_GAMEWEEK]));
  return store;
};
const gameweeksAsked = () =>
  api.requests('GET_ALL_PERFORMERS_ENDPOINT').map(({ path }) => Number(/false\/(\d+)/.exec(path)?.[1]));

test.each([
  ['without enough performers', () => changeAnswer('Forward/false/560', (found: unknown[]) => found.splice(4))],
  ['that the server refuses', () => api.fault('GET_ALL_PERFORMERS_ENDPOINT', 'errorBody')],
])('one position %s brings those of the week before, of all positions', async (_, spoil) => {
  const store = begin();
  spoil();
  await store.dispatch(updateScoutOverview());
  expect(gameweeksAsked().toSorted((a, b) => a - b)).toEqual([559, 559, 559, 559, 560, 560, 560, 560]);
  expect(store.getState().scoutPlayers.performers.map(({ length }) => length)).toEqual([5, 5, 5, 5]);
});

test('performers stay where the server refuses those of both gameweeks', async () => {
  const store = begin();
  await store.dispatch(updateScoutOverview());
  jest.setSystemTime(TEST_NOW + 20 * 60_000);
  api.fault('GET_ALL_PERFORMERS_ENDPOINT', 'errorBody', { times: 8 });
  await store.dispatch(updateScoutOverview());
  expect(store.getState().scoutPlayers.performers).toHaveLength(4);
});

test('the overview is asked for anew after a quarter of an hour, the trending players after some hours', async () => {
  const store = begin();
  api.fault('GET_TRENDING_PLAYERS_ENDPOINT', '500');
  const asked = async (minutes: number) => {
    jest.setSystemTime(TEST_NOW + minutes * 60_000);
    await store.dispatch(updateScoutOverview());
    return [gameweeksAsked().length / 4, api.requests('GET_TRENDING_PLAYERS_ENDPOINT').length];
  };
  expect(await asked(0)).toEqual([1, 1]);
  expect(await asked(1)).toEqual([2, 2]); // some of it was missing
  expect(await asked(15)).toEqual([2, 2]);
  expect(await asked(16)).toEqual([3, 2]);
  expect(await asked(9 * 60)).toEqual([4, 3]);
});

test('where nobody is trending, and no gameweek has enough performers, the overview has not failed', async () => {
  const store = begin();
  await store.dispatch(updateScoutOverview());
  jest.setSystemTime(TEST_NOW + 20 * 60_000);
  api.fault('GET_ALL_PERFORMERS_ENDPOINT', 'null', { times: 8 });
  await store.dispatch(updateScoutOverview());
  expect(store.getState().scoutPlayers.performers).toEqual([]);

  const other = begin();
  api.fault('GET_TRENDING_PLAYERS_ENDPOINT', 'null');
  await other.dispatch(getTrendingPlayers());
  expect(selectTrendingPlayersAnswer(other.getState())).toBe('given');
});

test('what could not be had anew stays as it was', async () => {
  const store = begin();
  await store.dispatch(updateScoutOverview());
  const { performers } = store.getState().scoutPlayers;
  jest.setSystemTime(TEST_NOW + 20 * 60_000);
  api.fault('GET_ALL_PERFORMERS_ENDPOINT', '500');
  await store.dispatch(updateScoutOverview());
  expect(store.getState().scoutPlayers).toMatchObject({ performers, overviewAnswers: { performers: 'failed' } });
  const asked = gameweeksAsked().length;
  await store.dispatch(updateScoutOverview()); // what has failed is never fresh
  expect(gameweeksAsked()).toHaveLength(asked + 4);
});
