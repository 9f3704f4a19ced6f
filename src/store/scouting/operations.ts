import {
  GET_ALL_PERFORMERS_ENDPOINT,
  GET_TRENDING_PLAYERS_ENDPOINT,
  POST_SEARCH_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { listOf, QBApi, RestMethods } from '@/api/QBApi';
import { currentSession } from '@/api/session';
import { POSITIONS_ORDER, type FootballPositions } from '@/constants/positions';
import { FEATURED_PERFORMERS_BY_POSITION, OVERVIEW_REFRESH_DELAY_MINUTES } from '@/constants/scouting';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { WatchlistTypes } from '@/constants/watchlists';
import type { GameweekPerformerRecord } from '@/records/analysis';
import type { TrendingPlayerRecord } from '@/records/scouting';
import type { WatchlistRecord } from '@/records/watchlists';
import { selectCurrentGameweekForSport } from '@/store/gameweeks/calendarSelectors';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { upsertWatchlists } from '@/store/watchlists/watchlistsSlice';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';
import {
  setScoutPlayersOverviewInitialized,
  setScoutPlayersOverviewLastUpdated,
  setScoutPlayersPerformers,
  setWatchlistsGlimpseIds,
} from './scoutPlayersSlice';
import { selectTrendingPlayers } from './selectors';

const GLIMPSE = {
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

/** The few watchlists that the overview shows. */
export const getWatchlistsGlimpse = (): PlainOperation => async (dispatch) => {
  const request = { endpoint: POST_SEARCH_WATCHLISTS_ENDPOINT, method: RestMethods.Post, body: GLIMPSE };
  const found = listOf(await QBApi<WatchlistRecord[]>(request));
  if (!found) return;
  const watchlists = entriesWith(found, 'id');
  dispatch(upsertWatchlists(watchlists));
  dispatch(setWatchlistsGlimpseIds(watchlists.map(({ id }) => id)));
};

/** The best of a position, or nothing while the gameweek has too few. */
const getFirstPerformersOfGameweekByPosition = async (position: FootballPositions, gameweekNumber: number) => {
  const filters = `${position}/false/${gameweekNumber}/all/${FEATURED_PERFORMERS_BY_POSITION}/0`;
  const result = await QBApi<GameweekPerformerRecord[]>({ endpoint: GET_ALL_PERFORMERS_ENDPOINT + filters });
  const performers = listOf(result) ?? [];
  return performers.length < FEATURED_PERFORMERS_BY_POSITION ? undefined : performers;
};

/** By position. One that has too few leaves none of the gameweek. */
const getFirstPerformersByGameweek = async (gameweekNumber: number) => {
  const ofPosition = (position: FootballPositions) => getFirstPerformersOfGameweekByPosition(position, gameweekNumber);
  const performers = (await Promise.all(POSITIONS_ORDER.map(ofPosition))).filter((one) => one !== undefined);
  return performers.length < POSITIONS_ORDER.length ? [] : performers;
};

/** Those of the current football gameweek, or else of the one before. */
const getLatestPerformers = (): PlainOperation => async (dispatch, getState) => {
  const number = selectCurrentGameweekForSport(getState(), Sports.VexaloFootball)?.GwNumber;
  if (number === undefined) return;
  const current = await getFirstPerformersByGameweek(number);
  const performers = current.length ? current : await getFirstPerformersByGameweek(number - 1);
  if (performers.length) dispatch(setScoutPlayersPerformers(performers));
};

/** Once is enough until the manager signs out. */
export const getTrendingPlayers = operation(
  types.getTrendingPlayers,
  async (_, { rejectWithValue }) => {
    const players = listOf(await QBApi<TrendingPlayerRecord[]>({ endpoint: GET_TRENDING_PLAYERS_ENDPOINT }));
    const named = entriesWith(players, 'player');
    return named.length ? named : rejectWithValue('No trending players');
  },
  {
    condition: (_, { getState }) =>
      !selectTrendingPlayers(getState()).length && !getState().scoutPlayers.isLoadingTrendingPlayers,
  },
);

const isOverviewOld = ({ scoutPlayers }: RootState) => {
  const { overviewLastUpdated, performers, trendingPlayers } = scoutPlayers;
  const isWhole = performers.flat().length >= POSITIONS_ORDER.length * FEATURED_PERFORMERS_BY_POSITION;
  const end = Date.parse(overviewLastUpdated) + OVERVIEW_REFRESH_DELAY_MINUTES * ONE_MINUTE_AS_MS;
  return !isWhole || !trendingPlayers.length || !(Date.now() < end);
};

/** Loads its three parts at once. */
const getScoutOverview = (): PlainOperation => async (dispatch) => {
  const session = currentSession();
  await Promise.all([
    dispatch(getWatchlistsGlimpse()),
    dispatch(getLatestPerformers()),
    dispatch(getTrendingPlayers()),
  ]);
  if (session !== currentSession()) return;
  dispatch(setScoutPlayersOverviewLastUpdated(new Date().toISOString()));
  dispatch(setScoutPlayersOverviewInitialized(true));
};
/** For whenever the manager comes to the overview: it loads what is missing or old. */
export const updateScoutOverview = (): PlainOperation => async (dispatch, getState) => {
  if (isOverviewOld(getState())) await dispatch(getScoutOverview());
};
