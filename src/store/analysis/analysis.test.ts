import { GET_ALL_PERFORMERS_ENDPOINT, GET_GAMEWEEK_CENTER_IMPACT_PLAYERS } from '@/api/endpoints';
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
import type { PriceInfo } from '@/records/prices';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import { createStore } from '@/store/store';
import { profileLoaded } from '@/store/user/operationTypes';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { testApi } from '@/testing/testApi';
import { dropDebounced } from '@/utils/debounced';
import {
  refreshPerformers,
  reloadImpactPlayersForTournament,
  reloadPickScores,
  setPerformersPosition,
  updateImpactPlayers,
  updateImpactPlayerTournament,
  updatePerformers,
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
  selectGameOfPickScore,
  selectPickScoresAreNarrowed,
  selectPickScoreSelectedPositionsLabel,
} from './pickScoresSelectors';

const api = testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

const storeAt = (gameweek = LIVE_GAMEWEEK) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(gameweek));
  return store;
};
const DIVISION = '-global-all_star-division-5';

describe('performers', () => {
  test('are the manager’s own at first, in one page, and then all of them, 30 at a time', async () => {
    const store = storeAt();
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
    expect(store.getState().gameweekPerformers).toMatchObject({ endReached: false, more: 'failed' });
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(ids()).toHaveLength(90);
  });

  test('stand there once, though a live game moves them on to the next page', async () => {
    const store = storeAt();
    store.dispatch(setUserPlayersOnly(false));
    await store.dispatch(fetchGameweekPerformers());
    api.advance(ONE_HOUR_AS_MS / 2);
    await store.dispatch(fetchMoreGameweekPerformers());
    const { gameweekPerformersIds: ids } = store.getState().gameweekPerformers;
    expect(ids.length).toBeGreaterThan(30);
    expect(new Set(ids).size).toBe(ids.length);
  });

  test('go on behind a page of known ones, whom others have overtaken, until one is empty', async () => {
    const store = storeAt();
    store.dispatch(setUserPlayersOnly(false));
    let first: object[] = [];
    changeAnswer(GET_ALL_PERFORMERS_ENDPOINT, (performers) => (first = [...performers]));
    await store.dispatch(fetchGameweekPerformers());
    changeAnswer(GET_ALL_PERFORMERS_ENDPOINT, (performers) => performers.splice(0, 30, ...first));
    for (const _ of [2, 3]) await store.dispatch(fetchMoreGameweekPerformers());
    expect(store.getState().gameweekPerformers).toMatchObject({
      gameweekPerformersIds: { length: 60 },
      endReached: false,
    });
    expect(api.requests('GET_ALL_PERFORMERS_ENDPOINT').at(-1)?.path).toMatch(/90\/60$/);
    changeAnswer(GET_ALL_PERFORMERS_ENDPOINT, (performers) => performers.splice(0));
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(store.getState().gameweekPerformers).toMatchObject({ endReached: true, more: 'given' });
  });

  test('come anew while games are on, unless somebody has gone on to later ones', async () => {
    const store = storeAt();
    store.dispatch(setUserPlayersOnly(false));
    store.dispatch(setPerformersPosition(PlayerPositionsOptions.Defender));
    await store.dispatch(updatePerformers(() => true)); // back from the sheet, with the answer on its way
    const paths = () => api.requests('GET_ALL_PERFORMERS_ENDPOINT').map(({ path }) => path.replace(/.*all/, ''));
    const count = () => store.getState().gameweekPerformers.gameweekPerformersIds.length;
    while (!count()) await new Promise((done) => setTimeout(done, 20));
    await store.dispatch(fetchMoreGameweekPerformers());
    expect(paths()).toEqual(['/30/0', '/60/30']);

    jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
    await store.dispatch(updatePerformers(() => false));
    expect(count()).toBe(60);
    api.fault('GET_ALL_PERFORMERS_ENDPOINT', '500');
    await store.dispatch(updatePerformers(() => true));
    expect(count()).toBe(60);
    const pull = store.dispatch(refreshPerformers());
    await Promise.all([store.dispatch(fetchMoreGameweekPerformers()), pull]);
    expect(count()).toBe(30);
    expect(paths()).toEqual(['/30/0', '/60/30', '/30/0', '/30/0', '/90/60']);
  });

  test('of the filters that were left never mix with those of the new ones', async () => {
    const store = storeAt();
    store.dispatch(setUserPlayersOnly(false));
    await store.dispatch(fetchGameweekPerformers());
    const late = store.dispatch(fetchMoreGameweekPerformers());
    store.dispatch(setUserPlayersPosition(PlayerPositionsOptions.Goalkeeper));
    await Promise.all([late, store.dispatch(fetchGameweekPerformers())]);
    const { gameweekPerformersIds: ids, more, loading } = store.getState().gameweekPerformers;
    const positions = ids.map((id) => selectFootballPlayersStatsByGameById(store.getState(), id)?.position);
    expect(new Set(positions)).toEqual(new Set(['Goalkeeper']));
    expect([more, loading]).toEqual(['none', false]);
  });
});

