import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import type { FeaturedGameRecord } from '@/records/games';
import type { LandingPageGamesRecord, LandingPageRecord } from '@/records/gameweeks';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import { addGameProgress } from '@/store/games/gameProgress';
import type { RequestStatus } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectGameweekCenterSelectedGameWeek } from './gameweekCenterSelectors';
import { selectTournamentsStatus } from './tournamentSelectors';

export const selectLandingPageById = (state: RootState, id: string): LandingPageRecord | undefined =>
  state.landingPages.entities[id];

/** The landing page of the selected gameweek, not of the one in progress. `undefined` until it has loaded once. */
export const selectCurrentGameweekLandingPage = (state: RootState) =>
  selectLandingPageById(state, selectGameweekCenterSelectedGameWeek(state)?.Id ?? '');
export const selectCurrentGameweekLandingPageHasData = (state: RootState) =>
  selectCurrentGameweekLandingPage(state) !== undefined;

const EMPTY_LIST: never[] = [];
export const selectLandingPageTilesLastFetchTime = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.tilesLastFetchTime || undefined;
export const selectLandingPageDataLastFetchTime = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.dataLastFetchTime || undefined;
export const selectLandingPageTiles = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.tiles ?? EMPTY_LIST;
const replaceFeaturedGames = weakMapMemoize(
  (games: LandingPageGamesRecord<unknown>, ...featuredGames: FeaturedGameRecord[]): LandingPageGamesRecord => ({
    ...games,
    featuredGames,
  }),
);
/** The featured games with their current status and score. */
export const selectLandingPageGames = (state: RootState) => {
  const games = selectCurrentGameweekLandingPage(state)?.games;
  return (
    games &&
    replaceFeaturedGames(games, ...(games.featuredGames ?? []).flatMap((game) => addGameProgress(state, game) ?? []))
  );
};
export const selectLandingPageRewards = (state: RootState) => selectCurrentGameweekLandingPage(state)?.rewards;
export const selectLandingPagePreviews = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.previews ?? EMPTY_LIST;
export const selectLandingPageTimeLine = (state: RootState) => selectCurrentGameweekLandingPage(state)?.timeline;
/** Whether the selected tournament's impact players have loaded, even if there are none. */
export const selectAreImpactPlayersLoaded = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.impactPlayersTournament ===
  selectImpactPlayersSelectedTournamentShortId(state);
export const selectLandingPageImpactPlayer = (state: RootState) =>
  (selectAreImpactPlayersLoaded(state) && selectCurrentGameweekLandingPage(state)?.impactPlayers) || EMPTY_LIST;
/**
 * Status of the impact players tile. Also `pending` while the gameweek's tournaments load, because the impact players
 * are requested after them.
 */
export const selectImpactPlayersTileStatus = (state: RootState): RequestStatus => {
  if (selectTournamentsStatus(state) === 'pending') return 'pending';
  const { status } = state.impactPlayersPref;
  return status === 'idle' && selectAreImpactPlayersLoaded(state) ? 'succeeded' : status;
};
export const selectLandingPageSentRewardsStats = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.sentRewardsStats;

/** Ids of the user's players in the featured games, in the order of the games. */
export const selectLandingPageShowcasedPlayersIds = createSelector([selectLandingPageGames], (games) =>
  (games?.featuredGames ?? []).flatMap(({ playersLinedUpIds = [], playersGalleryIds = [] }) => [
    ...playersLinedUpIds,
    ...playersGalleryIds,
  ]),
);

export const selectLandingPageIsLoading = (state: RootState) => state.landingPageUI.isLoading;
export const selectLandingPageIsRefreshing = (state: RootState) => state.landingPageUI.isRefreshing;
export const selectLandingPageTilesUpToDate = (state: RootState) => state.landingPageUI.tilesUpToDate;
export const selectLandingPageTilesLastUpdated = (state: RootState) => state.landingPageUI.tilesLastUpdated;
export const selectLandingPageQueryCompleted = (state: RootState) => state.landingPageUI.queryCompleted;
export const selectLastVersionModalUpdateShown = (state: RootState) => state.landingPageUI.lastVersionModalUpdateShown;
export const selectRefreshTimestamp = (state: RootState) => state.landingPageUI.refreshTimestamp;
