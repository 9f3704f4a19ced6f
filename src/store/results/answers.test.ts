import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type {
  AmericanLineup,
  FootballLineup,
  FootballLineupsAnswer,
  ManagerInTournamentRecord,
  AmericanLineupsAnswer,
} from '@/records/results';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { getLineupId } from './keepLineups';
import { fetchLeaderboard } from './leaderboardsOperations';
import { selectLeaderboardsData } from './leaderboardsSelectors';
import { updateLineupsResults } from './lineupsOperations';
import {
  selectFootballLineupById,
  selectLineupResultsData,
  selectLineupsResultsCount,
  selectLineupsScreen,
  type SportWithLineups,
} from './lineupsSelectors';
import { updateManagersSelectedTournament } from './managersChoices';
import { getManagersPerformance, getManagersWatchlists } from './managersOperations';
import { selectManagersPerformance } from './managersSelectors';

const api = testApi();
const MARIE = 'marie-orvelin';
const ask = globalThis.fetch;
afterEach(() => jest.restoreAllMocks());

const GAMEWEEKS = {
  [Sports.VexaloFootball]: LIVE_GAMEWEEK,
  [Sports.VexaloBasketball]: buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z', {
    sport: Sports.VexaloBasketball,
  }),
  [Sports.VexaloBaseball]: buildGameweek(240, '2026-12-07T12:00Z', '2026-12-14T12:00Z', {
    sport: Sports.VexaloBaseball,
  }),
};
const SPORTS = Object.keys(GAMEWEEKS) as SportWithLineups[];
const storeIn = (sport: SportWithLineups) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: MARIE }));
  store.dispatch(setGameweekCenterSport({ sport }));
  store.dispatch(selectedGameweekChanged(GAMEWEEKS[sport]));
  return store;
};
type Store = ReturnType<typeof storeIn>;

/** Of the next request: what the server says is changed on its way. */
const changeNext = <Answer>(change: (answer: Answer) => object) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce(async (...request) => Response.json(change(await (await ask(...request)).json())));

/** The next request is answered at once, and its answer arrives when the given function is called. */
const holdNext = () => {
  let release = () => {};
  const released = new Promise<void>((done) => (release = done));
  let note = () => {};
  const isAnswered = new Promise<void>((done) => (note = done));
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await ask(...request);
    note();
    await released;
    return answer;
  });
  return { release, isAnswered };
};

/** As others see them: nothing is hidden. */
const tiles = (store: Store) =>
  selectLineupResultsData(store.getState(), MARIE, false).filter(
    (row) => typeof row === 'object' && row.type === 'fullLineup',
  ).length;
const headerCount = (store: Store) => selectLineupsResultsCount(store.getState(), MARIE);

test.each(SPORTS)('%s: a lineup that is gone leaves the list, and an odd one costs only itself', async (sport) => {
  const store = storeIn(sport);
  await store.dispatch(updateLineupsResults(sport));
  const before = tiles(store);
  expect([before > 1, headerCount(store)]).toEqual([true, before]);

  jest.setSystemTime(Date.now() + 30_000);
  changeNext<FootballLineupsAnswer & AmericanLineupsAnswer>(({ lineups, rewards, long_term_leagues, ...rest }) => {
    const [, second, ...others] = lineups ?? [];
    const withoutCards = { ...second, players: null, cards: null };
    const leagues = [null, ...(long_term_leagues ?? [])];
    return {
      ...rest,
      lineups: [null, withoutCards, ...others],
      rewards: [null, ...(rewards ?? [])],
      long_term_leagues: leagues,
    };
  });
  await store.dispatch(updateLineupsResults(sport));
  expect([tiles(store), headerCount(store)]).toEqual([before - 1, before - 1]);
});

test.each(SPORTS)('%s: cards that name no player leave their lineup, which stays', async (sport) => {
  const store = storeIn(sport);
  const cardsOf = ({ players, cards }: Partial<FootballLineup & AmericanLineup>) =>
    cards ?? [...(players?.rare_players ?? []), ...(players?.common_players ?? [])];
  changeNext<FootballLineupsAnswer & AmericanLineupsAnswer>((answer) => {
    const [lineup] = answer.lineups!;
    for (const card of cardsOf(lineup!)) Object.assign(card, { player: null });
    return { ...answer, lineups: [lineup] };
  });
  await store.dispatch(updateLineupsResults(sport));
  const { footballLineups, basketballLineups, baseballLineupsResults } = store.getState();
  const kept = [footballLineups, basketballLineups, baseballLineupsResults].flatMap(({ entities }) =>
    Object.values<Partial<FootballLineup & AmericanLineup>>(entities as never).map((lineup) => cardsOf(lineup).length),
  );
  expect(kept).toEqual([0]);
});

test('a card keeps the points of a game that comes without its record', async () => {
  const store = storeIn(Sports.VexaloBaseball);
  changeNext<AmericanLineupsAnswer>((answer) => {
    const [card] = answer.lineups![0]!.cards!;
    card!.games = [{ GameId: 'a', Score: 3 }, { GameId: 'b', Score: 4, game: card!.games![0]!.game }, {}];
    return answer;
  });
  await store.dispatch(updateLineupsResults(Sports.VexaloBaseball));
  const [lineup] = Object.values(store.getState().baseballLineupsResults.entities);
  expect(lineup!.cards![0]!.games).toMatchObject([{ Score: 3 }, { Score: 4 }]);
});

