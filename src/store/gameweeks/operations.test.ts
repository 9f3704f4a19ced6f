import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { setAsyncStorageKey } from '@/platform/asyncStorage';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { selectAllGameweeks, selectNextGameweekGamesGameweekNumber } from './calendarSelectors';
import { fullGameweeksReceived } from './fullGameweeksSlice';
import { getAllGameweeksFromAsyncStorage, getGameweekUpdateDateStorageKey } from './gameweekCache';
import { checkNextGameweekGames, fetchGameweekTournaments, getAllGameweeksForSport } from './operations';
import { selectedGameweekChanged } from './operationTypes';
import { selectGameweekTournaments } from './tournamentSelectors';

const NOW = Date.UTC(2026, 2, 3, 12);
const GAMEWEEK = buildGameweek(10, '2026-03-02T12:00:00Z', '2026-03-05T12:00:00Z');
const NEXT_GAMEWEEK = buildGameweek(11, '2026-03-05T12:00:00Z', '2026-03-09T12:00:00Z');

const mockResponse = jest.fn<unknown, [path: string]>();
let requestedPaths: string[] = [];
beforeAll(() => {
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'setTimeout'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const path = (url as string).split('/apiv2/')[1] ?? '';
    requestedPaths.push(path);
    return Response.json(await mockResponse(path));
  });
});
beforeEach(() => {
  requestedPaths = [];
});

describe('the calendar', () => {
  const loadGameweeks = async (sport: Sports) => {
    const store = createStore();
    await store.dispatch(getAllGameweeksForSport(sport));
    return selectAllGameweeks(store.getState());
  };

  test('is cached on the device and refetched after an hour', async () => {
    const { id: _, sport, ...response } = GAMEWEEK;
    mockResponse.mockReturnValue({ gameweeks: [response] });
    expect(await loadGameweeks(sport)).toEqual([GAMEWEEK]);
    expect(requestedPaths).toEqual(['gw/all?sport=vl_football']);
    expect(await getAllGameweeksFromAsyncStorage()).toEqual([GAMEWEEK]);

    jest.setSystemTime(NOW + 3_599_999);
    expect(await loadGameweeks(sport)).toEqual([]);
    expect(requestedPaths).toHaveLength(1);
    jest.setSystemTime(NOW + 3_600_000);
    expect(await loadGameweeks(sport)).toEqual([GAMEWEEK]);
    await setAsyncStorageKey(`gameweeks_${sport}`, [{}]); // the cached gameweeks are lost, but not their timestamp
    expect(await loadGameweeks(sport)).toEqual([GAMEWEEK]);
    jest.setSystemTime(NOW);
  });

  test.each([
    ['a failure', { error: 'Down' }],
    ['a response without gameweeks', {}],
  ])('keeps the cached copy after %s and retries at the next launch', async (_, response) => {
    const sport = Sports.VexaloBaseball;
    mockResponse.mockReturnValue(response);
    await setAsyncStorageKey(`gameweeks_${sport}`, [GAMEWEEK]);
    await setAsyncStorageKey(getGameweekUpdateDateStorageKey(sport), 'not a time');
    await loadGameweeks(sport);
    await loadGameweeks(sport);
    expect(requestedPaths).toHaveLength(2);
    expect(await getAllGameweeksFromAsyncStorage()).toContainEqual(GAMEWEEK);
    await setAsyncStorageKey(`gameweeks_${sport}`, []);
  });
});

test('fetches the clubs’ next games once per gameweek, and again after a failure', async () => {
  const store = createStore();
  await store.dispatch(checkNextGameweekGames());
  expect(requestedPaths).toEqual([]);
  store.dispatch(fullGameweeksReceived([GAMEWEEK, NEXT_GAMEWEEK]));
  mockResponse.mockReturnValue({ error: 'Down' });
  await store.dispatch(checkNextGameweekGames());
  mockResponse.mockReturnValue({ 'arsenal-london': { game: { GameId: 'g1' } } });
  await store.dispatch(checkNextGameweekGames());
  await store.dispatch(checkNextGameweekGames());
  expect(requestedPaths).toEqual(['games/teamMap/11', 'games/teamMap/11']);
  expect(selectNextGameweekGamesGameweekNumber(store.getState())).toBe(11);
});

describe('tournaments', () => {
  const scarcity = TradableUppercaseScarcities.Rare;
  const fetchTournaments = (gameweek = GAMEWEEK, sport: Sports = Sports.VexaloFootball) =>
    fetchGameweekTournaments({ gameweek, scarcity, sport });

  test('are requested only once at a time for each gameweek and sport', async () => {
    const store = createStore();
    mockResponse.mockReturnValue([]);
    const firstRequest = store.dispatch(fetchTournaments());
    const { tournamentsLoading } = store.getState().gameweekCenter;
    expect(tournamentsLoading).toEqual(['vl_football-10']);
    await Promise.all([
      store.dispatch(fetchTournaments()),
      store.dispatch(fetchTournaments(NEXT_GAMEWEEK)),
      store.dispatch(fetchTournaments(GAMEWEEK, Sports.VexaloBasketball)),
      firstRequest,
    ]);
    expect(requestedPaths).toHaveLength(3);
    await store.dispatch(fetchTournaments());
    expect(requestedPaths).toHaveLength(4);
    expect(store.getState().gameweekCenter.tournamentsLoading).toEqual([]);
  });

  test('get a short id that is the same in every gameweek, and are skipped if the response contains no id for them', async () => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(GAMEWEEK));
    const getShortIds = () => selectGameweekTournaments(store.getState()).map(({ shortId }) => shortId);
    mockResponse.mockReturnValue([
      { DivisionId: 'server-id-10-global-all_star-division-5' },
      { DivisionId: 'elsewhere' },
    ]);
    await store.dispatch(fetchTournaments());
    expect(getShortIds()).toEqual(['-global-all_star-division-5', 'elsewhere']);
    mockResponse.mockReturnValue([{ DivisionId: 'another' }, { DisplayName: 'Nameless' }]);
    await store.dispatch(fetchTournaments());
    expect(getShortIds()).toEqual(['-global-all_star-division-5', 'elsewhere', 'another']);
    expect(store.getState().gameweekCenter.tournamentsLoading).toEqual([]);
  });
});
