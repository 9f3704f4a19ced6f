import { LandingPageTiles } from '@/constants/games';
import { LANDING_PAGE_DATA_REFRESH_COOLDOWN, LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import { selectSortedMatchupsForLandingPage } from '@/store/analysis/matchupsSelectors';
import { selectSortedPickScoreForLandingPage } from '@/store/analysis/pickScoresSelectors';
import { registerRequest } from '@/store/latestRequest';
import { selectLeaderboardsSelectedTournamentFullObject } from '@/store/results/leaderboardsSelectors';
import { selectAreLineupsMissing, selectLineupsScreenState } from '@/store/results/lineupsSelectors';
import { selectAreManagersMissing, selectHasManagersRequestFailed } from '@/store/results/managersSelectors';
import type { AppThunk, RootState } from '@/store/store';
import {
  shouldRefetchStandings,
  getShouldRefreshGameweekData,
  getShouldRefreshLandingPageFullData,
} from '@/utils/gameweeks';
import { selectIsCalendarLoading } from './calendarSelectors';
import { selectCurrentGameweek, selectGameweekCenterSelectedGameWeek } from './gameweekCenterSelectors';
import {
  fetchFullLandingPageData,
  fetchLandingPage,
  fetchLiteLandingPageData,
  fetchTileData,
} from './landingPageOperations';
import {
  selectAreImpactPlayersLoaded,
  selectLandingPageDataLastFetchTime,
  selectLandingPageGames,
  selectLandingPageIsLoading,
  selectLandingPageIsRefreshing,
  selectLandingPageTiles,
  selectLandingPageTilesLastFetchTime,
} from './landingPageSelectors';
import { setLandingPageQueryCompleted, setLandingPageTilesUpToDate } from './landingPageUISlice';
import { getAllGameweeks } from './operations';
import { updateGameweekTournaments } from './selection';

/**
 * Functions that return whether a tile's data is missing, for example after a failure or because the user has selected
 * another gameweek or tournament.
 */
const MISSING_TILE_DATA_CHECKS: Record<string, ((state: RootState) => boolean) | undefined> = {
  [LandingPageTiles.TileGames]: (state) =>
    selectAreLineupsMissing(state) || selectLineupsScreenState(state, Sports.VexaloFootball).hasFailed,
  [LandingPageTiles.TileManagerWatchlists]: selectAreManagersMissing,
  [LandingPageTiles.TileImpactPlayers]: (state) => !selectAreImpactPlayersLoaded(state),
  [LandingPageTiles.TilePickScores]: (state) => !selectSortedPickScoreForLandingPage(state).length,
  [LandingPageTiles.TileMatchUps]: (state) => !selectSortedMatchupsForLandingPage(state).length,
};
/** Fetches missing tile data, even if the page itself is up to date. */
const fetchMissingTileData = (): AppThunk => async (dispatch, getState) => {
  const state = getState();
  await dispatch(
    fetchTileData(selectLandingPageTiles(state).filter((tile) => MISSING_TILE_DATA_CHECKS[tile]?.(state))),
  );
};

/** Refetches the tournaments if their progress may have changed since the last fetch. */
const updateTournamentProgress =
  (gameweek: GameweekRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const tournament = selectLeaderboardsSelectedTournamentFullObject(getState());
    if (Date.now() >= Date.parse(gameweek.StartDate) && shouldRefetchStandings(gameweek, tournament?.progressAt))
      void dispatch(updateGameweekTournaments(gameweek, true));
  };

/** Refetches all tile data if it is missing or old, otherwise only the data that changes during games. */
export const updateLandingPageData = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  const hasGames = selectLandingPageGames(state) !== undefined;
  if (getShouldRefreshLandingPageFullData(selectLandingPageDataLastFetchTime(state), gameweek, hasGames))
    return dispatch(fetchFullLandingPageData({ tiles: selectLandingPageTiles(getState()) }));
  const outcome = await dispatch(fetchLiteLandingPageData());
  if (
    selectLandingPageTiles(state).includes(LandingPageTiles.TileManagerWatchlists) &&
    (selectHasManagersRequestFailed(state) || state.managers.haveManagersWatchlistsFailed)
  ) {
    await dispatch(fetchTileData([LandingPageTiles.TileManagerWatchlists]));
  }
  return outcome;
};

/** Refetches the page of the selected gameweek if it is out of date. */
export const updateLandingPage = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  if (!gameweek) {
    // If the calendar failed to load at launch, it is fetched again.
    const isCalendarMissing = !selectIsCalendarLoading(state) && !selectCurrentGameweek(state);
    return isCalendarMissing ? dispatch(getAllGameweeks()) : undefined;
  }
  const lastFetchTime = selectLandingPageTilesLastFetchTime(state);
  const cooldownMs = selectLandingPageIsRefreshing(state)
    ? LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN
    : LANDING_PAGE_DATA_REFRESH_COOLDOWN;
  let hasNewerUpdate: () => boolean;
  let outcomes: unknown;
  if (getShouldRefreshGameweekData(lastFetchTime, gameweek, lastFetchTime, cooldownMs)) {
    hasNewerUpdate = registerRequest('landingPageTiles');
    dispatch(updateTournamentProgress(gameweek));
    const pageOutcome = await dispatch(fetchLandingPage({ gameweek }));
    // The newer update also fetches the tile data.
    if (hasNewerUpdate()) return pageOutcome;
    outcomes = [pageOutcome, await dispatch(updateLandingPageData())];
  } else {
    dispatch(setLandingPageQueryCompleted(true));
    dispatch(setLandingPageTilesUpToDate(true));
    if (selectLandingPageIsLoading(state)) return undefined;
    hasNewerUpdate = registerRequest('landingPageTiles');
    // If the user left the gameweek while its page was loading, the tile data is missing or from the previous visit.
    if (getShouldRefreshLandingPageFullData(selectLandingPageDataLastFetchTime(state), gameweek, true)) {
      dispatch(updateTournamentProgress(gameweek));
      await dispatch(updateLandingPageData());
    }
  }
  // A newer update checks the tiles itself. Checking them here too would cancel its requests.
  if (!hasNewerUpdate()) await dispatch(fetchMissingTileData());
  return outcomes;
};
