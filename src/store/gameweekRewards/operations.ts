import { GET_GAMEWEEK_CENTER_REWARDS, GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type { GameweekRewardsAnswer, RewardCompetitionRecord, RewardStatisticsRecord } from '@/records/gameweekRewards';
import { askNewest } from '@/store/askNewest';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { operation } from '@/store/operation';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import { selectWhenWatchlistsChanged } from '@/store/watchlists/selectors';
import { debounced } from '@/utils/debounced';
import { entriesWith } from '@/utils/entriesWith';
import { isOldAnswer } from '@/utils/isOldAnswer';
import * as types from './operationTypes';
import {
  boxesFilters,
  cardsFilters,
  selectGameweekId,
  selectRewardsOfTab,
  selectRewardsTournamentIdOfTab,
  selectSentCount,
} from './selectors';

const { CARDS } = GameweekCenterRewardsTabs;
const segmentOf = (tab: GameweekCenterRewardsTabs) => (tab === CARDS ? 'cards' : 'boxes');

export const fetchCompetitionsAvailable = operation(
  types.fetchCompetitionsAvailable,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = selectGameweekId(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${segmentOf(tab)}/competitions`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const answer = recordOf(await QBApi<{ competitions?: RewardCompetitionRecord[] }>({ endpoint }));
    return answer ? { competitions: answer.competitions ?? [], gameweekId, tab } : rejectWithValue('No competitions');
  },
);

export const fetchLandingPageRewardsBreakdownForGameweek = operation(
  types.fetchLandingPageRewardsBreakdownForGameweek,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = selectGameweekId(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${segmentOf(tab)}/stats`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const data = recordOf(await QBApi<RewardStatisticsRecord>({ endpoint }));
    return data ? { data, gameweekId, tab } : rejectWithValue('No statistics');
  },
);

/** A search by name narrows what is there already: its end could not bring back what was never sent. */
const getQuery = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const { sortOrder } = state.gameweekCenterRewardsPref;
  const { watchlists, tiers } =
    tab === CARDS ? { ...cardsFilters.selectInForce(state), tiers: [] } : boxesFilters.selectInForce(state);
  return new URLSearchParams([
    ['sport', selectGameweekCenterSport(state)],
    ['sort', sortOrder],
    ...watchlists.map((id) => ['watchlists', id]),
    ...tiers.map((tier) => ['tiers', tier]),
  ]).toString();
};

/** Where a tab's list comes from, as the manager has chosen. */
const getListEndpoint = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const path = [selectGameweekId(state), selectRewardsTournamentIdOfTab(state, tab), segmentOf(tab)];
  return `${GET_GAMEWEEK_CENTER_REWARDS}/${path.map(encodeURIComponent).join('/')}?${getQuery(state, tab)}`;
};

const selectWatched = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  selectWhenWatchlistsChanged(state, (tab === CARDS ? cardsFilters : boxesFilters).selectInForce(state).watchlists);

export const fetchLandingPageRewardsForGameweek = operation(
  types.fetchLandingPageRewardsForGameweek,
  async ({ tab }, { dispatch, getState, rejectWithValue }) => {
    const gameweekId = selectGameweekId(getState());
    const endpoint = getListEndpoint(getState(), tab);
    const known = { sent: selectSentCount(getState()), askedAt: Date.now(), watched: selectWatched(getState(), tab) };
    dispatch(types.rewardsAskedFor({ tab, question: endpoint }));
    const answer = recordOf(await QBApi<GameweekRewardsAnswer>({ endpoint }));
    if (!answer) return rejectWithValue('No rewards');
    const cards = entriesWith(answer.rewards, 'card', 'player');
    const boxes = entriesWith(answer.rewardsBoxes, 'probabilisticBundle');
    return { cards, boxes, gameweekId, tab, question: endpoint, ...known };
  },
  {
    question: ({ tab }) => `rewards ${tab}`,
    condition: ({ tab }, { getState }) => !!selectRewardsTournamentIdOfTab(getState(), tab),
  },
);

/** Asks for the list anew, and first for the tournaments where none is known. */
export const reloadGameweekCenterRewards =
  (tab: GameweekCenterRewardsTabs): PlainOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const outdated = askNewest(`tournaments and rewards ${tab}`);
    if (!selectRewardsOfTab(getState(), tab).competitions?.length) await dispatch(fetchCompetitionsAvailable({ tab }));
    // Whoever has begun since goes on by himself: his list would take this one away from under the manager's eyes.
    return outdated() ? undefined : dispatch(fetchLandingPageRewardsForGameweek({ tab }));
  };

/**
 * What a tab needs and does not have yet. Its list may answer to an order or a tournament chosen elsewhere since, more may
 * have been sent, and after some hours the cards are worth something else.
 */
export const loadGameweekRewards =
  (tab: GameweekCenterRewardsTabs): PlainOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { stats, list, question, sent, askedAt, watched } = selectRewardsOfTab(getState(), tab);
    const quietly = !!question && (sent !== selectSentCount(getState()) || isOldAnswer(askedAt));
    if (!stats?.stats || quietly) void dispatch(fetchLandingPageRewardsBreakdownForGameweek({ tab }));
    // Chosen in an earlier run, some of them may be gone.
    const { watchlists } = (tab === CARDS ? cardsFilters : boxesFilters).selectFilters(getState());
    if (watchlists.length) await dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
    if (quietly) await dispatch(fetchCompetitionsAvailable({ tab, quietly }));
    const wanted = getListEndpoint(getState(), tab);
    const { asking, failed } = getState().gameweekCenterRewardsPref;
    if (failed[tab] || ![question, asking[tab]].includes(wanted)) return dispatch(reloadGameweekCenterRewards(tab));
    const isOutdated = quietly || watched !== selectWatched(getState(), tab);
    const isDue = isOutdated || !list?.length; // an answer may have left it out
    return isDue && !asking[tab] ? dispatch(fetchLandingPageRewardsForGameweek({ tab, quietly: true })) : undefined;
  };

const getRewardsLater = debounced((dispatch: AppDispatch, tab: GameweekCenterRewardsTabs) => {
  void dispatch(loadGameweekRewards(tab));
}, DEBOUNCE_FILTER_TIME);
/** For filters: asks once they have rested. */
export const debouncedGetCardsRewards =
  (tab: GameweekCenterRewardsTabs): PlainOperation<void> =>
  (dispatch) =>
    getRewardsLater(dispatch, tab);
