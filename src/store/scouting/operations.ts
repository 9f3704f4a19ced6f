import {
  GET_ALL_PERFORMERS_ENDPOINT,
  GET_TRENDING_PLAYERS_ENDPOINT,
  POST_SEARCH_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { hasError, getList, QBApi } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { POSITIONS_ORDER, type FootballPositions } from '@/constants/positions';
import { FEATURED_PERFORMERS_BY_POSITION, OVERVIEW_REFRESH_DELAY_MINUTES } from '@/constants/scouting';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { WatchlistTypes } from '@/constants/watchlists';
import type { GameweekPerformerRecord } from '@/records/analysis';
import type { TrendingPlayerRecord } from '@/records/scouting';
import type { WatchlistRecord } from '@/records/watchlists';
import { createOperation } from '@/store/createOperation';
import { selectCurrentGameweekForSport } from '@/store/gameweeks/calendarSelectors';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import type { RequestStatus } from '@/store/requestStatus';
import type { AppThunk, RootState } from '@/store/store';
import { searchWatchlists } from '@/store/watchlists/listOperations';
import { upsertWatchlists } from '@/store/watchlists/watchlistsSlice';
import { isStale } from '@/utils/isStale';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import {
  setScoutPlayersOverviewStatuses,
  setScoutPlayersOverviewInitialized,
  setScoutPlayersOverviewLastUpdated,
  setScoutPlayersPerformers,
  setWatchlistsGlimpseIds,
} from './scoutPlayersSlice';

const WATCHLISTS_GLIMPSE_QUERY = {
  defaultFirst: true,
  followedListFirst: true,
  hideDisabled: true,
  limit: 3,
  order: WatchlistsSortOrders.UpdatedDesc,
  ownedListFirst: true,
  pinListFirst: true,
  searchQuery: '',
  sports: [Sports.VexaloFootball, Sports.VexaloBaseball, Sports.VexaloBasketball],
  types: [WatchlistTypes.Player],
};

/** Fetches the few watchlists that the overview shows. Resolves to `true` on success. */
export const getWatchlistsGlimpse = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const response = await searchWatchlists<WatchlistRecord[]>(
    POST_SEARCH_WATCHLISTS_ENDPOINT,
    WATCHLISTS_GLIMPSE_QUERY,
    getList,
  );
  if (!response) return false;
  const watchlists = withFields(response, 'id');
  dispatch(upsertWatchlists(watchlists));
  dispatch(setWatchlistsGlimpseIds(watchlists.map(({ id }) => id)));
  return true;
};

const getFirstPerformersOfGameweekByPosition = async (
  position: FootballPositions,
  gameweekNumber: number,
  isCurrent: boolean,
) => {
  const path = `${position}/false/${gameweekNumber}/all/${FEATURED_PERFORMERS_BY_POSITION}/0`;
  const result = await QBApi<GameweekPerformerRecord[]>({ endpoint: GET_ALL_PERFORMERS_ENDPOINT + path });
  // The server may respond with an error if there are no performers yet.
  return isCurrent && hasError(result) && result.status && result.status < 500 ? [] : getList(result);
};

/**
 * Returns the top performers, grouped by position. Returns an empty list if a position has too few, or `undefined` if a
 * request failed.
 */
const getFirstPerformersByGameweek = async (gameweekNumber: number, isCurrent = false) => {
  const fetchPerformers = (position: FootballPositions) =>
    getFirstPerformersOfGameweekByPosition(position, gameweekNumber, isCurrent);
  const results = await Promise.all(POSITIONS_ORDER.map(fetchPerformers));
  const performers = results.filter((result) => result !== undefined);
  if (performers.length < results.length) return undefined;
  return performers.some(({ length }) => length < FEATURED_PERFORMERS_BY_POSITION) ? [] : performers;
};

/**
 * Fetches the performers of the current football gameweek, or of the previous one if there are too few. Resolves to
 * `true` on success.
 */
const getLatestPerformers = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const getCurrentGameweek = () => selectCurrentGameweekForSport(getState(), Sports.VexaloFootball);
  if (!getCurrentGameweek()) await dispatch(getAllGameweeksForSport(Sports.VexaloFootball));
  const gameweekNumber = getCurrentGameweek()?.GwNumber;
  if (gameweekNumber === undefined) return false;
  const currentPerformers = await getFirstPerformersByGameweek(gameweekNumber, true);
  const performers =
    currentPerformers?.length === 0 ? await getFirstPerformersByGameweek(gameweekNumber - 1) : currentPerformers;
  if (performers)
    dispatch(
      setScoutPlayersPerformers(
        performers.map((positionPerformers) => withFields(positionPerformers, 'player', 'stats')),
      ),
    );
  return !!performers;
};

/** Fetches the trending players, unless a request is pending or the stored players are recent. */
export const getTrendingPlayers = createOperation(
  types.getTrendingPlayers,
  async (_, { rejectWithValue }) => {
    const players = getList(await QBApi<TrendingPlayerRecord[]>({ endpoint: GET_TRENDING_PLAYERS_ENDPOINT }));
    return players ? withFields(players, 'player') : rejectWithValue('No trending players');
  },
  {
    condition: (_, { getState }) => {
      const { status, trendingPlayers, trendingPlayersAt } = getState().scoutPlayers;
      return status !== 'pending' && (!trendingPlayers.length || isStale(trendingPlayersAt));
    },
  },
);

const isOverviewStale = ({ scoutPlayers }: RootState) => {
  const { overviewLastUpdated, performers, trendingPlayers } = scoutPlayers;
  const hasAllPerformers = performers.flat().length >= POSITIONS_ORDER.length * FEATURED_PERFORMERS_BY_POSITION;
  const age = Math.abs(Date.now() - Date.parse(overviewLastUpdated));
  return !hasAllPerformers || !trendingPlayers.length || !(age < OVERVIEW_REFRESH_DELAY_MINUTES * ONE_MINUTE_AS_MS);
};

/** Loads the watchlists, performers and trending players of the overview in parallel. */
const getScoutOverview = (): AppThunk<Promise<unknown[]>> => async (dispatch) => {
  const sessionId = getSessionId();
  dispatch(setScoutPlayersOverviewStatuses({ performers: 'pending', watchlists: 'pending' }));
  const outcomes = await Promise.all([
    dispatch(getWatchlistsGlimpse()),
    dispatch(getLatestPerformers()),
    dispatch(getTrendingPlayers()),
  ]);
  if (sessionId !== getSessionId()) return [];
  const [areWatchlistsLoaded, arePerformersLoaded] = outcomes;
  const toStatus = (isLoaded: boolean): RequestStatus => (isLoaded ? 'succeeded' : 'failed');
  const results = { performers: toStatus(arePerformersLoaded), watchlists: toStatus(areWatchlistsLoaded) };
  dispatch(setScoutPlayersOverviewStatuses(results));
  if (areWatchlistsLoaded && arePerformersLoaded)
    dispatch(setScoutPlayersOverviewLastUpdated(new Date().toISOString()));
  dispatch(setScoutPlayersOverviewInitialized(true));
  return outcomes;
};
/** Reloads the overview if data is missing or outdated. */
export const updateScoutOverview = (): AppThunk<unknown> => (dispatch, getState) =>
  isOverviewStale(getState()) ? dispatch(getScoutOverview()) : undefined;
