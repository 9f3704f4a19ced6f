import { Currencies } from '@/constants/currencies';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { OffersFiltersRecord } from '@/records/market';
import type { WatchlistRecord } from '@/records/watchlists';
import { fetchLeaguesForSport } from '@/store/leagues/operations';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import * as list from './auctions';
import { DEFAULT_OFFERS_FILTERS } from './defaultFilters';
import * as filters from './filters';
import { getMarketPageLiveOffers, setLiveOffersFilters } from './offers';

const { getMarketPageLiveAuctions, setMarketPageLiveAuctionsFilters } = list;
const auctions = { ...list, ...filters };

const api = testApi();
const begin = () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  return store;
};
const { VexaloBaseball, VexaloBasketball } = Sports;

test.each<[filters: Partial<OffersFiltersRecord>, auctions: object, offers: object]>([
  [{}, { age: [15, 99], current_price: [], gw: 0 }, { age_range: [15, 99], seasons: [] }],
  [{ currentPriceFilter: true, currentPriceRange: ['0', '0,5'] }, { current_price: [0, 0.5] }, { bmp: false }],
  [
    { floorPriceFilter: true, floorPriceRange: ['0', '5000'], localCurrency: Currencies.eur },
    { best_market_price: [0, 2.5] },
    { best_market_price: [0, 2.5] },
  ],
  [{ averagePriceFilter: true, averagePriceRange: ['', '1,000,5'] }, { average_price: [0, null] }, {}],
  [{ underMp: true, seasons: ['2023'] }, { under_mp: true }, { bmp: true, seasons: [2023] }],
  [
    { sport: VexaloBaseball, footballPlayingStatus: ['starter'], baseballPlayingStatus: ['Reliever', 'Inactive'] },
    { playing_status: 'Reliever' },
    { playing_status: 'starter' },
  ],
  [
    { sport: VexaloBasketball, basketballTeams: ['boston-celtics'], footballTeams: ['arsenal-london'] },
    { teams: ['boston-celtics'] },
    { teams: ['boston-celtics'] },
  ],
])('%j is asked for as %j among auctions and as %j among offers', async (filters, forAuctions, forOffers) => {
  const store = begin();
  store.dispatch(setMarketPageLiveAuctionsFilters(filters));
  store.dispatch(setLiveOffersFilters(filters));
  await store.dispatch(getMarketPageLiveAuctions());
  await store.dispatch(getMarketPageLiveOffers());
  expect(api.requests('POST_FILTERED_AUCTIONS_ENDPOINT')[0]?.body).toMatchObject(forAuctions);
  expect(api.requests('POST_FILTERED_OFFERS_ENDPOINT')[0]?.body).toMatchObject(forOffers);
});

test('a status that is taken back is no filter of basketball’s auctions', async () => {
  const store = begin();
  store.dispatch(setMarketPageLiveAuctionsFilters({ sport: VexaloBasketball, basketballPlayingStatus: ['all'] }));
  await store.dispatch(getMarketPageLiveAuctions());
  expect(api.requests('POST_FILTERED_AUCTIONS_ENDPOINT')[0]?.body).not.toHaveProperty('playing_status');
});

test.each<[filters: Partial<OffersFiltersRecord>, auctions: number, offers: number]>([
  [{}, 0, 0],
  [{ footballPlayingStatus: ['all'] }, 0, 0],
  [{ sport: VexaloBaseball, footballPlayingStatus: ['starter'] }, 0, 1],
  [{ sport: VexaloBasketball, leagues: ['nba'], footballTeams: ['arsenal-london'] }, 0, 0],
  [{ ageRange: [16, 45] }, 1, 1],
  [{ ageRange: [16, 45], u23Only: true }, 1, 1],
  [{ gameweekFilterValue: '560', watchlists: ['gone'] }, 2, 2],
])('%j counts as %i filters of auctions and %i of offers', (filters, forAuctions, forOffers) => {
  const store = begin();
  store.dispatch(setMarketPageLiveAuctionsFilters(filters));
  store.dispatch(setLiveOffersFilters(filters));
  expect(auctions.selectLiveAuctionsActiveFilters(store.getState())).toBe(forAuctions);
  expect(auctions.selectLiveOffersActiveFilters(store.getState())).toBe(forOffers);
});

test('the list begins with the favourite scarcity, once for each manager', async () => {
  const store = begin();
  const filters = () => auctions.selectLiveAuctionsFilters(store.getState());
  store.dispatch(setUser({ vexaloId: 'marie', mainCurrency: Currencies.eur, scarcity: 'RARE' }));
  store.dispatch(auctions.initializeLiveAuctionsFilters());
  expect(filters()).toMatchObject({ localCurrency: 'eur', floorPriceRange: ['0', '5000'], scarcities: ['RARE'] });
  expect(auctions.selectLiveAuctionsActiveFilters(store.getState())).toBe(1);

  await store.dispatch(auctions.resetLiveAuctionsFilters());
  store.dispatch(auctions.initializeLiveAuctionsFilters());
  expect(filters()).toMatchObject({ localCurrency: 'eth', scarcities: [] });

  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  store.dispatch(auctions.initializeLiveAuctionsFilters()); // the next manager's profile has not come yet
  store.dispatch(setUser({ vexaloId: 'noah', scarcity: 'UNIQUE' }));
  store.dispatch(auctions.initializeLiveAuctionsFilters());
  expect(filters().scarcities).toEqual(['UNIQUE']);
});

