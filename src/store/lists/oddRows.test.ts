import {
  GET_PLAYERS_RANKINGS_ENDPOINT,
  POST_FILTERED_AUCTIONS_ENDPOINT,
  POST_FILTERED_OFFERS_ENDPOINT,
  POST_ONGOING_BUNDLES_ENDPOINT,
} from '@/api/endpoints';
import { getMarketPageLiveAuctions, liveAuctions } from '@/store/market/auctions';
import { getMarketPageLiveBundles, liveBundles } from '@/store/market/bundles';
import { getMarketPageLiveOffers, liveOffers } from '@/store/market/offers';
import { getPlayersRankings, playersRankings } from '@/store/scouting/playersRankings';
import { createStore } from '@/store/store';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';

testApi();

type Row = Record<string, unknown>;
const rowsIn = (answer: Row[] | Record<string, Row[]>) => (Array.isArray(answer) ? answer : Object.values(answer)[0]!);

test.each([
  ['auction', POST_FILTERED_AUCTIONS_ENDPOINT, getMarketPageLiveAuctions, liveAuctions],
  ['player', POST_FILTERED_OFFERS_ENDPOINT, getMarketPageLiveOffers, liveOffers],
  ['cards', POST_ONGOING_BUNDLES_ENDPOINT, getMarketPageLiveBundles, liveBundles],
  ['player', GET_PLAYERS_RANKINGS_ENDPOINT, getPlayersRankings, playersRankings],
] as const)('a row without its %s costs a list only itself: %s', async (part, endpoint, load, list) => {
  const loaded = async (spoil: (rows: Row[]) => unknown) => {
    const store = createStore();
    store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
    changeAnswer(endpoint, (answer) => spoil(rowsIn(answer)));
    await store.dispatch(load());
    const { rows, hasFailed } = list.select(store.getState());
    return { count: rows.length, hasFailed };
  };
  const { count } = await loaded(() => undefined);
  expect(count).toBeGreaterThan(1);
  expect(await loaded((rows) => delete rows[0]?.[part])).toEqual({ count: count - 1, hasFailed: false });
  expect(await loaded((rows) => rows.push(null as never))).toEqual({ count, hasFailed: false });
});
