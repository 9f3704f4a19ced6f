import {
  GET_ALL_PERFORMERS_ENDPOINT,
  GET_TRENDING_PLAYERS_ENDPOINT,
  POST_SEARCH_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { hasError, listOf, QBApi } from '@/api/QBApi';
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
import type { Answer } from '@/store/answer';
import { selectCurrentGameweekForSport } from '@/store/gameweeks/calendarSelectors';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { searchLists } from '@/store/watchlists/listOperations';
import { upsertWatchlists } from '@/store/watchlists/watchlistsSlice';
import { entriesWith } from '@/utils/entriesWith';
import { isOldAnswer } from '@/utils/isOldAnswer';
import * as types from './operationTypes';
import {
  setScoutPlayersOverviewAnswers,
  setScoutPlayersOverviewInitialized,
  setScoutPlayersOverviewLastUpdated,
  setScoutPlayersPerformers,
  setWatchlistsGlimpseIds,
} from './scoutPlayersSlice';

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

/** The few watchlists that the overview shows. Gives whether they could be had. */
export const getWatchlistsGlimpse = (): PlainOperation<Promise<boolean>> => async (dispatch) => {
  const found = await searchLists<WatchlistRecord[]>(POST_SEARCH_WATCHLISTS_ENDPOINT, GLIMPSE, listOf);
  if (!found) return false;
  const watchlists = entriesWith(found, 'id');
  dispatch(upsertWatchlists(watchlists));
  dispatch(setWatchlistsGlimpseIds(watchlists.map(({ id }) => id)));
  return true;
};

const getFirstPerformersOfGameweekByPosition = async (
  position: FootballPositions,
  gameweekNumber: number,
  isCurrent: boolean,
) => {
  const filters = `${position}/false/${gameweekNumber}/all/${FEATURED_PERFORMERS_BY_POSITION}/0`;
  const result = await QBApi<GameweekPerformerRecord[]>({ endpoint: GET_ALL_PERFORMERS_ENDPOINT + filters });
  // Where there are none yet, the server may say so by a refusal.
  return isCurrent && hasError(result) && result.status && result.status < 500 ? [] : listOf(result);
};

/** By position. One that has too few leaves none of the gameweek; one that could not be had, nothing to tell of it. */
const getFirstPerformersByGameweek = async (gameweekNumber: number, isCurrent = false) => {
  const ofPosition = (position: FootballPositions) =>
    getFirstPerformersOfGameweekByPosition(position, gameweekNumber, isCurrent);
  const answers = await Promise.all(POSITIONS_ORDER.map(ofPosition));
  const performers = answers.filter((one) => one !== undefined);
  if (performers.length < answers.length) return undefined;
  return performers.some(({ length }) => length < FEATURED_PERFORMERS_BY_POSITION) ? [] : performers;
};

/** Those of the current football gameweek, or else of the one before. Gives whether it is known who they are. */
const getLatestPerformers = (): PlainOperation<Promise<boolean>> => async (dispatch, getState) => {
  const gameweek = () => selectCurrentGameweekForSport(getState(), Sports.VexaloFootball);
  if (!gameweek()) await dispatch(getAllGameweeksForSport(Sports.VexaloFootball));
  const number = gameweek()?.GwNumber;
  if (number === undefined) return false;
  const current = await getFirstPerformersByGameweek(number, true);
  const performers = current?.length === 0 ? await getFirstPerformersByGameweek(number - 1) : current;
  if (performers) dispatch(setScoutPlayersPerformers(performers.map((group) => entriesWith(group, 'player', 'stats'))));
  return !!performers;
};

/** Doesn't begin while those that are there are fresh. */
export const getTrendingPlayers = operation(
  types.getTrendingPlayers,
  async (_, { rejectWithValue }) => {
    const players = listOf(await QBApi<TrendingPlayerRecord[]>({ endpoint: GET_TRENDING_PLAYERS_ENDPOINT }));
    return players ? entriesWith(players, 'player') : rejectWithValue('No trending players');
  },
  {
    condition: (_, { getState }) => {
      const { answer, trendingPlayers, trendingPlayersAt } = getState().scoutPlayers;
      return answer !== 'awaited' && (!trendingPlayers.length || isOldAnswer(trendingPlayersAt));
    },
  },
);

const isOverviewOld = ({ scoutPlayers }: RootState) => {
  const { overviewLastUpdated, performers, trendingPlayers } = scoutPlayers;
  const isWhole = performers.flat().length >= POSITIONS_ORDER.length * FEATURED_PERFORMERS_BY_POSITION;
  const age = Math.abs(Date.now() - Date.parse(overviewLastUpdated));
  return !isWhole || !trendingPlayers.length || !(age < OVERVIEW_REFRESH_DELAY_MINUTES * ONE_MINUTE_AS_MS);
};

/** Loads its three parts at once. Gives whether the first two are there, and the end of the third. */
const getScoutOverview = (): PlainOperation<Promise<unknown[]>> => async (dispatch) => {
  const session = currentSession();
  dispatch(setScoutPlayersOverviewAnswers({ performers: 'awaited', watchlists: 'awaited' }));
  const ends = await Promise.all([
    dispatch(getWatchlistsGlimpse()),
    dispatch(getLatestPerformers()),
    dispatch(getTrendingPlayers()),
  ]);
  if (session !== currentSession()) return [];
  const [hasWatchlists, hasPerformers] = ends;
  const answerOf = (isThere: boolean): Answer => (isThere ? 'given' : 'failed');
  const answers = { performers: answerOf(hasPerformers), watchlists: answerOf(hasWatchlists) };
  dispatch(setScoutPlayersOverviewAnswers(answers));
  if (hasWatchlists && hasPerformers) dispatch(setScoutPlayersOverviewLastUpdated(new Date().toISOString()));
  dispatch(setScoutPlayersOverviewInitialized(true));
  return ends;
};
/** For whenever the manager comes to the overview: it loads what is missing or old. */
export const updateScoutOverview = (): PlainOperation<unknown> => (dispatch, getState) =>
  isOverviewOld(getState()) ? dispatch(getScoutOverview()) : undefined;
