import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { OfferFiltersRecord } from '@/records/market';
import type { PlayersRankingsFiltersRecord } from '@/records/scouting';
import type { WatchlistRecord } from '@/records/watchlists';
import { galleryCards } from '@/store/gallery/cards';
import { upsertGallery } from '@/store/gallery/gallerySlice';
import { injuries } from '@/store/gallery/injuries';
import { rosterPrices } from '@/store/gallery/rosterPrice';
import { transactions } from '@/store/gallery/transactions';
import { liveAuctions } from '@/store/market/auctions';
import { offerFilters } from '@/store/market/filters';
import { liveOffers } from '@/store/market/offers';
import { foundPlayers } from '@/store/scouting/foundPlayers';
import { playersRankings } from '@/store/scouting/playersRankings';
import { setPlayersRankingsPriceFilterEnabled, updatePlayersRankingsCurrency } from '@/store/scouting/rankingsFilters';
import { createStore } from '@/store/store';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { DEFAULT_SCORE_FILTERS } from './defaults';
import { createListFilters, type FilterHandle } from './listFilters';

jest.useFakeTimers(); // Keeps the debounced requests after filter changes from being sent.

const { All, VexaloBaseball, VexaloBasketball, VexaloFootball } = Sports;
const createStoreWithWatchlists = () => {
  const store = createStore();
  const sportsByWatchlist = {
    football: VexaloFootball,
    basketball: VexaloBasketball,
    'basketball too': VexaloBasketball,
  };
  const playerWatchlists = Object.entries(sportsByWatchlist).map(([id, sport]) => ({
    id,
    name: id,
    sport,
    type: WatchlistTypes.Player,
  }));
  const managerWatchlist = { id: 'managers', name: 'managers', sport: VexaloBasketball, type: WatchlistTypes.Manager };
  const response = {
    ownedWatchlists: [...playerWatchlists, managerWatchlist] as WatchlistRecord[],
    followedWatchlists: [],
  };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(response, { arg: undefined, requestId: '' }));
  return store;
};

/** Football-only filters. Lists use different names for some of them, so all names are included. */
const FOOTBALL_FILTERS = {
  competitionsEligible: ['12'],
  footballPositions: ['Defender'],
  footballTeams: ['arsenal-london'],
  gameweekFilterValue: '561',
  league: 'Serie A',
  leagues: ['serie-a'],
  seasons: ['2024'],
  watchlists: ['football'],
  watchlistsIds: ['football'],
};
const createScoreFilters = (decisive_range: [number, number]) => ({
  ...DEFAULT_SCORE_FILTERS,
  average_range: [40, 100] as [number, number],
  decisive_range,
});

type AnyList = FilterHandle<{ sport: Sports }>;
const inGallery = (list: { of: (id: string) => unknown }) => list.of('own') as AnyList;
test.each<[name: string, list: AnyList]>([
  ['auctions', liveAuctions],
  ['offers', liveOffers],
  ['the player finder', foundPlayers],
  ['player rankings', playersRankings],
  ['gallery cards', inGallery(galleryCards)],
  ['injuries', inGallery(injuries)],
  ['roster prices', inGallery(rosterPrices)],
  ['transactions', inGallery(transactions)],
])('football filters of %s only apply while football is selected, but are kept for later', (_, list) => {
  const store = createStoreWithWatchlists();
  store.dispatch(upsertGallery({ id: 'own', managerSlug: 'marie-orvelin' }));
  const { isShown } = createListFilters(list).select;
  const selected = Object.fromEntries(Object.entries(FOOTBALL_FILTERS).filter(([name]) => name in list.defaults));
  const getShownFilters = () =>
    Object.keys(selected).filter((name) => !name.startsWith('watchlists') && isShown(name)(store.getState()));
  for (const sport of [VexaloBasketball, VexaloBaseball]) {
    store.dispatch(list.set({ ...selected, sport }));
    expect(list.selectEffectiveFilters(store.getState())).toEqual({ ...list.defaults, sport });
    expect(getShownFilters()).toEqual([]);
  }
  store.dispatch(list.set({ sport: VexaloFootball }));
  expect(list.selectEffectiveFilters(store.getState())).toMatchObject(selected);
  expect(getShownFilters()).not.toEqual([]);
});