describe('impact players', () => {
  const EVERYONE = { ...DEFAULT_IMPACT_PLAYERS_FILTERS, myPlayerOnly: false };
  const page = { divisionId: DIVISION };
  const tile = { ...page, isLandingPage: true, maxPlayers: 3 };
  const count = (store: ReturnType<typeof storeAt>) => store.getState().impactPlayers.ids.length;

  test('come 30 at a time; what the landing page asks for doesn’t count', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersFilters(EVERYONE));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    await store.dispatch(fetchImpactPlayersForCompetition(tile));
    expect(count(store)).toBe(30);
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    expect(count(store)).toBe(60);
    // Whoever comes back to a gameweek goes on where he was.
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    expect(count(store)).toBeGreaterThan(60);
  });

  test('go on behind a page with one of whom nothing is told', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersFilters(EVERYONE));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (answer) => delete answer.impact_players[0].player);
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    expect(store.getState().impactPlayers).toMatchObject({ ids: { length: 59 }, endReached: false });
  });

  test('go on behind a page of known ones, whom others have overtaken', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersFilters(EVERYONE));
    let first: object[] = [];
    changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (answer) => (first = answer.impact_players));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (answer) => (answer.impact_players = first));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    expect(store.getState().impactPlayers).toMatchObject({ ids: { length: 30 }, endReached: false });
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    expect(count(store)).toBe(60);
  });

  test('end where the server gives the same ones over and over', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersFilters(EVERYONE));
    let first: object[] = [];
    changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (answer) => (first = answer.impact_players));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    for (const _ of [2, 3]) {
      expect(store.getState().impactPlayers.endReached).toBe(false);
      changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (answer) => (answer.impact_players = first));
      await store.dispatch(fetchImpactPlayersForCompetition(page));
    }
    expect(store.getState().impactPlayers.endReached).toBe(true);
  });

  test('begin with the first player again in another order and in another tournament', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersFilters(EVERYONE));
    store.dispatch(setImpactPlayersSelectedTournament(DIVISION));
    for (const _ of [1, 2]) await store.dispatch(fetchImpactPlayersForCompetition(page));
    const scores = () =>
      selectSortedImpactPlayer(store.getState()).map(({ game_stats }) => game_stats?.stats?.VX5Score);
    const answered = async (length: number) => {
      while (store.getState().impactPlayers.answer !== 'given') await new Promise((done) => setTimeout(done, 20));
      expect(scores()).toHaveLength(length);
    };
    await answered(60);
    store.dispatch(setImpactPlayersSortOrder(ImpactPlayersSortOrder.SCORE_DESC));
    store.dispatch(reloadImpactPlayersForTournament(DIVISION));
    await answered(30);
    expect(scores()).toEqual(scores().toSorted((a = 0, b = 0) => b - a));
    store.dispatch(updateImpactPlayerTournament('-global-all_star-division-4'));
    await answered(30);
    expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(4);
    await store.dispatch(fetchImpactPlayersForCompetition({ divisionId: '-global-all_star-division-4' }));
    expect(scores().length).toBeGreaterThan(30);
    store.dispatch(updateImpactPlayerTournament('-global-all_star-division-4'));
    await answered(30);
  });

  test('come anew while games are on, unless somebody has gone on to later ones', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersFilters(EVERYONE));
    store.dispatch(setImpactPlayersSelectedTournament(DIVISION));
    await store.dispatch(updateImpactPlayers(() => true));
    await store.dispatch(fetchImpactPlayersForCompetition(page));
    await store.dispatch(updateImpactPlayers(() => true));
    const asked = () => api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length;
    expect([asked(), count(store)]).toEqual([2, 60]);
    jest.setSystemTime(Date.now() + ONE_HOUR_AS_MS);
    await store.dispatch(updateImpactPlayers(() => false));
    expect([asked(), count(store)]).toEqual([2, 60]);
    const getShown = () => selectSortedImpactPlayer(store.getState())[45];
    for (const _ of [1, 2]) await store.dispatch(updateImpactPlayers(() => false, getShown));
    expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(3);
    expect(count(store)).toBe(60);
    await store.dispatch(updateImpactPlayers(() => true));
    expect([asked(), count(store)]).toEqual([4, 30]);
    // Their sheets ask for what this list doesn't tell.
    expect(store.getState().footballPlayersStatsByGame.records).toEqual({});
  });

  test('are asked for also while those of the gameweek that was left are on their way', async () => {
    const store = storeAt();
    store.dispatch(setImpactPlayersSelectedTournament(DIVISION));
    const late = store.dispatch(updateImpactPlayers(() => true));
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    await store.dispatch(updateImpactPlayers(() => true));
    await late;
    expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(2);
    expect(store.getState().impactPlayers.answer).toBe('given');
  });

  test.each([
    ['a filter', setImpactPlayersFilters(EVERYONE)],
    ['the tournament', setImpactPlayersSelectedTournament('-global-all_star-division-4')],
    ['the gameweek', selectedGameweekChanged(NEXT_GAMEWEEK)],
  ])('that were asked for before %s changed are dropped', async (_, change) => {
    const store = storeAt();
    const late = store.dispatch(fetchImpactPlayersForCompetition(page));
    store.dispatch(change);
    await late;
    expect(count(store)).toBe(0);
    expect(store.getState().impactPlayers.answer).toBe('none');
  });

  test('are those of the favourite scarcity’s tournament, unless the gameweek has the chosen one', () => {
    const store = storeAt();
    const chosen = () => store.getState().impactPlayersPref.selectedTournamentShortId;
    const answer = (sport: Sports, ...shortIds: string[]) => {
      const scarcity = TradableUppercaseScarcities.Rare;
      const tournaments = shortIds.map((shortId) => ({ shortId, divisionId: shortId, sport })) as never;
      const arg = { gameweek: LIVE_GAMEWEEK, scarcity, sport };
      store.dispatch(fetchGameweekTournaments.fulfilled({ scarcity, tournaments }, { arg, requestId: '' }));
      return chosen();
    };
    store.dispatch(
      profileLoaded({ mainCurrency: Currencies.eur, priceInfo: null, scarcity: TradableUppercaseScarcities.Unique }),
    );
    expect(chosen()).toBe('-global-all_star-division-1');
    store.dispatch(setImpactPlayersSelectedTournament(DIVISION));
    expect(answer(Sports.VexaloFootball, 'other', DIVISION)).toBe(DIVISION);
    expect(answer(Sports.VexaloBasketball, '-champion_rare')).toBe(DIVISION);
    expect(answer(Sports.VexaloFootball, 'other')).toBe('-global-all_star-division-4');
  });
});

