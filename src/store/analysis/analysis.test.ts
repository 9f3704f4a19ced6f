import {
  GET_ALL_PERFORMERS_ENDPOINT,
  GET_GAMEWEEK_CENTER_IMPACT_PLAYERS,
  GET_LINEUP_BUILDER_GAMES_ODDS,
} from '@/api/endpoints';
import {
  ImpactPlayersSortOrder,
  CardsSortOrders,
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_PICK_SCORES_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
} from '@/constants/analysis';
import { Currencies } from '@/constants/currencies';
import { PlayerPositionsOptions } from '@/constants/positions';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { PickScoresFilters } from '@/records/analysis';
import type { EthExchangeRates } from '@/records/prices';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateTeamStats } from '@/store/lineupBuilder/teamStats';
import { createStore } from '@/store/store';
import { profileLoaded } from '@/store/user/operationTypes';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { cancelDebouncedCalls } from '@/utils/debounce';
import {
  refreshPerformers,
  reloadImpactPlayersForTournament,
  reloadPickScores,
  setPerformersPosition,
  fetchImpactPlayersIfOutdated,
  updateImpactPlayerTournament,
  fetchPerformersIfOutdated,
} from './choices';
import { setUserPlayersOnly, setUserPlayersPosition } from './gameweekPerformersSlice';
import {
  setImpactPlayersFilters,
  setImpactPlayersSelectedTournament,
  setImpactPlayersSortOrder,
} from './impactPlayersPrefSlice';
import { selectSortedImpactPlayer } from './impactPlayersSelectors';
import { setMatchupsSelectedEligibleCompetition } from './matchupsPrefSlice';
import {
  debouncedGetPickScores,
  fetchGameweekPerformers,
  fetchImpactPlayersForCompetition,
  fetchMatchupsForLeague,
  fetchMoreGameweekPerformers,
  fetchPickScores,
} from './operations';
import {
  setCardsSortOrder,
  setCostRange,
  setPickScoresCurrency,
  toggleFootballPosition,
  toggleLatestPriceFilter,
} from './pickScorePrefSlice';
import { getPickScoresQuery } from './pickScoresQuery';
import {
  countNbrFilters,
  selectAllPickScores,
  selectGameOfTeam,
  selectArePickScoresFiltered,
  selectPickScoreSelectedPositionsLabel,
} from './pickScoresSelectors';

const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const createStoreForGameweek = (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(gameweek));
  return store;
};
const TOURNAMENT_SHORT_ID = '-global-all_star-division-5';