test.each(SPORTS)('%s: lineups that an answer leaves out are none', async (sport) => {
  const store = storeIn(sport);
  changeNext(() => ({}));
  await store.dispatch(updateLineupsResults(sport));
  expect(selectLineupsScreen(store.getState(), sport)).toMatchObject({ loading: false, hasFailed: false });
  await store.dispatch(updateLineupsResults(sport));
  expect(tiles(store)).toBeGreaterThan(0);
});

test.each(SPORTS)('%s: lineups stay that an answer says nothing of', async (sport) => {
  const store = storeIn(sport);
  await store.dispatch(updateLineupsResults(sport));
  const before = tiles(store);
  jest.setSystemTime(Date.now() + 30_000);
  changeNext(() => ({}));
  await store.dispatch(updateLineupsResults(sport));
  expect([tiles(store), headerCount(store)]).toEqual([before, before]);
});

test('month-long leagues go on without lineups in the gameweek, and stay where an answer says nothing of them', async () => {
  const store = storeIn(Sports.VexaloFootball);
  const ranks = [];
  for (const rank of [8, 5, undefined]) {
    changeNext<FootballLineupsAnswer>(({ long_term_leagues }) => {
      const [league] = long_term_leagues!;
      Object.assign(league!.currentRanking.leaderboard, { rank });
      return rank ? { long_term_leagues: [league] } : {};
    });
    await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
    const leagues = Object.values(store.getState().longTermLeagues.entities);
    ranks.push(leagues.map(({ currentRanking }) => currentRanking.leaderboard.rank));
  }
  expect(ranks).toEqual([[8], [5], [5]]);
});

test.each(SPORTS)('%s: what was asked earlier and comes later changes nothing', async (sport) => {
  const store = storeIn(sport);
  const held = holdNext();
  const late = store.dispatch(updateLineupsResults(sport));
  await held.isAnswered;
  api.advance(3 * ONE_HOUR_AS_MS);
  await store.dispatch(updateLineupsResults(sport));
  const kept = () => {
    const { footballLineups, footballLineupsResults, longTermLeagues, ...state } = store.getState();
    const { basketballLineups, basketballLineupsRewards, baseballLineupsResults, baseballLineupsRewards } = state;
    const football = [footballLineups, footballLineupsResults, longTermLeagues];
    return [...football, basketballLineups, basketballLineupsRewards, baseballLineupsResults, baseballLineupsRewards];
  };
  const newest = kept();
  held.release();
  await late;
  expect(kept()).toEqual(newest);
});

test('a month-long league keeps what the lineups of another gameweek have told since', async () => {
  const store = storeIn(Sports.VexaloFootball);
  const held = holdNext();
  const late = store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  await held.isAnswered;
  api.advance(3 * ONE_HOUR_AS_MS);
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const { entities } = store.getState().longTermLeagues;
  expect(Object.keys(entities).length).toBeGreaterThan(0);
  held.release();
  await late;
  expect(store.getState().footballLineups.ids.length).toBeGreaterThan(0);
  expect(store.getState().longTermLeagues.entities).toMatchObject(entities);
});

test('a line that names nobody costs a ranking or a watchlist only itself', async () => {
  const store = storeIn(Sports.VexaloFootball);
  await store.dispatch(updateGameweekTournaments());
  changeNext<{ rankings: object[] }>(({ rankings, ...rest }) => ({ ...rest, rankings: [null, {}, ...rankings] }));
  await store.dispatch(fetchLeaderboard());
  expect(selectLeaderboardsData(store.getState())).toHaveLength(50);

  await store.dispatch(getManagersWatchlists());
  changeNext<{ managers: object[] }>(({ managers }) => ({ managers: [null, { rank: 1 }, ...managers] }));
  await store.dispatch(getManagersPerformance());
  const managers = selectManagersPerformance(store.getState());
  expect([managers.length > 0, managers.every(({ manager }) => manager)]).toEqual([true, true]);
});

test('a lineup has the same score among watched managers and on its own manager’s page, whichever was asked last', async () => {
  const store = storeIn(Sports.VexaloFootball);
  await store.dispatch(updateGameweekTournaments());
  await store.dispatch(getManagersWatchlists());
  await store.dispatch(updateManagersSelectedTournament('-global-all_star-division-4'));
  const entered = () => selectManagersPerformance(store.getState()) as readonly ManagerInTournamentRecord[];
  // His score is still to grow.
  const { manager, lineup } = entered().find((entry) => (entry.lineup as FootballLineup).lineup.CardsLeft! > 2)!;
  store.dispatch(setUser({ vexaloSlug: manager!.Slug }));
  const scores = () => {
    const shown = entered().find((entry) => entry.manager!.Slug === manager!.Slug)!.lineup as FootballLineup;
    return [shown.lineup.Score, selectFootballLineupById(store.getState(), getLineupId(lineup!))?.lineup.Score];
  };
  const seen = new Set<unknown>();
  for (const question of [updateLineupsResults(Sports.VexaloFootball), getManagersPerformance()]) {
    api.advance((seen.size + 1) * 3 * ONE_HOUR_AS_MS);
    await store.dispatch(question);
    const [inList, onPage] = scores();
    expect(inList).toBe(onPage);
    seen.add(inList);
  }
  expect(seen.size).toBe(2);
});
