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
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';

const api = testApi();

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

test.each([
  ['POST_FILTERED_AUCTIONS_ENDPOINT', getMarketPageLiveAuctions(), liveAuctions],
  ['GET_PRICE_ALERTS_ENDPOINT', getAllPriceAlerts({}), priceAlertsList],
] as const)('a list that an answer leaves out is empty: %s', async (endpoint, ask, list) => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
  api.fault(endpoint, 'emptyRecord');
  await store.dispatch(ask);
  expect(list.select(store.getState())).toMatchObject({ rows: [], hasFailed: false });
});

test('the same for a list that only its screen keeps', async () => {
  api.fault('GET_TEAM_PAST_OPPONENTS_ENDPOINT', 'emptyRecord');
  const ask = teamsApi.endpoints.getTeamOpponents.initiate({ teamId: 'arsenal-london' });
  expect(await createStore().dispatch(ask)).toMatchObject({ isSuccess: true });
});

test.each([
  ['GET_GAMEWEEK_CENTER_PICK_SCORES', fetchPickScores({})],
  [
    'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS',
    fetchImpactPlayersForCompetition({ divisionId: '-global-all_star-division-4' }),
  ],
  ['GET_GAMEWEEK_CENTER_REWARDS', fetchCompetitionsAvailable({ tab: GameweekCenterRewardsTabs.CARDS })],
] as const)('so is one of the gameweek center, but without a record it has failed: %s', async (endpoint, ask) => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const answered = async (fault: 'emptyRecord' | 'null') => {
    api.fault(endpoint, fault);
    return (await store.dispatch(ask as ReturnType<typeof fetchPickScores>)).meta.requestStatus;
  };
  expect(await answered('emptyRecord')).toBe('fulfilled');
  expect(await answered('null')).toBe('rejected');
});

test('a page without its list is the last one: asked for again, it would be the same, over and over', async () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2500 }));
  await store.dispatch(getMarketPageLiveAuctions());
  changeAnswer(POST_FILTERED_AUCTIONS_ENDPOINT, (answer) => delete answer.auctions); // its headers say that more follow
  await store.dispatch(loadMoreLiveAuctions());
  expect(liveAuctions.select(store.getState())).toMatchObject({ rows: { length: 20 }, endReached: true });
});
