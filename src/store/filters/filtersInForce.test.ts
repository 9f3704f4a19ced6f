import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { OffersFiltersRecord } from '@/records/market';
import type { PlayersRankingsFiltersRecord } from '@/records/scouting';
import type { WatchlistRecord } from '@/records/watchlists';
import { galleryCards } from '@/store/gallery/cards';
import { upsertGallery } from '@/store/gallery/gallerySlice';
import { injuries } from '@/store/gallery/injuries';
import { rosterPrice } from '@/store/gallery/rosterPrice';
import { transactions } from '@/store/gallery/transactions';
import { liveAuctions } from '@/store/market/auctions';
import { offersSheet } from '@/store/market/filters';
import { liveOffers } from '@/store/market/offers';
import { foundPlayers } from '@/store/scouting/foundPlayers';
import { playersRankings } from '@/store/scouting/playersRankings';
import { switchPlayersRankingsPrice, updatePlayersRankingsCurrency } from '@/store/scouting/rankingsFilters';
import { createStore } from '@/store/store';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { DEFAULT_SCORE_FILTERS } from './defaults';
import { gameFilters, type FilterHandle } from './gameFilters';

jest.useFakeTimers(); // what changes ask for a second later isn't asked here

const { All, VexaloBaseball, VexaloBasketball, VexaloFootball } = Sports;
const storeWithWatchlists = () => {
  const store = createStore();
  const lists = { football: VexaloFootball, basketball: VexaloBasketball, 'basketball too': VexaloBasketball };
  const records = Object.entries(lists).map(([id, sport]) => ({ id, name: id, sport, type: WatchlistTypes.Player }));
  const ofManagers = { id: 'managers', name: 'managers', sport: VexaloBasketball, type: WatchlistTypes.Manager };
  const answer = { ownedWatchlists: [...records, ofManagers] as WatchlistRecord[], followedWatchlists: [] };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(answer, { arg: undefined, requestId: '' }));
  return store;
};

/** Under the names of every list. */
const OF_FOOTBALL = {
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
const scores = (decisive_range: [number, number]) => ({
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
  ['roster prices', inGallery(rosterPrice)],
  ['transactions', inGallery(transactions)],
])('what is chosen for football narrows %s of football alone, and is there again', (_, list) => {
  const store = storeWithWatchlists();
  store.dispatch(upsertGallery({ id: 'own', managerSlug: 'marie-orvelin' }));
  const { isShown } = gameFilters(list).select;
  const chosen = Object.fromEntries(Object.entries(OF_FOOTBALL).filter(([name]) => name in list.defaults));
  const shown = () =>
    Object.keys(chosen).filter((name) => !name.startsWith('watchlists') && isShown(name)(store.getState()));
  for (const sport of [VexaloBasketball, VexaloBaseball]) {
    store.dispatch(list.set({ ...chosen, sport }));
    expect(list.selectInForce(store.getState())).toEqual({ ...list.defaults, sport });
    expect(shown()).toEqual([]);
  }
  store.dispatch(list.set({ sport: VexaloFootball }));
  expect(list.selectInForce(store.getState())).toMatchObject(chosen);
  expect(shown()).not.toEqual([]);
});

test.each<[chosen: Partial<OffersFiltersRecord>, sport: Sports, inForce: Partial<OffersFiltersRecord>]>([
  [{ footballTeams: ['arsenal-london'] }, All, { footballTeams: [] }],
  [{ footballPlayingStatus: ['starter'] }, VexaloBaseball, { footballPlayingStatus: ['starter'] }],
  [{ footballPlayingStatus: ['starter'] }, VexaloBasketball, { footballPlayingStatus: [] }],
  [{ watchlists: ['football', 'basketball', 'deleted'] }, VexaloFootball, { watchlists: ['football'] }],
  [{ watchlists: ['football', 'basketball', 'deleted'] }, VexaloBasketball, { watchlists: ['basketball'] }],
  [{ watchlists: ['football'] }, VexaloBaseball, { watchlists: [] }],
  [{ ageRange: [31, 45], u23Only: true }, VexaloBaseball, { ageRange: [15, 45], u23Only: true }],
  [{ scoreFiltersL5: scores([26, 100]) }, VexaloBasketball, { scoreFiltersL5: scores([0, 100]) }],
])('of the filters %j those of %s are %j', (chosen, sport, inForce) => {
  const store = storeWithWatchlists();
  store.dispatch(liveOffers.set({ ...chosen, sport }));
  expect(liveOffers.selectInForce(store.getState())).toMatchObject(inForce);
  expect(liveOffers.selectFilters(store.getState())).toMatchObject(chosen);
});

test.each<[chosen: Partial<PlayersRankingsFiltersRecord>, inForce: Partial<PlayersRankingsFiltersRecord>]>([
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
])('of the filters %j of rankings, there hold %j', (chosen, inForce) => {
  const store = createStore();
  store.dispatch(playersRankings.set(chosen));
  expect(playersRankings.selectInForce(store.getState())).toMatchObject(inForce);
});

test('all own watchlists are those of the sport; the others stay chosen', () => {
  const store = storeWithWatchlists();
  const chosen = () => liveOffers.selectFilters(store.getState()).watchlists;
  store.dispatch(liveOffers.set({ sport: VexaloBasketball, watchlists: ['football'] }));
  store.dispatch(offersSheet.change.toggleAllWatchlists('owned'));
  expect(chosen()).toEqual(['football', 'basketball', 'basketball too']);
  store.dispatch(offersSheet.change.toggleAllWatchlists('owned'));
  expect(chosen()).toEqual(['football']);
});

test('a price filter begins with what is usual in its currency, which it keeps until it can be converted', () => {
  const store = createStore();
  const filters = () => playersRankings.selectFilters(store.getState());
  store.dispatch(updatePlayersRankingsCurrency('eur'));
  store.dispatch(switchPlayersRankingsPrice(true));
  expect(filters()).toMatchObject({ currency: 'eur', floorPrice: ['0', '5000'] });
  store.dispatch(playersRankings.set({ floorPrice: ['20', '150'] }));
  store.dispatch(updatePlayersRankingsCurrency('eth'));
  expect(filters()).toMatchObject({ currency: 'eur', floorPrice: ['20', '150'] });
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  store.dispatch(updatePlayersRankingsCurrency('eth'));
  expect(filters()).toMatchObject({ currency: 'eth', floorPrice: ['0.01', '0.075'] });
});
