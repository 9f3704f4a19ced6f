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
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { until } from '@/testing/until';
import { runDebounced } from '@/utils/debounced';
import {
  boxesRewardsFilters,
  resetFilters,
  updateGameweekCenterRewardsTournament,
  updateSelectedTiers,
} from './choices';
import {
  fetchCompetitionsAvailable,
  fetchLandingPageRewardsBreakdownForGameweek,
  fetchLandingPageRewardsForGameweek,
  loadGameweekRewards,
  reloadGameweekCenterRewards,
} from './operations';
import { fetchLandingPageRewardsForGameweek as rewardsFetched } from './operationTypes';
import {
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
  selectRewardsAnswer,
  selectTournamentsForFilter,
} from './selectors';

const api = testApi();

const { CARDS, BOXES } = GameweekCenterRewardsTabs;
const newStore = () => {
  const store = createStore();
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloFootball }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  return store;
};
const asked = () => api.requests('GET_GAMEWEEK_CENTER_REWARDS').map(({ path }) => path);

test('the cards and boxes of a tournament, with the figures of the gameweek', async () => {
  const store = newStore();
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

test('only neighbours with one winner stand together', () => {
  const store = newStore();
  const cards = ['a', 'a', 'b', 'a'].map((winnerSlug) => ({ winnerSlug, winner: winnerSlug }) as WonCardRecord);
  const answer = { cards, boxes: [], tab: CARDS, gameweekId: LIVE_GAMEWEEK.Id };
  store.dispatch(rewardsFetched.fulfilled(answer, { arg: { tab: CARDS }, requestId: '' }));
  expect(selectFilteredRewards(store.getState()).map(({ winner, cards: won }) => winner + won.length)).toEqual([
    'a2',
    'b1',
    'a1',
  ]);
  store.dispatch(setSearchByNameInput('B'));
  store.dispatch(setSearchByNameEnabled(true));
  expect(selectFilteredRewards(store.getState())).toHaveLength(1);
});

test('another order keeps the tournament, which the next start shows too', async () => {
  const store = newStore();
  await store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  const [, second] = selectTournamentsForFilter(store.getState());
  store.dispatch(updateGameweekCenterRewardsTournament(second!.value, CARDS));
  store.dispatch(setGameweekCenterRewardsSortOrder(GameweekCenterRewardsSortOrder.RANK_DESC));
  await store.dispatch(reloadGameweekCenterRewards(CARDS));
  expect(selectGameweekCenterRewardsSelectedTournamentId(store.getState())).toBe(second?.value);
  expect(asked().at(-1)).toMatch(new RegExp(`/${second!.value}/cards\\?.*sort=rank%2Cdesc$`));
  const restarted = createStore();
  await restarted.dispatch(hydrateCache());
  expect(LIVE_GAMEWEEK.Id + restarted.getState().gameweekCenterRewardsPref.selectedTournamentShortId).toBe(
    second?.value,
  );
});

test('filters are sent once they have rested: those of the tab, without watchlists that are gone', async () => {
  const store = newStore();
  await store.dispatch(fetchCompetitionsAvailable({ tab: BOXES }));
  await store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  const before = asked().length;
  store.dispatch(updateSelectedTiers('0'));
  store.dispatch(updateSelectedTiers('3'));
  for (const id of ['gone', 'w0001']) store.dispatch(boxesRewardsFilters.change.toggle('watchlists', id));
  expect(asked()).toHaveLength(before);
  runDebounced();
  await until(() => asked().length > before);
  await store.dispatch(fetchLandingPageRewardsForGameweek({ tab: CARDS }));
  const [boxes, cards] = asked()
    .slice(before)
    .sort((a, b) => b.length - a.length);
  expect([boxes, cards]).toEqual([
    expect.stringMatching(/boxes\?.*&watchlists=w0001&tiers=0&tiers=3$/),
    expect.stringMatching(/cards\?sport=vl_football&sort=rank%2Casc$/),
  ]);
  store.dispatch(resetFilters(BOXES));
  expect(store.getState().gameweekCenterRewardsPref.boxesFilters).toEqual({ tiers: [], watchlists: [] });
  runDebounced();
  await store.dispatch(fetchLandingPageRewardsForGameweek({ tab: BOXES }));
});

test('a tab tells a failure, and goes on from there', async () => {
  const store = newStore();
  const answer = () => selectRewardsAnswer(store.getState(), CARDS);
  const stages: string[] = [answer()];
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', '500');
  await store.dispatch(loadGameweekRewards(CARDS));
  stages.push(answer());
  const retry = store.dispatch(reloadGameweekCenterRewards(CARDS));
  stages.push(answer());
  await retry;
  stages.push(answer());
  expect(stages).toEqual(['awaited', 'failed', 'awaited', 'given']);
  const before = asked().length;
  await store.dispatch(loadGameweekRewards(CARDS));
  expect(asked()).toHaveLength(before);
});

test('a page that asks again while the tournaments are on their way gets one list', async () => {
  const store = newStore();
  await Promise.all([store.dispatch(loadGameweekRewards(CARDS)), store.dispatch(loadGameweekRewards(CARDS))]);
  expect(selectRewardsAnswer(store.getState(), CARDS)).toBe('given');
  expect(asked().filter((path) => path.includes('/cards?'))).toHaveLength(1);
});

test('what is sent later comes with the next visit, and all of it anew some hours later', async () => {
  const store = newStore();
  await store.dispatch(loadGameweekRewards(CARDS));
  const before = asked().length;
  const page = { gameweekId: LIVE_GAMEWEEK.Id, timestamp: '', sentRewardsStats: { totalCards: 66, totalBoxes: 29 } };
  store.dispatch(fetchLandingPage.fulfilled(page, { arg: { gameweek: LIVE_GAMEWEEK }, requestId: '' }));
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', '500', { times: 2 });
  await store.dispatch(loadGameweekRewards(CARDS));
  expect(selectRewardsAnswer(store.getState(), CARDS)).toBe('given');
  for (const _ of [1, 2]) await store.dispatch(loadGameweekRewards(CARDS));
  expect(asked()).toHaveLength(before + 4);
  jest.setSystemTime(TEST_NOW + 9 * ONE_HOUR_AS_MS); // their cards have other values by then
  for (const _ of [1, 2]) await store.dispatch(loadGameweekRewards(CARDS));
  expect(asked()).toHaveLength(before + 6);
});

test('what a watchlist filters comes anew once another player is in it, also where some were shown', async () => {
  const store = newStore();
  await store.dispatch(getWatchlists());
  const visit = async () => {
    const before = asked().length;
    await store.dispatch(loadGameweekRewards(CARDS));
    return [asked().length - before, selectFilteredRewards(store.getState()).flatMap(({ cards }) => cards).length];
  };
  await visit();
  const winners = selectFilteredRewards(store.getState()).flatMap(({ cards }) => cards);
  store.dispatch(setGameweekCenterRewardsFilters({ watchlists: ['w0003'] }));
  const visits = [];
  for (const [minute, { card }] of winners.slice(0, 2).entries()) {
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

test('a list that an answer leaves out is asked for again at the next visit, and nothing else before it', async () => {
  const store = newStore();
  await store.dispatch(fetchCompetitionsAvailable({ tab: CARDS }));
  api.fault('GET_GAMEWEEK_CENTER_REWARDS', 'emptyRecord');
  const counts = [];
  for (let visit = 0; visit < 2; visit++) {
    await store.dispatch(loadGameweekRewards(CARDS));
    counts.push(selectFilteredRewards(store.getState()).length);
  }
  expect(counts.map((count) => count > 0)).toEqual([false, true]);
  expect(asked()).toHaveLength(3);
});

test('figures that an answer leaves out are asked for again at the next visit', async () => {
  const store = newStore();
  api.fault('GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN', 'emptyRecord');
  for (let visit = 0; visit < 3; visit++) {
    await store.dispatch(loadGameweekRewards(BOXES));
    await store.dispatch(fetchCompetitionsAvailable({ tab: BOXES })); // the figures have come by then
  }
  expect(api.requests('GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN')).toHaveLength(2);
});

test('a tab asks again where its list answers to an order or a tournament that was chosen elsewhere since', async () => {
  const store = newStore();
  const load = async () => {
    const before = asked().length;
    await store.dispatch(loadGameweekRewards(CARDS));
    return asked().slice(before);
  };
  await load();
  expect(await load()).toEqual([]);
  store.dispatch(setGameweekCenterRewardsSortOrder(GameweekCenterRewardsSortOrder.TOTAL_VALUATION_DESC));
  expect(await load()).toEqual([expect.stringContaining('sort=total_valuation_desc')]);

  const [, second] = selectTournamentsForFilter(store.getState());
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  store.dispatch(setGameweekCenterRewardsSelectedTournamentShortId(second!.value.replace(LIVE_GAMEWEEK.Id, '')));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  expect(await load()).toEqual([expect.stringContaining(`/${second!.value}/`)]);
});
