import { Locales } from '@/constants/locales';
import type { PlayerDetailedStatsRecord } from '@/records/playerPage';
import type { PlayerRecord } from '@/records/players';
import { playersApi } from '@/store/players/playersApi';
import { createStore, type RootState } from '@/store/store';
import { setLocale, setMainCurrency, setScarcity, setSecondaryCurrency } from '@/store/user/userSlice';
import { getLiveMarketData, getPlayerStatsScores, getSimilarPlayers } from './operationTypes';
import * as page from './playerStatsPageSlice';
import * as select from './selectors';

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});
// Clears RTK Query's cache, whose timers would otherwise keep the tests running for minutes.
afterEach(() => void store.dispatch(playersApi.util.resetApiState()));
const selectForPage = <Value>(selector: (state: RootState, routeId: string) => Value, routeId = 'page') =>
  selector(store.getState(), routeId);

const PLAYER = { PlayerId: 'p1', Sport: 'vl_football', Age: 27, Position: 'Forward' } as const;
const AVERAGES = { avg_5: 40, avg_15: 52.5, avg_40: 50, gms_5: 0, gms_15: 12, gms_40: 30 };
/** Stores the player's information as if the page had fetched it. */
const receivePlayerInfo = (routeId?: string, player: Partial<PlayerRecord> = {}) => {
  const response = { player: { ...PLAYER, ...player }, averages: AVERAGES };
  return store.dispatch(playersApi.util.upsertQueryData('getPlayerInfo', { playerId: 'p1', routeId }, response));
};
const createMeta = (routeId = 'page') => ({ arg: { routeId }, requestId: '' });
const receiveScores = (data: PlayerDetailedStatsRecord, routeId = 'page') =>
  store.dispatch(getPlayerStatsScores.fulfilled({ data, routeId }, createMeta(routeId)));

test('keeps two pages of the same player separate, and ignores responses for a closed page', async () => {
  await receivePlayerInfo('page');
  await receivePlayerInfo('other');
  await receivePlayerInfo(); // a card's bottom sheet fetches the player without a page
  store.dispatch(page.setVX5ScoresFilters({ id: 'other', filters: { selectedTeam: 'arsenal-london' } }));
  store.dispatch(getPlayerStatsScores.pending(undefined, createMeta('other')));
  receiveScores({ stat_chart: [] });
  expect([selectForPage(select.selectVX5ScoreLoading), selectForPage(select.selectVX5ScoreLoading, 'other')]).toEqual([
    false,
    true,
  ]);
  expect([
    selectForPage(select.selectVX5ScoresActiveFilters),
    selectForPage(select.selectVX5ScoresActiveFilters, 'other'),
  ]).toEqual([0, 1]);
  store.dispatch(page.removePlayerStatsPage('page'));
  receiveScores({});
  store.dispatch(page.setVX5ScoreRefreshing({ id: 'page', vx5ScoreRefreshing: true }));
  expect(selectForPage(select.selectPlayerId)).toBeUndefined();
  const getPageIds = () => store.getState().playerStatsPage.ids;
  expect(getPageIds()).toEqual(['other']);

  // Information that arrives after its page has closed recreates the page's state, which is then removed with the
  // cached request.
  await receivePlayerInfo('page');
  store.dispatch(page.removePlayerStatsPage('other'));
  store.dispatch(playersApi.util.resetApiState());
  await new Promise(setImmediate);
  expect(getPageIds()).toEqual([]);
});

test.each([
  [16, [15, 18]],
  [27, [25, 29]],
  [44, [42, 45]],
  [undefined, [15, 45]],
])('compares a player aged %s with players aged %j', async (Age, ages) => {
  await receivePlayerInfo('page', { Age });
  expect(selectForPage(select.selectSimilarPlayersAge)).toEqual(ages);
  expect(selectForPage(select.selectSimilarPlayersFilters)).toMatchObject({
    averageFilter: 'L15',
    position: 'Forward',
    gamesPlayed5: [-1, 1],
    gamesPlayed15: [10, 14],
    qb15Range: [48, 56],
  });
});

test('shows the football page for a player without a sport', async () => {
  await receivePlayerInfo('page', { Sport: '' });
  expect(selectForPage(select.selectPlayerStatsSport)).toBe('vl_football');
});

test("keeps the page's selections and data when the player's information is fetched again", async () => {
  await receivePlayerInfo('page', { Sport: '' });
  const stats = [{}] as never;
  receiveScores({ stats });
  store.dispatch(page.setPriceTabScarcity({ id: 'page', priceScarcity: 'UNIQUE' }));
  await receivePlayerInfo('page', { Sport: 'vl_baseball' });
  expect(selectForPage(select.selectVX5Stats)).toEqual(stats);
  expect([selectForPage(select.selectSafePriceScarcity), selectForPage(select.selectPlayerStatsSport)]).toEqual([
    'UNIQUE',
    'vl_baseball',
  ]);
});

