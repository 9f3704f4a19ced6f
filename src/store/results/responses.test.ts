import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type {
  AmericanLineup,
  FootballLineup,
  FootballLineupsResponse,
  ManagerInTournamentRecord,
  AmericanLineupsResponse,
} from '@/records/results';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { buildGameweek, LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { fetchLeaderboard } from './leaderboardsOperations';
import { selectLeaderboardsData } from './leaderboardsSelectors';
import { updateLineupsResults } from './lineupsOperations';
import { getLineupId } from './lineupsReducers';
import {
  selectFootballLineupById,
  selectLineupResultsData,
  selectLineupsResultsCount,
  selectLineupsScreenState,
  type SportWithLineups,
} from './lineupsSelectors';
import { updateManagersSelectedTournament } from './managersChoices';
import { getManagersPerformance, getManagersWatchlists } from './managersOperations';
import { selectManagersPerformance } from './managersSelectors';

const api = testApi();
const MARIE_SLUG = 'marie-orvelin';
const originalFetch = globalThis.fetch;
afterEach(() => jest.restoreAllMocks());

const GAMEWEEK_BY_SPORT = {
  [Sports.VexaloFootball]: LIVE_GAMEWEEK,
  [Sports.VexaloBasketball]: buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z', {
    sport: Sports.VexaloBasketball,
  }),
  [Sports.VexaloBaseball]: buildGameweek(240, '2026-12-07T12:00Z', '2026-12-14T12:00Z', {
    sport: Sports.VexaloBaseball,
  }),
};
const SPORTS = Object.keys(GAMEWEEK_BY_SPORT) as SportWithLineups[];
const createStoreForSport = (sport: SportWithLineups) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: MARIE_SLUG }));
  store.dispatch(setGameweekCenterSport({ sport }));
  store.dispatch(selectedGameweekChanged(GAMEWEEK_BY_SPORT[sport]));
  return store;
};
type Store = ReturnType<typeof createStoreForSport>;

/** Changes the server's next response before it arrives. */
const changeNextResponse = <Data>(change: (response: Data) => object) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce(async (...request) =>
      Response.json(change(await (await originalFetch(...request)).json())),
    );

/** Number of lineups in the list as other users see it, which includes hidden ones. */
const countLineups = (store: Store) =>
  selectLineupResultsData(store.getState(), MARIE_SLUG, false).filter(
    (row) => typeof row === 'object' && row.type === 'fullLineup',
  ).length;
const getHeaderCount = (store: Store) => selectLineupsResultsCount(store.getState(), MARIE_SLUG);

test.each(SPORTS)(
  '%s: removes a lineup that is no longer in the response, and skips only malformed records',
  async (sport) => {
    const store = createStoreForSport(sport);
    await store.dispatch(updateLineupsResults(sport));
    const previousCount = countLineups(store);
    expect([previousCount > 1, getHeaderCount(store)]).toEqual([true, previousCount]);

    jest.setSystemTime(Date.now() + 30_000);
    changeNextResponse<FootballLineupsResponse & AmericanLineupsResponse>(
      ({ lineups, rewards, long_term_leagues, ...rest }) => {
        const [, secondLineup, ...otherLineups] = lineups ?? [];
        const lineupWithoutCards = { ...secondLineup, players: null, cards: null };
        const leagues = [null, ...(long_term_leagues ?? [])];
        return {
          ...rest,
          lineups: [null, lineupWithoutCards, ...otherLineups],
          rewards: [null, ...(rewards ?? [])],
          long_term_leagues: leagues,
        };
      },
    );
    await store.dispatch(updateLineupsResults(sport));
    expect([countLineups(store), getHeaderCount(store)]).toEqual([previousCount - 1, previousCount - 1]);
  },
);

test.each(SPORTS)('%s: keeps a lineup whose cards have no player, but drops the cards', async (sport) => {
  const store = createStoreForSport(sport);
  const cardsOf = ({ players, cards }: Partial<FootballLineup & AmericanLineup>) =>
    cards ?? [...(players?.rare_players ?? []), ...(players?.common_players ?? [])];
  changeNextResponse<FootballLineupsResponse & AmericanLineupsResponse>((response) => {
    const [lineup] = response.lineups!;
    for (const card of cardsOf(lineup!)) Object.assign(card, { player: null });
    return { ...response, lineups: [lineup] };
  });
  await store.dispatch(updateLineupsResults(sport));
  const { footballLineups, basketballLineups, baseballLineupsResults } = store.getState();
  const stored = [footballLineups, basketballLineups, baseballLineupsResults].flatMap(({ entities }) =>
    Object.values<Partial<FootballLineup & AmericanLineup>>(entities as never).map((lineup) => cardsOf(lineup).length),
  );
  expect(stored).toEqual([0]);
});

test('keeps the points of a card for a game whose record is missing', async () => {
  const store = createStoreForSport(Sports.VexaloBaseball);
  changeNextResponse<AmericanLineupsResponse>((response) => {
    const [card] = response.lineups![0]!.cards!;
    card!.games = [{ GameId: 'a', Score: 3 }, { GameId: 'b', Score: 4, game: card!.games![0]!.game }, {}];
    return response;
  });
  await store.dispatch(updateLineupsResults(Sports.VexaloBaseball));
  const [lineup] = Object.values(store.getState().baseballLineupsResults.entities);
  expect(lineup!.cards![0]!.games).toMatchObject([{ Score: 3 }, { Score: 4 }]);
});

