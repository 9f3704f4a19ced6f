import { Currencies } from '@/constants/currencies';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { OfferFiltersRecord } from '@/records/market';
import type { WatchlistRecord } from '@/records/watchlists';
import { fetchLeaguesForSport } from '@/store/leagues/operations';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import * as auctionsModule from './auctions';
import { DEFAULT_OFFERS_FILTERS } from './defaultFilters';
import * as filters from './filters';
import { getMarketPageLiveOffers, setLiveOffersFilters } from './offers';

const { getMarketPageLiveAuctions, setMarketPageLiveAuctionsFilters } = auctionsModule;
const auctions = { ...auctionsModule, ...filters };

const api = testApi();
const createStoreWithRates = () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  return store;
};
const { VexaloBaseball, VexaloBasketball } = Sports;

test.each<[filters: Partial<OfferFiltersRecord>, auctions: object, offers: object]>([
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
])('sends %j as %j for auctions and as %j for offers', async (filters, forAuctions, forOffers) => {
  const store = createStoreWithRates();
  store.dispatch(setMarketPageLiveAuctionsFilters(filters));
  store.dispatch(setLiveOffersFilters(filters));
  await store.dispatch(getMarketPageLiveAuctions());
  await store.dispatch(getMarketPageLiveOffers());
  expect(api.requests('POST_FILTERED_AUCTIONS_ENDPOINT')[0]?.body).toMatchObject(forAuctions);
  expect(api.requests('POST_FILTERED_OFFERS_ENDPOINT')[0]?.body).toMatchObject(forOffers);
});

test('omits the playing status of basketball auctions if it is set back to all', async () => {
  const store = createStoreWithRates();
  store.dispatch(setMarketPageLiveAuctionsFilters({ sport: VexaloBasketball, basketballPlayingStatus: ['all'] }));
  await store.dispatch(getMarketPageLiveAuctions());
  expect(api.requests('POST_FILTERED_AUCTIONS_ENDPOINT')[0]?.body).not.toHaveProperty('playing_status');
});

test.each<[filters: Partial<OfferFiltersRecord>, auctions: number, offers: number]>([
  [{}, 0, 0],
  [{ footballPlayingStatus: ['all'] }, 0, 0],
  [{ sport: VexaloBaseball, footballPlayingStatus: ['starter'] }, 0, 1],
  [{ sport: VexaloBasketball, leagues: ['nba'], footballTeams: ['arsenal-london'] }, 0, 0],
  [{ ageRange: [16, 45] }, 1, 1],
  [{ ageRange: [16, 45], u23Only: true }, 1, 1],
  [{ gameweekFilterValue: '560', watchlists: ['gone'] }, 2, 2],
])('counts %j as %i filters for auctions and %i for offers', (filters, forAuctions, forOffers) => {
  const store = createStoreWithRates();
  store.dispatch(setMarketPageLiveAuctionsFilters(filters));
  store.dispatch(setLiveOffersFilters(filters));
  expect(auctions.selectLiveAuctionsActiveFilters(store.getState())).toBe(forAuctions);
  expect(auctions.selectLiveOffersActiveFilters(store.getState())).toBe(forOffers);
});

test('applies the user’s currency and favorite scarcity once after each sign-in', async () => {
  const store = createStoreWithRates();
  const filters = () => auctions.selectLiveAuctionsFilters(store.getState());
  store.dispatch(setUser({ vexaloId: 'marie', mainCurrency: Currencies.eur, scarcity: 'RARE' }));
  store.dispatch(auctions.initializeLiveAuctionsFilters());
  expect(filters()).toMatchObject({ localCurrency: 'eur', floorPriceRange: ['0', '5000'], scarcities: ['RARE'] });
  expect(auctions.selectLiveAuctionsActiveFilters(store.getState())).toBe(1);

  await store.dispatch(auctions.resetLiveAuctionsFilters());
  store.dispatch(auctions.initializeLiveAuctionsFilters());
  expect(filters()).toMatchObject({ localCurrency: 'eth', scarcities: [] });

  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  store.dispatch(auctions.initializeLiveAuctionsFilters()); // the next user's profile isn't loaded yet
  store.dispatch(setUser({ vexaloId: 'noah', scarcity: 'UNIQUE' }));
  store.dispatch(auctions.initializeLiveAuctionsFilters());
  expect(filters().scarcities).toEqual(['UNIQUE']);
});