test('match-ups are kept for each club, game and gameweek', async () => {
  const store = storeAt(NEXT_GAMEWEEK);
  await store.dispatch(fetchMatchupsForLeague({ isLandingPage: true, maxPlayers: 3 }));
  expect(store.getState().matchups.ids).toHaveLength(3);
  await store.dispatch(fetchMatchupsForLeague({}));
  const { ids } = store.getState().matchups;
  expect(ids.length).toBeGreaterThan(20);
  expect(new Set(ids.map((id) => id.split('_')[1])).size).toBe(ids.length / 2);
  api.advance(9 * ONE_HOUR_AS_MS); // one game gives way to another
  await store.dispatch(fetchMatchupsForLeague({}));
  expect(store.getState().matchups.ids).toHaveLength(ids.length);
});

test.each([
  ['the gameweek was left', selectedGameweekChanged(NEXT_GAMEWEEK)],
  ['others were chosen', setMatchupsSelectedEligibleCompetition(['laliga'])],
])('match-ups that come late, after %s, say nothing of those that are wanted', async (_, change) => {
  const store = storeAt();
  const answer = () => store.getState().matchups.answer;
  const old = holdNextAnswer();
  const late = store.dispatch(fetchMatchupsForLeague({}));
  await old.given;
  store.dispatch(change);
  const { arrive } = holdNextAnswer();
  const next = store.dispatch(fetchMatchupsForLeague({}));
  old.arrive();
  await late;
  expect(answer()).toBe('awaited');
  arrive();
  await next;
  expect(answer()).toBe('given');
});

test('the clubs of the pick scores keep their games while the lineup builder shows another gameweek', async () => {
  const store = storeAt(NEXT_GAMEWEEK);
  await store.dispatch(fetchPickScores({}));
  for (const gameweek of [NEXT_GAMEWEEK, LIVE_GAMEWEEK]) await store.dispatch(updateTeamStats(gameweek));
  const games = selectAllPickScores(store.getState()).map(({ teamId }) =>
    selectGameOfPickScore(store.getState(), teamId),
  );
  expect(games).not.toContain(undefined);
});