test.each<[Partial<OffersFiltersRecord>, number]>([
  [{ scarcities: ['RARE', 'UNIQUE'], seasons: ['2023'], underMp: true }, 3],
  [{ ageRange: [18, 25], u23Only: true, floorPriceRange: ['1', '2'] }, 1],
  [{ footballPlayingStatus: ['all'], footballTeams: ['arsenal-london'], basketballTeams: ['boston'] }, 1],
  [{ scoreFiltersL5: { ...DEFAULT_OFFERS_FILTERS.scoreFiltersL5, enabled: true }, gameweekFilterValue: '12' }, 2],
])('of %j are so many on: %i', (changed, count) => {
  const store = begin();
  store.dispatch(setLiveOffersFilters(changed));
  expect(filters.selectLiveOffersActiveFilters(store.getState())).toBe(count);
});

test('another currency converts the prices', () => {
  const store = begin();
  store.dispatch(setMarketPageLiveAuctionsFilters({ floorPriceRange: ['1.23456', ''] }));
  const changeTo = (currency: Currencies) => {
    store.dispatch(auctions.liveAuctionsOperations.updateCurrency(currency));
    return auctions.liveAuctionsFilters.floorPriceRange(store.getState());
  };
  expect(changeTo(Currencies.eth)).toEqual(['1.23', '']);
  expect(changeTo(Currencies.eur)).toEqual(['2460', '']);
});

test('without rates another currency can be chosen as long as no price filter is on; else it says so, and asks for them', async () => {
  const store = createStore();
  const { select, change } = auctions.auctionsSheet;
  const changeTo = (currency: Currencies) => {
    store.dispatch(change.updateCurrency(currency));
    return [select.localCurrency(store.getState()), ...select.floorPriceRange(store.getState())];
  };
  expect(changeTo(Currencies.eur)).toEqual(['eur', '0', '5000']);
  store.dispatch(setMarketPageLiveAuctionsFilters({ floorPriceFilter: true }));
  expect(changeTo(Currencies.eth)).toEqual(['eur', '0', '5000']);
  expect(store.getState().utils.snackbarMessage).toBe('There was an error, please try again');
  await until(() => !!store.getState().utils.priceInfo);
  expect(changeTo(Currencies.eth)[0]).toBe('eth');
});

test('one press chooses all leagues, or clears them as soon as there is one', async () => {
  const store = begin();
  await store.dispatch(fetchLeaguesForSport({ sport: Sports.VexaloFootball }));
  const chosen = () => auctions.liveAuctionsFilters.leagues(store.getState());
  const label = () => auctions.liveAuctionsFilters.leaguesLabel(store.getState());
  store.dispatch(auctions.liveAuctionsOperations.toggle('leagues', 'serie-a'));
  store.dispatch(auctions.liveAuctionsOperations.toggle('leagues', 'bundesliga'));
  expect([chosen(), label()]).toEqual([['serie-a', 'bundesliga'], 'Bundesliga, Serie A']);
  store.dispatch(auctions.liveAuctionsOperations.toggleAll('leagues'));
  expect([chosen(), label()]).toEqual([[], 'All leagues']);
  store.dispatch(auctions.liveAuctionsOperations.toggleAll('leagues'));
  expect(chosen().length).toBeGreaterThan(2);
  expect(label()).toBe('All leagues');
});

test('one press chooses all own watchlists beside the others, or clears them alone', () => {
  const store = begin();
  const known = ['own', 'own too', 'other'].map(
    (id) => ({ id, name: id, sport: Sports.VexaloFootball, type: WatchlistTypes.Player }) as WatchlistRecord,
  );
  const answer = { ownedWatchlists: known.slice(0, 2), followedWatchlists: known.slice(2) };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(answer, { arg: undefined, requestId: '' }));
  store.dispatch(setMarketPageLiveAuctionsFilters({ watchlists: ['own', 'gone', 'other'] }));
  const press = () => {
    store.dispatch(auctions.liveAuctionsOperations.toggleAllWatchlists('owned'));
    return auctions.liveAuctionsFilters.watchlistsLabel(store.getState());
  };
  expect(press()).toBe('other');
  expect(press()).toBe('other, own, own too');
});

test('a burst of changes asks once, with the last of them', async () => {
  const store = begin();
  for (const scarcity of ['RARE', 'UNIQUE'])
    store.dispatch(auctions.updateLiveAuctionsFilters({ scarcities: [scarcity] }));
  const asked = () => api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').map(({ body }) => body);
  while (!asked().length) await new Promise((done) => setTimeout(done, 50));
  expect(asked()).toMatchObject([{ scarcity: ['UNIQUE'] }]);
});