test.each(SPORTS)('%s: fetches the lineups again if the first response omits them', async (sport) => {
  const store = createStoreForSport(sport);
  changeNextResponse(() => ({}));
  await store.dispatch(updateLineupsResults(sport));
  expect(selectLineupsScreenState(store.getState(), sport)).toMatchObject({ loading: false, hasFailed: false });
  await store.dispatch(updateLineupsResults(sport));
  expect(countLineups(store)).toBeGreaterThan(0);
});

test.each(SPORTS)('%s: keeps loaded lineups if a later response omits them', async (sport) => {
  const store = createStoreForSport(sport);
  await store.dispatch(updateLineupsResults(sport));
  const previousCount = countLineups(store);
  jest.setSystemTime(Date.now() + 30_000);
  changeNextResponse(() => ({}));
  await store.dispatch(updateLineupsResults(sport));
  expect([countLineups(store), getHeaderCount(store)]).toEqual([previousCount, previousCount]);
});

test('updates month-long leagues even without lineups in the gameweek, and keeps them if a response omits them', async () => {
  const store = createStoreForSport(Sports.VexaloFootball);
  const ranks = [];
  for (const rank of [8, 5, undefined]) {
    changeNextResponse<FootballLineupsResponse>(({ long_term_leagues }) => {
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

test.each(SPORTS)('%s: ignores an older response that arrives late', async (sport) => {
  const store = createStoreForSport(sport);
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(updateLineupsResults(sport));
  await responded;
  api.advance(3 * ONE_HOUR_AS_MS);
  await store.dispatch(updateLineupsResults(sport));
  const stored = () => {
    const { footballLineups, footballLineupsResults, longTermLeagues, ...state } = store.getState();
    const { basketballLineups, basketballLineupsRewards, baseballLineupsResults, baseballLineupsRewards } = state;
    const footballState = [footballLineups, footballLineupsResults, longTermLeagues];
    return [
      ...footballState,
      basketballLineups,
      basketballLineupsRewards,
      baseballLineupsResults,
      baseballLineupsRewards,
    ];
  };
  const newestState = stored();
  arrive();
  await lateRequest;
  expect(stored()).toEqual(newestState);
});

test("does not overwrite month-long leagues with a late response if another gameweek's lineups have updated them since", async () => {
  const store = createStoreForSport(Sports.VexaloFootball);
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  await responded;
  api.advance(3 * ONE_HOUR_AS_MS);
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await store.dispatch(updateLineupsResults(Sports.VexaloFootball));
  const { entities } = store.getState().longTermLeagues;
  expect(Object.keys(entities).length).toBeGreaterThan(0);
  arrive();
  await lateRequest;
  expect(store.getState().footballLineups.ids.length).toBeGreaterThan(0);
  expect(store.getState().longTermLeagues.entities).toMatchObject(entities);
});

test('skips records without a manager in rankings and watchlists', async () => {
  const store = createStoreForSport(Sports.VexaloFootball);
  await store.dispatch(updateGameweekTournaments());
  changeNextResponse<{ rankings: object[] }>(({ rankings, ...rest }) => ({
    ...rest,
    rankings: [null, {}, ...rankings],
  }));
  await store.dispatch(fetchLeaderboard());
  expect(selectLeaderboardsData(store.getState())).toHaveLength(50);

  await store.dispatch(getManagersWatchlists());
  changeNextResponse<{ managers: object[] }>(({ managers }) => ({ managers: [null, { rank: 1 }, ...managers] }));
  await store.dispatch(getManagersPerformance());
  const managers = selectManagersPerformance(store.getState());
  expect([managers.length > 0, managers.every(({ manager }) => manager)]).toEqual([true, true]);
});

test("shows the same score for a lineup in the watchlist and on its manager's page, whichever was fetched last", async () => {
  const store = createStoreForSport(Sports.VexaloFootball);
  await store.dispatch(updateGameweekTournaments());
  await store.dispatch(getManagersWatchlists());
  await store.dispatch(updateManagersSelectedTournament('-global-all_star-division-4'));
  const getWatchlistRows = () => selectManagersPerformance(store.getState()) as readonly ManagerInTournamentRecord[];
  // Picks a lineup whose score will still increase, because it has cards left to play.
  const { manager, lineup } = getWatchlistRows().find((row) => (row.lineup as FootballLineup).lineup.CardsLeft! > 2)!;
  store.dispatch(setUser({ vexaloSlug: manager!.Slug }));
  const getScores = () => {
    const listedLineup = getWatchlistRows().find((row) => row.manager!.Slug === manager!.Slug)!
      .lineup as FootballLineup;
    return [listedLineup.lineup.Score, selectFootballLineupById(store.getState(), getLineupId(lineup!))?.lineup.Score];
  };
  const seenScores = new Set<unknown>();
  for (const request of [updateLineupsResults(Sports.VexaloFootball), getManagersPerformance()]) {
    api.advance((seenScores.size + 1) * 3 * ONE_HOUR_AS_MS);
    await store.dispatch(request);
    const [listedScore, pageScore] = getScores();
    expect(listedScore).toBe(pageScore);
    seenScores.add(listedScore);
  }
  expect(seenScores.size).toBe(2);
});