test.each<[selected: Partial<OfferFiltersRecord>, sport: Sports, effective: Partial<OfferFiltersRecord>]>([
  [{ footballTeams: ['arsenal-london'] }, All, { footballTeams: [] }],
  [{ footballPlayingStatus: ['starter'] }, VexaloBaseball, { footballPlayingStatus: ['starter'] }],
  [{ footballPlayingStatus: ['starter'] }, VexaloBasketball, { footballPlayingStatus: [] }],
  [{ watchlists: ['football', 'basketball', 'deleted'] }, VexaloFootball, { watchlists: ['football'] }],
  [{ watchlists: ['football', 'basketball', 'deleted'] }, VexaloBasketball, { watchlists: ['basketball'] }],
  [{ watchlists: ['football'] }, VexaloBaseball, { watchlists: [] }],
  [{ ageRange: [31, 45], u23Only: true }, VexaloBaseball, { ageRange: [15, 45], u23Only: true }],
  [
    { scoreFiltersL5: createScoreFilters([26, 100]) },
    VexaloBasketball,
    { scoreFiltersL5: createScoreFilters([0, 100]) },
  ],
])('the filters %j for %s are applied as %j', (selected, sport, applied) => {
  const store = createStoreWithWatchlists();
  store.dispatch(liveOffers.set({ ...selected, sport }));
  expect(liveOffers.selectEffectiveFilters(store.getState())).toMatchObject(applied);
  expect(liveOffers.selectFilters(store.getState())).toMatchObject(selected);
});

test.each<[selected: Partial<PlayersRankingsFiltersRecord>, effective: Partial<PlayersRankingsFiltersRecord>]>([
  [
    { league: 'Serie A', u23Only: true },
    { league: 'Serie A', u23Only: true },
  ],
  [
    { league: 'Serie A', u23Only: true, sport: VexaloBaseball },
    { league: 'all', u23Only: false },
  ],
  [{ sortOrder: 'bmpl,desc', scarcity: 'RARE', displayFloorPrice: false }, { sortOrder: 'r_avg,desc' }],
  [{ sport: VexaloBaseball, position: 'Relief Pitcher', sortOrder: 'fip15,asc' }, { sortOrder: 'fip15,asc' }],
  [{ sport: VexaloBaseball, position: 'Outfielder', sortOrder: 'fip15,asc' }, { sortOrder: 'avg20,desc' }],
])('the filters %j for rankings are applied as %j', (selected, applied) => {
  const store = createStore();
  store.dispatch(playersRankings.set(selected));
  expect(playersRankings.selectEffectiveFilters(store.getState())).toMatchObject(applied);
});

test('toggling all owned watchlists only affects watchlists of the selected sport', () => {
  const store = createStoreWithWatchlists();
  const selected = () => liveOffers.selectFilters(store.getState()).watchlists;
  store.dispatch(liveOffers.set({ sport: VexaloBasketball, watchlists: ['football'] }));
  store.dispatch(offerFilters.change.toggleAllWatchlists('owned'));
  expect(selected()).toEqual(['football', 'basketball', 'basketball too']);
  store.dispatch(offerFilters.change.toggleAllWatchlists('owned'));
  expect(selected()).toEqual(['football']);
});

test('a price filter starts with its currency’s default range and keeps the currency until exchange rates are loaded', () => {
  const store = createStore();
  const getFilters = () => playersRankings.selectFilters(store.getState());
  store.dispatch(updatePlayersRankingsCurrency('eur'));
  store.dispatch(setPlayersRankingsPriceFilterEnabled(true));
  expect(getFilters()).toMatchObject({ currency: 'eur', floorPrice: ['0', '5000'] });
  store.dispatch(playersRankings.set({ floorPrice: ['20', '150'] }));
  store.dispatch(updatePlayersRankingsCurrency('eth'));
  expect(getFilters()).toMatchObject({ currency: 'eur', floorPrice: ['20', '150'] });
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  store.dispatch(updatePlayersRankingsCurrency('eth'));
  expect(getFilters()).toMatchObject({ currency: 'eth', floorPrice: ['0.01', '0.075'] });
});
