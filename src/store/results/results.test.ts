import { GET_VX5_RESULTS_ENDPOINT } from '@/api/endpoints';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import type { FootballLineupsResponse } from '@/records/results';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { getFootballFullLineups } from './footballResults';
import { refreshLineupsResults, updateLineupsResults } from './lineupsOperations';
import { selectFootballLineupById, selectFootballLineupsResults, selectLineupsScreenState } from './lineupsSelectors';
import { selectManagersToDisplayLandingPage } from './managersSelectors';
import { setManagersSelectedTournament } from './managersSlice';
import { getManagersGameweekPerformance } from './operationTypes';

const api = testApi();
const MARIE_SLUG = 'marie-orvelin';

const createResultsStore = (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: MARIE_SLUG }));
  store.dispatch(selectedGameweekChanged(gameweek));
  return store;
};

describe('the user’s football lineups', () => {
  test('are refetched after 20 seconds', async () => {
    const store = createResultsStore();
    const refetches = async (elapsedMs: number) => {
      jest.setSystemTime(TEST_NOW + elapsedMs);
      const previousCount = api.requests('GET_VX5_RESULTS_ENDPOINT').length;
      await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
      expect(store.getState().footballLineupsResultsScreen).toMatchObject({ loading: false, refreshing: false });
      return api.requests('GET_VX5_RESULTS_ENDPOINT').length - previousCount;
    };
    expect([await refetches(0), await refetches(20_000), await refetches(20_001)]).toEqual([1, 0, 1]);
    expect(selectFootballLineupsResults(store.getState(), MARIE_SLUG)).toMatchObject({ lineupsCount: 8 });
  });

  test('are refetched immediately on pull to refresh if there were none', async () => {
    const store = createResultsStore();
    changeResponse(GET_VX5_RESULTS_ENDPOINT, (response) => (response.lineups = []));
    await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
    await store.dispatch(refreshLineupsResults(Sports.VexaloFootball, false));
    expect(selectFootballLineupsResults(store.getState(), MARIE_SLUG)).toMatchObject({ lineupsCount: 8 });
  });

  test.each([
    ['are refetched one last time after their gameweek has ended', 10 * ONE_DAY_AS_MS, ONE_MINUTE_AS_MS],
    ['are refetched after an hour, but not on every switch between two gameweeks', ONE_HOUR_AS_MS, 1000],
  ])('%s, even if another gameweek was opened before', async (_, timeAwayMs, pauseMs) => {
    const store = createResultsStore();
    const refetches = async (gameweek: typeof LIVE_GAMEWEEK) => {
      jest.setSystemTime(Date.now() + pauseMs);
      store.dispatch(selectedGameweekChanged(gameweek));
      const previousCount = api.requests('GET_VX5_RESULTS_ENDPOINT').length;
      await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
      return api.requests('GET_VX5_RESULTS_ENDPOINT').length > previousCount;
    };
    expect(await refetches(LIVE_GAMEWEEK)).toBe(true);
    jest.setSystemTime(TEST_NOW + timeAwayMs);
    const laterRefetches = [
      await refetches(NEXT_GAMEWEEK),
      await refetches(LIVE_GAMEWEEK),
      await refetches(NEXT_GAMEWEEK),
    ];
    expect([...laterRefetches, await refetches(LIVE_GAMEWEEK)]).toEqual([true, true, false, false]);
  });

  test('are stored after switching to another gameweek, without ending its loading state', async () => {
    const store = createResultsStore();
    const lateRequest = store.dispatch(updateLineupsResults(Sports.VexaloFootball));
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    await lateRequest;
    expect(store.getState().footballLineupsResultsScreen).toMatchObject({ loading: true });
    expect(store.getState().footballLineups.ids).toHaveLength(8);
  });

  test.each<[string, FootballLineupsResponse['rewards'], object]>([
    ['no list of rewards', null, { hasReward: false, cards: [], eth: 0 }],
    [
      'two boxes',
      [{ lineupId: 'l1', eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, probabilisticBundles: [{}, {}] }],
      {
        hasReward: true,
        cards: [],
        boxRewards: [
          { quality: 'PREMIUM', count: 1 },
          { quality: 'PREMIUM', count: 1 },
        ],
      },
    ],
    [
      'an empty reward',
      [{ lineupId: 'l1', eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 } }],
      { hasReward: false, boxRewards: [] },
    ],
  ])('have the right reward for a response with %s', (_, rewards, expected) => {
    const [lineup] = getFootballFullLineups(
      { lineups: [{ lineup: { LineupId: 'l1' } }], rewards },
      LIVE_GAMEWEEK,
      MARIE_SLUG,
    );
    expect(lineup?.reward).toMatchObject(expected);
    expect(lineup?.reward.boxRewards === undefined).toBe(rewards === null);
  });

  test('include the rewards that they won', async () => {
    const store = createResultsStore();
    await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
    const id = `${LIVE_GAMEWEEK.Id}-global-all_star-division-4--${MARIE_SLUG}-1`;
    expect(selectFootballLineupById(store.getState(), id)?.reward).toMatchObject({
      cards: [{ scarcity: 'RARE', tier: 1 }],
      hasReward: true,
    });
  });
});

test.each([Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball] as const)(
  'finishes loading without an error for a manager who has no %s lineups',
  async (sport) => {
    const store = createResultsStore();
    store.dispatch(setUser({ vexaloSlug: 'nina-valcroze' }));
    await store.dispatch(updateLineupsResults(sport));
    expect(selectLineupsScreenState(store.getState(), sport)).toMatchObject({ loading: false, hasFailed: false });
  },
);

test('ignores late responses for managers after another tournament was selected', () => {
  const store = createResultsStore();
  const createMeta = (requestId: string) => ({ arg: undefined, requestId });
  const respond = (requestId: string) => {
    const managersPerformance = [{ rank: 1, manager: { Slug: requestId, Nickname: requestId } }];
    const payload = { managersPerformance, timestamp: '' };
    store.dispatch(getManagersGameweekPerformance.fulfilled(payload, createMeta(requestId)));
    return selectManagersToDisplayLandingPage(store.getState()).map(({ manager }) => manager?.Slug);
  };
  store.dispatch(getManagersGameweekPerformance.pending(undefined, createMeta('first')));
  store.dispatch(setManagersSelectedTournament('all'));
  expect(respond('first')).toEqual([]);
  store.dispatch(getManagersGameweekPerformance.pending(undefined, createMeta('second')));
  store.dispatch(getManagersGameweekPerformance.rejected('', createMeta('first')));
  expect(store.getState().managers).toMatchObject({ isLoading: true, tournamentsResultsFetched: false });
  expect(respond('second')).toEqual(['second']);
});
