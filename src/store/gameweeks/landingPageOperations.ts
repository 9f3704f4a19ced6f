import { GET_LANDING_PAGE, POST_PLAYERS_IN_GAMES_ENDPOINT, SET_PREVIEW_VIEWED } from '@/api/endpoints';
import { fillPath } from '@/api/fillPath';
import { prefetch, takePrefetched } from '@/api/prefetch';
import { hasError, QBApi, getData, getDataWith, RestMethods } from '@/api/QBApi';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { LandingPageTiles } from '@/constants/games';
import { GameweekStatus } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type { PlayersByGameId } from '@/records/games';
import type { GameweekRecord, LandingPageResponse } from '@/records/gameweeks';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import { fetchImpactPlayersForCompetition, fetchMatchupsForLeague, fetchPickScores } from '@/store/analysis/operations';
import { createOperation } from '@/store/createOperation';
import { formatPlayersInFeaturedGames } from '@/store/games/footballPlayerStats';
import { isFailure } from '@/store/isFailure';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import {
  getFootballLineupsEndpoint,
  getFootballLineupsResults,
  updateLineupsResults,
} from '@/store/results/lineupsOperations';
import { getManagersPerformance, getManagersWatchlists } from '@/store/results/managersOperations';
import { selectAreManagersMissing } from '@/store/results/managersSelectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { getSafeGameweekId } from '@/utils/gameweeks';
import { withFields } from '@/utils/withFields';
import { selectCurrentGameweekForSport } from './calendarSelectors';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekStatus,
} from './gameweekCenterSelectors';
import {
  selectLandingPageGames,
  selectLandingPageShowcasedPlayersIds,
  selectLandingPageTiles,
} from './landingPageSelectors';
import * as types from './operationTypes';
import { updateGameweekTournaments } from './selection';

const FEATURED_GAME_COUNT = 4;
const getTimestamp = () => new Date().toISOString();
const getLandingPageEndpoint = (gameweek: GameweekRecord) =>
  `${GET_LANDING_PAGE}/${encodeURIComponent(getSafeGameweekId(gameweek))}/landing?gamesSize=${FEATURED_GAME_COUNT}`;

/** Prefetches the landing page and the user's lineups at launch, because the app opens on this page. */
export const prefetchLandingPage = (): AppThunk<void> => (_, getState) => {
  const gameweek = selectCurrentGameweekForSport(getState(), Sports.VexaloFootball);
  const slug = selectVexaloSlug(getState());
  if (!gameweek || !slug) return;
  prefetch(getLandingPageEndpoint(gameweek));
  prefetch(getFootballLineupsEndpoint(encodeURIComponent(slug), gameweek.GwNumber));
};

export const fetchLandingPage = createOperation(types.fetchLandingPage, async ({ gameweek }, { rejectWithValue }) => {
  const page = dropNullEntries(
    getDataWith('tiles', await takePrefetched<LandingPageResponse>(getLandingPageEndpoint(gameweek))),
  );
  return page ? { ...page, gameweekId: gameweek.Id, timestamp: getTimestamp() } : rejectWithValue('No landing page');
});

export const fetchPlayersInGames = createOperation(
  types.fetchPlayersInGames,
  async ({ playersIds }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) return rejectWithValue('No gameweek or manager');
    const result = await QBApi<PlayersByGameId>({
      endpoint: `${POST_PLAYERS_IN_GAMES_ENDPOINT}${gameweek.GwNumber}/${encodeURIComponent(slug)}`,
      method: RestMethods.Post,
      body: { playerIds: playersIds },
    });
    const games = getData(result);
    if (!games) return rejectWithValue('No players');
    const rows = Object.values(games).flatMap((players) => withFields(players, 'player'));
    return {
      playersStats: formatPlayersInFeaturedGames(games, selectLandingPageGames(state)?.featuredGames ?? []),
      players: rows.map(({ player }) => player),
      teams: rows.flatMap(({ team }) => team ?? []),
    };
  },
);

/**
 * Fetches the user's players in the featured games of a future gameweek. Once a gameweek begins, they arrive with the
 * user's lineups.
 */
const fetchUpcomingPlayers = (): AppThunk<unknown> => (dispatch, getState) => {
  const isFuture = selectGameweekCenterSelectedGameweekStatus(getState()) === GameweekStatus.future;
  const playersIds = selectLandingPageShowcasedPlayersIds(getState());
  return isFuture ? dispatch(fetchPlayersInGames({ playersIds })) : undefined;
};

/**
 * Fetches the managers of the selected watchlist. If none is selected yet, waits for the watchlists first, because one
 * of them is selected when they arrive. Otherwise, loads them at the same time if necessary, to show the selected one's
 * name.
 */
