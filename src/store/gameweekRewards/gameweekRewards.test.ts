import { GameweekCenterRewardsSortOrder, GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import type { WonCardRecord } from '@/records/gameweekRewards';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { fetchLandingPage, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { getWatchlists } from '@/store/watchlists/listOperations';
import { togglePlayerInWatchlist } from '@/store/watchlists/operations';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { waitUntil } from '@/testing/waitUntil';
import { flushDebouncedCalls } from '@/utils/debounce';
import { boxRewardFilters, resetFilters, updateGameweekCenterRewardsTournament, updateSelectedTiers } from './choices';
import {
  fetchCompetitionsAvailable,
  fetchLandingPageRewardsBreakdownForGameweek,
  fetchLandingPageRewardsForGameweek,
  loadGameweekRewards,
  reloadGameweekCenterRewards,
} from './operations';
import { fetchLandingPageRewardsForGameweek as rewardsFetched } from './operationTypes';
import {
  setGameweekCenterBoxesRewardsFilters,
  setGameweekCenterRewardsFilters,
  setGameweekCenterRewardsSelectedTournamentShortId,
  setGameweekCenterRewardsSortOrder,
  setSearchByNameEnabled,
  setSearchByNameInput,
} from './rewardsPrefSlice';
import {
  selectCurrentGameweekBoxesRewards,
  selectCurrentGameweekCardRewards,
  selectFilteredRewards,
  selectGameweekCenterRewardsSelectedTournamentId,
  selectRewardsStatus,
  selectTournamentsForFilter,
} from './selectors';

const api = testApi();

const { CARDS, BOXES } = GameweekCenterRewardsTabs;
const createRewardsStore = () => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloFootball }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};
const getRequestPaths = () => api.requests('GET_GAMEWEEK_CENTER_REWARDS').map(({ path }) => path);

test('fetches the cards and boxes of a tournament and the stats of the gameweek', async () => {
  const store = createRewardsStore();
  for (const tab of [CARDS, BOXES]) {
    await store.dispatch(fetchLandingPageRewardsBreakdownForGameweek({ tab }));
    await store.dispatch(fetchCompetitionsAvailable({ tab }));
    await store.dispatch(fetchLandingPageRewardsForGameweek({ tab }));
  }
  const cards = selectCurrentGameweekCardRewards(store.getState())!;
  expect([cards.cards!.length > 10, cards.competitions!.length > 3, cards.stats?.stats?.LIMITED]).toEqual([
    true,
    true,
    expect.any(Number),
  ]);
  expect(selectCurrentGameweekBoxesRewards(store.getState())?.rewardsBoxes?.length).toBeGreaterThan(0);
});

test('only adjacent cards of the same winner are grouped', () => {
  const store = createRewardsStore();
  const cards = ['a', 'a', 'b', 'a'].map((winnerSlug) => ({ winnerSlug, winner: winnerSlug }) as WonCardRecord);
  const result = { cards, boxes: [], tab: CARDS, gameweekId: LIVE_GAMEWEEK.Id };
  store.dispatch(rewardsFetched.fulfilled(result, { arg: { tab: CARDS }, requestId: '' }));
  expect(
    selectFilteredRewards(store.getState()).map(({ winner, cards: groupCards }) => winner + groupCards.length),
  ).toEqual(['a2', 'b1', 'a1']);
  store.dispatch(setSearchByNameInput('B'));
  store.dispatch(setSearchByNameEnabled(true));
  expect(selectFilteredRewards(store.getState())).toHaveLength(1);
});

test('the selected tournament is kept when the sort order changes and after a restart', async () => {
  const store = createRewardsStore();
  await store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  const [, secondTournament] = selectTournamentsForFilter(store.getState());
  store.dispatch(updateGameweekCenterRewardsTournament(secondTournament!.value, CARDS));
  store.dispatch(setGameweekCenterRewardsSortOrder(GameweekCenterRewardsSortOrder.RANK_DESC));
  await store.dispatch(reloadGameweekCenterRewards(CARDS));
  expect(selectGameweekCenterRewardsSelectedTournamentId(store.getState())).toBe(secondTournament?.value);
  expect(getRequestPaths().at(-1)).toMatch(new RegExp(`/${secondTournament!.value}/cards\\?.*sort=rank%2Cdesc$`));
  const restartedStore = createStore();
  await restartedStore.dispatch(hydrateCache());
  expect(LIVE_GAMEWEEK.Id + restartedStore.getState().gameweekCenterRewardsPref.selectedTournamentShortId).toBe(
    secondTournament?.value,
  );
});