test('keeps the scores if a refresh fails, but clears the similar players when a new search starts', async () => {
  await receivePlayerInfo('page');
  const stats = [{}] as never;
  receiveScores({ stats });
  store.dispatch(page.setVX5ScoreRefreshing({ id: 'page', vx5ScoreRefreshing: true }));
  store.dispatch(getPlayerStatsScores.pending(undefined, createMeta()));
  store.dispatch(getPlayerStatsScores.rejected('Down', createMeta()));
  expect(selectForPage(select.selectVX5Stats)).toEqual(stats);
  expect([selectForPage(select.selectVX5ScoreLoading), selectForPage(select.selectVX5ScoreRefreshing)]).toEqual([
    false,
    false,
  ]);

  const players = ['a', 'b', 'a'].map((PlayerId) => ({ player: { PlayerId } }));
  store.dispatch(getSimilarPlayers.fulfilled({ routeId: 'page', players }, createMeta()));
  expect([selectForPage(select.selectSimilarPlayersNumber), selectForPage(select.selectSimilarPlayersLoading)]).toEqual(
    [2, false],
  );
  store.dispatch(getSimilarPlayers.pending(undefined, createMeta()));
  expect([selectForPage(select.selectSimilarPlayersNumber), selectForPage(select.selectSimilarPlayersLoading)]).toEqual(
    [0, true],
  );
});

test("uses the user's currencies and scarcity until others are selected on the page", async () => {
  await receivePlayerInfo('page');
  store.dispatch(setScarcity('RARE'));
  store.dispatch(setMainCurrency('eur'));
  store.dispatch(setSecondaryCurrency('eth'));
  const getSelectedPreferences = () => [
    selectForPage(select.selectOverviewCardScarcity),
    ...selectForPage(select.selectSafeMarketCurrencies),
  ];
  expect(getSelectedPreferences()).toEqual(['RARE', 'eur', 'eth']);
  store.dispatch(page.setOverviewCardScarcity({ id: 'page', overviewCardScarcity: 'UNIQUE' }));
  store.dispatch(page.setPlayerMarketCurrency({ id: 'page', marketCurrency: 'gbp' }));
  store.dispatch(setScarcity('LIMITED'));
  expect(getSelectedPreferences()).toEqual(['UNIQUE', 'gbp', 'eth']);
});

test('shows only auctions, only offers, or everything including instant buys', async () => {
  await receivePlayerInfo('page');
  const liveTransactions = ['auction', 'instant_buy', 'offer'].map((item_type) => ({ item_type })) as never;
  store.dispatch(getLiveMarketData.fulfilled({ liveTransactions, routeId: 'page' }, createMeta()));
  const counts = ([0, 1, 2] as const).map((liveTransactionsDisplayed) => {
    store.dispatch(page.setPlayerMarketLiveTransactionsDisplayed({ id: 'page', liveTransactionsDisplayed }));
    return selectForPage(select.selectFilteredLiveTransactions).length;
  });
  expect(counts).toEqual([3, 1, 1]);
});

describe('score filters', () => {
  test.each([
    [0, {}],
    [
      0,
      { inGameStatuses: ['started', 'subbedIn', 'benched', 'notInSquad'], gameLocation: 'home', position: 'Forward' },
    ],
    [4, { inGameStatuses: ['benched'], selectedTeam: 'a', selectedCompetition: 'b', selectedFieldPosition: 'c' }],
  ] as const)('count %i as active for %j', async (count, filters) => {
    await receivePlayerInfo('page');
    store.dispatch(page.setVX5ScoresFilters({ id: 'page', filters: filters as never }));
    expect(selectForPage(select.selectVX5ScoresActiveFilters)).toBe(count);
  });

  test('offer all options from past responses, in the current language', async () => {
    await receivePlayerInfo('page');
    receiveScores({
      competitions: [
        { name: 'Cup', value: 'cup' },
        { name: '', value: '' },
      ],
      all_positions: ['', ' ', 'Centre Goalkeeper', 'Sweeper'].map((value) => ({ value })),
    });
    const getNames = (options: { name: string }[]) => options.map(({ name }) => name);
    expect(getNames(selectForPage(select.selectVX5ScoresCompetitions))).toEqual(['All competitions', 'Cup']);
    expect(getNames(selectForPage(select.selectVX5ScoresFieldPositions))).toEqual(['Goalkeeper', 'Sweeper']);
    expect(selectForPage(select.selectVX5ScoresSelectedFieldPositionLabel)).toBe('All field positions');
    store.dispatch(page.setVX5ScoresFilters({ id: 'page', filters: { selectedCompetition: 'cup' } }));
    receiveScores({ competitions: [] }); // a shorter period may have no competitions
    store.dispatch(page.markVX5ScoresAsOutdated('page'));
    store.dispatch(getPlayerStatsScores.rejected('Down', createMeta()));
    expect(selectForPage(select.selectVX5ScoresSelectedCompetitionName)).toBe('Cup');
    store.dispatch(setLocale(Locales.fr));
    expect(getNames(selectForPage(select.selectVX5ScoresTeams))).toEqual(['Toutes les équipes']);
  });
});

test('bases the score axis on the lowest and highest score in baseball, and on a fixed range in other sports', async () => {
  const stat_chart = [-3, 31, 12].map((y) => ({ y })) as never;
  const ranges: unknown[] = [];
  for (const Sport of ['vl_football', 'vl_basketball', 'vl_baseball'] as const) {
    await receivePlayerInfo('page', { Sport });
    receiveScores({ stat_chart });
    ranges.push(selectForPage(select.selectMaxValuesForVX5ScoreGraph));
  }
  expect(ranges).toEqual([
    [0, 100],
    [-10, 100],
    [-3, 31],
  ]);
});
