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
// The request cache would keep the answers for minutes, and the tests with them.
afterEach(() => void store.dispatch(playersApi.util.resetApiState()));
const now = <Value>(selector: (state: RootState, routeId: string) => Value, routeId = 'page') =>
  selector(store.getState(), routeId);

const PLAYER = { PlayerId: 'p1', Sport: 'vl_football', Age: 27, Position: 'Forward' } as const;
const AVERAGES = { avg_5: 40, avg_15: 52.5, avg_40: 50, gms_5: 0, gms_15: 12, gms_40: 30 };
/** The player's information comes, for the page of that key. */
const open = (routeId?: string, player: Partial<PlayerRecord> = {}) => {
  const answer = { player: { ...PLAYER, ...player }, averages: AVERAGES };
  return store.dispatch(playersApi.util.upsertQueryData('getPlayerInfo', { playerId: 'p1', routeId }, answer));
};
const about = (routeId = 'page') => ({ arg: { routeId }, requestId: '' });
const scores = (data: PlayerDetailedStatsRecord, routeId = 'page') =>
  store.dispatch(getPlayerStatsScores.fulfilled({ data, routeId }, about(routeId)));

test('two pages of one player keep to themselves, and one that was left takes no answer', async () => {
  await open('page');
  await open('other');
  await open(); // a card sheet has no page
  store.dispatch(page.setVX5ScoresFilters({ id: 'other', filters: { selectedTeam: 'arsenal-london' } }));
  store.dispatch(getPlayerStatsScores.pending(undefined, about('other')));
  scores({ stat_chart: [] });
  expect([now(select.selectVX5ScoreLoading), now(select.selectVX5ScoreLoading, 'other')]).toEqual([false, true]);
  expect([now(select.selectVX5ScoresActiveFilters), now(select.selectVX5ScoresActiveFilters, 'other')]).toEqual([0, 1]);
  store.dispatch(page.removePlayerStatsPage('page'));
  scores({});
  store.dispatch(page.setVX5ScoreRefreshing({ id: 'page', vx5ScoreRefreshing: true }));
  expect(now(select.selectPlayerId)).toBeUndefined();
  const pages = () => store.getState().playerStatsPage.ids;
  expect(pages()).toEqual(['other']);

  // Its player's information may come late, and goes with the request cache.
  await open('page');
  store.dispatch(page.removePlayerStatsPage('other'));
  store.dispatch(playersApi.util.resetApiState());
  await new Promise(setImmediate);
  expect(pages()).toEqual([]);
});

test.each([
  [16, [15, 18]],
  [27, [25, 29]],
  [44, [42, 45]],
  [undefined, [15, 45]],
])('a player aged %s is compared with players aged %j', async (Age, ages) => {
  await open('page', { Age });
  expect(now(select.selectSimilarPlayersAge)).toEqual(ages);
  expect(now(select.selectSimilarPlayersFilters)).toMatchObject({
    averageFilter: 'L15',
    position: 'Forward',
    gamesPlayed5: [-1, 1],
    gamesPlayed15: [10, 14],
    qb15Range: [48, 56],
  });
});

test('a player without a sport has the page of a footballer', async () => {
  await open('page', { Sport: '' });
  expect(now(select.selectPlayerStatsSport)).toBe('vl_football');
});

test('the player’s information, told once more, leaves what his page has chosen and loaded', async () => {
  await open('page', { Sport: '' });
  const stats = [{}] as never;
  scores({ stats });
  store.dispatch(page.setPriceTabScarcity({ id: 'page', priceScarcity: 'UNIQUE' }));
  await open('page', { Sport: 'vl_baseball' });
  expect(now(select.selectVX5Stats)).toEqual(stats);
  expect([now(select.selectSafePriceScarcity), now(select.selectPlayerStatsSport)]).toEqual(['UNIQUE', 'vl_baseball']);
});

test('a refused refresh leaves the scores, and similar players come anew', async () => {
  await open('page');
  const stats = [{}] as never;
  scores({ stats });
  store.dispatch(page.setVX5ScoreRefreshing({ id: 'page', vx5ScoreRefreshing: true }));
  store.dispatch(getPlayerStatsScores.pending(undefined, about()));
  store.dispatch(getPlayerStatsScores.rejected('Down', about()));
  expect(now(select.selectVX5Stats)).toEqual(stats);
  expect([now(select.selectVX5ScoreLoading), now(select.selectVX5ScoreRefreshing)]).toEqual([false, false]);

  const players = ['a', 'b', 'a'].map((PlayerId) => ({ player: { PlayerId } }));
  store.dispatch(getSimilarPlayers.fulfilled({ routeId: 'page', players }, about()));
  expect([now(select.selectSimilarPlayersNumber), now(select.selectSimilarPlayersLoading)]).toEqual([2, false]);
  store.dispatch(getSimilarPlayers.pending(undefined, about()));
  expect([now(select.selectSimilarPlayersNumber), now(select.selectSimilarPlayersLoading)]).toEqual([0, true]);
});