describe('performers', () => {
  test('are loaded in one page for the user’s own players, and in pages of 30 for all players', async () => {
    const store = createStoreForGameweek();
    const ids = () => store.getState().gameweekPerformers.gameweekPerformersIds;
    await store.dispatch(fetchGameweekPerformers());
    expect(ids().length).toBeGreaterThan(20);
    expect(selectFootballPlayersStatsByGameById(store.getState(), ids()[0] ?? '')?.VX5Score).toBeGreaterThan(50);
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(api.requests('GET_ALL_PERFORMERS_ENDPOINT')).toEqual([]);

    store.dispatch(setUserPlayersOnly(false));
    await store.dispatch(fetchGameweekPerformers());
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(new Set(ids()).size).toBe(60);
    api.fault('GET_ALL_PERFORMERS_ENDPOINT', '500');
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(ids()).toHaveLength(60);
    expect(store.getState().gameweekPerformers).toMatchObject({ endReached: false, nextPageStatus: 'failed' });
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(ids()).toHaveLength(90);
  });

  test('are listed once even if a live game moves them to the next page', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setUserPlayersOnly(false));
    await store.dispatch(fetchGameweekPerformers());
    api.advance(ONE_HOUR_AS_MS / 2);
    await store.dispatch(fetchMoreGameweekPerformers());
    const { gameweekPerformersIds: ids } = store.getState().gameweekPerformers;
    expect(ids.length).toBeGreaterThan(30);
    expect(new Set(ids).size).toBe(ids.length);
  });

  test('keep loading after a page of duplicates, until a page is empty', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setUserPlayersOnly(false));
    let firstPage: object[] = [];
    changeResponse(GET_ALL_PERFORMERS_ENDPOINT, (performers) => (firstPage = [...performers]));
    await store.dispatch(fetchGameweekPerformers());
    changeResponse(GET_ALL_PERFORMERS_ENDPOINT, (performers) => performers.splice(0, 30, ...firstPage));
    for (const _ of [2, 3]) await store.dispatch(fetchMoreGameweekPerformers());
    expect(store.getState().gameweekPerformers).toMatchObject({
      gameweekPerformersIds: { length: 60 },
      endReached: false,
    });
    expect(api.requests('GET_ALL_PERFORMERS_ENDPOINT').at(-1)?.path).toMatch(/90\/60$/);
    changeResponse(GET_ALL_PERFORMERS_ENDPOINT, (performers) => performers.splice(0));
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(store.getState().gameweekPerformers).toMatchObject({ endReached: true, nextPageStatus: 'succeeded' });
  });

  test('are refetched during games unless the user has scrolled to later pages', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setUserPlayersOnly(false));
    store.dispatch(setPerformersPosition(PlayerPositionsOptions.Defender));
    // Does nothing because the request for the new position is still pending.
    await store.dispatch(fetchPerformersIfOutdated(() => true));
    const getRequestPaths = () =>
      api.requests('GET_ALL_PERFORMERS_ENDPOINT').map(({ path }) => path.replace(/.*all/, ''));
    const countPlayers = () => store.getState().gameweekPerformers.gameweekPerformersIds.length;
    while (!countPlayers()) await new Promise((done) => setTimeout(done, 20));
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(getRequestPaths()).toEqual(['/30/0', '/60/30']);

    jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
    await store.dispatch(fetchPerformersIfOutdated(() => false));
    expect(countPlayers()).toBe(60);
    api.fault('GET_ALL_PERFORMERS_ENDPOINT', '500');
    await store.dispatch(fetchPerformersIfOutdated(() => true));
    expect(countPlayers()).toBe(60);
    const refreshRequest = store.dispatch(refreshPerformers());
    await Promise.all([store.dispatch(fetchMoreGameweekPerformers()), refreshRequest]);
    expect(countPlayers()).toBe(30);
    expect(getRequestPaths()).toEqual(['/30/0', '/60/30', '/30/0', '/30/0', '/90/60']);
  });

  test('are discarded if the filters changed during the request', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setUserPlayersOnly(false));
    await store.dispatch(fetchGameweekPerformers());
    const lateRequest = store.dispatch(fetchMoreGameweekPerformers());
    store.dispatch(setUserPlayersPosition(PlayerPositionsOptions.Goalkeeper));
    await Promise.all([lateRequest, store.dispatch(fetchGameweekPerformers())]);
    const { gameweekPerformersIds: ids, nextPageStatus, loading } = store.getState().gameweekPerformers;
    const positions = ids.map((id) => selectFootballPlayersStatsByGameById(store.getState(), id)?.position);
    expect(new Set(positions)).toEqual(new Set(['Goalkeeper']));
    expect([nextPageStatus, loading]).toEqual(['idle', false]);
  });
});

