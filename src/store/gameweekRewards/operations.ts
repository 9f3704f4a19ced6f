import { GET_GAMEWEEK_CENTER_REWARDS, GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type { GameweekRewardsResponse, RewardCompetitionRecord, RewardCountsRecord } from '@/records/gameweekRewards';
import { createOperation, SUPERSEDED } from '@/store/createOperation';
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
  selectServerGameweekId,
  selectRewardsOfTab,
  selectRewardsTournamentIdOfTab,
  selectSentRewardsCount,
} from './selectors';

const { CARDS } = GameweekCenterRewardsTabs;
const getPathSegment = (tab: GameweekCenterRewardsTabs) => (tab === CARDS ? 'cards' : 'boxes');

export const fetchCompetitionsAvailable = createOperation(
  types.fetchCompetitionsAvailable,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = selectServerGameweekId(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${getPathSegment(tab)}/competitions`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const response = getData(await QBApi<{ competitions?: RewardCompetitionRecord[] }>({ endpoint }));
    if (response) return { competitions: response.competitions ?? [], gameweekId, tab };
    const hasLeft = gameweekId !== selectServerGameweekId(getState());
    return rejectWithValue(hasLeft ? SUPERSEDED : 'No competitions');
  },
  { takeLatest: ({ tab }, state) => `rewards tournaments ${tab} ${selectServerGameweekId(state)}` },
);

export const fetchLandingPageRewardsBreakdownForGameweek = createOperation(
  types.fetchLandingPageRewardsBreakdownForGameweek,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = selectServerGameweekId(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${getPathSegment(tab)}/stats`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const data = getData(await QBApi<RewardCountsRecord>({ endpoint }));
    return data ? { data, gameweekId, tab } : rejectWithValue('No statistics');
  },
);

/**
 * Returns the query string for a tab's list. The search by name isn't included, because it filters the loaded rows,
 * which all reappear when the search ends.
 */
const getRewardsQuery = (state: RootState, tab: GameweekCenterRewardsTabs) => {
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
const getRewardsEndpoint = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const path = [selectServerGameweekId(state), selectRewardsTournamentIdOfTab(state, tab), getPathSegment(tab)];
  return `${GET_GAMEWEEK_CENTER_REWARDS}/${path.map(encodeURIComponent).join('/')}?${getRewardsQuery(state, tab)}`;
};

const selectWatchlistsVersion = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  selectWatchlistUpdateTimes(
    state,
    (tab === CARDS ? cardsFilters : boxesFilters).selectEffectiveFilters(state).watchlists,
  );

export const fetchLandingPageRewardsForGameweek = createOperation(
  types.fetchLandingPageRewardsForGameweek,
  async ({ tab }, { dispatch, getState, rejectWithValue }) => {
    const gameweekId = selectServerGameweekId(getState());
    const endpoint = getRewardsEndpoint(getState(), tab);
    const requestInfo = {
      sentCount: selectSentRewardsCount(getState()),
      requestedAt: Date.now(),
      watchlistsVersion: selectWatchlistsVersion(getState(), tab),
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

/** Refetches a tab's rewards. Fetches the tournaments first if none are loaded. */
export const reloadGameweekCenterRewards =
  (tab: GameweekCenterRewardsTabs): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const hasNewerRequest = registerRequest(`tournaments and rewards ${tab}`);
    if (!selectRewardsOfTab(getState(), tab).competitions?.length) await dispatch(fetchCompetitionsAvailable({ tab }));
    // A newer call fetches the list itself. Fetching it here too would replace the list right after it appeared.
    return hasNewerRequest() ? undefined : dispatch(fetchLandingPageRewardsForGameweek({ tab }));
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
    // Selected watchlists may have been deleted, so the existing ones are loaded first.
    const { watchlists } = (tab === CARDS ? cardsFilters : boxesFilters).selectFilters(getState());
    if (watchlists.length) await dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
    if (needsRefresh) await dispatch(fetchCompetitionsAvailable({ tab, silent: needsRefresh }));
    const endpoint = getRewardsEndpoint(getState(), tab);
    const { pendingEndpoints, failed } = getState().gameweekCenterRewardsPref;
    if (failed[tab] || (pendingEndpoints[tab] ?? fetchedEndpoint) !== endpoint)
      return dispatch(reloadGameweekCenterRewards(tab));
    const isOutdated = needsRefresh || watchlistsVersion !== selectWatchlistsVersion(getState(), tab);
    // An empty list may mean that it was missing from the last response.
    const shouldFetch = isOutdated || !list?.length;
    return shouldFetch && !pendingEndpoints[tab]
      ? dispatch(fetchLandingPageRewardsForGameweek({ tab, silent: true }))
      : undefined;
  };

const debouncedLoadRewards = debounce((dispatch: AppDispatch, tab: GameweekCenterRewardsTabs) => {
  void dispatch(loadGameweekRewards(tab));
}, DEBOUNCE_FILTER_TIME);
/** Loads the rewards once the filters stop changing. */
export const debouncedGetCardsRewards =
  (tab: GameweekCenterRewardsTabs): AppThunk<void> =>
  (dispatch) =>
    debouncedLoadRewards(dispatch, tab);