test('the manager’s currencies and scarcity hold until the page has its own', async () => {
  await open('page');
  store.dispatch(setScarcity('RARE'));
  store.dispatch(setMainCurrency('eur'));
  store.dispatch(setSecondaryCurrency('eth'));
  const shown = () => [now(select.selectOverviewCardScarcity), ...now(select.selectSafeMarketCurrencies)];
  expect(shown()).toEqual(['RARE', 'eur', 'eth']);
  store.dispatch(page.setOverviewCardScarcity({ id: 'page', overviewCardScarcity: 'UNIQUE' }));
  store.dispatch(page.setPlayerMarketCurrency({ id: 'page', marketCurrency: 'gbp' }));
  store.dispatch(setScarcity('LIMITED'));
  expect(shown()).toEqual(['UNIQUE', 'gbp', 'eth']);
});

test('the live market shows auctions, offers, or all with the instant buys', async () => {
  await open('page');
  const liveTransactions = ['auction', 'instant_buy', 'offer'].map((item_type) => ({ item_type })) as never;
  store.dispatch(getLiveMarketData.fulfilled({ liveTransactions, routeId: 'page' }, about()));
  const counts = ([0, 1, 2] as const).map((liveTransactionsDisplayed) => {
    store.dispatch(page.setPlayerMarketLiveTransactionsDisplayed({ id: 'page', liveTransactionsDisplayed }));
    return now(select.selectFilteredLiveTransactions).length;
  });
  expect(counts).toEqual([3, 1, 1]);
});

describe('the filters of the scores', () => {
  test.each([
    [0, {}],
    [
      0,
      { inGameStatuses: ['started', 'subbedIn', 'benched', 'notInSquad'], gameLocation: 'home', position: 'Forward' },
    ],
    [4, { inGameStatuses: ['benched'], selectedTeam: 'a', selectedCompetition: 'b', selectedFieldPosition: 'c' }],
  ] as const)('count as %i: %j', async (count, filters) => {
    await open('page');
    store.dispatch(page.setVX5ScoresFilters({ id: 'page', filters: filters as never }));
    expect(now(select.selectVX5ScoresActiveFilters)).toBe(count);
  });

  test('offer what the answers have named, in the language of the moment', async () => {
    await open('page');
    scores({
      competitions: [
        { name: 'Cup', value: 'cup' },
        { name: '', value: '' },
      ],
      all_positions: ['', ' ', 'Centre Goalkeeper', 'Sweeper'].map((value) => ({ value })),
    });
    const names = (options: { name: string }[]) => options.map(({ name }) => name);
    expect(names(now(select.selectVX5ScoresCompetitions))).toEqual(['All competitions', 'Cup']);
    expect(names(now(select.selectVX5ScoresFieldPositions))).toEqual(['Goalkeeper', 'Sweeper']);
    expect(now(select.selectVX5ScoresSelectedFieldPositionLabel)).toBe('All field positions');
    store.dispatch(page.setVX5ScoresFilters({ id: 'page', filters: { selectedCompetition: 'cup' } }));
    scores({ competitions: [] }); // of a shorter period
    store.dispatch(page.removeVX5Scores('page'));
    expect(now(select.selectVX5ScoresSelectedCompetitionName)).toBe('Cup');
    store.dispatch(setLocale(Locales.fr));
    expect(names(now(select.selectVX5ScoresTeams))).toEqual(['Toutes les équipes']);
  });
});

test('baseball scores reach from the lowest to the highest, the others are always on one scale', async () => {
  const stat_chart = [-3, 31, 12].map((y) => ({ y })) as never;
  const ends: unknown[] = [];
  for (const Sport of ['vl_football', 'vl_basketball', 'vl_baseball'] as const) {
    await open('page', { Sport });
    scores({ stat_chart });
    ends.push(now(select.selectMaxValuesForVX5ScoreGraph));
  }
  expect(ends).toEqual([
    [0, 100],
    [-10, 100],
    [-3, 31],
  ]);
});