describe('impact players', () => {
  const ALL_PLAYERS_FILTERS = { ...DEFAULT_IMPACT_PLAYERS_FILTERS, myPlayerOnly: false };
  const listOptions = { divisionId: TOURNAMENT_SHORT_ID };
  const tileOptions = { ...listOptions, isLandingPage: true, maxPlayers: 3 };
  const countPlayers = (store: ReturnType<typeof createStoreForGameweek>) => store.getState().impactPlayers.ids.length;

  test('are loaded in pages of 30, even if the landing page fetches its own in between', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersFilters(ALL_PLAYERS_FILTERS));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    await store.dispatch(fetchImpactPlayersForCompetition(tileOptions));
    expect(countPlayers(store)).toBe(30);
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    expect(countPlayers(store)).toBe(60);
    // After returning to a gameweek, loading continues with its next page.
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    expect(countPlayers(store)).toBeGreaterThan(60);
  });

  test('keep loading after a page with an invalid row', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersFilters(ALL_PLAYERS_FILTERS));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (result) => delete result.impact_players[0].player);
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    expect(store.getState().impactPlayers).toMatchObject({ ids: { length: 59 }, endReached: false });
  });

  test('keep loading after a page of duplicates', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersFilters(ALL_PLAYERS_FILTERS));
    let firstPage: object[] = [];
    changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (result) => (firstPage = result.impact_players));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (result) => (result.impact_players = firstPage));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    expect(store.getState().impactPlayers).toMatchObject({ ids: { length: 30 }, endReached: false });
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    expect(countPlayers(store)).toBe(60);
  });

  test('stop loading when the server keeps returning the same page', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersFilters(ALL_PLAYERS_FILTERS));
    let firstPage: object[] = [];
    changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (result) => (firstPage = result.impact_players));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    for (const _ of [2, 3]) {
      expect(store.getState().impactPlayers.endReached).toBe(false);
      changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (result) => (result.impact_players = firstPage));
      await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    }
    expect(store.getState().impactPlayers.endReached).toBe(true);
  });

  test('are reloaded from the first page after the sort order or the tournament changes', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersFilters(ALL_PLAYERS_FILTERS));
    store.dispatch(setImpactPlayersSelectedTournament(TOURNAMENT_SHORT_ID));
    for (const _ of [1, 2]) await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    const getScores = () =>
      selectSortedImpactPlayer(store.getState()).map(({ game_stats }) => game_stats?.stats?.VX5Score);
    const expectLoaded = async (length: number) => {
      while (store.getState().impactPlayers.status !== 'succeeded') await new Promise((done) => setTimeout(done, 20));
      expect(getScores()).toHaveLength(length);
    };
    await expectLoaded(60);
    store.dispatch(setImpactPlayersSortOrder(ImpactPlayersSortOrder.SCORE_DESC));
    store.dispatch(reloadImpactPlayersForTournament(TOURNAMENT_SHORT_ID));
    await expectLoaded(30);
    expect(getScores()).toEqual(getScores().toSorted((a = 0, b = 0) => b - a));
    store.dispatch(updateImpactPlayerTournament('-global-all_star-division-4'));
    await expectLoaded(30);
    expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(4);
    await store.dispatch(fetchImpactPlayersForCompetition({ divisionId: '-global-all_star-division-4' }));
    expect(getScores().length).toBeGreaterThan(30);
    store.dispatch(updateImpactPlayerTournament('-global-all_star-division-4'));
    await expectLoaded(30);
  });

  test('are refetched during games, keeping later pages if the user has scrolled to them', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersFilters(ALL_PLAYERS_FILTERS));
    store.dispatch(setImpactPlayersSelectedTournament(TOURNAMENT_SHORT_ID));
    await store.dispatch(fetchImpactPlayersIfOutdated(() => true));
    await store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    await store.dispatch(fetchImpactPlayersIfOutdated(() => true));
    const countRequests = () => api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length;
    expect([countRequests(), countPlayers(store)]).toEqual([2, 60]);
    jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
    await store.dispatch(fetchImpactPlayersIfOutdated(() => false));
    expect([countRequests(), countPlayers(store)]).toEqual([2, 60]);
    const getVisiblePlayer = () => selectSortedImpactPlayer(store.getState())[45];
    for (const _ of [1, 2]) await store.dispatch(fetchImpactPlayersIfOutdated(() => false, getVisiblePlayer));
    expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(3);
    expect(countPlayers(store)).toBe(60);
    await store.dispatch(fetchImpactPlayersIfOutdated(() => true));
    expect([countRequests(), countPlayers(store)]).toEqual([4, 30]);
    // No stats are stored, because impact players only update stats that are already cached.
    expect(store.getState().footballPlayersStatsByGame.records).toEqual({});
  });

  test('are fetched for a new gameweek while the request for the previous one is pending', async () => {
    const store = createStoreForGameweek();
    store.dispatch(setImpactPlayersSelectedTournament(TOURNAMENT_SHORT_ID));
    const lateRequest = store.dispatch(fetchImpactPlayersIfOutdated(() => true));
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    await store.dispatch(fetchImpactPlayersIfOutdated(() => true));
    await lateRequest;
    expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(2);
    expect(store.getState().impactPlayers.status).toBe('succeeded');
  });

  test.each([
    ['a filter', setImpactPlayersFilters(ALL_PLAYERS_FILTERS)],
    ['the tournament', setImpactPlayersSelectedTournament('-global-all_star-division-4')],
    ['the gameweek', selectedGameweekChanged(NEXT_GAMEWEEK)],
  ])('are discarded if %s changed during the request', async (_, change) => {
    const store = createStoreForGameweek();
    const lateRequest = store.dispatch(fetchImpactPlayersForCompetition(listOptions));
    store.dispatch(change);
    await lateRequest;
    expect(countPlayers(store)).toBe(0);
    expect(store.getState().impactPlayers.status).toBe('idle');
  });

  test('belong to the selected tournament if it is available, otherwise to the one for the user’s favorite scarcity', () => {
    const store = createStoreForGameweek();
    const getSelectedShortId = () => store.getState().impactPlayersPref.selectedTournamentShortId;
    const result = (sport: Sports, ...shortIds: string[]) => {
      const scarcity = TradableUppercaseScarcities.Rare;
      const tournaments = shortIds.map((shortId) => ({ shortId, divisionId: shortId, sport })) as never;
      const arg = { gameweek: LIVE_GAMEWEEK, scarcity, sport };
      store.dispatch(fetchGameweekTournaments.fulfilled({ scarcity, tournaments }, { arg, requestId: '' }));
      return getSelectedShortId();
    };
    store.dispatch(
      profileLoaded({ mainCurrency: Currencies.eur, priceInfo: null, scarcity: TradableUppercaseScarcities.Unique }),
    );
    expect(getSelectedShortId()).toBe('-global-all_star-division-1');
    store.dispatch(setImpactPlayersSelectedTournament(TOURNAMENT_SHORT_ID));
    expect(result(Sports.VexaloFootball, 'other', TOURNAMENT_SHORT_ID)).toBe(TOURNAMENT_SHORT_ID);
    expect(result(Sports.VexaloBasketball, '-champion_rare')).toBe(TOURNAMENT_SHORT_ID);
    expect(result(Sports.VexaloFootball, 'other')).toBe('-global-all_star-division-4');
  });
});

