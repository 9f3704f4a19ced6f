import { GET_GAMEWEEK_CENTER_REWARDS, GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type {
  GameweekRewardsResponse,
  RewardCompetitionRecord,
  RewardStatisticsRecord,
} from '@/records/gameweekRewards';
import { createOperation } from '@/store/createOperation';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { registerRequest } from '@/store/latestRequest';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import { selectWatchlistUpdateTimes } from '@/store/watchlists/selectors';
import { debounce } from '@/utils/debounce';
import { isStale } from '@/utils/isStale';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import {
  boxesFilters,
  cardsFilters,
  selectGameweekId,
  selectRewardsOfTab,
  selectRewardsTournamentIdOfTab,
  selectSentRewardsCount,
} from './selectors';

const { CARDS } = GameweekCenterRewardsTabs;
const getPathSegment = (tab: GameweekCenterRewardsTabs) => (tab === CARDS ? 'cards' : 'boxes');

export const fetchCompetitionsAvailable = createOperation(
  types.fetchCompetitionsAvailable,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = selectGameweekId(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${getPathSegment(tab)}/competitions`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const response = getData(await QBApi<{ competitions?: RewardCompetitionRecord[] }>({ endpoint }));
    return response
      ? { competitions: response.competitions ?? [], gameweekId, tab }
      : rejectWithValue('No competitions');
  },
);

export const fetchLandingPageRewardsBreakdownForGameweek = createOperation(
  types.fetchLandingPageRewardsBreakdownForGameweek,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = selectGameweekId(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${getPathSegment(tab)}/stats`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const data = getData(await QBApi<RewardStatisticsRecord>({ endpoint }));
    return data ? { data, gameweekId, tab } : rejectWithValue('No statistics');
  },
);

/**
 * The search by name isn't part of the query. It filters the loaded rows, so that all of them reappear when it ends.
 */
const getQuery = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const { sortOrder } = state.gameweekCenterRewardsPref;
  const { watchlists, tiers } =
    tab === CARDS
      ? { ...cardsFilters.selectEffectiveFilters(state), tiers: [] }
      : boxesFilters.selectEffectiveFilters(state);
  return new URLSearchParams([
    ['sport', selectGameweekCenterSport(state)],
    ['sort', sortOrder],
    ...watchlists.map((id) => ['watchlists', id]),
    ...tiers.map((tier) => ['tiers', tier]),
  ]).toString();
};

/** Returns the endpoint of a tab's list for the selected tournament, sort order and filters. */
const getListEndpoint = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const path = [selectGameweekId(state), selectRewardsTournamentIdOfTab(state, tab), getPathSegment(tab)];
  return `${GET_GAMEWEEK_CENTER_REWARDS}/${path.map(encodeURIComponent).join('/')}?${getQuery(state, tab)}`;
};

const selectFilterWatchlistsVersion = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  selectWatchlistUpdateTimes(
    state,
    (tab === CARDS ? cardsFilters : boxesFilters).selectEffectiveFilters(state).watchlists,
  );

export const fetchLandingPageRewardsForGameweek = createOperation(
  types.fetchLandingPageRewardsForGameweek,
  async ({ tab }, { dispatch, getState, rejectWithValue }) => {
    const gameweekId = selectGameweekId(getState());
    const endpoint = getListEndpoint(getState(), tab);
    const requestInfo = {
      sentCount: selectSentRewardsCount(getState()),
      requestedAt: Date.now(),
      watchlistsVersion: selectFilterWatchlistsVersion(getState(), tab),
    };
    dispatch(types.rewardsRequested({ tab, endpoint }));
    const response = getData(await QBApi<GameweekRewardsResponse>({ endpoint }));
    if (!response) return rejectWithValue('No rewards');
    const cards = withFields(response.rewards, 'card', 'player');
    const boxes = withFields(response.rewardsBoxes, 'probabilisticBundle');
    return { cards, boxes, gameweekId, tab, endpoint, ...requestInfo };
  },
  {
    takeLatest: ({ tab }) => `rewards ${tab}`,
    condition: ({ tab }, { getState }) => !!selectRewardsTournamentIdOfTab(getState(), tab),
  },
);

/** Refetches the list. Fetches the tournaments first if none are loaded. */
export const reloadGameweekCenterRewards =
  (tab: GameweekCenterRewardsTabs): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const getNewerRequest = registerRequest(`tournaments and rewards ${tab}`);
    if (!selectRewardsOfTab(getState(), tab).competitions?.length) await dispatch(fetchCompetitionsAvailable({ tab }));
    // A newer call fetches the list itself. Fetching it here too would replace the list right after it appeared.
    return getNewerRequest() ? undefined : dispatch(fetchLandingPageRewardsForGameweek({ tab }));
  };

/**
 * Fetches the missing data of a tab. The list is also refetched if the tournament, the sort order, the filters or a
 * selected watchlist has changed, if more rewards were sent, or after some hours, because the cards' values change.
 */
export const loadGameweekRewards =
  (tab: GameweekCenterRewardsTabs): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const {
      stats,
      list,
      endpoint: fetchedEndpoint,
      sentCount,
      requestedAt,
      watchlistsVersion,
    } = selectRewardsOfTab(getState(), tab);
    const needsRefresh =
      !!fetchedEndpoint && (sentCount !== selectSentRewardsCount(getState()) || isStale(requestedAt));
    if (!stats?.stats || needsRefresh) void dispatch(fetchLandingPageRewardsBreakdownForGameweek({ tab }));
    // Selected watchlists may have been deleted since an earlier session, so the existing ones are loaded first.
    const { watchlists } = (tab === CARDS ? cardsFilters : boxesFilters).selectFilters(getState());
    if (watchlists.length) await dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
    if (needsRefresh) await dispatch(fetchCompetitionsAvailable({ tab, silent: needsRefresh }));
    const endpoint = getListEndpoint(getState(), tab);
    const { pendingEndpoints, failed } = getState().gameweekCenterRewardsPref;
    if (failed[tab] || ![fetchedEndpoint, pendingEndpoints[tab]].includes(endpoint))
      return dispatch(reloadGameweekCenterRewards(tab));
    const isOutdated = needsRefresh || watchlistsVersion !== selectFilterWatchlistsVersion(getState(), tab);
    const shouldFetch = isOutdated || !list?.length; // An empty list may have been missing from the last response.
    return shouldFetch && !pendingEndpoints[tab]
      ? dispatch(fetchLandingPageRewardsForGameweek({ tab, silent: true }))
      : undefined;
  };

const scheduleLoadRewards = debounce((dispatch: AppDispatch, tab: GameweekCenterRewardsTabs) => {
  void dispatch(loadGameweekRewards(tab));
}, DEBOUNCE_FILTER_TIME);
/** Loads the rewards once the filters stop changing. */
export const debouncedGetCardsRewards =
  (tab: GameweekCenterRewardsTabs): AppThunk<void> =>
  (dispatch) =>
    scheduleLoadRewards(dispatch, tab);
