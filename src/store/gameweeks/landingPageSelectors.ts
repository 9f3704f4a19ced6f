import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import type { FeaturedGameRecord } from '@/records/games';
import type { LandingPageGamesRecord, LandingPageRecord } from '@/records/gameweeks';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import type { Answer } from '@/store/answer';
import { withStanding } from '@/store/games/standing';
import type { RootState } from '@/store/store';
import { selectGameweekCenterSelectedGameWeek } from './gameweekCenterSelectors';
import { selectTournamentsAnswer } from './tournamentSelectors';

export const selectLandingPageById = (state: RootState, id: string): LandingPageRecord | undefined =>
  state.landingPages.entities[id];

/** That of the selected gameweek; none before its first answer. */
export const selectCurrentGameweekLandingPage = (state: RootState) =>
  selectLandingPageById(state, selectGameweekCenterSelectedGameWeek(state)?.Id ?? '');
export const selectCurrentGameweekLandingPageHasData = (state: RootState) =>
  selectCurrentGameweekLandingPage(state) !== undefined;

const NOTHING: never[] = [];
export const selectLandingPageTilesLastFetchTime = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.tilesLastFetchTime || undefined;
export const selectLandingPageDataLastFetchTime = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.dataLastFetchTime || undefined;
export const selectLandingPageTiles = (state: RootState) => selectCurrentGameweekLandingPage(state)?.tiles ?? NOTHING;
const withGames = weakMapMemoize(
  (games: LandingPageGamesRecord<unknown>, ...featuredGames: FeaturedGameRecord[]): LandingPageGamesRecord => ({
    ...games,
    featuredGames,
  }),
);
/** The featured games as they stand now. */
export const selectLandingPageGames = (state: RootState) => {
  const games = selectCurrentGameweekLandingPage(state)?.games;
  return games && withGames(games, ...(games.featuredGames ?? []).flatMap((game) => withStanding(state, game) ?? []));
};
export const selectLandingPageRewards = (state: RootState) => selectCurrentGameweekLandingPage(state)?.rewards;
export const selectLandingPagePreviews = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.previews ?? NOTHING;
export const selectLandingPageTimeLine = (state: RootState) => selectCurrentGameweekLandingPage(state)?.timeline;
/** Those of the chosen tournament have come, be it none. */
export const selectAreImpactPlayersKnown = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.impactPlayersTournament ===
  selectImpactPlayersSelectedTournamentShortId(state);
export const selectLandingPageImpactPlayer = (state: RootState) =>
  (selectAreImpactPlayersKnown(state) && selectCurrentGameweekLandingPage(state)?.impactPlayers) || NOTHING;
/** They are asked for once the gameweek's tournaments are known. */
export const selectImpactPlayersTileAnswer = (state: RootState): Answer => {
  if (selectTournamentsAnswer(state) === 'awaited') return 'awaited';
  const { answer } = state.impactPlayersPref;
  return answer === 'none' && selectAreImpactPlayersKnown(state) ? 'given' : answer;
};
export const selectLandingPageSentRewardsStats = (state: RootState) =>
  selectCurrentGameweekLandingPage(state)?.sentRewardsStats;

/** The manager's players in the featured games, game by game. */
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
