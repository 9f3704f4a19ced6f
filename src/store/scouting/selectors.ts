import { createSelector } from '@reduxjs/toolkit';
import { POSITIONS_ORDER } from '@/constants/positions';
import { TRENDING_PLAYERS_DISPLAYED } from '@/constants/scouting';
import { type TextKey, t } from '@/i18n/translate';
import type { AutocompleteResultRecord } from '@/records/scouting';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

export const selectScoutPlayersActiveTab = (state: RootState) => state.scoutPlayers.activeTab;
export const selectScoutPlayersOverviewInitialized = (state: RootState) => state.scoutPlayers.overviewInitialized;
export const selectScoutOverviewStatuses = (state: RootState) => state.scoutPlayers.overviewStatuses;
export const selectWatchlistsGlimpseIds = (state: RootState) => state.scoutPlayers.watchlistsGlimpseIds;

/** Whether an overview request failed and there is no earlier data to show. */
export const selectHasScoutOverviewFailed = ({ scoutPlayers }: RootState) =>
  [scoutPlayers.status, ...Object.values(scoutPlayers.overviewStatuses)].includes('failed') &&
  !scoutPlayers.watchlistsGlimpseIds.length &&
  !scoutPlayers.performers.length &&
  !scoutPlayers.trendingPlayers.length;

export const selectScoutPlayersPerformers = (state: RootState) => state.scoutPlayers.performers;
export const selectScoutPlayersPerformersPosition = (state: RootState) => state.scoutPlayers.selectedPosition;
export const selectScoutPlayersPerformersPositionIndex = (state: RootState) =>
  POSITIONS_ORDER.indexOf(state.scoutPlayers.selectedPosition);

export const selectTrendingPlayers = (state: RootState) => state.scoutPlayers.trendingPlayers;
export const selectTrendingPlayersStatus = (state: RootState) => state.scoutPlayers.status;
export const selectTrendingPlayersIndex = (state: RootState) => state.scoutPlayers.trendingPlayersIndex;
/** The trending players that the overview shows. */
export const selectTrendingPlayersGlimpse = createSelector([selectTrendingPlayers], (players) =>
  players.slice(0, TRENDING_PLAYERS_DISPLAYED),
);
export const selectTrendingPlayersGlimpseLength = (state: RootState) => selectTrendingPlayersGlimpse(state).length;

export const selectPlayerFinderInputValue = (state: RootState) => state.playerFinder.searchInputValue;
export const selectPlayerFinderAutocompleteMode = (state: RootState) => state.playerFinder.autocompleteMode;
export const selectPlayerFinderHistory = (state: RootState) => state.playerFinder.searchHistory;
export const selectPlayerFinderLicensedPlayers = (state: RootState) => state.playerFinder.licensedPlayers;
export const selectPlayerFinderUnlicensedPlayers = (state: RootState) => state.playerFinder.unlicensedPlayers;
export const selectPlayerFinderLooseFiltersError = (state: RootState) => state.playerFinder.looseFiltersError;
export const selectPlayerFinderShowFilteredSearchResults = (state: RootState) =>
  state.playerFinder.showFilteredSearchResults;

export const selectPlayerFinderAutocompleteResults = (state: RootState) => state.playerFinder.autocompleteResults;
/**
 * The rows below the search bar: players, then teams, each group under a title. `null` while there is no response to
 * show.
 */
export const selectAutocompleteResultsFormatted = createSelector(
  [selectPlayerFinderAutocompleteResults, selectLocale],
  (results, locale) => {
    const toSection = (title: TextKey, items?: AutocompleteResultRecord[] | null) =>
      items?.length ? [t(title, {}, locale), ...items] : [];
    return results && [...toSection('scout.players', results.player), ...toSection('teams.teams', results.team)];
  },
);
export const selectHasAutocompleteFailed = (state: RootState) => state.playerFinder.hasAutocompleteFailed;
