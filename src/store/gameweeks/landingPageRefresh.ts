import { LandingPageTiles } from '@/constants/games';
import { LANDING_PAGE_DATA_REFRESH_COOLDOWN, LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import { selectSortedMatchupsForLandingPage } from '@/store/analysis/matchupsSelectors';
import { selectSortedPickScoreForLandingPage } from '@/store/analysis/pickScoresSelectors';
import { askNewest } from '@/store/askNewest';
import { selectLeaderboardsSelectedTournamentFullObject } from '@/store/results/leaderboardsSelectors';
import { selectAreLineupsMissing, selectLineupsScreen } from '@/store/results/lineupsSelectors';
import { selectAreManagersMissing, selectHaveManagersFailed } from '@/store/results/managersSelectors';
import type { PlainOperation, RootState } from '@/store/store';
import { areStandingsOld, getShouldRefreshGameweekData, getShouldRefreshLandingPageFullData } from '@/utils/gameweeks';
import { selectIsCalendarLoading } from './calendarSelectors';
import { selectCurrentGameweek, selectGameweekCenterSelectedGameWeek } from './gameweekCenterSelectors';
import {
  fetchFullLandingPageData,
  fetchLandingPage,
  fetchLiteLandingPageData,
  fetchTilesData,
} from './landingPageOperations';
import {
  selectAreImpactPlayersKnown,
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

/** What a failure, a change of gameweek or a choice on another page has kept from a tile. */
const IS_MISSING: Record<string, ((state: RootState) => boolean) | undefined> = {
  [LandingPageTiles.TileGames]: (state) =>
    selectAreLineupsMissing(state) || selectLineupsScreen(state, Sports.VexaloFootball).hasFailed,
  [LandingPageTiles.TileManagerWatchlists]: selectAreManagersMissing,
  [LandingPageTiles.TileImpactPlayers]: (state) => !selectAreImpactPlayersKnown(state),
  [LandingPageTiles.TilePickScores]: (state) => !selectSortedPickScoreForLandingPage(state).length,
  [LandingPageTiles.TileMatchUps]: (state) => !selectSortedMatchupsForLandingPage(state).length,
};
/** Also when the page itself is still fresh. */
const updateMissingTiles = (): PlainOperation => async (dispatch, getState) => {
  const state = getState();
  await dispatch(fetchTilesData(selectLandingPageTiles(state).filter((tile) => IS_MISSING[tile]?.(state))));
};

/** How far the tournaments have come since the gameweek began, unless nothing can have changed since they told it. */
const updateProgress =
  (gameweek: GameweekRecord): PlainOperation<void> =>
  (dispatch, getState) => {
    const tournament = selectLeaderboardsSelectedTournamentFullObject(getState());
    if (Date.now() >= Date.parse(gameweek.StartDate) && areStandingsOld(gameweek, tournament?.progressAt))
      void dispatch(updateGameweekTournaments(gameweek, true));
  };

/** What the tiles show: all of it now and then, and in between what changes while games are on. */
export const updateLandingPageData = (): PlainOperation<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  const hasGames = selectLandingPageGames(state) !== undefined;
  if (getShouldRefreshLandingPageFullData(selectLandingPageDataLastFetchTime(state), gameweek, hasGames))
    return dispatch(fetchFullLandingPageData({ tiles: selectLandingPageTiles(getState()) }));
  const end = await dispatch(fetchLiteLandingPageData());
  if (
    selectLandingPageTiles(state).includes(LandingPageTiles.TileManagerWatchlists) &&
    (selectHaveManagersFailed(state) || state.managers.haveManagersWatchlistsFailed)
  ) {
    await dispatch(fetchTilesData([LandingPageTiles.TileManagerWatchlists]));
  }
  return end;
};

/** Looks whether the page of the selected gameweek is old, and loads it anew if it is. */
export const updateLandingPage = (): PlainOperation<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  if (!gameweek) {
    // The calendar could not be had when the app started.
    const lacksCalendar = !selectIsCalendarLoading(state) && !selectCurrentGameweek(state);
    return lacksCalendar ? dispatch(getAllGameweeks()) : undefined;
  }
  const lastFetchTime = selectLandingPageTilesLastFetchTime(state);
  const coolDown = selectLandingPageIsRefreshing(state)
    ? LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN
    : LANDING_PAGE_DATA_REFRESH_COOLDOWN;
  let outdated: () => unknown;
  let ends: unknown;
  if (getShouldRefreshGameweekData(lastFetchTime, gameweek, lastFetchTime, coolDown)) {
    outdated = askNewest('landingPageTiles');
    dispatch(updateProgress(gameweek));
    const page = await dispatch(fetchLandingPage({ gameweek }));
    // Whoever has begun since goes on by himself.
    if (outdated()) return page;
    ends = [page, await dispatch(updateLandingPageData())];
  } else {
    dispatch(setLandingPageQueryCompleted(true));
    dispatch(setLandingPageTilesUpToDate(true));
    if (selectLandingPageIsLoading(state)) return undefined;
    outdated = askNewest('landingPageTiles');
    // Whoever left the gameweek while its page loaded finds the rest missing, or as old as his visit before.
    if (getShouldRefreshLandingPageFullData(selectLandingPageDataLastFetchTime(state), gameweek, true)) {
      dispatch(updateProgress(gameweek));
      await dispatch(updateLandingPageData());
    }
  }
  // Whoever has begun since looks himself: each would take the answer from the other.
  if (!outdated()) await dispatch(updateMissingTiles());
  return ends;
};