test('quick filter changes send one request for their own tab, without deleted watchlists', async () => {
  const store = createRewardsStore();
  await store.dispatch(fetchCompetitionsAvailable({ tab: BOXES }));
  await store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  const requestCountBefore = getRequestPaths().length;
  store.dispatch(updateSelectedTiers('0'));
  store.dispatch(updateSelectedTiers('3'));
  for (const id of ['gone', 'w0001']) store.dispatch(boxRewardFilters.change.toggle('watchlists', id));
  expect(getRequestPaths()).toHaveLength(requestCountBefore);
  flushDebouncedCalls();
  await waitUntil(() => getRequestPaths().length > requestCountBefore);
  await store.dispatch(fetchLandingPageRewardsForGameweek({ tab: CARDS }));
  const [boxes, cards] = getRequestPaths()
    .slice(requestCountBefore)
    .sort((a, b) => b.length - a.length);
  expect([boxes, cards]).toEqual([
    expect.stringMatching(/boxes\?.*&watchlists=w0001&tiers=0&tiers=3$/),
    expect.stringMatching(/cards\?sport=vl_football&sort=rank%2Casc$/),
  ]);
  store.dispatch(resetFilters(BOXES));
  expect(store.getState().gameweekCenterRewardsPref.boxesFilters).toEqual({ tiers: [], watchlists: [] });
  flushDebouncedCalls();
  await store.dispatch(fetchLandingPageRewardsForGameweek({ tab: BOXES }));
});

test('a filter that is removed before its response arrives no longer applies', async () => {
  const store = createRewardsStore();
  const loadBoxes = (tiers: string[]) => {
    store.dispatch(setGameweekCenterBoxesRewardsFilters({ tiers }));
    return store.dispatch(loadGameweekRewards(BOXES));
  };
  const countBoxes = () => selectCurrentGameweekBoxesRewards(store.getState())?.rewardsBoxes?.length;
  await loadBoxes([]);
  const count = countBoxes();
  await Promise.all([loadBoxes(['0']), loadBoxes([])]);
  expect(countBoxes()).toBe(count);
});

test('a tab reports a failure and recovers on retry', async () => {
  const store = createRewardsStore();
  const result = () => selectRewardsStatus(store.getState(), CARDS);
  const statuses: string[] = [result()];
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', '500');
  await store.dispatch(loadGameweekRewards(CARDS));
  statuses.push(result());
  const retry = store.dispatch(reloadGameweekCenterRewards(CARDS));
  statuses.push(result());
  await retry;
  statuses.push(result());
  expect(statuses).toEqual(['pending', 'failed', 'pending', 'succeeded']);
  const requestCountBefore = getRequestPaths().length;
  await store.dispatch(loadGameweekRewards(CARDS));
  expect(getRequestPaths()).toHaveLength(requestCountBefore);
});

test.each([
  ['for another gameweek', NEXT_GAMEWEEK],
  ['of an earlier visit', LIVE_GAMEWEEK],
])('a late failure %s is ignored', async (_, gameweek) => {
  const store = createRewardsStore();
  store.dispatch(selectedGameweekChanged(gameweek));
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', '500');
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(reloadGameweekCenterRewards(CARDS));
  await responded;
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(loadGameweekRewards(CARDS));
  arrive();
  await lateRequest;
  expect(selectRewardsStatus(store.getState(), CARDS)).toBe('succeeded');
});

test('tournaments that arrive after the user has left their gameweek are kept', async () => {
  const store = createRewardsStore();
  const request = store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  await request;
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(selectTournamentsForFilter(store.getState())).not.toEqual([]);
});

test('loading a tab twice at the same time fetches its list once', async () => {
  const store = createRewardsStore();
  await Promise.all([store.dispatch(loadGameweekRewards(CARDS)), store.dispatch(loadGameweekRewards(CARDS))]);
  expect(selectRewardsStatus(store.getState(), CARDS)).toBe('succeeded');
  expect(getRequestPaths().filter((path) => path.includes('/cards?'))).toHaveLength(1);
});