const fetchWatchedManagers = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const { areManagersWatchlistsFetched, selectedWatchlistId } = getState().managers;
  const watchlists = (!areManagersWatchlistsFetched || !selectedWatchlistId) && dispatch(getManagersWatchlists());
  if (!selectedWatchlistId) await watchlists;
  const outcome = await dispatch(getManagersPerformance());
  await watchlists;
  // If the selected watchlist was deleted, another one has been selected, and its managers aren't loaded yet.
  return selectAreManagersMissing(getState()) ? dispatch(getManagersPerformance()) : outcome;
};

const maxPlayers = LANDING_PAGE_DISPLAYED_BATCH;
/**
 * Fetches the impact players of the selected tournament, or of the gameweek's first tournament if it doesn't have the
 * selected one. Which one applies is only known once the tournaments have loaded.
 */
const fetchTileImpactPlayers = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  await dispatch(updateGameweekTournaments());
  const divisionId = selectImpactPlayersSelectedTournamentShortId(getState());
  return dispatch(fetchImpactPlayersForCompetition({ divisionId, isLandingPage: true, maxPlayers }));
};

/** Requests for tile data that the response for the page doesn't include. Tiles that aren't listed need no request. */
const TILE_DATA_REQUESTS: Record<string, ((dispatch: AppDispatch, state: RootState) => unknown[]) | undefined> = {
  [LandingPageTiles.TileGames]: (dispatch) => [
    dispatch(updateLineupsResults(Sports.VexaloFootball)),
    dispatch(fetchUpcomingPlayers()),
  ],
  [LandingPageTiles.TileManagerWatchlists]: (dispatch) => [dispatch(fetchWatchedManagers())],
  [LandingPageTiles.TileImpactPlayers]: (dispatch) => [dispatch(fetchTileImpactPlayers())],
  [LandingPageTiles.TilePickScores]: (dispatch, state) => [
    dispatch(fetchPickScores({ maxPlayers })),
    dispatch(updateTeamStats(selectGameweekCenterSelectedGameWeek(state))), // for the opponents' ranks
  ],
  [LandingPageTiles.TileMatchUps]: (dispatch) => [
    dispatch(fetchMatchupsForLeague({ isLandingPage: true, maxPlayers })),
  ],
};
/** Fetches the data of the given tiles. A failed request doesn't affect the other tiles. */
export const fetchTileData =
  (tiles: readonly string[]): AppThunk<Promise<unknown[]>> =>
  (dispatch, getState) => {
    const state = getState();
    return Promise.all(tiles.flatMap((tile) => TILE_DATA_REQUESTS[tile]?.(dispatch, state) ?? []));
  };

/**
 * Whether every request failed, for example because the device is offline. `undefined` stands for a request that wasn't
 * needed.
 */
const haveAllFailed = (outcomes: readonly unknown[]) => {
  const requestOutcomes = outcomes.filter((outcome) => outcome !== undefined);
  return requestOutcomes.length > 0 && requestOutcomes.every(isFailure);
};

export const fetchFullLandingPageData = createOperation(
  types.fetchFullLandingPageData,
  async ({ tiles }, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !selectVexaloSlug(state)) return rejectWithValue('No gameweek or manager');
    if (haveAllFailed(await dispatch(fetchTileData(tiles)))) return rejectWithValue('No data');
    return { gameweekId: gameweek.Id, timestamp: getTimestamp() };
  },
);

/** Refetches the selected gameweek's page and the data of its tiles, even if they are recent. */
export const refetchLandingPage = (): AppThunk => async (dispatch, getState) => {
  const gameweek = selectGameweekCenterSelectedGameWeek(getState());
  if (!gameweek) return;
  await dispatch(fetchLandingPage({ gameweek }));
  await dispatch(getFootballLineupsResults()); // the tiles don't refetch the lineups right after a failure
  await dispatch(fetchFullLandingPageData({ tiles: selectLandingPageTiles(getState()) }));
};

export const fetchLiteLandingPageData = createOperation(
  types.fetchLiteLandingPageData,
  async (_, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) return rejectWithValue('No gameweek or manager');
    const outcomes = await Promise.all([
      dispatch(fetchUpcomingPlayers()),
      dispatch(updateLineupsResults(Sports.VexaloFootball)),
    ]);
    if (haveAllFailed(outcomes)) return rejectWithValue('No data');
    return { gameweekId: gameweek.Id, timestamp: getTimestamp() };
  },
);

/** Marks a preview as viewed. The video opens without waiting for the response. */
export const setPreviewViewed = createOperation(
  types.setPreviewViewed,
  async ({ previewId }, { getState, rejectWithValue }) => {
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    if (!gameweek) return rejectWithValue('No gameweek');
    const result = await QBApi({ endpoint: fillPath(SET_PREVIEW_VIEWED, { previewId }), method: RestMethods.Post });
    return hasError(result) ? rejectWithValue(String(result.error)) : { previewId, gameweekId: gameweek.Id };
  },
);
