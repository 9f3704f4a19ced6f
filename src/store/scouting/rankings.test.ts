import type { PlayersRankingRecord, PlayersRankingsFiltersRecord } from '@/records/scouting';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { testApi } from '@/testing/testApi';
import {
  getLatestValuationOrder,
  getRankingStatValue,
  getRankingPrice,
  getRankingSortOrder,
} from '@/utils/playerRankings';
import * as rankings from './playersRankings';
import * as filters from './rankingsFilters';

const api = testApi();
const getRequestPaths = () => api.requests('GET_PLAYERS_RANKINGS_ENDPOINT').map(({ path }) => path);
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const { DEFAULT_PLAYERS_RANKINGS_FILTERS: DEFAULT_FILTERS } = rankings;
const DEFAULT_QUERY =
  '?u23=false&position=all&league=all&minApps=7&gw=&sport=vl_football&scoring=old&inGallery=false&sort=avg20,desc';
const PRICE_FILTERS = { floorPriceActivated: true, currency: 'eur', scarcity: 'SUPER RARE' } as const;
test.each<[Partial<PlayersRankingsFiltersRecord>, string]>([
  [{}, DEFAULT_QUERY],
  [{ gameweekFilterValue: '561' }, DEFAULT_QUERY.replace('gw=', 'gw=561')],
  [{ position: 'Starting Pitcher' }, DEFAULT_QUERY.replace('position=all', 'position=starting%20pitcher')],
  [
    { league: 'Serie A', u23Only: true },
    DEFAULT_QUERY.replace('false', 'true').replace('league=all', 'league=Serie%20A'),
  ],
  [
    { ...PRICE_FILTERS, competitionsEligible: ['12', '34'], floorPrice: ['0', '1&sort=x'] },
    `${DEFAULT_QUERY}&competitionsEligible=12&competitionsEligible=34&floor_min=0&floor_max=1%26sort%3Dx&floor_scarcity=SUPER%20RARE&floor_currency=eur`,
  ],
  [
    { ...PRICE_FILTERS, displayFloorPrice: false },
    `${DEFAULT_QUERY}&val_min=0&val_max=100&val_scarcity=SUPER%20RARE&val_currency=eur`,
  ],
])('sends the filters %j as %s', (changes, expected) => {
  expect(rankings.getFetchPlayersRankingsUrl({ ...DEFAULT_FILTERS, ...changes })).toBe(expected);
});

test('loads the ranking only once after several quick changes to the filters, and appends further pages', async () => {
  const store = createStore();
  const getScores = () => rankings.playersRankings.select(store.getState()).rows.map(({ avg40 }) => avg40 ?? 0);
  store.dispatch(rankings.updatePlayersRankingsFilters({ position: 'Goalkeeper' }));
  await wait(300);
  store.dispatch(filters.updatePlayersRankingsLastGames('L40'));
  await wait(800);
  expect(getRequestPaths()).toEqual([]);
  while (!getScores().length) await wait(50);
  expect(getRequestPaths()).toEqual([expect.stringMatching(/position=goalkeeper.*sort=avg40,desc$/)]);
  await store.dispatch(rankings.getMorePlayersRankings());
  expect(getScores()).toHaveLength(60);
  expect(getScores()).toEqual(getScores().toSorted((a, b) => b - a));
});

test('ignores a late page of the previous ranking, and ends at a short page', async () => {
  const store = createStore();
  store.dispatch(setUser({ mainCurrency: 'gbp', scarcity: 'RARE' }));
  await store.dispatch(filters.openPlayersRankings());
  api.delay('GET_PLAYERS_RANKINGS_ENDPOINT', 100);
  const lateRequest = store.dispatch(rankings.getMorePlayersRankings());
  await store.dispatch(filters.updatePlayersRankingsSport('vl_basketball'));
  await lateRequest;
  const { rows, endReached } = rankings.playersRankings.select(store.getState());
  expect(rows).toHaveLength(30);
  expect(new Set(rows.map(({ player }) => player.Sport))).toEqual(new Set(['vl_basketball']));
  expect(endReached).toBe(false);
  store.dispatch(rankings.playersRankings.set({ myPlayerOnly: true, position: 'C' }));
  await store.dispatch(rankings.getPlayersRankings());
  expect(rankings.playersRankings.select(store.getState()).endReached).toBe(true);

  const restartedStore = createStore();
  await restartedStore.dispatch(hydrateCache());
  const storedFilters = {
    sport: 'vl_basketball',
    lastGames: 'L10',
    minimumGamesPlayed: 100,
    currency: 'gbp',
    scarcity: 'RARE',
  };
  expect(rankings.selectPlayersRankingsFilters(restartedStore.getState())).toMatchObject({
    ...storedFilters,
    myPlayerOnly: true,
  });
  await restartedStore.dispatch(rankings.resetPlayersRankingsFilters());
  await store.dispatch(hydrateCache());
  expect(rankings.selectPlayersRankingsFilters(store.getState())).toEqual(DEFAULT_FILTERS);
});

const buildPrice = (Price: number) => ({ Price, PriceEur: 2000 * Price, PriceUsd: 1, PriceGbp: 1 });
const buildAverage = (Average: number, ValuationOrigin: '7d' | 'starting_price' = '7d') => {
  return { Average, EurAverage: 2000 * Average, UsdAverage: 1, GbpAverage: 1, ValuationOrigin };
};
const player: PlayersRankingRecord = {
  player: { PlayerId: 'a' },
  avg5: -1,
  d5: 30,
  avg20: 50,
  d20: 0,
  ipseason: 5.5,
  bmpl: buildPrice(0.1),
  bmp_r: buildPrice(0),
  l_avg: buildAverage(0.2, 'starting_price'),
  sr_avg: buildAverage(0.3),
};

test('maps stats and their sort orders to the names that the server uses', () => {
  expect(getRankingStatValue(player, 'ds', 'L15')).toBe(0);
  expect(getRankingStatValue(player, 'ds', 'L5')).toBeUndefined(); // no score in that period
  expect(getRankingStatValue(player, 'ip', 'season')).toBe(5.5);
  expect(getRankingSortOrder('ip', 'season', true)).toBe('ipSeason,asc');
  expect(getLatestValuationOrder({ scarcity: 'RARE', displayFloorPrice: true }, false)).toBe('bmpr,desc');
  expect(getLatestValuationOrder({ scarcity: 'UNIQUE', displayFloorPrice: false }, false)).toBe('sr_avg,desc');
});

test.each([
  ['LIMITED', true, 200],
  ['LIMITED', false, -1],
  ['RARE', true, -1],
  ['SUPER RARE', true, -1],
  ['SUPER RARE', false, 600],
  ['UNIQUE', true, undefined],
] as const)('returns the price of %s cards (floor price: %s) as %s', (scarcity, displayFloorPrice, expected) => {
  expect(getRankingPrice(player, { scarcity, displayFloorPrice }, 'eur')).toBe(expected);
});

test("treats a response that isn't a list as a failure", async () => {
  const store = createStore();
  api.fault('GET_PLAYERS_RANKINGS_ENDPOINT', 'emptyRecord');
  await store.dispatch(rankings.getPlayersRankings());
  expect(rankings.playersRankings.select(store.getState())).toMatchObject({
    loading: false,
    hasFailed: true,
    rows: [],
  });
});
