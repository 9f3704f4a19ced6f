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
const NEXT = buildGameweek(11, '2026-03-05T12:00:00Z', '2026-03-09T12:00:00Z');

const answer = jest.fn<unknown, [path: string]>();
let asked: string[] = [];
beforeAll(() => {
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'setTimeout'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const path = (url as string).split('/apiv2/')[1] ?? '';
    asked.push(path);
    return Response.json(await answer(path));
  });
});
beforeEach(() => {
  asked = [];
});

describe('the calendar', () => {
  const load = async (sport: Sports) => {
    const store = createStore();
    await store.dispatch(getAllGameweeksForSport(sport));
    return selectAllGameweeks(store.getState());
  };

  test('is there again at the next start, and asked for again after an hour', async () => {
    const { id: _, sport, ...sent } = GAMEWEEK;
    answer.mockReturnValue({ gameweeks: [sent] });
    expect(await load(sport)).toEqual([GAMEWEEK]);
    expect(asked).toEqual(['gw/all?sport=vl_football']);
    expect(await getAllGameweeksFromAsyncStorage()).toEqual([GAMEWEEK]);

    jest.setSystemTime(NOW + 3_599_999);
    expect(await load(sport)).toEqual([]);
    expect(asked).toHaveLength(1);
    jest.setSystemTime(NOW + 3_600_000);
    expect(await load(sport)).toEqual([GAMEWEEK]);
    await setAsyncStorageKey(`gameweeks_${sport}`, [{}]); // lost, but for its date
    expect(await load(sport)).toEqual([GAMEWEEK]);
    jest.setSystemTime(NOW);
  });

  test.each([
    ['a failure', { error: 'Down' }],
    ['an answer without gameweeks', {}],
  ])('keeps its copy on the device after %s, and asks again at the next start', async (_, sent) => {
    const sport = Sports.VexaloBaseball;
    answer.mockReturnValue(sent);
    await setAsyncStorageKey(`gameweeks_${sport}`, [GAMEWEEK]);
    await setAsyncStorageKey(getGameweekUpdateDateStorageKey(sport), 'not a time');
    await load(sport);
    await load(sport);
    expect(asked).toHaveLength(2);
    expect(await getAllGameweeksFromAsyncStorage()).toContainEqual(GAMEWEEK);
    await setAsyncStorageKey(`gameweeks_${sport}`, []);
  });
});

test('what players play next is asked for once for each new gameweek, and again after a failure', async () => {
  const store = createStore();
  await store.dispatch(checkNextGameweekGames());
  expect(asked).toEqual([]);
  store.dispatch(fullGameweeksReceived([GAMEWEEK, NEXT]));
  answer.mockReturnValue({ error: 'Down' });
  await store.dispatch(checkNextGameweekGames());
  answer.mockReturnValue({ 'arsenal-london': { game: { GameId: 'g1' } } });
  await store.dispatch(checkNextGameweekGames());
  await store.dispatch(checkNextGameweekGames());
  expect(asked).toEqual(['games/teamMap/11', 'games/teamMap/11']);
  expect(selectNextGameweekGamesGameweekNumber(store.getState())).toBe(11);
});

describe('tournaments', () => {
  const scarcity = TradableUppercaseScarcities.Rare;
  const ask = (gameweek = GAMEWEEK, sport: Sports = Sports.VexaloFootball) =>
    fetchGameweekTournaments({ gameweek, scarcity, sport });

  test('are asked for once at a time for a gameweek and sport', async () => {
    const store = createStore();
    answer.mockReturnValue([]);
    const first = store.dispatch(ask());
    const { tournamentsLoading } = store.getState().gameweekCenter;
    expect(tournamentsLoading).toEqual(['vl_football-10']);
    await Promise.all([
      store.dispatch(ask()),
      store.dispatch(ask(NEXT)),
      store.dispatch(ask(GAMEWEEK, Sports.VexaloBasketball)),
      first,
    ]);
    expect(asked).toHaveLength(3);
    await store.dispatch(ask());
    expect(asked).toHaveLength(4);
    expect(store.getState().gameweekCenter.tournamentsLoading).toEqual([]);
  });

  test('get the id that they have in every gameweek; one that lacks its own is left out', async () => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(GAMEWEEK));
    const held = () => selectGameweekTournaments(store.getState()).map(({ shortId }) => shortId);
    answer.mockReturnValue([{ DivisionId: 'server-id-10-global-all_star-division-5' }, { DivisionId: 'elsewhere' }]);
    await store.dispatch(ask());
    expect(held()).toEqual(['-global-all_star-division-5', 'elsewhere']);
    answer.mockReturnValue([{ DivisionId: 'another' }, { DisplayName: 'Nameless' }]);
    await store.dispatch(ask());
    expect(held()).toEqual(['-global-all_star-division-5', 'elsewhere', 'another']);
    expect(store.getState().gameweekCenter.tournamentsLoading).toEqual([]);
  });
});