test('match-ups are stored by club, game and gameweek', async () => {
  const store = createStoreForGameweek(NEXT_GAMEWEEK);
  await store.dispatch(fetchMatchupsForLeague({ isLandingPage: true, maxPlayers: 3 }));
  expect(store.getState().matchups.ids).toHaveLength(3);
  await store.dispatch(fetchMatchupsForLeague({}));
  const { ids } = store.getState().matchups;
  expect(ids.length).toBeGreaterThan(20);
  expect(new Set(ids.map((id) => id.split('_')[1])).size).toBe(ids.length / 2);
  api.advance(9 * ONE_HOUR_AS_MS);
  await store.dispatch(fetchMatchupsForLeague({}));
  expect(store.getState().matchups.ids).toHaveLength(ids.length);
});

test.each([
  ['a change of gameweek', selectedGameweekChanged(NEXT_GAMEWEEK)],
  ['a change of competitions', setMatchupsSelectedEligibleCompetition(['laliga'])],
])('match-ups that arrive after %s don’t change the status of the new request', async (_, change) => {
  const store = createStoreForGameweek();
  const result = () => store.getState().matchups.status;
  const oldResponse = holdNextResponse();
  const lateRequest = store.dispatch(fetchMatchupsForLeague({}));
  await oldResponse.responded;
  store.dispatch(change);
  const { arrive } = holdNextResponse();
  const newRequest = store.dispatch(fetchMatchupsForLeague({}));
  oldResponse.arrive();
  await lateRequest;
  expect(result()).toBe('pending');
  arrive();
  await newRequest;
  expect(result()).toBe('succeeded');
});