test('rewards sent later are fetched on the next visit, and everything is refetched some hours later', async () => {
  const store = createRewardsStore();
  await store.dispatch(loadGameweekRewards(CARDS));
  const requestCountBefore = getRequestPaths().length;
  const landingPage = {
    gameweekId: LIVE_GAMEWEEK.Id,
    timestamp: '',
    sentRewardsStats: { totalCards: 66, totalBoxes: 29 },
  };
  store.dispatch(fetchLandingPage.fulfilled(landingPage, { arg: { gameweek: LIVE_GAMEWEEK }, requestId: '' }));
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', '500', { times: 2 });
  await store.dispatch(loadGameweekRewards(CARDS));
  expect(selectRewardsStatus(store.getState(), CARDS)).toBe('succeeded');
  for (const _ of [1, 2]) await store.dispatch(loadGameweekRewards(CARDS));
  expect(getRequestPaths()).toHaveLength(requestCountBefore + 4);
  jest.setSystemTime(TEST_NOW + 9 * ONE_HOUR_AS_MS); // The card values are stale by then.
  for (const _ of [1, 2]) await store.dispatch(loadGameweekRewards(CARDS));
  expect(getRequestPaths()).toHaveLength(requestCountBefore + 6);
});

test('a list filtered by a watchlist is refetched after a player is added to the watchlist', async () => {
  const store = createRewardsStore();
  await store.dispatch(getWatchlists());
  const visit = async () => {
    const requestCountBefore = getRequestPaths().length;
    await store.dispatch(loadGameweekRewards(CARDS));
    return [
      getRequestPaths().length - requestCountBefore,
      selectFilteredRewards(store.getState()).flatMap(({ cards }) => cards).length,
    ];
  };
  await visit();
  const wonCards = selectFilteredRewards(store.getState()).flatMap(({ cards }) => cards);
  store.dispatch(setGameweekCenterRewardsFilters({ watchlists: ['w0003'] }));
  const visits = [];
  for (const [minute, { card }] of wonCards.slice(0, 2).entries()) {
    jest.setSystemTime(TEST_NOW + (minute + 1) * ONE_MINUTE_AS_MS);
    await store.dispatch(togglePlayerInWatchlist(card.PlayerId!, 'w0003'));
    visits.push(await visit(), await visit());
  }
  expect(visits).toEqual([
    [1, 1],
    [0, 1],
    [1, 2],
    [0, 2],
  ]);
});

test('a list missing from a response is refetched on the next visit, but the tournaments aren’t', async () => {
  const store = createRewardsStore();
  await store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', 'emptyRecord');
  const counts = [];
  for (let visit = 0; visit < 2; visit++) {
    await store.dispatch(loadGameweekRewards(CARDS));
    counts.push(selectFilteredRewards(store.getState()).length);
  }
  expect(counts.map((count) => count > 0)).toEqual([false, true]);
  expect(getRequestPaths()).toHaveLength(3);
});

test('stats missing from a response are refetched on the next visit', async () => {
  const store = createRewardsStore();
  api.fault('GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN', 'emptyRecord');
  for (let visit = 0; visit < 3; visit++) {
    await store.dispatch(loadGameweekRewards(BOXES));
    await store.dispatch(fetchCompetitionsAvailable({ tab: BOXES })); // The stats request has finished by then.
  }
  expect(api.requests('GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN')).toHaveLength(2);
});

test('a tab refetches its list if the sort order or the tournament was changed elsewhere', async () => {
  const store = createRewardsStore();
  const loadCards = async () => {
    const requestCountBefore = getRequestPaths().length;
    await store.dispatch(loadGameweekRewards(CARDS));
    return getRequestPaths().slice(requestCountBefore);
  };
  await loadCards();
  expect(await loadCards()).toEqual([]);
  store.dispatch(setGameweekCenterRewardsSortOrder(GameweekCenterRewardsSortOrder.TOTAL_VALUATION_DESC));
  expect(await loadCards()).toEqual([expect.stringContaining('sort=total_valuation_desc')]);

  const [, secondTournament] = selectTournamentsForFilter(store.getState());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  store.dispatch(
    setGameweekCenterRewardsSelectedTournamentShortId(secondTournament!.value.replace(LIVE_GAMEWEEK.Id, '')),
  );
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(await loadCards()).toEqual([expect.stringContaining(`/${secondTournament!.value}/`)]);
});