test.each<[Partial<OfferFiltersRecord>, number]>([
  [{ scarcities: ['RARE', 'UNIQUE'], seasons: ['2023'], underMp: true }, 3],
  [{ ageRange: [18, 25], u23Only: true, floorPriceRange: ['1', '2'] }, 1],
  [{ footballPlayingStatus: ['all'], footballTeams: ['arsenal-london'], basketballTeams: ['boston'] }, 1],
  [{ scoreFiltersL5: { ...DEFAULT_OFFERS_FILTERS.scoreFiltersL5, enabled: true }, gameweekFilterValue: '12' }, 2],
])('counts the active filters in %j as %i', (changedFilters, count) => {
  const store = createStoreWithRates();
  store.dispatch(setLiveOffersFilters(changedFilters));
  expect(filters.selectLiveOffersActiveFilters(store.getState())).toBe(count);
});

test('converts the price filters to another currency', () => {
  const store = createStoreWithRates();
  store.dispatch(setMarketPageLiveAuctionsFilters({ floorPriceRange: ['1.23456', ''] }));
  const changeCurrency = (currency: Currencies) => {
    store.dispatch(auctions.auctionFilterActions.updateCurrency(currency));
    return auctions.auctionFilterSelectors.floorPriceRange(store.getState());
  };
  expect(changeCurrency(Currencies.eth)).toEqual(['1.23', '']);
  expect(changeCurrency(Currencies.eur)).toEqual(['2460', '']);
});

test('keeps the currency if a price filter is active and the exchange rates are missing, and fetches the rates', async () => {
  const store = createStore();
  const { select, change } = auctions.auctionFilters;
  const changeCurrency = (currency: Currencies) => {
    store.dispatch(change.updateCurrency(currency));
    return [select.localCurrency(store.getState()), ...select.floorPriceRange(store.getState())];
  };
  expect(changeCurrency(Currencies.eur)).toEqual(['eur', '0', '5000']);
  store.dispatch(setMarketPageLiveAuctionsFilters({ floorPriceFilter: true }));
  expect(changeCurrency(Currencies.eth)).toEqual(['eur', '0', '5000']);
  expect(store.getState().utils.snackbarMessage).toBe('There was an error, please try again');
  await waitUntil(() => !!store.getState().utils.priceInfo);
  expect(changeCurrency(Currencies.eth)[0]).toBe('eth');
});

test('clears the leagues if any is selected, otherwise selects all', async () => {
  const store = createStoreWithRates();
  await store.dispatch(fetchLeaguesForSport({ sport: Sports.VexaloFootball }));
  const getLeagues = () => auctions.auctionFilterSelectors.leagues(store.getState());
  const getLeaguesLabel = () => auctions.auctionFilterSelectors.leaguesLabel(store.getState());
  store.dispatch(auctions.auctionFilterActions.toggle('leagues', 'serie-a'));
  store.dispatch(auctions.auctionFilterActions.toggle('leagues', 'bundesliga'));
  expect([getLeagues(), getLeaguesLabel()]).toEqual([['serie-a', 'bundesliga'], 'Bundesliga, Serie A']);
  store.dispatch(auctions.auctionFilterActions.toggleAll('leagues'));
  expect([getLeagues(), getLeaguesLabel()]).toEqual([[], 'All leagues']);
  store.dispatch(auctions.auctionFilterActions.toggleAll('leagues'));
  expect(getLeagues().length).toBeGreaterThan(2);
  expect(getLeaguesLabel()).toBe('All leagues');
});

test('toggles all of the user’s own watchlists without changing the others', () => {
  const store = createStoreWithRates();
  const watchlists = ['own', 'own too', 'other'].map(
    (id) => ({ id, name: id, sport: Sports.VexaloFootball, type: WatchlistTypes.Player }) as WatchlistRecord,
  );
  const response = { ownedWatchlists: watchlists.slice(0, 2), followedWatchlists: watchlists.slice(2) };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(response, { arg: undefined, requestId: '' }));
  store.dispatch(setMarketPageLiveAuctionsFilters({ watchlists: ['own', 'gone', 'other'] }));
  const toggleOwnedWatchlists = () => {
    store.dispatch(auctions.auctionFilterActions.toggleAllWatchlists('owned'));
    return auctions.auctionFilterSelectors.watchlistsLabel(store.getState());
  };
  expect(toggleOwnedWatchlists()).toBe('other');
  expect(toggleOwnedWatchlists()).toBe('other, own, own too');
});

test('sends one request with the latest filters after several quick changes', async () => {
  const store = createStoreWithRates();
  for (const scarcity of ['RARE', 'UNIQUE'])
    store.dispatch(auctions.updateLiveAuctionsFilters({ scarcities: [scarcity] }));
  const getRequestBodies = () => api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').map(({ body }) => body);
  while (!getRequestBodies().length) await new Promise((done) => setTimeout(done, 50));
  expect(getRequestBodies()).toMatchObject([{ scarcity: ['UNIQUE'] }]);
});