test('pick scores keep their clubs’ games while the lineup builder shows another gameweek', async () => {
  const store = createStoreForGameweek(NEXT_GAMEWEEK);
  await store.dispatch(fetchPickScores({}));
  for (const gameweek of [NEXT_GAMEWEEK, LIVE_GAMEWEEK]) await store.dispatch(updateTeamStats(gameweek));
  const games = selectAllPickScores(store.getState()).map(({ teamId }) => selectGameOfTeam(store.getState(), teamId));
  expect(games).not.toContain(undefined);
});

test('odds are fetched again on the next visit if there were none', async () => {
  const store = createStoreForGameweek(NEXT_GAMEWEEK);
  changeResponse(GET_LINEUP_BUILDER_GAMES_ODDS, (response) => (response.odds = {}));
  for (const _ of [1, 2, 3]) await store.dispatch(updateTeamStats(NEXT_GAMEWEEK));
  expect(api.requests('GET_LINEUP_BUILDER_GAMES_ODDS')).toHaveLength(2);
});

describe('pick scores', () => {
  const BASE_FILTERS = { ...DEFAULT_PICK_SCORES_FILTERS, footballPositions: [] };
  const ALL_POSITIONS_QUERY = '&position=forward&position=midfielder&position=defender&position=goalkeeper';
  test.each<[string, Partial<PickScoresFilters>, string[], string]>([
    ['the default filters', DEFAULT_PICK_SCORES_FILTERS, ['allStar'], '&position=Forward'],
    ['all positions', {}, [], ALL_POSITIONS_QUERY],
    [
      'the typed range of the displayed price only',
      { floorPriceFilter: true, latestPriceFilter: true, latestPriceRange: ['0.05', '1&costTo=5'] },
      ['allStar', 'bundesliga'],
      `${ALL_POSITIONS_QUERY}&latestValuationFrom=0.05&latestValuationTo=1%26costTo%3D5`,
    ],
    [
      'playing status, reliability and two competitions',
      { playerStatus: ['pick'], trustIndicator: ['high'] },
      ['bundesliga', 'laliga'],
      `${ALL_POSITIONS_QUERY}&reliabilityLevel=high&projectionStatus=pick&cumulativeProbabilityFrom=0.5&cumulativeProbabilityTo=1&competitionsEligible=bundesliga&competitionsEligible=laliga`,
    ],
  ])('are queried by %s', (_, filters, competitions, expectedQuery) => {
    const query = getPickScoresQuery({ ...BASE_FILTERS, ...filters }, DEFAULT_PICK_SCORES_PREFERENCES, competitions);
    expect(query).toBe(`&costFrom=0&costTo=100&currency=eth${expectedQuery}`);
  });

  test('are fetched once after several quick filter changes', async () => {
    const store = createStoreForGameweek(NEXT_GAMEWEEK);
    for (const cost of [10, 20, 30]) {
      store.dispatch(setCostRange([cost, 100]));
      store.dispatch(debouncedGetPickScores());
      await new Promise((done) => setTimeout(done, 200));
    }
    expect(api.requests('GET_GAMEWEEK_CENTER_PICK_SCORES')).toHaveLength(0);
    while (!store.getState().pickScores.ids.length) await new Promise((done) => setTimeout(done, 50));
    expect(api.requests('GET_GAMEWEEK_CENTER_PICK_SCORES')).toHaveLength(1);
    expect(store.getState().pickScores.ids.length).toBeGreaterThan(60);
  });

  test('are discarded if a filter changes during the request, but not if only the sort order or the currency does', async () => {
    const store = createStoreForGameweek(NEXT_GAMEWEEK);
    store.dispatch(toggleLatestPriceFilter());
    const lateRequest = store.dispatch(fetchPickScores({ maxPlayers: 3 }));
    store.dispatch(toggleFootballPosition('Forward'));
    store.dispatch(reloadPickScores());
    await lateRequest;
    cancelDebouncedCalls();
    expect(store.getState().pickScores.ids).toEqual([]);
    const secondRequest = store.dispatch(fetchPickScores({ maxPlayers: 3 }));
    store.dispatch(setCardsSortOrder(CardsSortOrders.Cost_ASC));
    store.dispatch(setPickScoresCurrency({ currency: 'eur', priceInfo: { eth: 1, eur: 2000 } }));
    await secondRequest;
    expect(store.getState().pickScores.ids).toHaveLength(3);
  });

  test('are complete even if the landing page fetches its own at the same time', async () => {
    const store = createStoreForGameweek(NEXT_GAMEWEEK);
    await Promise.all([store.dispatch(fetchPickScores({})), store.dispatch(fetchPickScores({ maxPlayers: 3 }))]);
    expect(store.getState().pickScores.ids.length).toBeGreaterThan(60);
  });

  test('have a label with the selected positions and a count of the active filters', () => {
    const store = createStoreForGameweek();
    const getFilterSummary = () => [
      countNbrFilters(store.getState()),
      selectPickScoreSelectedPositionsLabel(store.getState()),
    ];
    expect(getFilterSummary()).toEqual([1, 'FOR']);
    store.dispatch(toggleFootballPosition('Goalkeeper'));
    store.dispatch(setCostRange([0, 90]));
    expect(getFilterSummary()).toEqual([2, 'FOR, GK']);
    store.dispatch(toggleFootballPosition('Goalkeeper'));
    store.dispatch(toggleFootballPosition('Forward'));
    expect(getFilterSummary()).toEqual([1, 'All positions']);
  });

  test('use the user’s currency and scarcity by default', () => {
    const store = createStoreForGameweek();
    const loadProfile = (mainCurrency: Currencies, scarcity: TradableUppercaseScarcities) => {
      store.dispatch(profileLoaded({ mainCurrency, priceInfo: null, scarcity }));
      const { localCurrency, scarcities } = store.getState().pickScorePref.preferences;
      return [localCurrency, ...scarcities];
    };
    expect(loadProfile('eur', 'RARE')).toEqual(['eur', 'RARE']);
    expect(loadProfile('usd', 'UNIQUE')).toEqual(['usd', 'RARE']);
    expect(selectArePickScoresFiltered(store.getState())).toBe(false);
  });

  test('keep equivalent price ranges when the currency changes', () => {
    const store = createStoreForGameweek();
    const priceInfo = { eth: 1, eur: 2000 };
    const change = (currency: Currencies, rates: EthExchangeRates | null = priceInfo) => {
      store.dispatch(setPickScoresCurrency({ currency, priceInfo: rates }));
      const { filters, preferences } = store.getState().pickScorePref;
      return [preferences.localCurrency, ...filters.latestPriceRange];
    };
    expect(change('eur')).toEqual(['eur', '0', '1']);
    store.dispatch(toggleLatestPriceFilter());
    expect(change('eur')).toEqual(['eur', '0', '5000']);
    expect(change('eth', null)).toEqual(['eur', '0', '5000']);
    expect(change('eth')).toEqual(['eth', '0', '2.5']);
  });
});
