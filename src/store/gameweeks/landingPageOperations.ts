import { askAhead, askedAhead } from '@/api/askAhead';
import { GET_LANDING_PAGE, POST_PLAYERS_IN_GAMES_ENDPOINT, SET_PREVIEW_VIEWED } from '@/api/endpoints';
import { hasError, QBApi, recordOf, recordWith, RestMethods } from '@/api/QBApi';
import { withValues } from '@/api/withValues';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { LandingPageTiles } from '@/constants/games';
import { GameweekStatus } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type { PlayersInGames } from '@/records/games';
import type { GameweekRecord, LandingPageAnswer } from '@/records/gameweeks';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import { fetchImpactPlayersForCompetition, fetchMatchupsForLeague, fetchPickScores } from '@/store/analysis/operations';
import { formatPlayersInFeaturedGames } from '@/store/games/footballPlayerStats';
import { isFailure } from '@/store/isFailure';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import { operation } from '@/store/operation';
import { footballLineupsOf, getFootballLineupsResults, updateLineupsResults } from '@/store/results/lineupsOperations';
import { getManagersPerformance, getManagersWatchlists } from '@/store/results/managersOperations';
import { selectAreManagersMissing } from '@/store/results/managersSelectors';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { entriesWith } from '@/utils/entriesWith';
import { getSafeGameweekId } from '@/utils/gameweeks';
import { withoutGaps } from '@/utils/withoutGaps';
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

const FEATURED_GAMES = 4;
const now = () => new Date().toISOString();
const landingPageOf = (gameweek: GameweekRecord) =>
  `${GET_LANDING_PAGE}/${encodeURIComponent(getSafeGameweekId(gameweek))}/landing?gamesSize=${FEATURED_GAMES}`;

/** For the start, which opens on this page: on it the manager looks for how his players do. */
export const askLandingPageAhead = (): PlainOperation<void> => (_, getState) => {
  const gameweek = selectCurrentGameweekForSport(getState(), Sports.VexaloFootball);
  const slug = selectVexaloSlug(getState());
  if (!gameweek || !slug) return;
  askAhead(landingPageOf(gameweek));
  askAhead(footballLineupsOf(encodeURIComponent(slug), gameweek.GwNumber));
};

export const fetchLandingPage = operation(types.fetchLandingPage, async ({ gameweek }, { rejectWithValue }) => {
  const page = withoutGaps(recordWith('tiles', await askedAhead<LandingPageAnswer>(landingPageOf(gameweek))));
  return page ? { ...page, gameweekId: gameweek.Id, timestamp: now() } : rejectWithValue('No landing page');
});

export const fetchPlayersInGames = operation(
  types.fetchPlayersInGames,
  async ({ playersIds }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) return rejectWithValue('No gameweek or manager');
    const result = await QBApi<PlayersInGames>({
      endpoint: `${POST_PLAYERS_IN_GAMES_ENDPOINT}${gameweek.GwNumber}/${encodeURIComponent(slug)}`,
      method: RestMethods.Post,
      body: { playerIds: playersIds },
    });
    const games = recordOf(result);
    if (!games) return rejectWithValue('No players');
    const rows = Object.values(games).flatMap((players) => entriesWith(players, 'player'));
    return {
      playersStats: formatPlayersInFeaturedGames(games, selectLandingPageGames(state)?.featuredGames ?? []),
      players: rows.map(({ player }) => player),
      teams: rows.flatMap(({ team }) => team ?? []),
    };
  },
);

/** Those of a gameweek that has begun come with the manager's lineups. */
const fetchComingPlayers = (): PlainOperation<unknown> => (dispatch, getState) => {
  const isFuture = selectGameweekCenterSelectedGameweekStatus(getState()) === GameweekStatus.future;
  const playersIds = selectLandingPageShowcasedPlayersIds(getState());
  return isFuture ? dispatch(fetchPlayersInGames({ playersIds })) : undefined;
};

/** Whose managers the tile shows is known only with the watchlists. Of one that was chosen before, they bring the name. */
const fetchWatchedManagers = (): PlainOperation<Promise<unknown>> => async (dispatch, getState) => {
  const { areManagersWatchlistsFetched, selectedWatchlistId } = getState().managers;
  const watchlists = (!areManagersWatchlistsFetched || !selectedWatchlistId) && dispatch(getManagersWatchlists());
  if (!selectedWatchlistId) await watchlists;
  const end = await dispatch(getManagersPerformance());
  await watchlists;
  // Where it is no longer among them, another one has taken its place.
  return selectAreManagersMissing(getState()) ? dispatch(getManagersPerformance()) : end;
};

