import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { OffersFiltersRecord } from '@/records/market';
import type { PlayersRankingsFiltersRecord } from '@/records/scouting';
import type { WatchlistRecord } from '@/records/watchlists';
import { offersSheet } from '@/store/market/filters';
import { liveOffers } from '@/store/market/offers';
import { playersRankings } from '@/store/scouting/playersRankings';
import { updatePlayersRankingsCurrency } from '@/store/scouting/rankingsFilters';
import { createStore } from '@/store/store';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { DEFAULT_SCORE_FILTERS } from './defaults';

const { All, VexaloBaseball, VexaloBasketball, VexaloFootball } = Sports;
const storeWithWatchlists = () => {
  const store = createStore();
  const lists = { football: VexaloFootball, basketball: VexaloBasketball, 'basketball too': VexaloBasketball };
  const records = Object.entries(lists).map(([id, sport]) => ({ id, name: id, sport, type: WatchlistTypes.Player }));
  const answer = { ownedWatchlists: records as WatchlistRecord[], followedWatchlists: [] };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(answer, { arg: undefined, requestId: '' }));
  return store;
};

const OF_FOOTBALL = {
  competitionsEligible: ['12'],
  gameweekFilterValue: '561',
  leagues: ['serie-a'],
  seasons: ['2024'],
};
const scores = (decisive_range: [number, number]) => ({
  ...DEFAULT_SCORE_FILTERS,
  average_range: [40, 100] as [number, number],
  decisive_range,
});
const NONE = { competitionsEligible: [], gameweekFilterValue: '0', leagues: [], seasons: [] };

test.each<[chosen: Partial<OffersFiltersRecord>, sport: Sports, inForce: Partial<OffersFiltersRecord>]>([
  [OF_FOOTBALL, VexaloFootball, OF_FOOTBALL],
  [OF_FOOTBALL, VexaloBasketball, NONE],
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

test('a price filter that is on keeps its currency until it can be converted', () => {
  const store = createStore();
  const filters = () => playersRankings.selectFilters(store.getState());
  store.dispatch(playersRankings.set({ currency: 'eur', floorPrice: ['20', '150'], floorPriceActivated: true }));
  store.dispatch(updatePlayersRankingsCurrency('eth'));
  expect(filters()).toMatchObject({ currency: 'eur', floorPrice: ['20', '150'] });
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  store.dispatch(updatePlayersRankingsCurrency('eth'));
  expect(filters()).toMatchObject({ currency: 'eth', floorPrice: ['0.01', '0.075'] });
});
