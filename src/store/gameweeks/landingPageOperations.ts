import { GET_LANDING_PAGE, POST_PLAYERS_IN_GAMES_ENDPOINT, SET_PREVIEW_VIEWED } from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import { prefetch, takePrefetchedResponse } from '@/api/prefetch';
import { hasError, QBApi, getData, getDataWithList, RestMethods } from '@/api/QBApi';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { LandingPageTiles } from '@/constants/games';
import { GameweekStatus } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type { PlayersByGameId } from '@/records/games';
import type { GameweekRecord, LandingPageResponse } from '@/records/gameweeks';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import { fetchImpactPlayersForCompetition, fetchMatchupsForLeague, fetchPickScores } from '@/store/analysis/operations';
import { createOperation } from '@/store/createOperation';
import { formatPlayerStatsFromFeaturedGames } from '@/store/games/footballPlayerStats';
import { isFailure } from '@/store/isFailure';
import { updateTeamStats } from '@/store/lineupBuilder/teamStats';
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
    getDataWithList('tiles', await takePrefetchedResponse<LandingPageResponse>(getLandingPageEndpoint(gameweek))),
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
    const playersByGameId = getData(result);
    if (!playersByGameId) return rejectWithValue('No players');
    const playersInGames = Object.values(playersByGameId).flatMap((players) => withFields(players, 'player'));
    return {
      playersStats: formatPlayerStatsFromFeaturedGames(
        playersByGameId,
        selectLandingPageGames(state)?.featuredGames ?? [],
      ),
      players: playersInGames.map(({ player }) => player),
      teams: playersInGames.flatMap(({ team }) => team ?? []),
    };
  },
);

/**
 * Fetches the user's players in the featured games of a future gameweek. Once a gameweek begins, they arrive with the
 * user's lineups.
 */
const fetchPlayersInUpcomingGames = (): AppThunk<unknown> => (dispatch, getState) => {
  const isFuture = selectGameweekCenterSelectedGameweekStatus(getState()) === GameweekStatus.future;
  const playersIds = selectLandingPageShowcasedPlayersIds(getState());
  return isFuture ? dispatch(fetchPlayersInGames({ playersIds })) : undefined;
};

/**
 * Fetches the managers in the selected watchlist. If no watchlist is selected yet, the watchlists are loaded first,
 * because one of them is selected when they arrive. If one is already selected, missing watchlists are loaded at the
 * same time, to show the name of the selected one.
 */
const fetchWatchedManagers = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const { areManagersWatchlistsFetched, selectedWatchlistId } = getState().managers;
  const watchlistRequest = (!areManagersWatchlistsFetched || !selectedWatchlistId) && dispatch(getManagersWatchlists());
  if (!selectedWatchlistId) await watchlistRequest;
  const outcome = await dispatch(getManagersPerformance());
  await watchlistRequest;
  // If the selected watchlist was deleted, another one has been selected, and its managers aren't loaded yet.
  return selectAreManagersMissing(getState()) ? dispatch(getManagersPerformance()) : outcome;
};

const maxPlayers = LANDING_PAGE_DISPLAYED_BATCH;
/**
 * Fetches the impact players of the selected tournament, or of the gameweek's first tournament if the gameweek doesn't
 * have the selected one. The tournaments are loaded first to find out which one to use.
 */
const fetchImpactPlayersForTile = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  await dispatch(updateGameweekTournaments());
  const divisionId = selectImpactPlayersSelectedTournamentShortId(getState());
  return dispatch(fetchImpactPlayersForCompetition({ divisionId, isLandingPage: true, maxPlayers }));
};

/** Requests for tile data that isn't part of the landing page response. Tiles that aren't listed need no request. */
const TILE_DATA_REQUESTS: Record<string, ((dispatch: AppDispatch, state: RootState) => unknown[]) | undefined> = {
  [LandingPageTiles.TileGames]: (dispatch) => [
    dispatch(updateLineupsResults(Sports.VexaloFootball)),
    dispatch(fetchPlayersInUpcomingGames()),
  ],
  [LandingPageTiles.TileManagerWatchlists]: (dispatch) => [dispatch(fetchWatchedManagers())],
  [LandingPageTiles.TileImpactPlayers]: (dispatch) => [dispatch(fetchImpactPlayersForTile())],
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
const haveAllRequestsFailed = (outcomes: readonly unknown[]) => {
  const requestOutcomes = outcomes.filter((outcome) => outcome !== undefined);
  return requestOutcomes.length > 0 && requestOutcomes.every(isFailure);
};

export const fetchFullLandingPageData = createOperation(
  types.fetchFullLandingPageData,
  async ({ tiles }, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !selectVexaloSlug(state)) return rejectWithValue('No gameweek or manager');
    if (haveAllRequestsFailed(await dispatch(fetchTileData(tiles)))) return rejectWithValue('No data');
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
      dispatch(fetchPlayersInUpcomingGames()),
      dispatch(updateLineupsResults(Sports.VexaloFootball)),
    ]);
    if (haveAllRequestsFailed(outcomes)) return rejectWithValue('No data');
    return { gameweekId: gameweek.Id, timestamp: getTimestamp() };
  },
);

/** Marks a preview as viewed. The video opens without waiting for the response. */
export const setPreviewViewed = createOperation(
  types.setPreviewViewed,
  async ({ previewId }, { getState, rejectWithValue }) => {
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    if (!gameweek) return rejectWithValue('No gameweek');
    const result = await QBApi({
      endpoint: fillPathPlaceholders(SET_PREVIEW_VIEWED, { previewId }),
      method: RestMethods.Post,
    });
    return hasError(result) ? rejectWithValue(String(result.error)) : { previewId, gameweekId: gameweek.Id };
  },
);