const maxPlayers = LANDING_PAGE_DISPLAYED_BATCH;
/** Of the chosen tournament where the gameweek has it, else of its first one. They may have failed to come. */
const fetchImpactPlayersOfTile = (): PlainOperation<Promise<unknown>> => async (dispatch, getState) => {
  await dispatch(updateGameweekTournaments());
  const divisionId = selectImpactPlayersSelectedTournamentShortId(getState());
  return dispatch(fetchImpactPlayersForCompetition({ divisionId, isLandingPage: true, maxPlayers }));
};

/** What each tile shows beyond the page itself. The other tiles need nothing more. */
const TILE_DATA: Record<string, ((dispatch: AppDispatch, state: RootState) => unknown[]) | undefined> = {
  [LandingPageTiles.TileGames]: (dispatch) => [
    dispatch(updateLineupsResults(Sports.VexaloFootball)),
    dispatch(fetchComingPlayers()),
  ],
  [LandingPageTiles.TileManagerWatchlists]: (dispatch) => [dispatch(fetchWatchedManagers())],
  [LandingPageTiles.TileImpactPlayers]: (dispatch) => [dispatch(fetchImpactPlayersOfTile())],
  [LandingPageTiles.TilePickScores]: (dispatch, state) => [
    dispatch(fetchPickScores({ maxPlayers })),
    dispatch(updateTeamStats(selectGameweekCenterSelectedGameWeek(state))), // for whom their clubs play
  ],
  [LandingPageTiles.TileMatchUps]: (dispatch) => [
    dispatch(fetchMatchupsForLeague({ isLandingPage: true, maxPlayers })),
  ],
};
/** What a tile cannot get leaves it as it was: the others are not to suffer for it. */
export const fetchTilesData =
  (tiles: readonly string[]): PlainOperation<Promise<unknown[]>> =>
  (dispatch, getState) => {
    const state = getState();
    return Promise.all(tiles.flatMap((tile) => TILE_DATA[tile]?.(dispatch, state) ?? []));
  };

/** Without a network none of them comes, and the page is not fresh. */
const haveAllFailed = (ends: readonly unknown[]) => {
  const asked = ends.filter((end) => end !== undefined);
  return asked.length > 0 && asked.every(isFailure);
};

export const fetchFullLandingPageData = operation(
  types.fetchFullLandingPageData,
  async ({ tiles }, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !selectVexaloSlug(state)) return rejectWithValue('No gameweek or manager');
    if (haveAllFailed(await dispatch(fetchTilesData(tiles)))) return rejectWithValue('No data');
    return { gameweekId: gameweek.Id, timestamp: now() };
  },
);

/** Whatever is held of the selected gameweek's page, however fresh, and of what its tiles show. */
export const askLandingPageAnew = (): PlainOperation => async (dispatch, getState) => {
  const gameweek = selectGameweekCenterSelectedGameWeek(getState());
  if (!gameweek) return;
  await dispatch(fetchLandingPage({ gameweek }));
  await dispatch(getFootballLineupsResults()); // the tiles would leave them in peace for a while after a failure
  await dispatch(fetchFullLandingPageData({ tiles: selectLandingPageTiles(getState()) }));
};

export const fetchLiteLandingPageData = operation(
  types.fetchLiteLandingPageData,
  async (_, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) return rejectWithValue('No gameweek or manager');
    const ends = await Promise.all([
      dispatch(fetchComingPlayers()),
      dispatch(updateLineupsResults(Sports.VexaloFootball)),
    ]);
    if (haveAllFailed(ends)) return rejectWithValue('No data');
    return { gameweekId: gameweek.Id, timestamp: now() };
  },
);

/** Nobody waits for it: the video opens at once. */
export const setPreviewViewed = operation(
  types.setPreviewViewed,
  async ({ previewId }, { getState, rejectWithValue }) => {
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    if (!gameweek) return rejectWithValue('No gameweek');
    const result = await QBApi({ endpoint: withValues(SET_PREVIEW_VIEWED, { previewId }), method: RestMethods.Post });
    return hasError(result) ? rejectWithValue(String(result.error)) : { previewId, gameweekId: gameweek.Id };
  },
);
