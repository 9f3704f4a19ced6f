import {
  GET_PLAYERS_RANKINGS_ENDPOINT,
  POST_FILTERED_AUCTIONS_ENDPOINT,
  POST_FILTERED_OFFERS_ENDPOINT,
  POST_ONGOING_BUNDLES_ENDPOINT,
} from '@/api/endpoints';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { fetchImpactPlayersForCompetition, fetchPickScores } from '@/store/analysis/operations';
import { fetchCompetitionsAvailable } from '@/store/gameweekRewards/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getMarketPageLiveAuctions, liveAuctions, loadMoreLiveAuctions } from '@/store/market/auctions';
import { getMarketPageLiveBundles, liveBundles } from '@/store/market/bundles';
import { getMarketPageLiveOffers, liveOffers } from '@/store/market/offers';
import { getAllPriceAlerts, priceAlertsList } from '@/store/priceAlerts/list';
import { getPlayersRankings, playersRankings } from '@/store/scouting/playersRankings';
import { createStore } from '@/store/store';
import { teamsApi } from '@/store/teams/teamsApi';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';

const api = testApi();

type Row = Record<string, unknown>;
const getRows = (response: Row[] | Record<string, Row[]>) =>
  Array.isArray(response) ? response : Object.values(response)[0]!;

test.each([
  ['auction', POST_FILTERED_AUCTIONS_ENDPOINT, getMarketPageLiveAuctions, liveAuctions],
  ['player', POST_FILTERED_OFFERS_ENDPOINT, getMarketPageLiveOffers, liveOffers],
  ['cards', POST_ONGOING_BUNDLES_ENDPOINT, getMarketPageLiveBundles, liveBundles],
  ['player', GET_PLAYERS_RANKINGS_ENDPOINT, getPlayersRankings, playersRankings],
] as const)('drops only the row that lacks the field "%s": %s', async (field, endpoint, load, list) => {
  const loadWith = async (modify: (rows: Row[]) => unknown) => {
    const store = createStore();
    store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
    changeResponse(endpoint, (response) => modify(getRows(response)));
    await store.dispatch(load());
    const { rows, hasFailed } = list.select(store.getState());
    return { count: rows.length, hasFailed };
  };
  const { count } = await loadWith(() => undefined);
  expect(count).toBeGreaterThan(1);
  expect(await loadWith((rows) => delete rows[0]?.[field])).toEqual({ count: count - 1, hasFailed: false });
  expect(await loadWith((rows) => rows.push(null as never))).toEqual({ count, hasFailed: false });
});

test.each([
  ['POST_FILTERED_AUCTIONS_ENDPOINT', getMarketPageLiveAuctions(), liveAuctions],
  ['GET_PRICE_ALERTS_ENDPOINT', getAllPriceAlerts({}), priceAlertsList],
] as const)('treats a missing list in a response as empty: %s', async (endpoint, request, list) => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
  api.fault(endpoint, 'emptyRecord');
  await store.dispatch(request);
  expect(list.select(store.getState())).toMatchObject({ rows: [], hasFailed: false });
});

test('treats a missing list as empty in RTK Query requests, too', async () => {
  api.fault('GET_TEAM_PAST_OPPONENTS_ENDPOINT', 'emptyRecord');
  const request = teamsApi.endpoints.getTeamOpponents.initiate({ teamId: 'arsenal-london' });
  expect(await createStore().dispatch(request)).toMatchObject({ isSuccess: true });
});

test.each([
  ['GET_GAMEWEEK_CENTER_PICK_SCORES', fetchPickScores({})],
  [
    'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS',
    fetchImpactPlayersForCompetition({ divisionId: '-global-all_star-division-4' }),
  ],
  ['GET_GAMEWEEK_CENTER_REWARDS', fetchCompetitionsAvailable({ tab: GameweekCenterRewardsTabs.CARDS })],
] as const)(
  'gameweek center: treats a missing list as empty, but rejects a null response: %s',
  async (endpoint, request) => {
    const store = createStore();
    store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
    const getRequestStatus = async (fault: 'emptyRecord' | 'null') => {
      api.fault(endpoint, fault);
      return (await store.dispatch(request as ReturnType<typeof fetchPickScores>)).meta.requestStatus;
    };
    expect(await getRequestStatus('emptyRecord')).toBe('fulfilled');
    expect(await getRequestStatus('null')).toBe('rejected');
  },
);

test('ends the list after a page without rows because the next request would be the same', async () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
  await store.dispatch(getMarketPageLiveAuctions());
  // the headers still report more pages
  changeResponse(POST_FILTERED_AUCTIONS_ENDPOINT, (response) => delete response.auctions);
  await store.dispatch(loadMoreLiveAuctions());
  expect(liveAuctions.select(store.getState())).toMatchObject({ rows: { length: 20 }, endReached: true });
});
