import type { PlayersRankingRecord, PlayersRankingsFiltersRecord } from '@/records/scouting';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { testApi } from '@/testing/testApi';
import {
  getLatestValuationOrder,
  getRankingFigure,
  getRankingPrice,
  getRankingSortOrder,
} from '@/utils/playerRankings';
import * as list from './playersRankings';
import * as filters from './rankingsFilters';
import { restorePlayersRankingsFilters } from './restored';

const api = testApi();
const asked = () => api.requests('GET_PLAYERS_RANKINGS_ENDPOINT').map(({ path }) => path);
const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

const { DEFAULT_PLAYERS_RANKINGS_FILTERS: DEFAULTS } = list;
const USUAL =
  '?u23=false&position=all&league=all&minApps=7&gw=&sport=vl_football&scoring=old&inGallery=false&sort=avg20,desc';
const PRICE = { floorPriceActivated: true, currency: 'eur', scarcity: 'SUPER RARE' } as const;
test.each<[Partial<PlayersRankingsFiltersRecord>, string]>([
  [{}, USUAL],
  [{ gameweekFilterValue: '561' }, USUAL.replace('gw=', 'gw=561')],
  [{ position: 'Starting Pitcher' }, USUAL.replace('position=all', 'position=starting%20pitcher')],
  [{ league: 'Serie A', u23Only: true }, USUAL.replace('false', 'true').replace('league=all', 'league=Serie%20A')],
  [
    { ...PRICE, competitionsEligible: ['12', '34'], floorPrice: ['0', '1&sort=x'] },
    `${USUAL}&competitionsEligible=12&competitionsEligible=34&floor_min=0&floor_max=1%26sort%3Dx&floor_scarcity=SUPER%20RARE&floor_currency=eur`,
  ],
  [{ ...PRICE, displayFloorPrice: false }, `${USUAL}&val_min=0&val_max=100&val_scarcity=SUPER%20RARE&val_currency=eur`],
])('the filters %j are asked as %s', (changed, expected) => {
  expect(list.getFetchPlayersRankingsUrl({ ...DEFAULTS, ...changed })).toBe(expected);
});

test('quick changes load the ranking once, sorted as asked; its pages join on', async () => {
  const store = createStore();
  const scores = () => list.playersRankings.select(store.getState()).rows.map(({ avg40 }) => avg40 ?? 0);
  store.dispatch(list.updatePlayersRankingsFilters({ position: 'Goalkeeper' }));
  await pause(300);
  store.dispatch(filters.updatePlayersRankingsLastGames('L40'));
  await pause(800);
  expect(asked()).toEqual([]);
  while (!scores().length) await pause(50);
  expect(asked()).toEqual([expect.stringMatching(/position=goalkeeper.*sort=avg40,desc$/)]);
  await store.dispatch(list.getMorePlayersRankings());
  expect(scores()).toHaveLength(60);
  expect(scores()).toEqual(scores().toSorted((a, b) => b - a));
});

test('a ranking that is left for another one adds nothing to it, and a short page ends it', async () => {
  const store = createStore();
  store.dispatch(setUser({ mainCurrency: 'gbp', scarcity: 'RARE' }));
  await store.dispatch(filters.openPlayersRankings());
  api.delay('GET_PLAYERS_RANKINGS_ENDPOINT', 100);
  const late = store.dispatch(list.getMorePlayersRankings());
  await store.dispatch(filters.updatePlayersRankingsSport('vl_basketball'));
  await late;
  const { rows, endReached } = list.playersRankings.select(store.getState());
  expect(rows).toHaveLength(30);
  expect(new Set(rows.map(({ player }) => player.Sport))).toEqual(new Set(['vl_basketball']));
  expect(endReached).toBe(false);
  store.dispatch(list.playersRankings.set({ myPlayerOnly: true, position: 'C' }));
  await store.dispatch(list.getPlayersRankings());
  expect(list.playersRankings.select(store.getState()).endReached).toBe(true);

  const next = createStore();
  await next.dispatch(restorePlayersRankingsFilters);
  const kept = { sport: 'vl_basketball', lastGames: 'L10', minimumGamesPlayed: 100, currency: 'gbp', scarcity: 'RARE' };
  expect(list.selectPlayersRankingsFilters(next.getState())).toMatchObject({ ...kept, myPlayerOnly: true });
  await next.dispatch(list.resetPlayersRankingsFilters());
  await store.dispatch(restorePlayersRankingsFilters);
  expect(list.selectPlayersRankingsFilters(store.getState())).toEqual(DEFAULTS);
});

const price = (Price: number) => ({ Price, PriceEur: 2000 * Price, PriceUsd: 1, PriceGbp: 1 });
const average = (Average: number, ValuationOrigin: '7d' | 'starting_price' = '7d') => {
  return { Average, EurAverage: 2000 * Average, UsdAverage: 1, GbpAverage: 1, ValuationOrigin };
};
const player: PlayersRankingRecord = {
  player: { PlayerId: 'a' },
  avg5: -1,
  d5: 30,
  avg20: 50,
  d20: 0,
  ipseason: 5.5,
  bmpl: price(0.1),
  bmp_r: price(0),
  l_avg: average(0.2, 'starting_price'),
  sr_avg: average(0.3),
};

test('a figure and the order of its column belong together, whatever the server calls them', () => {
  expect(getRankingFigure(player, 'ds', 'L15')).toBe(0);
  expect(getRankingFigure(player, 'ds', 'L5')).toBeUndefined(); // he has no score in that time
  expect(getRankingFigure(player, 'ip', 'season')).toBe(5.5);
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
] as const)('the price of %s cards, floor %s, is %s', (scarcity, displayFloorPrice, expected) => {
  expect(getRankingPrice(player, { scarcity, displayFloorPrice }, 'eur')).toBe(expected);
});

test('an answer that is no list counts as none', async () => {
  const store = createStore();
  api.fault('GET_PLAYERS_RANKINGS_ENDPOINT', 'emptyRecord');
  await store.dispatch(list.getPlayersRankings());
  expect(list.playersRankings.select(store.getState())).toMatchObject({ loading: false, hasFailed: true, rows: [] });
});
