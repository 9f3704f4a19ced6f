import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import type { FootballLineupsAnswer } from '@/records/results';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { getFootballFullLineups } from './footballResults';
import { updateLineupsResults } from './lineupsOperations';
import { selectFootballLineupById, selectFootballLineupsResults, selectLineupsScreen } from './lineupsSelectors';
import { selectManagersToDisplayLandingPage } from './managersSelectors';
import { setManagersSelectedTournament } from './managersSlice';
import { getManagersGameweekPerformance } from './operationTypes';

const api = testApi();
const MARIE = 'marie-orvelin';

const storeAt = (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: MARIE }));
  store.dispatch(selectedGameweekChanged(gameweek));
  return store;
};

describe('the manager’s football lineups', () => {
  test('are asked for again after 20 seconds', async () => {
    const store = storeAt();
    const asks = async (after: number) => {
      jest.setSystemTime(TEST_NOW + after);
      const before = api.requests('GET_VX5_RESULTS_ENDPOINT').length;
      await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
      expect(store.getState().footballLineupsResultsScreen).toMatchObject({ loading: false, refreshing: false });
      return api.requests('GET_VX5_RESULTS_ENDPOINT').length - before;
    };
    expect([await asks(0), await asks(20_000), await asks(20_001)]).toEqual([1, 0, 1]);
    expect(selectFootballLineupsResults(store.getState(), MARIE)).toMatchObject({ lineupsCount: 8 });
  });

  test.each([
    ['come a last time once their gameweek is long over', 10 * ONE_DAY_AS_MS, ONE_MINUTE_AS_MS],
    ['come anew after an hour, and not at every step between two gameweeks', ONE_HOUR_AS_MS, 1000],
  ])('%s, though another one was opened before', async (_, away, pause) => {
    const store = storeAt();
    const asks = async (gameweek: typeof LIVE_GAMEWEEK) => {
      jest.setSystemTime(Date.now() + pause);
      store.dispatch(selectedGameweekChanged(gameweek));
      const before = api.requests('GET_VX5_RESULTS_ENDPOINT').length;
      await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
      return api.requests('GET_VX5_RESULTS_ENDPOINT').length > before;
    };
    expect(await asks(LIVE_GAMEWEEK)).toBe(true);
    jest.setSystemTime(TEST_NOW + away);
    const later = [await asks(NEXT_GAMEWEEK), await asks(LIVE_GAMEWEEK), await asks(NEXT_GAMEWEEK)];
    expect([...later, await asks(LIVE_GAMEWEEK)]).toEqual([true, true, false, false]);
  });

  test('of a gameweek that was left are kept, and end no waiting for those of the new one', async () => {
    const store = storeAt();
    const late = store.dispatch(updateLineupsResults(Sports.VexaloFootball));
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    await late;
    expect(store.getState().footballLineupsResultsScreen).toMatchObject({ loading: true });
    expect(store.getState().footballLineups.ids).toHaveLength(8);
  });

  test.each<[string, FootballLineupsAnswer['rewards'], object]>([
    ['no word of a reward', null, { hasReward: false, cards: [], eth: 0 }],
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
      'nothing won',
      [{ lineupId: 'l1', eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 } }],
      { hasReward: false, boxRewards: [] },
    ],
  ])('with %s', (_, rewards, expected) => {
    const [lineup] = getFootballFullLineups(
      { lineups: [{ lineup: { LineupId: 'l1' } }], rewards },
      LIVE_GAMEWEEK,
      MARIE,
    );
    expect(lineup?.reward).toMatchObject(expected);
    expect(lineup?.reward.boxRewards === undefined).toBe(rewards === null);
  });

  test('tell what they have won', async () => {
    const store = storeAt();
    await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
    const id = `${LIVE_GAMEWEEK.Id}-global-all_star-division-4--${MARIE}-1`;
    expect(selectFootballLineupById(store.getState(), id)?.reward).toMatchObject({
      cards: [{ scarcity: 'RARE', tier: 1 }],
      hasReward: true,
    });
  });
});

test.each([Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball] as const)(
  'who has no lineup in %s has an answer nevertheless',
  async (sport) => {
    const store = storeAt();
    store.dispatch(setUser({ vexaloSlug: 'nina-valcroze' }));
    await store.dispatch(updateLineupsResults(sport));
    expect(selectLineupsScreen(store.getState(), sport)).toMatchObject({ loading: false, hasFailed: false });
  },
);

test('managers of a list that was left don’t show under the new one', () => {
  const store = storeAt();
  const asked = (requestId: string) => ({ arg: undefined, requestId });
  const answer = (requestId: string) => {
    const managersPerformance = [{ rank: 1, manager: { Slug: requestId, Nickname: requestId } }];
    const payload = { managersPerformance, timestamp: '' };
    store.dispatch(getManagersGameweekPerformance.fulfilled(payload, asked(requestId)));
    return selectManagersToDisplayLandingPage(store.getState()).map(({ manager }) => manager?.Slug);
  };
  store.dispatch(getManagersGameweekPerformance.pending(undefined, asked('first')));
  store.dispatch(setManagersSelectedTournament('all'));
  expect(answer('first')).toEqual([]);
  store.dispatch(getManagersGameweekPerformance.pending(undefined, asked('second')));
  store.dispatch(getManagersGameweekPerformance.rejected('', asked('first')));
  expect(store.getState().managers).toMatchObject({ isLoading: true, tournamentsResultsFetched: false });
  expect(answer('second')).toEqual(['second']);
});