describe('pick scores', () => {
  const CHOSEN = { ...DEFAULT_PICK_SCORES_FILTERS, footballPositions: [] };
  const ALL_POSITIONS = '&position=forward&position=midfielder&position=defender&position=goalkeeper';
  test.each<[string, Partial<PickScoresFilters>, string[], string]>([
    ['the filters of a new manager', DEFAULT_PICK_SCORES_FILTERS, ['allStar'], '&position=Forward'],
    ['every position', {}, [], ALL_POSITIONS],
    [
      'typed prices, of the kind that is shown',
      { floorPriceFilter: true, latestPriceFilter: true, latestPriceRange: ['0.05', '1&costTo=5'] },
      ['allStar', 'bundesliga'],
      `${ALL_POSITIONS}&latestValuationFrom=0.05&latestValuationTo=1%26costTo%3D5`,
    ],
    [
      'who is to start, in two competitions',
      { playerStatus: ['pick'], trustIndicator: ['high'] },
      ['bundesliga', 'laliga'],
      `${ALL_POSITIONS}&reliabilityLevel=high&projectionStatus=pick&cumulativeProbabilityFrom=0.5&cumulativeProbabilityTo=1&competitionsEligible=bundesliga&competitionsEligible=laliga`,
    ],
  ])('ask for %s', (_, filters, competitions, expected) => {
    const query = getPickScoresQuery({ ...CHOSEN, ...filters }, DEFAULT_PICK_SCORES_PREFERENCES, competitions);
    expect(query).toBe(`&costFrom=0&costTo=100&currency=eth${expected}`);
  });

  test('are asked for once after several changes of filters', async () => {
    const store = storeAt(NEXT_GAMEWEEK);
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

  test('of other filters than the chosen ones are dropped; their order and currency make no difference', async () => {
    const store = storeAt(NEXT_GAMEWEEK);
    store.dispatch(toggleLatestPriceFilter());
    const late = store.dispatch(fetchPickScores({ maxPlayers: 3 }));
    store.dispatch(toggleFootballPosition('Forward'));
    store.dispatch(reloadPickScores());
    await late;
    dropDebounced();
    expect(store.getState().pickScores.ids).toEqual([]);
    const other = store.dispatch(fetchPickScores({ maxPlayers: 3 }));
    store.dispatch(setCardsSortOrder(CardsSortOrders.Cost_ASC));
    store.dispatch(setPickScoresCurrency({ currency: 'eur', priceInfo: { eth: 1, eur: 2000 } }));
    await other;
    expect(store.getState().pickScores.ids).toHaveLength(3);
  });

  test('come whole, though the landing page asks for its own meanwhile', async () => {
    const store = storeAt(NEXT_GAMEWEEK);
    await Promise.all([store.dispatch(fetchPickScores({})), store.dispatch(fetchPickScores({ maxPlayers: 3 }))]);
    expect(store.getState().pickScores.ids.length).toBeGreaterThan(60);
  });

  test('count their filters and name their positions', () => {
    const store = storeAt();
    const shown = () => [countNbrFilters(store.getState()), selectPickScoreSelectedPositionsLabel(store.getState())];
    expect(shown()).toEqual([1, 'FOR']);
    store.dispatch(toggleFootballPosition('Goalkeeper'));
    store.dispatch(setCostRange([0, 90]));
    expect(shown()).toEqual([2, 'FOR, GK']);
    store.dispatch(toggleFootballPosition('Goalkeeper'));
    store.dispatch(toggleFootballPosition('Forward'));
    expect(shown()).toEqual([1, 'All positions']);
  });

  test('start with the manager’s currency and scarcity', () => {
    const store = storeAt();
    const load = (mainCurrency: Currencies, scarcity: TradableUppercaseScarcities) => {
      store.dispatch(profileLoaded({ mainCurrency, priceInfo: null, scarcity }));
      const { localCurrency, scarcities } = store.getState().pickScorePref.preferences;
      return [localCurrency, ...scarcities];
    };
    expect(load('eur', 'RARE')).toEqual(['eur', 'RARE']);
    expect(load('usd', 'UNIQUE')).toEqual(['usd', 'RARE']);
    expect(selectPickScoresAreNarrowed(store.getState())).toBe(false);
  });

  test('are filtered by the same prices in another currency', () => {
    const store = storeAt();
    const priceInfo = { eth: 1, eur: 2000 };
    const change = (currency: Currencies, rates: PriceInfo | null = priceInfo) => {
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
